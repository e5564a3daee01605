import { BackHandler } from 'react-native';

/** Android's back button leaves the app unless somebody takes the press. Returns the end of it. */
export function onBackButton(takePress: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    takePress();
    return true;
  });
  return () => subscription.remove();
}
