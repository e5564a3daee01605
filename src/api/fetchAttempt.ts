import { abortReason, abortWithReason, onAbort, untilAborted } from './abortSignals';

export interface Answer {
  /** Status 200 to 299. */
  ok: boolean;
  status: number;
  headers: Headers;
  /** JSON read, other text as it stands, undefined when there is none. */
  body: unknown;
}

/** What became of one request to one host. */
export interface Attempt {
  /** Missing when the host gave none; then `failure` says why. */
  answer?: Answer;
  failure?: unknown;
  timedOut: boolean;
}

interface AttemptRequest {
  method?: string;
  headers: HeadersInit;
  body?: string | FormData;
}

/**
 * Sends a request once and never throws. The time covers the whole answer, body included; without
 * one the attempt waits as long as the connection lives.
 */
export async function fetchAttempt(
  url: string,
  request: AttemptRequest,
  timeoutMs?: number,
  signals: (AbortSignal | undefined)[] = [],
): Promise<Attempt> {
  const controller = new AbortController();
  const { signal } = controller;
  const links = signals.map((outer) =>
    onAbort(outer, () => abortWithReason(controller, outer && abortReason(outer))),
  );
  let timedOut = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  if (timeoutMs !== undefined) {
    timer = setTimeout(
      () => {
        timedOut = true;
        abortWithReason(controller, 'request_timeout');
      },
      Math.max(1, timeoutMs),
    );
  }
  try {
    // On the phone the body of an aborted answer never arrives and never fails either.
    const answer = await untilAborted(send(url, { ...request, signal }), signal);
    return { answer, timedOut };
  } catch (failure) {
    return { failure, timedOut };
  } finally {
    clearTimeout(timer);
    links.forEach((unlink) => unlink());
  }
}

async function send(url: string, init: RequestInit): Promise<Answer> {
  const response = await fetch(url, init);
  const text = await response.text();
  const body = readBody(text);
  const isJson = response.headers.get('Content-Type')?.includes('json') ?? false;
  if (response.ok && isJson && body === text) {
    // The phone hands over the first half of an answer whose connection broke as if it were whole.
    throw new Error('answer cut short');
  }
  return { ok: response.ok, status: response.status, headers: response.headers, body };
}

function readBody(text: string): unknown {
  if (text.trim() === '') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
