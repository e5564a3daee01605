import type { AppLocale } from '../../src/locale/text';
import type { AdventureSession } from '../../src/model/adventureSession';
import type { AdventureWorld } from '../../src/model/world';
import type { Story, StoryTexts } from '../storyteller/storyFormat';
import { anywhereEn } from './anywhere/en';
import { anywherePlot } from './anywhere/plot';
import { anywhereZh } from './anywhere/zh';
import { lighthouseEn } from './lighthouse/en';
import { lighthousePlot } from './lighthouse/plot';
import { lighthouseZh } from './lighthouse/zh';
import { nightFerryEn } from './nightFerry/en';
import { nightFerryPlot } from './nightFerry/plot';
import { nightFerryZh } from './nightFerry/zh';
import { outerGateEn } from './outerGate/en';
import { outerGatePlot } from './outerGate/plot';
import { outerGateZh } from './outerGate/zh';
import { openingOf } from './worldOpening';

const anywhere: Record<AppLocale, StoryTexts> = { en: anywhereEn, zh: anywhereZh };

/** Written stories by the id of their world. */
export const writtenStories: Record<string, Story> = {
  'night-ferry-en': inCompany('en', { plot: nightFerryPlot, texts: nightFerryEn }),
  'night-ferry-zh': inCompany('zh', { plot: nightFerryPlot, texts: nightFerryZh }),
  'outer-gate-ledger-en': inCompany('en', { plot: outerGatePlot, texts: outerGateEn }),
  'outer-gate-ledger-zh': inCompany('zh', { plot: outerGatePlot, texts: outerGateZh }),
  // Nobody just happens to come by on a reef, so this story has only what was written for it.
  'lighthouse-letters-en': { plot: lighthousePlot, texts: lighthouseEn },
  'lighthouse-letters-zh': { plot: lighthousePlot, texts: lighthouseZh },
};

/** The story of a save. A world without one of its own begins with its own opening scene. */
export function storyOf(
  save: AdventureSession,
  world: AdventureWorld | undefined,
  locale: AppLocale,
): Story {
  const written = writtenStories[save.world_id ?? ''];
  if (written) return written;
  const texts = anywhere[locale];
  const opening = { ...texts.episodes.opening!, ...openingOf(save, world, locale) };
  return { plot: anywherePlot, texts: { ...texts, episodes: { ...texts.episodes, opening } } };
}

/** Where there are people, what can happen anywhere can happen too. */
function inCompany(locale: AppLocale, { plot, texts }: Story): Story {
  const { opening, ...episodes } = anywherePlot.episodes;
  const common = anywhere[locale];
  return {
    plot: {
      ...plot,
      items: { ...anywherePlot.items, ...plot.items },
      episodes: { ...episodes, ...plot.episodes },
    },
    texts: {
      ...texts,
      items: { ...common.items, ...texts.items },
      episodes: { ...common.episodes, ...texts.episodes },
      asides: [...common.asides, ...texts.asides],
      errands: common.errands,
    },
  };
}
