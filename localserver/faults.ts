/*
 * Stages faults for requests by rules that clients put into the store. The middleware takes at
 * most one fault per request and writes the counted-down rules back before it awaits anything, so
 * overlapping requests do not use the same count. A hang, an early drop or a staged status
 * replaces the handler; delays, late drops and patches come after it. Hono runs handlers in order
 * of registration, so addFaults must come before the routes it is to affect.
 */
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { createMiddleware } from 'hono/factory';

import { patched, readFaultRules, takeFault, type FaultRule, type HostName } from './faultRules';
import { Refusal } from './refusal';
import type { LocalApp, LocalContext, LocalEnv } from './request';
import type { Store } from './store';

/** Faults on request: `PUT /__local/faults` with a list of rules, `[]` to end them. */
export function addFaults(app: LocalApp, store: Store, host: HostName): void {
  app.get('/__local/faults', (c) => c.json(store.faults));

  app.put('/__local/faults', async (c) => {
    // A body that is not JSON becomes undefined and gets the same refusal as a wrong list.
    const rules = readFaultRules(await c.req.json().catch(() => undefined));
    if (!rules) {
      throw new Refusal(400, '需要一组带 path 的规则。', 'Send a list of rules, each with a path.');
    }
    store.faults = rules;
    return c.json(rules);
  });

  app.use(
    createMiddleware<LocalEnv>(async (c, next) => {
      const { path, method } = c.req;
      // Keeps a rule for "*" from meeting, or being used up by, control calls registered further
      // on.
      if (path.startsWith('/__local/')) return next();
      const { fault, rules } = takeFault(store.faults, { path, method, host });
      store.faults = rules;
      if (!fault) return next();

      c.set('fault', fault);
      if (fault.hang) return new Promise<never>(() => undefined);
      if (fault.drop === 'before') return closed(c);
      if (fault.status) {
        await wait(fault.delay);
        return staged(fault.status, fault);
      }

      // From here on the request has taken effect; only its answer is still held back, lost or
      // changed.
      await next();
      await wait(fault.delay);
      if (fault.drop === 'after') c.res = closed(c);
      else if (fault.patch && c.res.headers.get('Content-Type')?.includes('json')) {
        const answer: unknown = await c.res.json();
        // Passing the old response as the init keeps its status and headers.
        c.res = new Response(JSON.stringify(patched(answer, fault.patch)), c.res);
      }
    }),
  );
}

const wait = (ms = 0) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Closes the connection on an answer that never comes. When not even its head was sent, a browser
 * may send the request again by itself, and it would act twice.
 */
function closed(c: LocalContext): Response {
  const { socket } = c.env.incoming;
  // The head promises one byte that never follows, so the client sees a broken answer, not an
  // empty one. destroySoon lets this text go out before the socket closes.
  socket.write('HTTP/1.1 200 OK\r\nContent-Length: 1\r\n\r\n');
  socket.destroySoon();
  return RESPONSE_ALREADY_SENT;
}

function staged(status: number, { headers, body }: FaultRule): Response {
  const isText = typeof body === 'string';
  const content = isText ? body : JSON.stringify(body ?? { detail: `Staged fault ${status}` });
  const type = isText ? 'text/html' : 'application/json';
  // The rule's headers come last and can replace the Content-Type.
  return new Response(content, { status, headers: { 'Content-Type': type, ...headers } });
}
