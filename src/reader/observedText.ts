import { useSyncExternalStore } from 'react';

/** A text that a view follows by itself: a change draws that view anew and not the whole screen. */
export interface ObservedText {
  read: () => string;
  subscribe: (listener: () => void) => () => void;
}

export interface EditableText extends ObservedText {
  write: (text: string) => void;
}

export function createObservedText(): EditableText {
  const listeners = new Set<() => void>();
  let current = '';
  return {
    read: () => current,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    write(text) {
      if (text === current) return;
      current = text;
      listeners.forEach((listener) => listener());
    },
  };
}

export const useObservedText = ({ subscribe, read }: ObservedText): string =>
  useSyncExternalStore(subscribe, read);
