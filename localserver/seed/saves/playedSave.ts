import type { AppLocale } from '../../../src/locale/text';
import type { NewSessionRequest } from '../../../src/model/newSessionRequest';
import { newSave } from '../../newSave';
import { addPage } from '../../saveRecord';
import type { StoredSave, StoredWorld } from '../../state';
import { storyOf } from '../../stories/library';
import { slicesOf } from '../../storyteller/game';
import { tellTurn } from '../../storyteller/tellTurn';

interface Played {
  id: string;
  owner: string;
  world: StoredWorld;
  locale: AppLocale;
  request?: Partial<NewSessionRequest>;
  /** The player's answers, page by page. The last page waits for one. */
  answers: string[];
}

/** A save as it stands after a few turns: its pages are the story's own. */
export function playedSave({
  id,
  owner,
  world,
  locale,
  request = {},
  answers,
}: Played): StoredSave {
  const record = newSave(id, world, request);
  const save: StoredSave = { owner, record, states: { [-1]: slicesOf(record) } };
  const story = storyOf(record, world.record, locale);
  for (const input of ['', ...answers]) {
    const { turn, slices } = tellTurn({ save: save.record, input, story, locale, seed: id });
    const before = save.record.turns?.at(-1);
    const isChoice = before?.choices?.includes(input);
    const answered = { ...before, user_input: input, input_type: isChoice ? 'choice' : 'custom' };
    addPage(save, turn, slices, before && answered);
  }
  return save;
}
