import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';

import type { TurnInputType } from '../api/turnStream';
import { t } from '../locale/text';
import type { SaveMilestone } from '../model/adventureSession';
import { isOnNewestPage } from '../model/openSave';
import { getResumableAdventurePendingTask } from '../model/pendingTurnTask';
import { showAlert } from '../ui/showAlert';
import type { EditableText, ObservedText } from './observedText';
import { createPageText } from './pageText';
import { playTurn, type WritingStage } from './playTurn';
import { wasAnsweredOtherwise } from './turnEdits';
import { planTurn } from './turnPlan';
import type { AdventureSave } from './useAdventureSave';
import type { EchoBalance } from './useEchoBalance';
import type { TurnPrice } from './useTurnPrice';

export interface TurnLoop {
  /** A page is being written: the one on screen. Its text so far stands in `pageText`. */
  streaming: boolean;
  /** The server revises the page: the text stands still until the finished page takes its place. */
  refining: boolean;
  pageText: ObservedText;
  /**
   * Plays a turn. Without an input it sends what the player has typed; an empty one goes on with the
   * story; the type "rewrite" has the newest page written anew. Reports its failures itself.
   */
  continueStory: (input?: string, inputType?: TurnInputType) => Promise<void>;
  /** Reached and not yet celebrated, oldest first. */
  milestoneQueue: SaveMilestone[];
  dropMilestone: () => void;
}

interface TurnLoopParts {
  saveId: string;
  story: AdventureSave;
  /** What the player has typed for the next turn. */
  draft: EditableText;
  echo: EchoBalance;
  price: TurnPrice;
}

/** How the story moves on. */
export function useTurnLoop({ saveId, story, draft, echo, price }: TurnLoopParts): TurnLoop {
  const [stage, showStage] = useState<WritingStage>();
  const [milestoneQueue, setMilestoneQueue] = useState<SaveMilestone[]>([]);
  const [pageText] = useState(createPageText);

  const continueStory: TurnLoop['continueStory'] = (input = draft.read(), inputType) =>
    story.changeStory(async (before, signal) => {
      const turn = planTurn(before, input, inputType);
      if (!turn) return;
      // The Echo of a page that the server writes already is held since it began.
      const cost = turn.taskId ? 0 : await price.refreshPrice();
      if (!echo.canPay(cost)) return;

      Keyboard.dismiss();
      echo.spend(cost);
      const failure = await playTurn(turn, before, {
        saveId,
        story,
        pageText,
        showStage,
        celebrate: (reached) => setMilestoneQueue((queue) => [...queue, ...reached]),
        signal,
      });
      if (signal.aborted) return;
      const after = story.read() ?? before;
      if (failure === undefined) {
        if (!wasAnsweredOtherwise(after, turn)) draft.write('');
        return;
      }
      // While the server still writes, it holds the Echo.
      if (!after.pending_task) echo.spend(-cost);
      void showAlert(t('生成失败', 'Generation failed'), failure);
    });

  /** A new save asks for its first page by itself, and a page that is under way is joined. */
  const goOnByItself = useEffectEvent(() => {
    const save = story.read();
    if (!save || !isOnNewestPage(save)) return;
    if (save.turns.length === 0 || getResumableAdventurePendingTask(save)) void continueStory('');
  });
  useEffect(() => {
    if (story.readings > 0) goOnByItself();
  }, [story.readings]);

  return {
    streaming: stage !== undefined,
    refining: stage === 'refining',
    pageText,
    continueStory,
    milestoneQueue,
    dropMilestone: () => setMilestoneQueue(([, ...waiting]) => waiting),
  };
}
