import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import { spacing } from '../theme/tokens';
import type { CastMember } from './useCast';

/** Which character's form is open, at most one; the list turns to it. */
export function useOpenForm(shown: CastMember[]) {
  const [formOf, setFormOf] = useState<string | null>(null);
  const list = useRef<FlatList<CastMember>>(null);
  const isOpening = useRef(false);
  return {
    formOf,
    openForm(key: string) {
      setFormOf(key);
      isOpening.current = true;
    },
    closeForm: () => setFormOf(null),
    listProps: {
      ref: list,
      // The form that closed may have stood above: the one that opened would be out of sight.
      onContentSizeChange() {
        if (!isOpening.current) return;
        isOpening.current = false;
        const index = shown.findIndex(({ key }) => key === formOf);
        if (index === -1) return;
        // The list learns the new places of its cards in this very moment.
        requestAnimationFrame(() => list.current?.scrollToIndex({ index, viewOffset: spacing.md }));
      },
      // The first card of an empty list: it is in sight anyway, and without this the list would throw.
      onScrollToIndexFailed: () => undefined,
    },
  };
}
