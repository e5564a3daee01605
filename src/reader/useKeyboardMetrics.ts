/*
 * Turns keyboard and window events into the one number that the screen draws with. The last
 * keyboard height and the window's size at rest live in the effect, carried from one measurement
 * to the next, and only the padding is state.
 */
import { useEffect, useState } from 'react';
import { Dimensions, Keyboard } from 'react-native';

import { keyboardContentPad, nextRestWindowState, type RestWindow } from './keyboardMetrics';

const heightOf = (what: 'window' | 'screen'): number => Dimensions.get(what).height;

/** Follows the keyboard; `contentPad` is how far a bottom bar must be lifted to stay above it. */
export function useKeyboardMetrics(): { contentPad: number } {
  const [contentPad, setContentPad] = useState(0);

  useEffect(() => {
    let keyboardHeight = 0;
    let atRest: RestWindow = { rest: heightOf('window'), lastScreenHeight: heightOf('screen') };

    // A window change brings no keyboard height, so the last one counts: shown at 300, then
    // rotated, it measures with 300 again, until hiding sets 0.
    function measure(height = keyboardHeight) {
      keyboardHeight = height;
      const windowHeight = heightOf('window');
      const screenHeight = heightOf('screen');
      atRest = nextRestWindowState({ ...atRest, windowHeight, screenHeight, keyboardHeight });
      setContentPad(keyboardContentPad(keyboardHeight, windowHeight, atRest.rest));
    }

    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        measure(endCoordinates.height),
      ),
      Keyboard.addListener('keyboardDidHide', () => measure(0)),
      Dimensions.addEventListener('change', () => measure()),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  return { contentPad };
}
