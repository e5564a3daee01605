import { serialQueue } from '../model/serialQueue';
import { finiteNumber, listOf, recordOf, textOf } from '../model/unknown';
import { keyValueStore } from '../platform/keyValueStore';
import { modelKeySecrets } from '../platform/secureStore';
import { sendJson } from './sendJson';

/**
 * A language model of the player's own, which the server asks on the player's behalf: an endpoint,
 * a model there and the key that pays for it. Profiles never leave the device but with the requests
 * that use them.
 */
export interface ByokProfile {
  id: string;
  label: string;
  protocol: 'openai' | 'anthropic';
  base_url: string;
  model: string;
  /** Empty for endpoints that ask for none. */
  api_key: string;
}

export type ByokDraft = Omit<ByokProfile, 'id'>;

const PROFILES_KEY = 'sorbix:byok_profiles:v1';
const ACTIVE_KEY = 'sorbix:active_byok_credential';
const MOST_PROFILES = 5;

const secretKey = (id: string) => `sorbix.byok_key.${id}`;

/** Reading may write too (below), and must not write over a profile that is being saved. */
const inLine = serialQueue();

/** The stored profiles with their keys. Never fails. */
export const listLocalByokProfiles = (): Promise<ByokProfile[]> => inLine(readProfiles);

/** Replaces the stored profiles by the first five of the list. */
export const saveLocalByokProfiles = (profiles: ByokProfile[]): Promise<void> =>
  inLine(async () => {
    const kept = profiles.slice(0, MOST_PROFILES);
    const gone = (await readStoredList()).filter(({ id }) => !kept.some((one) => one.id === id));
    for (const { id } of gone) await modelKeySecrets.removeItem(secretKey(id));
    await writeProfiles(kept);
  });

/** Gives a draft its id; stores nothing. */
export function createLocalByokProfile(draft: ByokDraft): ByokProfile {
  const random = Math.random().toString(36).slice(2, 8);
  return { ...draft, id: `local-${Date.now()}-${random}` };
}

/** The id of the profile that writes the player's stories; empty when the app's own models do. */
export const activeByokCredentialId = async (): Promise<string> =>
  (await keyValueStore.getItem(ACTIVE_KEY).catch(() => null)) ?? '';

export const setActiveByokCredentialId = (id: string): Promise<void> =>
  id === '' ? keyValueStore.removeItem(ACTIVE_KEY) : keyValueStore.setItem(ACTIVE_KEY, id);

export async function activeByokProfile(): Promise<ByokProfile | undefined> {
  const id = await activeByokCredentialId();
  if (id === '') return undefined;
  return (await listLocalByokProfiles()).find((profile) => profile.id === id);
}

export interface ByokDiscovery {
  /** Ids of the models behind the endpoint. */
  models: { items: string[] };
  /** In US dollars, where the provider tells. */
  balance: { remaining?: number };
}

export async function discoverByokEndpoint(draft: ByokDraft): Promise<ByokDiscovery> {
  const answer = recordOf(await sendJson('POST', '/byok/discover', draft));
  return {
    models: { items: listOf(recordOf(answer.models).items).map(textOf).filter(Boolean) },
    balance: { remaining: finiteNumber(recordOf(answer.balance).remaining) },
  };
}

/** Has the model answer a short question. */
export async function testByokEndpoint(
  profile: ByokProfile,
): Promise<{ response_preview: string }> {
  const answer = recordOf(await sendJson('POST', '/byok/test', profile));
  return { response_preview: textOf(answer.response_preview) };
}

async function readProfiles(): Promise<ByokProfile[]> {
  const stored = await readStoredList();
  const profiles = await Promise.all(
    stored.map(async (profile) => ({
      ...profile,
      api_key: profile.api_key || (await readKey(profile.id)),
    })),
  );
  // Older installs kept the keys in the list. Should their move fail, the next read tries again.
  const hasPlainKey = stored.some((profile) => profile.api_key !== '');
  if (hasPlainKey) await writeProfiles(profiles).catch(() => undefined);
  return profiles;
}

const readKey = async (id: string): Promise<string> =>
  (await modelKeySecrets.getItem(secretKey(id)).catch(() => null)) ?? '';

/** Keys go first: the list must not lose one that the secure store has not got. */
async function writeProfiles(profiles: ByokProfile[]): Promise<void> {
  for (const { id, api_key } of profiles) {
    // Nobody edits a stored profile: an empty key here may be one that could not be read.
    if (api_key !== '') await modelKeySecrets.setItem(secretKey(id), api_key);
  }
  const list = profiles.map(({ api_key, ...profile }) => profile);
  await keyValueStore.setItem(PROFILES_KEY, JSON.stringify(list));
}

/** The list as it is stored: with the keys of older installs only. */
async function readStoredList(): Promise<ByokProfile[]> {
  try {
    const stored: unknown = JSON.parse((await keyValueStore.getItem(PROFILES_KEY)) ?? '[]');
    return listOf(stored).flatMap(normalizeByokProfile).slice(0, MOST_PROFILES);
  } catch {
    return [];
  }
}

function normalizeByokProfile(stored: unknown): ByokProfile[] {
  const { id, label, protocol, base_url, model, api_key } = recordOf(stored);
  if (typeof id !== 'string' || (protocol !== 'openai' && protocol !== 'anthropic')) return [];
  return [
    {
      id,
      label: textOf(label),
      protocol,
      base_url: textOf(base_url),
      model: textOf(model),
      api_key: textOf(api_key),
    },
  ];
}
