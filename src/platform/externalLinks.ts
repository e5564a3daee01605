import { Linking } from 'react-native';

const isWebAddress = (url: unknown): url is string =>
  typeof url === 'string' && /^https?:\/\/[^\s]+$/i.test(url.trim());

/**
 * Opens a page in the system browser. Only http(s) pages: an address that came from outside must
 * not reach other apps. False means that nothing was opened.
 */
export async function openWebPage(url: unknown): Promise<boolean> {
  if (!isWebAddress(url)) return false;
  try {
    await Linking.openURL(url.trim());
    return true;
  } catch {
    return false;
  }
}
