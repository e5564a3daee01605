import { getAppLocale, t, type AppLocale } from '../locale/text';
import { cutText } from '../model/cutText';
import { firstText, looseText, trimmedText } from '../model/unknown';
import type { AdventureWorld } from '../model/world';
import { buildSettings } from '../platform/buildSettings';
import { shareText } from '../platform/shareSheet';

/** What a shared message shows of a world's blurb. */
const SHARED_BLURB_LENGTH = 40;

/** Scheme, host and port of the public web site, which has a page for every world. */
export function resolvePublicSiteOrigin(): string {
  try {
    return new URL(buildSettings.siteOrigin).origin;
  } catch {
    return buildSettings.siteOrigin;
  }
}

/** Where creators read how a world is made. */
export const buildCreatorManualUrl = (): string =>
  `${resolvePublicSiteOrigin()}/${getAppLocale()}/learn/creator`;

export const buildAdventureWorldShareUrl = (worldId: string): string =>
  `${resolvePublicSiteOrigin()}/worlds/${worldId}`;

export const adventureWorldShareId = (world: AdventureWorld | null | undefined): string =>
  firstText(world?.world_id, world?.id);

/** A link must lead somewhere: to a world that was approved, or is public without any review. */
export function isAdventureWorldShareable(world: AdventureWorld | null | undefined): boolean {
  if (adventureWorldShareId(world) === '') return false;
  const status = looseText(world?.review_status);
  return status === 'approved' || (status === '' && Boolean(world?.is_public));
}

export function adventureWorldShareText(
  world: AdventureWorld,
  url: string,
  locale: AppLocale = 'zh',
): string {
  const blurb = sharedBlurb(world);
  if (locale === 'en') {
    const title = trimmedText(world.title) || 'Untitled adventure';
    return blurb
      ? `“${title}” — ${blurb} Play on Sorbix: ${url}`
      : `“${title}” — an AI text adventure on Sorbix: ${url}`;
  }
  const title = trimmedText(world.title) || '未命名文游';
  return blurb
    ? `「${title}」——${blurb} 点开就能玩：${url}`
    : `「${title}」——AI 文字冒险，点开就能玩：${url}`;
}

/**
 * Hands a world's link to the system's share sheet; it never rejects. "copied" comes only from
 * browsers without such a sheet: nothing has shown there yet, so the caller says it.
 */
export async function shareAdventureWorld({
  world,
  locale = getAppLocale(),
  shareUrl,
}: {
  world: AdventureWorld | null | undefined;
  locale?: AppLocale;
  shareUrl?: string;
}): Promise<'shared' | 'copied' | 'failed'> {
  if (!world || !isAdventureWorldShareable(world)) return 'failed';
  const url = shareUrl || buildAdventureWorldShareUrl(adventureWorldShareId(world));
  try {
    const outcome = await shareText({
      title: trimmedText(world.title) || t('Sorbix 文游', 'Sorbix adventure'),
      message: adventureWorldShareText(world, url, locale),
    });
    return outcome === 'dismissed' ? 'failed' : outcome;
  } catch {
    return 'failed';
  }
}

function sharedBlurb({ blurb }: AdventureWorld): string {
  const text = trimmedText(blurb).replace(/\s+/g, ' ');
  if (text.length <= SHARED_BLURB_LENGTH) return text;
  return `${cutText(text, SHARED_BLURB_LENGTH - 1).trimEnd()}…`;
}
