import { useState } from 'react';

/**
 * How often a page has been opened. As its `key` it gives each opening a state of its own: browsers
 * still show the old page for a moment while it slides away.
 */
export function useOpenings(visible: boolean): number {
  const [last, setLast] = useState({ visible: false, count: 0 });
  if (last.visible === visible) return last.count;
  const count = last.count + (visible ? 1 : 0);
  setLast({ visible, count });
  return count;
}
