import { getAppLocale } from '../locale/text';
import { firstText, numberFrom, recordOf } from '../model/unknown';
import { abortReason } from './abortSignals';
import { ApiError, serverMessage } from './apiError';
import { getApiBase, markApiBaseSuccessful, switchApiBaseAfterFailure } from './apiHosts';
import { getToken } from './authSession';
import { fetchAttempt, type Answer, type Attempt } from './fetchAttempt';
import { withBackgroundNetworkPriority, withForegroundNetworkPriority } from './networkPriority';
import { attemptTimeout, isHostFailure, isReplaySafe, planRequest } from './requestRules';
import { withTimeout } from './withTimeout';

export interface ApiFetchOptions {
  /** "GET" when missing. */
  method?: string;
  /** These go before the token and the headers that every request gets. */
  headers?: HeadersInit;
  /** JSON text or a form. */
  body?: string | FormData;
  signal?: AbortSignal;
  /** For the whole request: attempts, host switches and waits together. */
  timeoutMs?: number;
  /** Attempts after the first. Requests that may act twice are sent once whatever stands here. */
  retryCount?: number;
  /** Gives way to requests that a player waits for. Only for requests that may be repeated. */
  background?: boolean;
}

/**
 * The one way to ask the app's server: adds the token and the language, moves on to another host
 * when one is in trouble, and repeats only what may be repeated. `path` begins with "/"; its parts
 * are encoded by the caller. Yields the answer's JSON, its text when it is none, undefined when it
 * is empty. Fails with an `ApiError`, or with the reason of the caller's abort.
 */
export function apiFetch(
  path: string,
  { background = false, ...options }: ApiFetchOptions = {},
): Promise<unknown> {
  const method = (options.method ?? 'GET').toUpperCase();
  const run = (priority?: AbortSignal) => request(path, method, options, priority);
  return background && isReplaySafe(method, path)
    ? withBackgroundNetworkPriority(run, options.signal)
    : withForegroundNetworkPriority(run);
}

async function request(
  path: string,
  method: string,
  options: ApiFetchOptions,
  priority: AbortSignal | undefined,
): Promise<unknown> {
  const plan = planRequest(method, path, options);
  const deadline = plan.budgetMs === undefined ? undefined : Date.now() + plan.budgetMs;
  const left = () => (deadline === undefined ? undefined : deadline - Date.now());
  const stopIfAborted = () => {
    if (options.signal?.aborted) throw abortReason(options.signal);
    if (priority?.aborted) throw abortReason(priority, 'background_request_aborted');
  };

  const headers = await requestHeaders(options);
  const triedBases = new Set<string>();
  let refusal: Answer | undefined;

  for (let index = 0; ; index += 1) {
    stopIfAborted();
    const base = await getApiBase();
    triedBases.add(base);
    const url = base + path;
    const attempt = await fetchAttempt(
      url,
      { method, headers, body: options.body },
      attemptTimeout(plan, index, left()),
      [options.signal, priority],
    );
    stopIfAborted();

    const { answer, timedOut } = attempt;
    if (answer && !isHostFailure(answer.status)) {
      markApiBaseSuccessful(base);
      if (answer.ok) return answer.body;
      throw refusalError(answer, retryAfterSeconds(answer.headers));
    }
    refusal = answer ?? refusal;
    await waitWithin(
      left(),
      switchApiBaseAfterFailure(base, triedBases, { verifyFailedBase: timedOut }),
    );
    const isLast = index + 1 === plan.attempts;
    const timeIsUp = deadline !== undefined && Date.now() >= deadline;
    if (isLast || timeIsUp) throw refusal ? refusalError(refusal) : noAnswerError(url, attempt);
  }
}

/** A switch of hosts may outlast the request: it then goes on for the next one. */
const waitWithin = (ms: number | undefined, hostSwitch: Promise<string>): Promise<unknown> =>
  ms === undefined ? hostSwitch : withTimeout(hostSwitch, ms).catch(() => undefined);

/** What every request carries: content type, token and language, unless the caller gives its own. */
export async function requestHeaders({ headers: given, body }: ApiFetchOptions): Promise<Headers> {
  const headers = new Headers(given);
  const add = (name: string, value: string) => {
    if (!headers.has(name)) headers.set(name, value);
  };
  // A form brings its own content type, with the boundary between its parts.
  if (typeof body === 'string') add('Content-Type', 'application/json');
  if (!headers.has('Authorization')) {
    const token = await getToken();
    if (token) headers.set('Authorization', `Bearer ${token}`);
  }
  const locale = getAppLocale();
  add('X-Qx-Locale', locale);
  add('Accept-Language', locale === 'zh' ? 'zh-CN,zh;q=0.9' : 'en-US,en;q=0.9');
  return headers;
}

const refusalError = (answer: Answer, retryAfter?: number): ApiError =>
  new ApiError(
    serverMessage(answer.body) || `Request failed (${answer.status})`,
    answer.status,
    retryAfter,
    answer.headers,
  );

function noAnswerError(url: string, { timedOut, failure }: Attempt): ApiError {
  const detail = firstText(recordOf(failure).message);
  const what = timedOut ? 'Request timed out' : 'Network request failed';
  return new ApiError(`${what}: ${url}${detail && ` (${detail})`}`, 0);
}

function retryAfterSeconds(headers: Headers): number | undefined {
  const seconds = numberFrom(headers.get('Retry-After'));
  return seconds !== undefined && seconds > 0 ? seconds : undefined;
}
