import type { HttpBindings } from '@hono/node-server';
import type { Context, Hono } from 'hono';

import type { AppLocale } from '../src/locale/text';
import { isRecord, type UnknownRecord } from '../src/model/unknown';
import type { FaultRule } from './faultRules';
import { Refusal } from './refusal';
import type { Account } from './state';

/** What every route can learn of a request. */
export interface LocalEnv {
  Bindings: HttpBindings;
  Variables: {
    /** Whose token came along, if any. */
    account?: Account;
    /** The staged fault that this request meets; a stream acts out its part itself. */
    fault?: FaultRule;
  };
}

export type LocalApp = Hono<LocalEnv>;
export type LocalContext = Context<LocalEnv>;

export function localeOf(c: LocalContext): AppLocale {
  const asked = c.req.header('X-Qx-Locale') ?? c.req.header('Accept-Language') ?? '';
  return asked.toLowerCase().startsWith('zh') ? 'zh' : 'en';
}

/** The bilingual text function in the language of the request. */
export function textFor(c: LocalContext): (zh: string, en: string) => string {
  const locale = localeOf(c);
  return (zh, en) => (locale === 'zh' ? zh : en);
}

export function signedIn(c: LocalContext): Account {
  const account = c.get('account');
  if (!account) throw new Refusal(401, '请先登录。', 'Please sign in first.');
  return account;
}

/** The JSON body; many requests have none. */
export async function bodyOf(c: LocalContext): Promise<UnknownRecord> {
  const text = await c.req.text();
  if (text === '') return {};
  try {
    const body: unknown = JSON.parse(text);
    if (isRecord(body)) return body;
  } catch (error) {
    if (!(error instanceof SyntaxError)) throw error;
  }
  throw new Refusal(400, '请求内容无法读取。', 'The request body could not be read.');
}

/** A whole number of the query, at least 0. */
export function countIn(c: LocalContext, name: string, fallback: number): number {
  const count = Number.parseInt(c.req.query(name) ?? '', 10);
  return Number.isNaN(count) ? fallback : Math.max(0, count);
}
