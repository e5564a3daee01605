/*
 * Asks the player first, then has the server remove the later pages and merges its answer into the
 * save with the chosen page shown. The work runs inside `changeStory`, which hands over the save
 * as it was before. After a failure the save is read anew.
 */
import { adventureRollback } from '../api/saveCalls';
import { clearStreamResume } from '../api/turnResumePoint';
import { t } from '../locale/text';
import { refreshedSave, withPageShown } from '../model/openSave';
import { customInputDraftForRollback } from '../model/playerActionDisplay';
import { cancelButton } from '../ui/alertButtons';
import { messageFromError } from '../ui/messageFromError';
import { showAlert } from '../ui/showAlert';
import type { EditableText } from './observedText';
import type { AdventureSave } from './useAdventureSave';

/** Lets the player choose again from an earlier page: the later ones are removed for good. */
export function useRollback(saveId: string, story: AdventureSave, draft: EditableText) {
  return async function rollbackToPage(page: number): Promise<void> {
    if (story.busy) return;
    const choice = await showAlert(
      t('从这里重新选择？', 'Choose again from here?'),
      t(
        '将删除此页之后的剧情，并退还未完成回合冻结的回响。',
        'Later pages will be removed. Frozen Echo for unfinished turns is refunded.',
      ),
      [cancelButton(), { id: 'again', label: t('重新选择', 'Choose again'), style: 'destructive' }],
    );
    if (choice !== 'again') return;

    await story.changeStory(async (before) => {
      // Taken before the update, since the page that comes back may have lost its input. A typed
      // 'I knock back' returns to the field; a picked choice leaves it empty.
      const typed = customInputDraftForRollback(before.turns[page]);
      try {
        await clearStreamResume(saveId);
        const answer = await adventureRollback(saveId, page);
        story.update((save) => withPageShown(refreshedSave(save, answer), page));
        // Written only after success, so a failed rollback keeps what the player was typing.
        draft.write(typed);
      } catch (error) {
        // The answer may be lost and the pages gone all the same.
        void story.reload();
        void showAlert(
          t('回退失败', 'Rollback failed'),
          messageFromError(error, t('无法回到该页重新选择。', 'Could not roll back to this page.')),
        );
      }
    });
  };
}
