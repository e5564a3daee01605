import { TOP_LEVEL_DOMAINS } from './topLevelDomains';

const LOCAL_PART = /^[a-z0-9!#$%&'*+/=?^_`{|}~-]+(\.[a-z0-9!#$%&'*+/=?^_`{|}~-]+)*$/i;
const DOMAIN_LABEL = /^[a-z0-9]([a-z0-9-]{0,61}[a-z0-9])?$/i;

/** Whether a typed address is worth sending to the server. Blanks around it do not count. */
export function isValidEmailFormat(text: string): boolean {
  const address = text.trim();
  const [local = '', domain = '', ...more] = address.split('@');
  const labels = domain.split('.');
  return (
    address.length <= 254 &&
    more.length === 0 &&
    local.length <= 64 &&
    LOCAL_PART.test(local) &&
    labels.length >= 2 &&
    labels.every((label) => DOMAIN_LABEL.test(label)) &&
    isIanaTopLevelDomain(labels.at(-1) ?? '')
  );
}

export const isIanaTopLevelDomain = (text: string): boolean =>
  TOP_LEVEL_DOMAINS.has(text.toLowerCase());
