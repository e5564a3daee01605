import { adventureTurnProse } from '../src/model/adventureProse';
import type { AdventureTurn } from '../src/model/adventureSession';
import { firstText } from '../src/model/unknown';
import { hasLook } from './art/drawPicture';
import { seedFrom } from './art/noise';
import type { LocalApp } from './request';
import { openPage, openSave } from './saves';
import type { StoredSave } from './state';
import type { Store } from './store';
import { writtenStories } from './stories/library';
import { storyMemoryOf } from './storyteller/game';

/** The app asks every two and a half seconds: it finds each picture in the making twice. */
const DRAWING_MS = 4000;

/** When a picture that was asked for is there, by its key. Both hosts know it; a restart forgets. */
const drawing = new Map<string, number>();

/** Pictures of single pages. They are begun when a reader first looks at the page. */
export function addIllustrations(app: LocalApp, store: Store): void {
  app.get('/v2/adventure/sessions/:save/turns/:page/illustration', (c) => {
    const save = openSave(store.state, c);
    const page = openPage(store.state, c);
    if (!page.illustration_url && save.record.preferred_image_model_id !== 'none') {
      const job = `${save.record.session_id} ${adventureTurnProse(page)}`;
      const doneAt = drawing.get(job) ?? Date.now() + DRAWING_MS;
      drawing.set(job, doneAt);
      if (Date.now() < doneAt) return c.json({ illustration_url: '', status: 'pending' });
      drawing.delete(job);
      page.illustration_url = pictureOf(save, page);
      store.changed();
    }
    const illustration_url = firstText(page.illustration_url);
    return c.json({ illustration_url, status: illustration_url ? 'done' : 'none' });
  });
}

/** What was drawn for this page of a story, else a view of its world. */
function pictureOf({ record, states }: StoredSave, page: AdventureTurn): string {
  const { scene = '', asides } = storyMemoryOf(states?.[page.turn_index ?? 0] ?? {});
  const written = writtenStories[record.world_id]?.plot.pages[scene.replace('pages.', '')];
  if (written?.picture && asides === 0) return written.picture;
  // Worlds with a cover of their creator's have no look of their own.
  const [, look = ''] = /^covers\/([\w-]+)/.exec(record.cover_image_url ?? '') ?? [];
  const view = seedFrom(adventureTurnProse(page)).toString(36);
  return `scenes/${hasLook(look) ? look : 'default-cover'}/${view}.webp`;
}
