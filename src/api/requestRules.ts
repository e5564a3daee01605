/** Answers that tell of a host in trouble, not of the request. Another host may do better. */
const HOST_FAILURES = new Set([408, 421, 502, 503, 504, 520, 521, 522, 523, 524, 525, 526, 530]);

const READING_METHODS = new Set(['GET', 'HEAD', 'OPTIONS']);
/** Signing in twice does no harm. Every other POST might act, or charge, a second time. */
const REPEATABLE_POSTS = new Set(['/auth/login', '/auth/phone/login', '/auth/session']);

/** An attempt that another one can follow gives a silent host up early. */
const EARLY_ATTEMPT_MS = 6000;
const READ_BUDGET_MS = 30000;
const REPEATABLE_POST_BUDGET_MS = 15000;

export interface RequestPlan {
  attempts: number;
  /** For the whole request: attempts, host switches and waits together. None: no limit. */
  budgetMs?: number;
}

export const isHostFailure = (status: number): boolean => HOST_FAILURES.has(status);

/** Whether a request may be sent a second time when nobody knows what became of the first. */
export const isReplaySafe = (method: string, path: string): boolean =>
  READING_METHODS.has(method) ||
  (method === 'POST' && REPEATABLE_POSTS.has(path.split('?')[0] ?? ''));

export function planRequest(
  method: string,
  path: string,
  wished: { timeoutMs?: number; retryCount?: number } = {},
): RequestPlan {
  const wishedBudget =
    wished.timeoutMs === undefined ? undefined : Math.max(1, Math.floor(wished.timeoutMs));
  if (!isReplaySafe(method, path)) return { attempts: 1, budgetMs: wishedBudget };

  const usualBudget = READING_METHODS.has(method) ? READ_BUDGET_MS : REPEATABLE_POST_BUDGET_MS;
  return {
    attempts: 1 + Math.max(0, Math.floor(wished.retryCount ?? 1)),
    budgetMs: wishedBudget ?? usualBudget,
  };
}

/** The time that attempt `index` (from 0) gets when so much of the budget is left. */
export function attemptTimeout(
  plan: RequestPlan,
  index: number,
  leftMs: number | undefined,
): number | undefined {
  if (leftMs === undefined) return undefined;
  const attemptsLeft = plan.attempts - index;
  const share = Math.max(1, Math.floor(leftMs / attemptsLeft));
  return attemptsLeft === 1 ? share : Math.min(EARLY_ATTEMPT_MS, share);
}
