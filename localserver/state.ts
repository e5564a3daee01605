import type { AppLocale } from '../src/locale/text';
import type { AdventureSession, AdventureTurn, SessionSlices } from '../src/model/adventureSession';
import type { NovelSession } from '../src/model/novelSession';
import type { CreatorPortraitAsset } from '../src/model/portraitLibrary';
import type { AdventureWorld } from '../src/model/world';
import type { CommentStatus } from '../src/model/worldComment';

/**
 * Everything the server remembers: one JSON record, written to one file. An area that a stored file
 * lacks starts as in a new state, so a new area needs no migration.
 */
export interface ServerState {
  accounts: Account[];
  /** Account id by bearer token. */
  tokens: Record<string, string>;
  codes: SentCode[];
  hosted: HostedSignIn;
  movements: EchoMovement[];
  messages: StoredMessage[];
  royalties: Royalty[];
  checkouts: Checkout[];
  follows: Follow[];
  worlds: StoredWorld[];
  favorites: Favorite[];
  comments: StoredComment[];
  saves: StoredSave[];
  turn_tasks: TurnTask[];
  novels: StoredNovel[];
  portraits: StoredPortrait[];
  feedback: Feedback[];
  /** Days skipped on request: the server's clock runs that far ahead. */
  skipped_days: number;
}

/** A text that was written before the reader's language was known. */
export interface BothLanguages {
  zh: string;
  en: string;
}

export interface Account {
  id: string;
  public_id: number;
  nickname: string;
  avatar_url: string;
  bio: string;
  email?: string;
  phone?: string;
  /** Salt and scrypt hash; accounts that only sign in elsewhere have none. */
  password?: string;
  /** Id at the hosted sign-in. */
  hosted_id?: string;
  /** The code sent to its address came back. */
  verified: boolean;
  invite_code: string;
  /** Account id of the inviter. */
  invited_by?: string;
  deletion_scheduled_at: string | null;
  last_checkin_day: number;
  pass: Pass | null;
  /** Passes bought or activated while another one runs, in the order of their turn. */
  queued_passes: PassSource[];
  /** Passes won in the daily draw and not yet activated. */
  pass_vouchers: number;
  /** Followers who have no account on this server. */
  other_followers: number;
}

export type PassSource = 'purchase' | 'daily_checkin';

export interface Pass {
  source: PassSource;
  starts_at: string;
  /** Day numbers on which its Echo was claimed. */
  claimed_days: number[];
}

export interface SentCode {
  challenge_id: string;
  /** Missing when somebody asked for an address without account: the answer must not tell. */
  account_id?: string;
  purpose: 'verify' | 'reset';
  /** E-mail address or phone number. */
  to: string;
  code: string;
}

export interface HostedSignIn {
  /** Signs the access tokens. */
  secret: string;
  /** What a sign-in page sent back with its code, until the code is exchanged. */
  codes: Record<string, { challenge: string; method: string }>;
  refresh_tokens: string[];
}

/** One row of the ledger. Balances are the sum of an account's rows and stand nowhere else. */
export interface EchoMovement {
  id: string;
  account_id: string;
  action: string;
  paid: number;
  free: number;
  source_id: string;
  source_title: string;
  created_at: string;
  refunded?: boolean;
}

export interface StoredMessage {
  id: string;
  account_id: string;
  title: BothLanguages;
  body: BothLanguages;
  kind: 'notice' | 'echo_gift';
  read_at: string | null;
  gift?: { amount: number; from_public_id: number; claimed: boolean };
}

/** What players spent in a world and its creator may claim. */
export interface Royalty {
  account_id: string;
  bible_id: string;
  pending_paid: number;
  pending_free: number;
  claimed_paid: number;
  claimed_free: number;
}

export interface Checkout {
  id: string;
  account_id: string;
  product: string;
  status: 'pending' | 'completed' | 'canceled' | 'refunded';
}

export interface Follow {
  follower: string;
  followed: string;
}

export interface StoredWorld {
  owner: string;
  locale: AppLocale;
  version: number;
  /** When it came into Explore. */
  published_at: string;
  /** Recent play, by which the charts rank. */
  recent: { day: number; week: number };
  /** As its owner reads it. */
  record: AdventureWorld & { world_id: string; bible_id: string };
}

export interface Favorite {
  account_id: string;
  world_id: string;
}

export interface StoredComment {
  id: string;
  world_id: string;
  account_id: string;
  /** The top comment that a reply hangs on. */
  top_id?: string;
  reply_to?: string;
  status: CommentStatus;
  body: string;
  created_at: string;
  pinned: boolean;
  liked_by: string[];
  /** Likes of people who have no account on this server. */
  other_likes: number;
  reports: { account_id: string; reason: string }[];
}

export interface StoredSave {
  owner: string;
  record: AdventureSession & { session_id: string; world_id: string; pov?: string };
  /** The play state that belongs to each page: a rollback returns to it. Under -1: the start. */
  states?: Record<number, SessionSlices>;
  /** The newest turn was played with the player's own model. */
  own_model?: boolean;
}

/** A page in the making, and what is left to know of it afterwards. */
export interface TurnTask {
  id: string;
  session_id: string;
  /** Index of the page that it writes. */
  page: number;
  rewrites: boolean;
  user_input: string;
  input_type: string;
  /** "stale": its page was rolled back or written anew. */
  status: 'running' | 'finished' | 'failed' | 'stale';
  begun_at: number;
  /** Milliseconds before the first words, then between two events. */
  lead: number;
  gap: number;
  /** All that it says, in order. Empty once a reader has heard the end. */
  events: TurnEvent[];
  /** The row of the ledger that holds its Echo. */
  payment?: string;
}

/** One message to the reader. Beyond the fields named here it holds fields of the save. */
export interface TurnEvent extends AdventureSession {
  type: 'state_updating' | 'state_done' | 'chunk' | 'stream_reset' | 'done' | 'error';
  task_id: string;
  /** Counts chunks and resets. */
  seq?: number;
  text?: string;
  message?: string;
  /** The page that was just answered. */
  choice_turn?: AdventureTurn;
}

export interface StoredNovel {
  owner: string;
  locale: AppLocale;
  /** The novel that every account begins with: its next chapters lie ready. */
  is_first?: boolean;
  record: NovelSession & { session_id: string };
}

/** A portrait of a creator's library. */
export interface StoredPortrait {
  owner: string;
  record: CreatorPortraitAsset;
}

export interface Feedback {
  account_id: string;
  category: string;
  body: string;
  created_at: string;
}
