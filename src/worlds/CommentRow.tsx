/*
 * Draws one comment with its writer, time, text and possible actions, and below them whatever
 * children the parent passes, such as replies. It keeps no state: the comment's status and flags
 * decide what is shown, and each press hands the comment to a callback in `CommentActions`. Those
 * callbacks run inside `CommentAction`, which drops repeated presses and reports failures.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { getAppLocale, t } from '../locale/text';
import type { WorldComment } from '../model/worldComment';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { CommentAction } from './CommentAction';

/** What a player can do to a comment; each may fail with words for the player. */
export interface CommentActions {
  /**
   * The promise of each action should settle only when its work is done, since the button takes no
   * further press until then.
   */
  toggleLike: (comment: WorldComment) => Promise<void>;
  startReply: (comment: WorldComment) => Promise<void>;
  remove: (comment: WorldComment) => Promise<void>;
  togglePinned: (comment: WorldComment) => Promise<void>;
  hide: (comment: WorldComment) => Promise<void>;
  /** Missing for somebody who has not signed in. */
  startReport?: (comment: WorldComment) => Promise<void>;
}

interface CommentRowProps {
  comment: WorldComment;
  actions: CommentActions;
  /**
   * Swaps the bottom border of a top-level comment for an indent with a line on the left.
   */
  isReply?: boolean;
  /** Replies, and the box for a new one. */
  children?: ReactNode;
}

/** One comment. What it offers is for the server's flags and its state to say. */
export function CommentRow({ comment, actions, isReply = false, children }: CommentRowProps) {
  const { status, is_pinned, reply_to_user } = comment;
  // Hidden comments keep their text and are only drawn fainter. A deleted one does not belong
  // here: its body is replaced by a notice.
  const isHidden = status === 'author_hidden' || status === 'admin_removed';
  return (
    <View
      role="article"
      aria-label={writerName(comment)}
      style={[styles.row, isReply ? styles.reply : styles.top]}
    >
      <View style={[styles.content, isHidden && styles.hidden]}>
        <Text style={styles.name}>
          {writerName(comment)}
          {status === 'visible' && is_pinned && t(' · 置顶', ' · Pinned')}
          {comment.is_author && t(' · 作者', ' · Creator')}
        </Text>
        <Text style={styles.time}>{commentTime(comment.created_at)}</Text>
        <Text style={styles.body}>
          {reply_to_user?.nickname && (
            <Text style={styles.mention}>
              {t('回复', 'Reply')} @{reply_to_user.nickname}{' '}
            </Text>
          )}
          {status === 'deleted' ? t('该评论已删除', 'This comment was deleted.') : comment.body}
        </Text>
        <CommentActionRow comment={comment} actions={actions} />
      </View>
      {children}
    </View>
  );
}

function CommentActionRow({ comment, actions }: Pick<CommentRowProps, 'comment' | 'actions'>) {
  const { is_pinned, viewer_liked, like_count } = comment;
  // Guards every action but deletion, which hangs on `can_delete` alone. A hidden comment can thus
  // still offer Delete, while like, reply, pin, hide and report are gone.
  const isVisible = comment.status === 'visible';
  // Held in a constant so that the check before the button also counts inside its `onPress`
  // closure; TypeScript would forget the check on `actions.startReport` there.
  const { startReport } = actions;
  return (
    <View style={styles.actions}>
      {isVisible && (
        <CommentAction
          label={`${viewer_liked ? '♥' : '♡'} ${like_count}`}
          spokenLabel={
            viewer_liked
              ? t(`取消赞（${like_count}）`, `Unlike (${like_count})`)
              : t(`赞（${like_count}）`, `Like (${like_count})`)
          }
          active={viewer_liked}
          onPress={() => actions.toggleLike(comment)}
        />
      )}
      {isVisible && (
        <CommentAction label={t('回复', 'Reply')} onPress={() => actions.startReply(comment)} />
      )}
      {comment.can_delete && (
        <CommentAction label={t('删除', 'Delete')} onPress={() => actions.remove(comment)} />
      )}
      {isVisible && comment.can_pin && (
        <CommentAction
          label={is_pinned ? t('取消置顶', 'Unpin') : t('置顶', 'Pin')}
          onPress={() => actions.togglePinned(comment)}
        />
      )}
      {isVisible && comment.can_hide && (
        <CommentAction label={t('隐藏', 'Hide')} onPress={() => actions.hide(comment)} />
      )}
      {isVisible && startReport && (
        <CommentAction label={t('举报', 'Report')} onPress={() => startReport(comment)} />
      )}
    </View>
  );
}

/**
 * With `||` an empty nickname falls back just like a missing user. A deleted comment that still
 * carries a nickname shows that nickname.
 */
const writerName = ({ user, status }: WorldComment): string =>
  user?.nickname || (status === 'deleted' ? t('已删除用户', 'Deleted user') : t('用户', 'User'));

function commentTime(createdAt: string): string {
  const time = new Date(createdAt);
  // A text that is no date gives an invalid `Date`, which would be printed as "Invalid Date"; the
  // line stays empty instead.
  if (Number.isNaN(time.getTime())) return '';
  // No time zone is given, so the device's own applies: 08:30 UTC reads as half past four in the
  // afternoon at UTC+8. The year is not shown.
  return time.toLocaleString(getAppLocale() === 'en' ? 'en-US' : 'zh-CN', {
    month: 'short',
    day: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
  });
}

const styles = makeLiveStyles(() => ({
  row: { gap: 12 },
  top: { paddingVertical: spacing.md, borderBottomWidth: 1, borderBottomColor: colors.border },
  reply: { paddingLeft: spacing.md, borderLeftWidth: 2, borderLeftColor: colors.border },
  content: { gap: 3 },
  hidden: { opacity: 0.82 },
  name: { color: colors.text, fontSize: 14, lineHeight: 20, fontWeight: '800' },
  time: { color: colors.muted, fontSize: 11, lineHeight: 16 },
  body: { marginTop: 4, color: colors.text, fontSize: 15, lineHeight: 23 },
  mention: { color: colors.primary, fontWeight: '600' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginTop: 6 },
}));
