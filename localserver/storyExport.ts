/*
 * Offers an adventure or a novel as a plain text download. Each route opens its record, turns the
 * turns or chapters into blocks of text and hands them to textFile, which refuses an empty list
 * and otherwise joins title and blocks into one attachment.
 */
import type { AdventureTurn } from '../src/model/adventureSession';
import { Refusal } from './refusal';
import { textFor, type LocalApp, type LocalContext } from './request';
import { openNovel } from './novels';
import { openSave } from './saves';
import type { Store } from './store';

/** Whole stories as text files. */
export function addStoryExport(app: LocalApp, { state }: Store): void {
  app.get('/v2/adventure/sessions/:save/export.txt', (c) => {
    const { title, turns = [] } = openSave(state, c).record;
    // A missing title, text or input is filtered out, so it leaves no gap. What the player wrote
    // follows the page it is stored with, marked by "> ".
    const pages = turns.map((turn) =>
      [turn.title, pageText(turn), turn.user_input && `> ${turn.user_input}`]
        .filter(Boolean)
        .join('\n\n'),
    );
    return textFile(c, title, pages);
  });

  app.get('/v2/sessions/:novel/download', (c) => {
    const { title, chapters = [] } = openNovel(state, c).record;
    const text = textFor(c);
    const parts = chapters.map(({ chapter_num, title: heading, prose }) => {
      const number = text(`第 ${chapter_num} 章`, `Chapter ${chapter_num}`);
      return `${number} ${heading}\n\n${prose}`;
    });
    return textFile(c, title, parts);
  });
}

function textFile(c: LocalContext, title = '', parts: string[]): Response {
  // The app knows this case by the code, so it is the same in both languages.
  if (parts.length === 0) throw new Refusal(409, 'no_exportable_text', 'no_exportable_text');
  c.header('Content-Disposition', `attachment; filename="story.txt"`);
  // Two blank lines part the pages, one more than stands between the paragraphs within them.
  return c.text([title, ...parts].join('\n\n\n'));
}

/** Pages of dialogue are stored as blocks. */
const pageText = ({ segment = '', content_blocks = [] }: AdventureTurn): string =>
  content_blocks.length === 0
    ? segment
    : content_blocks
        .map(({ speaker, text }) => (speaker ? `${speaker}: ${text}` : text))
        .join('\n\n');
