import { t } from '../locale/text';
import type { AccountUser } from '../model/accountUser';
import type { ReaderTarget } from '../model/readerTarget';
import { EmptyState } from '../ui/EmptyState';
import { NovelPage } from './NovelPage';
import { PlayScreen } from './PlayScreen';
import { useReaderPreferences } from './useReaderPreferences';

interface ReaderScreenProps {
  target: ReaderTarget | null;
  user: AccountUser | null;
  /** Leaves the reader. */
  onBack: () => void;
}

/** Where a save is played or a novel read. */
export function ReaderScreen({ target, user, onBack }: ReaderScreenProps) {
  const { readingPrefs, changeReadingPrefs } = useReaderPreferences();
  if (!user) {
    return (
      <EmptyState
        icon="book-outline"
        title={t('登录后阅读', 'Sign in to read')}
        body={t(
          '登录后可打开小说与冒险存档。',
          'Open your novels and adventure saves after signing in.',
        )}
      />
    );
  }
  if (!target) {
    return (
      <EmptyState
        icon="book-outline"
        title={t('未选择故事', 'No story selected')}
        body={t('从存档或探索页选择故事。', 'Choose a story from Saves or Explore.')}
      />
    );
  }
  // Every story has a view of its own: nothing of the last one reaches the next.
  const { sessionId } = target;
  const story = { target, user, readingPrefs };
  return target.kind === 'novel' ? (
    <NovelPage key={sessionId} {...story} onReadingPrefsChange={changeReadingPrefs} />
  ) : (
    <PlayScreen key={sessionId} {...story} onBack={onBack} />
  );
}
