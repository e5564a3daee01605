/*
 * Shows the player's saved adventures or novels as a grid of covers, or an invitation to sign in
 * when there is no user. `StoryShelf` gets both kinds from `useSavedStories`, and the pills at the
 * top choose which one is drawn. `savedAdventure` and `savedNovel` bring them into one shape, so a
 * single grid serves both. A pressed card hands its target to `onOpenReader`.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import { pickCoverRaw } from '../model/coverSource';
import type { ReaderTarget, StoryKind } from '../model/readerTarget';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { PrimaryButton } from '../ui/buttons';
import { EmptyState } from '../ui/EmptyState';
import { PillChoices } from '../ui/PillChoices';
import { styles } from '../ui/styles';
import { GridCoverCard } from './GridCoverCard';
import { savedAdventure, savedNovel } from './savedStories';
import { useSavedStories } from './useSavedStories';

interface StoryScreenProps {
  /**
   * Null brings up the invitation to sign in, and no shelf is mounted that could ask for saves.
   */
  user: AccountUser | null;
  onOpenReader: (target: ReaderTarget) => void;
  onSignIn: () => void;
}

/** The Saves tab: every story that the player has begun. */
export function StoryScreen({ user, onOpenReader, onSignIn }: StoryScreenProps) {
  if (user) {
    // Each account has a view of its own: no save of the last one shows under the next.
    return <StoryShelf key={user.user_id} user={user} onOpenReader={onOpenReader} />;
  }
  return (
    <EmptyState
      icon="folder-open-outline"
      title={t('登录后查看存档', 'Sign in to view saves')}
      body={t('你的文游与小说进度会保存在这里。', 'Your adventures and novels will appear here.')}
    >
      <PrimaryButton label={t('去登录', 'Sign in')} onPress={onSignIn} />
    </EmptyState>
  );
}

interface StoryShelfProps {
  user: AccountUser;
  onOpenReader: (target: ReaderTarget) => void;
}

function StoryShelf({ user, onOpenReader }: StoryShelfProps) {
  // The hook below is not told the kind: this only chooses between two lists that it returns
  // together.
  const [kind, setKind] = useState<StoryKind>('adventure');
  // While `awaitsCovers` is true, a story with no cover yet passes `undefined` to its card.
  // Afterwards the card gets the cover as it is, so that one still to come can be told from one
  // that does not exist.
  const { saves, novels, loading, error, awaitsCovers } = useSavedStories(user);
  const stories = kind === 'adventure' ? saves.map(savedAdventure) : novels.map(savedNovel);
  // All three conditions are needed. An empty list during a load or after an error does not prove
  // that there are no saves, and the invitation to create a first story would mislead. In those
  // cases the status line speaks instead.
  const isEmpty = stories.length === 0 && !loading && error === '';
  // The grid does not ask about `loading` or `error`, so cards that are there stay during a load
  // and beside an error. The status line shows an error only when no load is running.
  return (
    <ScrollView
      contentContainerStyle={[styles.scrollContent, styles.screenScroll, isEmpty && ownStyles.full]}
    >
      <View style={styles.storyHeaderRow}>
        <PillChoices<StoryKind>
          label={t('存档', 'Saves')}
          value={kind}
          choices={[
            { value: 'adventure', label: t('文游', 'Adventure') },
            { value: 'novel', label: t('小说', 'Novel') },
          ]}
          onChange={setKind}
        />
      </View>
      {/* Always as high as its text, so that no row moves when a load begins or ends. */}
      <View aria-live="polite" style={ownStyles.status}>
        <Text style={styles.mutedText}>{loading ? t('加载中…', 'Loading…') : error}</Text>
      </View>
      {isEmpty && <EmptyShelf kind={kind} />}
      <View style={styles.gridTwoCol}>
        {stories.map(({ target, title, badge, date, cover }) => (
          <GridCoverCard
            key={target.sessionId}
            title={title}
            cover={awaitsCovers && pickCoverRaw(cover) === '' ? undefined : cover}
            preferAnimatedCover={kind === 'adventure'}
            badge={badge}
            footer={date}
            onPress={() => onOpenReader(target)}
          />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Leaves it to the caller to decide whether the shelf is empty, and only finds the words for the
 * chosen kind.
 */
const EmptyShelf = ({ kind }: { kind: StoryKind }) =>
  kind === 'adventure' ? (
    <EmptyState
      icon="compass-outline"
      title={t('还没有冒险存档', 'No adventure saves yet')}
      body={t('创建你的第一个故事世界。', 'Create your first story world.')}
    />
  ) : (
    <EmptyState
      icon="book-outline"
      title={t('还没有小说存档', 'No novel saves yet')}
      body={t(
        '描述你想看的故事，AI 会一章章写下去。',
        'Describe the story you want and AI will write it chapter by chapter.',
      )}
    />
  );

/**
 * `full` lets the content fill the height of the scroll view when there are no cards to do so. It
 * is added only for the empty shelf.
 */
const ownStyles = makeLiveStyles(() => ({
  full: { flexGrow: 1 },
  status: { minHeight: 36, justifyContent: 'center', paddingVertical: spacing.sm },
}));
