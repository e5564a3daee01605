import { isRecord } from '../src/model/unknown';

/** One staged fault: which requests it meets, and what then happens. */
export interface FaultRule {
  /** "*" stands for any text. */
  path: string;
  method?: string;
  host?: HostName;
  /** Requests let through before the first one is met. */
  skip?: number;
  /** Requests it still meets; without a number it never ends. */
  times?: number;

  /** Milliseconds that the answer is held back. */
  delay?: number;
  /** No answer at all. */
  hang?: boolean;
  /** The connection is closed before or after the request took effect. */
  drop?: 'before' | 'after';
  /** This answer instead of the true one; the request takes no effect. */
  status?: number;
  headers?: Record<string, string>;
  /** A text goes out as it is, anything else as JSON. */
  body?: unknown;
  /** Fields laid over the true answer; null removes one. */
  patch?: Record<string, unknown>;

  /** Of a stream: the `seq` at which `then` happens. Beyond the last one: in place of "done". */
  at?: number;
  /**
   * "cut" breaks the connection, "close" ends it in good order. "reset" has the page told anew,
   * "error" fails it with `body` as its text: both only where the rule meets the turn's first
   * request. "noise" sends frames that nobody can read, then goes on.
   */
  then?:
    | 'cut'
    | 'cut-inside-character'
    | 'cut-between-line-feeds'
    | 'close'
    | 'reset'
    | 'error'
    | 'noise';
  /** After a reset the count goes on from here; it may be lower. */
  from?: number;
  /** Milliseconds between the frames of a turn that begins with this request. */
  gap?: number;
  /** Number of pieces in which that turn tells its page, over and over if the page is too short. */
  chunks?: number;
  /** Chunks sent again on a resume. */
  repeat?: number;
}

export type HostName = 'A' | 'B';

export interface FaultTarget {
  path: string;
  method: string;
  host: HostName;
}

/** The rules of a request body, or nothing when it holds no such list. */
export function readFaultRules(value: unknown): FaultRule[] | undefined {
  if (!Array.isArray(value)) return undefined;
  const readable = value.every((rule) => isRecord(rule) && typeof rule.path === 'string');
  return readable ? (value as FaultRule[]) : undefined;
}

/**
 * The fault that a request meets, and the rules as they stand afterwards. The first rule that fits
 * acts; one that still lets requests through counts this one and leaves it to the next rule.
 */
export function takeFault(
  rules: readonly FaultRule[],
  target: FaultTarget,
): { fault?: FaultRule; rules: FaultRule[] } {
  let fault: FaultRule | undefined;
  const left = rules.flatMap((rule) => {
    if (fault || !fits(rule, target)) return [rule];
    if (rule.skip) return [{ ...rule, skip: rule.skip - 1 }];
    fault = rule;
    if (rule.times === undefined) return [rule];
    return rule.times > 1 ? [{ ...rule, times: rule.times - 1 }] : [];
  });
  return { fault, rules: left };
}

function fits(rule: FaultRule, { path, method, host }: FaultTarget): boolean {
  // A browser asks before it calls. Answering that question keeps the fault for the call itself.
  if (method === 'OPTIONS' && rule.method !== 'OPTIONS') return false;
  return (
    (rule.method ?? method) === method && (rule.host ?? host) === host && pathFits(rule.path, path)
  );
}

function pathFits(pattern: string, path: string): boolean {
  const texts = pattern.split('*').map((text) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${texts.join('.*')}$`, 's').test(path);
}

/** Lays the staged fields over an answer. */
export function patched(answer: unknown, patch: Record<string, unknown>): unknown {
  if (!isRecord(answer)) return answer;
  return Object.fromEntries(
    Object.entries({ ...answer, ...patch }).filter(([key]) => patch[key] !== null),
  );
}
