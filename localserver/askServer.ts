/*
 * Sends requests to the local server over plain HTTP and collects its answers. One function opens
 * the call, and it rejects if the connection fails before a response; the others read the body,
 * either as one JSON value or as a stream of events. Signing in yields the token that later calls
 * pass on.
 */
import { request, type IncomingMessage } from 'node:http';
import { json } from 'node:stream/consumers';

import type { LocalServer } from './server';
import type { TurnEvent } from './state';

/** For tests: the `fetch` of the app's tests is the phone's, so the server is asked the plain way. */

interface Asked {
  method?: string;
  body?: unknown;
  token?: string;
}

const send = (address: string, { method = 'GET', body, token = '' }: Asked) =>
  new Promise<IncomingMessage>((resolve, reject) => {
    const headers = { Authorization: `Bearer ${token}` };
    // With agent set to false, a call gets a connection of its own instead of one from the shared
    // pool.
    const call = request(address, { method, headers, agent: false });
    call.on('error', reject);
    call.on('response', resolve);
    // Only undefined means no body; null is sent as the JSON text null.
    call.end(body === undefined ? undefined : JSON.stringify(body));
  });

export async function ask(address: string, asked: Asked = {}) {
  const response = await send(address, asked);
  // A body that is empty or not JSON leaves the answer undefined, so status and headers can still
  // be examined.
  const answer: any = await json(response).catch(() => undefined);
  return { status: response.statusCode, headers: response.headers, answer };
}

export async function signIn({ origin, account }: LocalServer): Promise<string> {
  const { answer } = await ask(`${origin}/auth/login`, { method: 'POST', body: account });
  return answer.token;
}

/** Hears a stream to its end, good or bad, or until an event is the last one wanted. */
export async function hear(address: string, asked: Asked, isEnough = (_event: TurnEvent) => false) {
  const response = await send(address, { method: 'POST', ...asked });
  const events: TurnEvent[] = [];
  const decoder = new TextDecoder();
  let buffer = '';
  try {
    for await (const piece of response) {
      // A piece may end inside a character or an event. The decoder holds back the split
      // character, and the text after the last blank line waits in the buffer: two events of which
      // the second is cut give one frame now and the other with the next piece.
      buffer += decoder.decode(piece, { stream: true });
      const frames = buffer.split('\n\n');
      buffer = frames.pop() ?? '';
      events.push(...frames.map((frame) => JSON.parse(frame.replace(/^data: /, ''))));
      // Leaving the loop also destroys the response. Events that came in the same piece after the
      // wanted one are kept.
      if (events.some(isEnough)) break;
    }
  } catch {
    // Reached when the stream breaks off or a frame is not JSON; the events heard before that are
    // still returned.
    return { status: response.statusCode, headers: response.headers, events, isBroken: true };
  }
  return { status: response.statusCode, headers: response.headers, events, isBroken: false };
}
