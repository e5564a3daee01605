/**
 * No other page can hand an app link to a page in a browser. There it stands behind the "#" of the
 * page's own address: "/#sorbix://billing". It is taken out of there: a page that is loaded again
 * has not been sent a second link.
 */
function takeLink(): string {
  const { hash, pathname, search } = window.location;
  if (hash !== '') window.history.replaceState(null, '', pathname + search);
  return hash.slice(1);
}

export const launchLink = async (): Promise<string | null> => takeLink();

export function onAppLink(listener: (url: string) => void): () => void {
  const listen = () => listener(takeLink());
  window.addEventListener('hashchange', listen);
  return () => window.removeEventListener('hashchange', listen);
}
