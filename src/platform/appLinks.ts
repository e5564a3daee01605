import { Linking } from 'react-native';

/** The link that started the app, if one did. */
export const launchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Hears of links that open the running app. Returns the way out. */
export function onAppLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
