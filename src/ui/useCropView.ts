import { useState } from 'react';

import { draggedView, WHOLE_VIEW, zoomedView, type CropSetting } from './imageCrop';

/** How the player moves and zooms the picture in the crop dialog; while `locked` it stands still. */
export function useCropView(setting: CropSetting, locked: boolean) {
  const [{ view }, setState] = useState({ view: WHOLE_VIEW, dragStart: WHOLE_VIEW });
  // Moves come faster than they are drawn, so each one builds on the state that it finds.
  const change: typeof setState = (next) => {
    if (!locked) setState(next);
  };
  return {
    view,
    startDrag: () => change((now) => ({ ...now, dragStart: now.view })),
    /** By a distance on the screen since the start. */
    drag: (x: number, y: number) =>
      change(({ view: now, dragStart }) => ({
        view: draggedView(now, dragStart, { x, y }, setting),
        dragStart,
      })),
    changeZoom: (next: (zoom: number) => number) =>
      change((now) => ({ ...now, view: zoomedView(now.view, next(now.view.zoom)) })),
    reset: () => change((now) => ({ ...now, view: WHOLE_VIEW })),
  };
}
