/*
 * Shows a world's comments with their replies, the boxes for writing, and the report dialog. The
 * list and the calls that change it live in useCommentThread; the component here adds what belongs
 * to the screen: which comment is being answered, which is being reported, and whether a
 * signed-out player is sent to log in instead. Rows receive one shared actions object and hand
 * back the comment they concern. Reply rows and the reply box are passed as children of a row,
 * which keeps the thread two levels deep.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';

import { reportWorldComment, type ReportReason } from '../api/commentCalls';
import { t } from '../locale/text';
import type { WorldComment } from '../model/worldComment';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { SecondaryButton } from '../ui/buttons';
import { SectionHeader } from '../ui/SectionHeader';
import { showAlert } from '../ui/showAlert';
import { styles as appStyles } from '../ui/styles';
import { TextLink } from '../ui/TextLink';
import { useUserAction } from '../ui/useUserAction';
import { actionFailure } from './CommentAction';
import { CommentComposer } from './CommentComposer';
import { CommentRow, type CommentActions } from './CommentRow';
import { ReportDialog } from './ReportDialog';
import type { ThreadComment } from './commentThread';
import { useCommentThread } from './useCommentThread';

interface WorldCommentsProps {
  worldId: string;
  signedIn: boolean;
  onRequireLogin: () => void;
}

/** What players say about a world. Another world or another viewer begins anew. */
export function WorldComments(props: WorldCommentsProps) {
  // Going from "true w1" to "false w1" or "true w2" changes the key, so React mounts a new thread
  // and drops the old comments, drafts and open dialog with it.
  return <CommentThread key={`${props.signedIn} ${props.worldId}`} {...props} />;
}

function CommentThread({ worldId, signedIn, onRequireLogin }: WorldCommentsProps) {
  const thread = useCommentThread(worldId);
  // An id and not the comment itself, since every change to a comment puts a new object in the
  // list.
  const [replyTo, setReplyTo] = useState<string>();
  const [reported, setReported] = useState<WorldComment>();
  // Kept outside the dialog and not reset on closing, so the next report opens with the reason
  // chosen last.
  const [reason, setReason] = useState<ReportReason>('abuse');

  const actions: CommentActions = {
    // Without a sign-in the login prompt takes the place of the request, so no like is shown that
    // would have to be taken back.
    toggleLike: async (comment) => (signedIn ? thread.toggleLike(comment) : onRequireLogin()),
    startReply: async ({ id }) => (signedIn ? setReplyTo(id) : onRequireLogin()),
    remove: thread.remove,
    togglePinned: thread.togglePinned,
    hide: thread.hide,
    startReport: signedIn ? async (comment) => setReported(comment) : undefined,
  };

  // The result tells the composer whether the text went out. Signed out it is false, and the typed
  // text stays in the box. A failed request rejects instead.
  const post = async (text: string) => {
    if (signedIn) await thread.post(text);
    else onRequireLogin();
    return signedIn;
  };

  // If the request rejects, the lines after it are skipped and the reply box stays open under the
  // answered comment.
  const reply = async (answeredId: string, text: string) => {
    await thread.reply(answeredId, text);
    // By now the player may be answering somebody else.
    setReplyTo((now) => (now === answeredId ? undefined : now));
    return true;
  };

  // A rejection leaves the dialog open, as it is closed only after the request. The comparison
  // with the reported comment keeps a slow answer from closing a dialog opened since for another
  // one.
  const report = async (comment: WorldComment) => {
    await reportWorldComment(worldId, comment.id, reason);
    setReported((now) => (now === comment ? undefined : now));
    void showAlert(
      t('已提交', 'Submitted'),
      t('举报已提交，感谢你的反馈。', 'Report submitted. Thank you.'),
    );
  };

  const isAnswered = ({ id }: WorldComment) => id === replyTo;
  // Called as a plain function and not used as a component: a component defined in here would be a
  // new type on every render, and React would remount the box and lose its text. It gives false
  // for a comment that is not being answered, which renders nothing.
  const composerUnder = (comment: WorldComment) =>
    isAnswered(comment) && (
      <CommentComposer
        placeholder={
          comment.user?.nickname
            ? t(`回复 @${comment.user.nickname}…`, `Reply to @${comment.user.nickname}…`)
            : t('写下回复…', 'Write a reply…')
        }
        onSubmit={(text) => reply(comment.id, text)}
        onCancel={() => setReplyTo(undefined)}
      />
    );

  // The answered comment may have gone: the player then gets the first box back.
  const isReplying = thread.comments.some((top) => isAnswered(top) || top.replies.some(isAnswered));
  // The text for an empty list waits until loading is over, so a first visit does not claim there
  // are no comments while the answer is still pending.
  return (
    <View style={styles.thread}>
      <SectionHeader title={t('评论区', 'Comments')} />
      {/* Out of sight while a reply is written, but not gone: the text begun here stays. */}
      <View style={isReplying && { display: 'none' }}>
        <CommentComposer
          placeholder={
            signedIn
              ? t('说说你对这个世界的看法…', 'Share your thoughts…')
              : t('登录后发表评论', 'Sign in to comment')
          }
          onSubmit={post}
        />
      </View>
      <View>
        {thread.comments.map((top) => (
          <CommentRow key={top.id} comment={top} actions={actions}>
            {composerUnder(top)}
            {top.replies.map((answer) => (
              <CommentRow key={answer.id} comment={answer} actions={actions} isReply>
                {composerUnder(answer)}
              </CommentRow>
            ))}
            <MoreReplies top={top} onLoad={thread.loadReplies} />
          </CommentRow>
        ))}
      </View>
      {thread.comments.length === 0 && !thread.loading && (
        <Text style={[appStyles.mutedText, styles.empty]}>
          {thread.failed
            ? t('无法加载评论。', 'Could not load comments.')
            : t('还没有评论，来当第一个吧。', 'No comments yet.')}
        </Text>
      )}
      {thread.hasMore && (
        <SecondaryButton
          label={thread.loading ? t('加载中…', 'Loading…') : t('加载更多', 'Load more')}
          disabled={thread.loading}
          onPress={thread.loadMore}
        />
      )}
      {reported && (
        <ReportDialog
          reason={reason}
          onChange={setReason}
          onSubmit={() => report(reported)}
          onClose={() => setReported(undefined)}
        />
      )}
    </View>
  );
}

interface MoreRepliesProps {
  top: ThreadComment;
  onLoad: (top: ThreadComment) => Promise<void>;
}

/**
 * A component of its own because each top comment needs its own useUserAction, and a hook cannot
 * be called inside the map over comments.
 */
function MoreReplies({ top, onLoad }: MoreRepliesProps) {
  const { run } = useUserAction();
  // With a reply_count of 4 and 2 replies held, the link offers 2 more. Posting or deleting a
  // reply moves both numbers together, so the difference holds.
  const count = top.reply_count - top.replies.length;
  // The difference can fall below zero when more replies are held than were counted; the link is
  // then left out too.
  if (count <= 0) return null;
  return (
    <TextLink
      label={t(`展开其余 ${count} 条回复`, `View ${count} more`)}
      onPress={() => run(actionFailure(), () => onLoad(top))}
    />
  );
}

const styles = makeLiveStyles(() => ({
  thread: { gap: spacing.md },
  empty: { paddingVertical: spacing.xl, textAlign: 'center' },
}));
