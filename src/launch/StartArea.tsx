/*
 * Shows what comes next for the player, the button that leads to a new save and, for a world that
 * can be shared, a button for its link. `ready` governs the start button: until it is true, the
 * button is disabled, faded and named after the loading. Sharing has a busy state of its own and
 * does not touch the start button.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { isAdventureWorldShareable, shareAdventureWorld } from '../api/webLinks';
import { t } from '../locale/text';
import type { AdventureWorld } from '../model/world';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';
import { SecondaryButton } from '../ui/buttons';
import { showAlert } from '../ui/showAlert';
import { styles } from '../ui/styles';

interface StartAreaProps {
  world: AdventureWorld;
  ready: boolean;
  /**
   * Empty when there is nothing to report. It is drawn with the retry button only while `ready` is
   * false, so an error that remains after a successful load does not show here.
   */
  error: string;
  onRetry: () => void;
  /**
   * Leads on to the next step and creates nothing yet, as the text above the button promises the
   * player.
   */
  onStart: () => void;
}

/** The way into the story. */
export function StartArea({ world, ready, error, onRetry, onStart }: StartAreaProps) {
  const label = ready
    ? t('开始新存档', 'Start a new save')
    : t('正在加载开局配置…', 'Loading story setup…');
  return (
    <View style={styles.startWorldStartArea}>
      {error !== '' && !ready && (
        <>
          <Text style={styles.startWorldError}>{error}</Text>
          <SecondaryButton label={t('重试加载', 'Retry loading')} onPress={onRetry} />
        </>
      )}
      <View style={styles.startWorldStartCopy}>
        <View style={styles.startWorldStartIcon}>
          <Ionicons name="book" size={18} color={colors.primary} />
        </View>
        <View style={styles.flex}>
          <Text role="heading" style={styles.startWorldStartTitle}>
            {t('准备开始你的故事', 'Begin your story')}
          </Text>
          <Text style={styles.startWorldDisclaimer}>
            {t(
              '下一步可调整主角、开局属性和冒险偏好；确认后才会创建独立存档。',
              'Next, customize your protagonist, starting values, and preferences. Your independent save is created only after confirmation.',
            )}
          </Text>
        </View>
      </View>
      <Pressable
        role="button"
        aria-label={label}
        aria-disabled={!ready}
        disabled={!ready}
        onPress={onStart}
        style={({ pressed }) => [
          styles.startWorldPrimary,
          pressed && styles.pressed,
          !ready && ownStyles.waiting,
        ]}
      >
        <Text style={styles.startWorldPrimaryText}>{label}</Text>
        <Ionicons name="arrow-forward" size={18} color="#fff" />
      </Pressable>
      {isAdventureWorldShareable(world) && <ShareButton world={world} />}
    </View>
  );
}

/**
 * A component of its own, so that a share under way redraws this button alone and its state exists
 * only for a world that can be shared.
 */
function ShareButton({ world }: { world: AdventureWorld }) {
  const [sharing, setSharing] = useState(false);
  const label = sharing ? t('分享中…', 'Sharing…') : t('分享链接', 'Share link');

  const share = async () => {
    // Set before the wait, so that the button is disabled while the share runs and a second tap
    // does not start another.
    setSharing(true);
    const outcome = await shareAdventureWorld({ world });
    setSharing(false);
    // A link put on the clipboard gives no sign of itself, so this outcome gets a message; any
    // other one ends silently here. `void` says that nobody waits for the alert to be closed.
    if (outcome === 'copied') void showAlert(t('链接已复制', 'Link copied'));
  };

  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={sharing}
      disabled={sharing}
      onPress={share}
      style={({ pressed }) => [
        styles.startWorldShareButton,
        pressed && styles.pressed,
        sharing && styles.disabledButton,
      ]}
    >
      <Ionicons name="share-social-outline" size={17} color={colors.primary} />
      <Text style={styles.startWorldShareButtonText}>{label}</Text>
    </Pressable>
  );
}

const ownStyles = makeLiveStyles(() => ({
  waiting: { opacity: 0.5 },
}));
