/** For tests: hosts that answer, wait, stay silent or drop the line, on a clock that a test moves. */
export interface FakeReply {
  status?: number;
  /** A text or a stream is sent as it stands, anything else as JSON. */
  body?: unknown;
  headers?: Record<string, string>;
  afterMs?: number;
}

export type FakeReaction = FakeReply | 'silence' | 'drop';

export interface SentRequest {
  method: string;
  base: string;
  path: string;
  headers: Headers;
  body: unknown;
}

/**
 * Puts the reactions in the network's place and gives the list of requests as they are sent. Health
 * checks that the test does not stage answer that all is well and are not listed.
 */
export function fakeNetwork(
  react: (request: SentRequest) => FakeReaction | undefined,
): SentRequest[] {
  const sent: SentRequest[] = [];
  globalThis.fetch = (async (input: string | URL, init: RequestInit = {}) => {
    const url = new URL(String(input));
    const request = {
      method: init.method ?? 'GET',
      base: url.origin,
      path: url.href.slice(url.origin.length),
      headers: new Headers(init.headers),
      body: init.body,
    };
    const isHealthCheck = request.path === '/health';
    const reaction = react(request) ?? (isHealthCheck ? { body: { status: 'ok' } } : {});
    if (!isHealthCheck) sent.push(request);
    return respond(reaction, init.signal ?? undefined);
  }) as typeof fetch;
  return sent;
}

function respond(reaction: FakeReaction, signal: AbortSignal | undefined): Promise<Response> {
  return new Promise((resolve, reject) => {
    // As on the phone: neither the reason nor the name tells that it was an abort.
    const fail = (message: string) => reject(new Error(`fetch failed: ${message}`));
    if (signal?.aborted) return fail('The operation was aborted.');
    signal?.addEventListener('abort', () => fail('Canceled'));
    if (reaction === 'silence') return;
    if (reaction === 'drop') return fail('connection reset');

    const { status = 200, body, headers, afterMs = 0 } = reaction;
    const isJson = typeof body === 'object' && !(body instanceof ReadableStream);
    const sent = (isJson ? JSON.stringify(body) : body) as BodyInit | undefined;
    const answer = () => resolve(new Response(sent || null, { status, headers }));
    if (afterMs === 0) answer();
    else setTimeout(answer, afterMs);
  });
}
