/*
 * Wraps a TextInput and, for a multiline one, adds a link that opens the same field on a full page
 * in a modal. Both fields get the same input props, so the text lives with the caller and edits on
 * either one go through the same handlers. Done and the back action therefore only close the page;
 * there is nothing to save or to discard.
 */
import { useEffect, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  Pressable,
  Text,
  TextInput,
  View,
  type TextInputProps,
} from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { spacing } from '../theme/tokens';
import { SafeModalShell } from './SafeModalShell';

interface EditorColors {
  background: string;
  text: string;
  border: string;
  primary: string;
}

/**
 * The caller should pass value with onChangeText: with defaultValue alone each of the two fields
 * would hold a text of its own.
 */
interface ExpandableTextInputProps extends TextInputProps {
  title: string;
  colors: EditorColors;
}

/** A text field. One for several lines can also be filled in on a page of its own. */
export function ExpandableTextInput({ title, colors, ...input }: ExpandableTextInputProps) {
  // The modal is visible in both 'opening' and 'open'. A press sets 'opening', and onShow moves on
  // to 'open' once the modal has been shown, which is what lets TextPage take the focus.
  const [page, setPage] = useState<'closed' | 'opening' | 'open'>('closed');
  // Must stay below useState, so that the hooks keep their order if multiline changes between
  // renders.
  if (!input.multiline) return <TextInput {...input} />;
  const close = () => setPage('closed');
  const expandLabel = t('展开编辑', 'Expand editor');
  return (
    <View>
      <TextInput {...input} />
      <Pressable
        role="button"
        aria-label={`${expandLabel}: ${title}`}
        hitSlop={6}
        onPress={() => setPage('opening')}
        style={styles.expand}
      >
        <Text style={[styles.expandText, { color: colors.primary }]}>{expandLabel}</Text>
      </Pressable>
      <Modal
        visible={page !== 'closed'}
        animationType="slide"
        onShow={() => setPage('open')}
        onRequestClose={close}
      >
        <TextPage
          title={title}
          colors={colors}
          input={input}
          isOpen={page === 'open'}
          onDone={close}
        />
      </Modal>
    </View>
  );
}

interface TextPageProps {
  title: string;
  colors: EditorColors;
  input: TextInputProps;
  isOpen: boolean;
  onDone: () => void;
}

function TextPage({ title, colors, input, isOpen, onDone }: TextPageProps) {
  // The counter measures value, so a missing one counts as 0. It uses the string's length, in
  // which many emoji count as 2.
  const { value = '', maxLength } = input;
  const field = useRef<TextInput>(null);
  // While the page slides in, the focus and the keyboard still belong to the one below.
  useEffect(() => {
    // Runs when isOpen changes, not on each keystroke, so typing does not ask for the focus again.
    if (isOpen) field.current?.focus();
  }, [isOpen]);
  const text = { color: colors.text };
  return (
    <SafeModalShell style={{ backgroundColor: colors.background }}>
      {/* Current Android no longer makes room for the keyboard by itself. */}
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <View style={styles.header}>
          <Text role="heading" numberOfLines={1} style={[styles.title, text]}>
            {title}
          </Text>
          <Pressable role="button" hitSlop={8} onPress={onDone} style={styles.done}>
            <Text style={[styles.doneText, { color: colors.primary }]}>{t('完成', 'Done')}</Text>
          </Pressable>
        </View>
        <TextInput
          {...input}
          ref={field}
          multiline
          style={[
            styles.editor,
            text,
            { borderColor: colors.border, outlineColor: colors.primary },
          ]}
        />
        {maxLength !== undefined && (
          <Text style={[styles.count, text]}>{`${value.length}/${maxLength}`}</Text>
        )}
      </KeyboardAvoidingView>
    </SafeModalShell>
  );
}

const styles = makeLiveStyles(() => ({
  expand: { minHeight: 32, alignSelf: 'flex-end', justifyContent: 'center' },
  expandText: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  page: { flex: 1, gap: 12, paddingHorizontal: spacing.lg, paddingBottom: spacing.md },
  header: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  title: { flex: 1, fontSize: 18, lineHeight: 25, fontWeight: '700' },
  done: { minHeight: 44, justifyContent: 'center' },
  doneText: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  editor: {
    flex: 1,
    padding: spacing.md,
    borderWidth: 1,
    borderRadius: 12,
    fontSize: 16,
    lineHeight: 26,
    textAlignVertical: 'top',
  },
  count: { fontSize: 12, lineHeight: 17, textAlign: 'right' },
}));
