/** The window without a keyboard, and the display that it was measured on. */
export interface RestWindow {
  /** Height of the window while no keyboard is shown. */
  rest: number;
  lastScreenHeight: number;
}

interface WindowMeasure extends RestWindow {
  windowHeight: number;
  screenHeight: number;
  keyboardHeight: number;
}

/**
 * How far a bottom bar must be lifted over the keyboard. Some devices have already made the window
 * smaller by a part of the keyboard, or by all of it.
 */
export function keyboardContentPad(
  keyboardHeight: number,
  windowHeight: number,
  restWindowHeight: number,
): number {
  const shrink = Math.max(0, points(restWindowHeight) - points(windowHeight));
  return Math.max(0, points(keyboardHeight) - shrink);
}

export function nextRestWindowState(now: WindowMeasure): RestWindow {
  const rest = points(now.rest);
  const windowHeight = points(now.windowHeight);
  const lastScreenHeight = points(now.lastScreenHeight);
  const screenHeight = points(now.screenHeight) || lastScreenHeight;
  if (points(now.keyboardHeight) > 0) return { rest, lastScreenHeight: screenHeight };
  const isTurned = lastScreenHeight > 0 && screenHeight !== lastScreenHeight;
  return {
    // The keyboard reports that it is gone before the window has grown back.
    rest: isTurned ? windowHeight : Math.max(rest, windowHeight),
    lastScreenHeight: screenHeight,
  };
}

/** Devices report fractions, and now and then nothing. */
const points = (value: number): number => Math.max(0, Math.round(value) || 0);
