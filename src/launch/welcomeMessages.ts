import { getAppLocale } from '../locale/text';
import { recordOf, textOf, type UnknownRecord } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { publicWorldPayload } from './publicWorldPayload';

/**
 * The bridge between the app and a creator's opening page: JSON texts of this version. The page says
 * it is ready and gets the world with a nonce, which all its later messages carry.
 */
const PROTOCOL_VERSION = 1;

export type WelcomeEvent =
  | { type: 'ready' }
  | { type: 'enter'; payload: UnknownRecord }
  | { type: 'close' }
  | { type: 'error' };

/** What a page's message means; nothing when it is not for this page, or not yet. */
export function readWelcomeMessage(
  text: string,
  { revisionId, nonce }: { revisionId: string; nonce: string | undefined },
): WelcomeEvent | undefined {
  const message = recordOf(parsedJson(text));
  if (message.protocolVersion !== PROTOCOL_VERSION || textOf(message.revisionId) !== revisionId) {
    return undefined;
  }
  if (message.type === 'WELCOME_READY') return { type: 'ready' };
  if (nonce === undefined || message.nonce !== nonce) return undefined;
  switch (message.type) {
    case 'WELCOME_ENTER':
      return { type: 'enter', payload: recordOf(message.payload) };
    case 'WELCOME_CLOSE':
      return { type: 'close' };
    case 'WELCOME_ERROR':
      return { type: 'error' };
    default:
      return undefined;
  }
}

/** The app's answer to a page that is ready. */
export const welcomeInitMessage = (
  world: AdventureWorld,
  {
    revisionId,
    nonce,
    reducedMotion,
  }: { revisionId: string; nonce: string; reducedMotion: boolean },
): string =>
  JSON.stringify({
    type: 'WELCOME_INIT',
    protocolVersion: PROTOCOL_VERSION,
    revisionId,
    nonce,
    payload: {
      locale: getAppLocale(),
      reducedMotion,
      muted: false,
      publicWorld: publicWorldPayload(world),
      capabilities: [],
    },
  });

/** Ties a page's messages to the showing that it belongs to. */
export const newWelcomeNonce = (): string =>
  [Date.now(), Math.random(), Math.random()]
    .map((number) => number.toString(36).replace('0.', ''))
    .join('-');

/** Runs in the page after each load: some pages wait to be asked whether they are ready. */
export const READY_HOOK = `
  var page = window.Sorbix;
  if (page && typeof page.ready === 'function') Promise.resolve(page.ready()).catch(function () {});
`;

function parsedJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
