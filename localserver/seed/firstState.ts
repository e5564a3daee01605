/*
 * Builds the state of a server that has no stored data yet. `firstState` makes the empty lists,
 * fills them with one community per language, and then lets the two ready accounts meet. Within a
 * community the order matters: accounts come first, then worlds, and the stories last, because
 * they look worlds up by id. Ids are built from a key and the locale, which keeps the two
 * communities apart in the same lists.
 */
import { randomBytes } from 'node:crypto';

import type { AppLocale } from '../../src/locale/text';
import { newAccount } from '../accounts';
import { daysAgo } from '../clock';
import { giveEcho } from '../echo';
import { move, type EchoAmount, type EchoSource } from '../ledger';
import { sendMessage } from '../messages';
import { giveFirstNovel } from '../novels';
import { hashPassword } from '../passwords';
import type { Account, ServerState } from '../state';
import { slicesOf } from '../storyteller/game';
import { authors } from './authors';
import { commentsOf } from './comments';
import { ferryPortraits } from './portraits';
import { nightFerryAnswers, withNightFerryWeek } from './saves/nightFerrySave';
import { playedSave } from './saves/playedSave';
import type { Say } from './worldSeed';
import { worldsOf } from './worldSeeds';

/** Two accounts are ready to use, one for each language; they know each other. */
export const READY_ACCOUNTS = {
  en: { email: 'mira@example.com', password: 'night-ferry' },
  zh: { email: 'linzhou@example.com', password: 'night-ferry' },
};

/** What the server holds at its first start: the same small community once in each language. */
export function firstState(): ServerState {
  const state: ServerState = {
    accounts: [],
    tokens: {},
    codes: [],
    hosted: { secret: randomBytes(32).toString('hex'), codes: {}, refresh_tokens: [] },
    movements: [],
    messages: [],
    royalties: [],
    checkouts: [],
    follows: [],
    worlds: [],
    favorites: [],
    comments: [],
    saves: [],
    turn_tasks: [],
    novels: [],
    portraits: [],
    feedback: [],
    skipped_days: 0,
  };
  // Each language passes a function that picks its own text out of the pair. Both communities must
  // stand before the introductions, which need both accounts and take Echo from the giver.
  const mira = addCommunity(state, 'en', (_zh, en) => en);
  const linzhou = addCommunity(state, 'zh', (zh) => zh);
  introduce(state, mira, linzhou);
  introduce(state, linzhou, mira);
  return state;
}

/** The ready account and the people, worlds and talk around it, all in one language. */
function addCommunity(state: ServerState, locale: AppLocale, t: Say): Account {
  // The id follows the pattern of `personOf`, so the author "me" in a seed leads to this account.
  const me = newAccount(state, {
    id: `u_me_${locale}`,
    nickname: t('林舟', 'Mira'),
    avatar_url: `avatars/${t('linzhou', 'mira')}.webp`,
    bio: t('白天修钟，晚上写故事。', 'Mends clocks by day, writes by night.'),
    email: READY_ACCOUNTS[locale].email,
    password: hashPassword(READY_ACCOUNTS[locale].password),
    verified: true,
    other_followers: 46,
  });
  for (const { key, nickname, bio, followers } of authors(t)) {
    newAccount(state, {
      id: `u_${key}_${locale}`,
      nickname,
      bio,
      avatar_url: `avatars/${key}.webp`,
      verified: true,
      other_followers: followers,
    });
  }
  // Must build the same ids as the accounts above; otherwise worlds, comments and follows would
  // point to nobody.
  const personOf = (author: string) => `u_${author}_${locale}`;

  state.worlds.push(...worldsOf(locale, t, personOf));
  state.comments.push(...commentsOf(locale, t, personOf));
  const ferryAuthor = personOf('tide');
  state.portraits.push(...ferryPortraits(t).map((record) => ({ owner: ferryAuthor, record })));
  state.follows.push(
    { follower: me.id, followed: personOf('tide') },
    { follower: me.id, followed: personOf('lamp') },
    { follower: personOf('tide'), followed: me.id },
  );
  for (const slug of ['night-ferry', 'lighthouse-letters', 'monkey-holiday']) {
    state.favorites.push({ account_id: me.id, world_id: `${slug}-${locale}` });
  }
  addStories(state, me, locale, t);
  return me;
}

