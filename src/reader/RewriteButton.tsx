/*
 * Draws the button that rewrites a chapter, with its price beside the label. A press opens a
 * question first, and the rewrite starts through `turn.continueStory` after the player has agreed.
 * Busy state, price and colours are read from the play object, so the button keeps no state.
 */
import { Pressable, Text } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { cancelButton } from '../ui/alertButtons';
import { EchoCost } from '../ui/echoIcons';
import { showAlert } from '../ui/showAlert';
import { styles } from '../ui/styles';
import type { AdventurePlay } from './useAdventurePlay';

/** Has the newest page written anew, once the player has agreed to its price. */
export function RewriteButton({ play }: { play: AdventurePlay }) {
  const { turn, price, story, look } = play;
  const { textMuted } = look.appearance.theme;

  async function askAndRewrite() {
    // The price is named just where Echo is spent: with the player's own model active, the
    // question speaks of that model instead.
    const choice = await showAlert(
      t('确认重写本章？', 'Rewrite this chapter?'),
      price.ownModelActive
        ? t(
            '将使用当前自接模型重新生成本章。',
            'This regenerates the chapter with the active BYOK model.',
          )
        : t(
            `将重新生成当前章节并消耗 ${price.turnCost} 回响。`,
            `This regenerates the current chapter and costs ${price.turnCost} Echo.`,
          ),
      [cancelButton(), { id: 'rewrite', label: t('重新生成', 'Regenerate') }],
    );
    // Any other answer ends here without a change. The action is empty because a rewrite brings no
    // new input from the player; the second argument tells the turn what to do.
    if (choice === 'rewrite') await turn.continueStory('', 'rewrite');
  }

  // Disabled while the story is busy, so a rewrite cannot be asked for in the middle of other
  // work.
  return (
    <Pressable
      role="button"
      aria-disabled={story.busy}
      disabled={story.busy}
      onPress={() => void askAndRewrite()}
      style={({ pressed }) => [ownStyles.button, pressed && styles.pressed]}
    >
      <Text style={[ownStyles.label, { color: textMuted }]}>
        {t('↻ 重写本章', '↻ Rewrite this chapter')}
      </Text>
      <EchoCost amount={price.echoCost} color={textMuted} />
    </Pressable>
  );
}

/**
 * The minimum height of 44 keeps the small label easy to hit with a finger.
 */
const ownStyles = makeLiveStyles(() => ({
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 14,
  },
  label: { fontSize: 13, lineHeight: 19, fontWeight: '600' },
}));
