/*
 * Builds the Hono apps of the local server out of the route groups in the other modules. The order
 * of registration is the order in which a request passes: CORS, then staged faults, then finishing
 * due turns and finding the caller, then the routes. Hosts built on the same store share its
 * state, so a change made through one shows in the other. Refusals thrown anywhere below end in
 * plainHost, which words them for the caller.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';

import { addAccounts } from './accounts';
import { addComments } from './comments';
import { addCreatorPages } from './creatorPages';
import { addEcho } from './echo';
import type { HostName } from './faultRules';
import { addFaults } from './faults';
import { addHostedSignIn, hostedUserId } from './hostedSignIn';
import { addIllustrations } from './illustrations';
import { addImages } from './images';
import { addMedia } from './media';
import { addMessages } from './messages';
import { addModels } from './models';
import { addNovels } from './novels';
import { addPass } from './pass';
import { addPayments } from './payments';
import { addPeople } from './people';
import { addPortraits } from './portraits';
import { notFound, Refusal } from './refusal';
import { textFor, type LocalApp, type LocalContext, type LocalEnv } from './request';
import { addRequestedStates } from './requestedStates';
import { addRoyalties } from './royalties';
import { addSaves } from './saves';
import { addSaveSettings } from './saveSettings';
import { addSignIn, bearerOf } from './signIn';
import { addSite } from './site';
import type { Account } from './state';
import type { Store } from './store';
import { addStoryExport } from './storyExport';
import { addTurnStream } from './turnStream';
import { finishDueTurns } from './turnTasks';
import { addWebPage } from './webPage';
import { addWorlds } from './worlds';

/** The first host is also the public site and, once it is built, the app's own page. */
export function mainHost(store: Store, webRoot?: string): LocalApp {
  const app = apiHost(store, 'A');
  addSite(app, store);
  addCreatorPages(app, store);
  // Comes last, so that routes registered earlier answer first where paths overlap.
  if (webRoot) addWebPage(app, webRoot);
  return app;
}

/** The API. Both hosts are built alike and share one store. */
export function apiHost(store: Store, name: HostName): LocalApp {
  const app = plainHost(store);
  // Stands before the middleware below: a fault that replaces the handler also leaves due turns
  // unfinished and the store untold.
  addFaults(app, store, name);
  app.use(async (c, next) => {
    // Turns are brought up to date before the handler runs, so it does not act on one that is
    // already due.
    finishDueTurns(store);
    // A missing or unknown token is not refused here; the account is then undefined, and routes
    // open to everybody still work.
    c.set('account', await accountBehind(store, bearerOf(c)));
    await next();
    // Runs once the handler is through, so the store is told when the changes have been made.
    if (c.req.method !== 'GET') store.changed();
  });

  app.get('/health', (c) => c.json({ status: 'ok' }));
  addRequestedStates(app, store);
  addSignIn(app, store);
  addHostedSignIn(app, store);
  addAccounts(app, store);
  addEcho(app, store);
  addMessages(app, store);
  addRoyalties(app, store);
  addPayments(app, store);
  addPass(app, store);
  addWorlds(app, store);
  addComments(app, store);
  addPeople(app, store);
  addSaves(app, store);
  addSaveSettings(app, store);
  addTurnStream(app, store);
  addIllustrations(app, store);
  addNovels(app, store);
  addStoryExport(app, store);
  addModels(app);
  addImages(app, store);
  addPortraits(app, store);
  addMedia(app, store);
  return app;
}

/** Programs of strangers get an origin where nothing else answers. */
export function creatorHost(store: Store): LocalApp {
  const app = plainHost(store);
  addCreatorPages(app, store);
  return app;
}

/** What every answer has: headers for browsers, and refusals that a player can read. */
function plainHost({ log }: Store): LocalApp {
  const app = new Hono<LocalEnv>();
  // The cors middleware answers a browser's OPTIONS request itself, so it goes no further. A new
  // request header of the app must be added to allowHeaders, and scripts can read an unusual
  // response header only if it is exposed. Browsers may keep the permission for 600 seconds.
  app.use(
    cors({
      origin: '*',
      allowMethods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
      allowHeaders: [
        'Authorization',
        'Content-Type',
        'X-Qx-Locale',
        'apikey',
        'X-Client-Info',
        'X-Supabase-Api-Version',
      ],
      exposeHeaders: ['X-User-Id', 'Retry-After', 'Content-Disposition'],
      maxAge: 600,
    }),
  );
  const refuse = (c: LocalContext, { zh, en, status, headers }: Refusal) =>
    c.json({ detail: textFor(c)(zh, en) }, status, headers);
  app.notFound((c) => refuse(c, notFound()));
  app.onError((error, c) => {
    if (error instanceof Refusal) return refuse(c, error);
    // The details go to the log only; the caller gets a general message with status 500.
    log(`${c.req.method} ${c.req.path} failed: ${error.stack}`);
    return refuse(c, new Refusal(500, '服务器出错了。', 'The server has failed.'));
  });
  return app;
}

/** Tokens of the hosted sign-in open every door that the server's own do. */
async function accountBehind({ state }: Store, token: string): Promise<Account | undefined> {
  // A token that verifies as a hosted one is matched by hosted_id alone, so it finds nobody until
  // an account carries that id. Any other token is looked up among the server's own, where an
  // unknown one gives undefined and matches no account.
  const hostedId = await hostedUserId(state, token);
  return state.accounts.find((account) =>
    hostedId ? account.hosted_id === hostedId : account.id === state.tokens[token],
  );
}