/** What the ready account has played, written and earned so far. */
function addStories(state: ServerState, me: Account, locale: AppLocale, t: Say): void {
  // The slug has to be among the worlds added before. The exclamation mark only quiets the type
  // checker: a misspelt slug gives undefined and fails where it is used.
  const worldOf = (slug: string) =>
    state.worlds.find(({ record }) => record.world_id === `${slug}-${locale}`)!;
  const ferry = worldOf('night-ferry');
  const gate = worldOf('outer-gate-ledger');
  const post = worldOf('snow-line-post').record;

  const gateSave = playedSave({
    id: `s_gate_${locale}`,
    owner: me.id,
    world: gate,
    locale,
    answers: [],
  });
  // Four days old, like the turn paid for in the ledger rows below. The ferry save gets 0.1 days,
  // about two and a half hours, so it heads the list.
  gateSave.record.updated_at = daysAgo(4);
  const ferrySave = playedSave({
    id: `s_ferry_${locale}`,
    owner: me.id,
    world: ferry,
    locale,
    request: {
      ability_picks: [
        { category: 'origin', option_id: 'origin_roof' },
        { category: 'talent', option_id: 'talent_flame' },
      ],
    },
    answers: nightFerryAnswers(t),
  });
  ferrySave.record = { ...ferrySave.record, ...withNightFerryWeek(ferrySave.record, t) };
  ferrySave.record.updated_at = daysAgo(0.1);
  // The state of page 4 is taken again after the week has been added. With the older one, a
  // rollback to that page would bring back the values from before it.
  ferrySave.states = { ...ferrySave.states, 4: slicesOf(ferrySave.record) };
  state.saves.push(gateSave, ferrySave);

  const novel = giveFirstNovel(state, me.id, locale);
  // Fixed ids replace those the novel was made with, so it has the same address at every first
  // start.
  Object.assign(novel.record, {
    id: `n_bees_${locale}`,
    session_id: `n_bees_${locale}`,
    created_at: daysAgo(9),
    updated_at: daysAgo(2),
  });
  // The 340 already claimed match the claim among the ledger rows below; 46 + 31 = 77 are still
  // open.
  state.royalties.push({
    account_id: me.id,
    bible_id: post.bible_id,
    pending_paid: 46,
    pending_free: 31,
    claimed_paid: 340,
    claimed_free: 0,
  });

  // Together with the gift below these rows leave 500 Echo.
  const row = (days: number, action: string, amount: EchoAmount, source: EchoSource = {}) => {
    // The movement is dated back after it is booked. The rows add up to 100 + 340 + 80 - 5 + 50 -
    // 25 - 20 = 520, and the gift of 20 to the other account leaves 500. Whoever changes one row
    // has to balance it in another.
    move(state, me.id, action, amount, source).created_at = daysAgo(days);
  };
  const ferrySource = { id: ferry.record.world_id, title: ferry.record.title };
  const gateSource = { id: gate.record.world_id, title: gate.record.title };
  row(30, 'signup_bonus', { free: 100 });
  row(12, 'creator_royalty_claim', { paid: 340 }, { id: post.bible_id, title: post.title });
  row(5, 'daily_checkin', { free: 80 });
  row(4, 'adv_turn', { free: -5 }, gateSource);
  row(3, 'daily_checkin', { free: 50 });
  for (const days of [2.5, 2.4, 1.2, 1.1, 0.1]) {
    row(days, 'adv_turn', { free: -5 }, ferrySource);
  }
  row(0.1, 'adv_save_copy', { free: -20 }, ferrySource);
}

/** They follow each other, and a gift lies in the inbox. */
function introduce(state: ServerState, from: Account, to: Account): void {
  // One direction only; the second call with the accounts swapped makes the follow mutual.
  state.follows.push({ follower: from.id, followed: to.id });
  sendMessage(state, to.id, {
    title: { zh: '欢迎来到 Sorbix', en: 'Welcome to Sorbix' },
    body: {
      zh: '在「探索」里挑一个世界，第一页只要 5 回响。',
      en: 'Pick a world in Explore. The first page costs 5 Echo.',
    },
  });
  giveEcho(state, from, to, 20);
}
