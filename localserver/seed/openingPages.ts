import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { publishOpeningPage } from '../creatorPages';
import type { Store } from '../store';

/** The page that "The Night Ferry" opens with, in both languages. */
export function publishSeedPages(store: Store): void {
  const folder = join(__dirname, 'openingPages', 'nightFerry');
  const files = Object.fromEntries(
    readdirSync(folder).map((name) => [name, readFileSync(join(folder, name), 'utf8')]),
  );
  for (const { record } of store.state.worlds) {
    const isUnchanged = record.welcome_page?.revision_id === SEED_REVISION;
    if (isUnchanged) publishOpeningPage(store, record, files);
  }
}

/** A creator's first change of the page gets another one. */
export const SEED_REVISION = 'first';
