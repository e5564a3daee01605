import { useState } from 'react';
import { Text, TextInput, View } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, spacing } from '../theme/tokens';
import { PrimaryButton, SecondaryButton } from '../ui/buttons';
import { styles as appStyles } from '../ui/styles';
import { useUserAction, type FailureTexts } from '../ui/useUserAction';

const COMMENT_LIMIT = 500;

interface CommentComposerProps {
  placeholder: string;
  /** Tells whether the text was sent; until then the box keeps it. */
  onSubmit: (text: string) => Promise<boolean>;
  /** Given where a reply can be dropped. */
  onCancel?: () => void;
}

/** The box for a new comment. It holds its text itself: a key press draws no comment anew. */
export function CommentComposer({ placeholder, onSubmit, onCancel }: CommentComposerProps) {
  const [text, setText] = useState('');
  const { busy, run } = useUserAction();
  const failure = (): FailureTexts => [
    t('发表失败', 'Post failed'),
    t('无法发表评论。', 'Could not post comment.'),
  ];
  const submit = async () => {
    // What was written meanwhile stays.
    if (await onSubmit(text.trim())) setText((now) => (now === text ? '' : now));
  };
  return (
    <View style={styles.composer}>
      <TextInput
        multiline
        aria-label={placeholder}
        value={text}
        onChangeText={setText}
        placeholder={placeholder}
        placeholderTextColor={colors.muted}
        maxLength={COMMENT_LIMIT}
        autoFocus={onCancel !== undefined}
        style={[appStyles.input, styles.text]}
      />
      <View style={styles.foot}>
        <Text style={[appStyles.sectionHint, appStyles.flex]}>
          {text.length}/{COMMENT_LIMIT}
        </Text>
        {onCancel && <SecondaryButton label={t('取消', 'Cancel')} onPress={onCancel} />}
        <PrimaryButton
          label={t('发布', 'Post')}
          disabled={busy || text.trim() === ''}
          onPress={() => run(failure(), submit)}
        />
      </View>
    </View>
  );
}

const styles = makeLiveStyles(() => ({
  composer: { gap: spacing.sm },
  text: { minHeight: 82, lineHeight: 22, textAlignVertical: 'top' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
}));
