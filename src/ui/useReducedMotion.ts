import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the device's owner asks for less movement, as the setting stands now. */
export function useReducedMotion(): boolean {
  const [reduced, setReduced] = useState(false);
  useEffect(() => {
    let wanted = true;
    AccessibilityInfo.isReduceMotionEnabled().then(
      (now) => wanted && setReduced(now),
      () => undefined,
    );
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    return () => {
      wanted = false;
      subscription.remove();
    };
  }, []);
  return reduced;
}
