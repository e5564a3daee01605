/*
 * Reads the campaign and the player's submissions, and sends screenshots as forms. A first
 * submission and an upgrade differ only in path, extra fields and the prefix of a made-up file
 * name; both end in `submit`. That gives nothing back, so the new status has to be read with
 * `listSocialShareSubmissions`.
 */
import type { PickedImage } from '../model/pickedImage';
import { appendFile } from '../platform/formFile';
import { answeredList, answeredRecord } from './answers';
import { apiFetch, type ApiFetchOptions } from './apiFetch';

/**
 * Players post about their adventures on another network, send a screenshot of the post, and get
 * Echo once somebody has looked at it. A post that is liked a lot can be handed in again.
 */

const CAMPAIGN = '/auth/social-share';

/**
 * Any field may be missing, so readers need a fallback for each one they use.
 */
export interface SocialShareCampaign {
  enabled?: boolean;
  /** "active" while posts are taken. */
  phase?: string;
  base_reward?: number;
  viral_tiers?: { reward?: number }[];
  weekly_limit?: number;
  weekly_remaining?: number;
}

export interface SocialShareSubmission {
  id?: string;
  xhs_user_id?: string;
  status?: string;
  reported_likes?: number;
  total_reward?: number;
  reject_reason?: string;
  can_request_upgrade?: boolean;
}

/** The most Echo that one post can earn. */
export function maxSocialShareReward(campaign: SocialShareCampaign | null | undefined): number {
  const tiers = campaign?.viral_tiers ?? [];
  // The leading 0 gives an empty list a result other than `-Infinity` and outweighs negative
  // rewards: 20, 80 and -5 give 80.
  const best = Math.max(0, ...tiers.map(({ reward = 0 }) => reward));
  // Tiers are not added up: a base of 30 with a best tier of 80 makes 110.
  return Math.max(0, campaign?.base_reward ?? 0) + best;
}

export const fetchSocialShareCampaign = async (
  options?: ApiFetchOptions,
): Promise<SocialShareCampaign> => answeredRecord(await apiFetch(`${CAMPAIGN}/campaign`, options));

export const listSocialShareSubmissions = async (): Promise<SocialShareSubmission[]> =>
  answeredList(await apiFetch(`${CAMPAIGN}/submissions`), 'submissions');

interface Screenshot extends Partial<Pick<PickedImage, 'fileName' | 'mimeType'>> {
  reportedLikes: number;
  screenshotUri: string;
}

export const submitSocialShareScreenshot = ({
  xhsUserId,
  ...screenshot
}: Screenshot & { xhsUserId: string }): Promise<void> =>
  submit('submissions', { xhs_user_id: xhsUserId.trim() }, 'xhs', screenshot);

/**
 * The id in the path ties the upgrade to the earlier submission, so no user id is sent.
 */
export const submitSocialShareTierUpgrade = ({
  submissionId,
  ...screenshot
}: Screenshot & { submissionId: string }): Promise<void> =>
  submit(`submissions/${submissionId}/upgrade`, {}, 'xhs-upgrade', screenshot);

async function submit(
  path: string,
  fields: Record<string, string>,
  namePrefix: string,
  { reportedLikes, screenshotUri, fileName, mimeType }: Screenshot,
): Promise<void> {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  // Form fields are text; a count below zero goes out as "0".
  form.append('reported_likes', String(Math.max(0, reportedLikes)));
  // `||` also replaces an empty name or type, which `??` would let through. The time in the
  // made-up name tells uploads apart.
  await appendFile(form, 'screenshot', {
    uri: screenshotUri,
    name: fileName || `${namePrefix}-${Date.now()}.jpg`,
    type: mimeType || 'image/jpeg',
  });
  await apiFetch(`${CAMPAIGN}/${path}`, { method: 'POST', body: form });
}
