/**
 * No other page can hand an app link to a page in a browser. There it stands behind the "#" of the
 * page's own address: "/#sorbix://billing".
 */
const linkInAddress = () => window.location.hash.slice(1);

export const launchLink = async (): Promise<string | null> => linkInAddress();

export function onAppLink(listener: (url: string) => void): () => void {
  const listen = () => listener(linkInAddress());
  window.addEventListener('hashchange', listen);
  return () => window.removeEventListener('hashchange', listen);
}
