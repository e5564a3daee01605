import { useEffect, useRef } from 'react';

import type { WebFrameProps } from './webFrame';

/**
 * Browsers ask nobody before a framed page goes elsewhere. So the page stands in a frame within a
 * frame: the outer one is ours and holds the rule where the inner one may go. Both are sandboxed:
 * without an origin they reach neither the app nor its storage, and they open no windows.
 */
export function WebFrame({
  address,
  title,
  origins,
  onLoadEnd,
  onFailed,
  onMessage,
}: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const events = useRef({ onLoadEnd, onFailed, onMessage });
  useEffect(() => {
    events.current = { onLoadEnd, onFailed, onMessage };
  });

  useEffect(() => {
    const answer = (text: string) => frame.current?.contentWindow?.postMessage(text, '*');
    const listen = ({ source, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      if (data.event === 'loaded') events.current.onLoadEnd();
      else if (data.event === 'refused') events.current.onFailed();
      else if (typeof data.message === 'string') events.current.onMessage(data.message, answer);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  useEffect(() => {
    const controller = new AbortController();
    // A frame does not tell whether its page was found.
    fetch(address, { signal: controller.signal }).then(
      ({ ok }) => ok || events.current.onFailed(),
      () => controller.signal.aborted || events.current.onFailed(),
    );
    return () => controller.abort();
  }, [address]);

  return (
    <iframe
      ref={frame}
      title={title}
      sandbox={SANDBOX}
      allow={PERMISSIONS}
      srcDoc={outerPage(address, origins)}
      style={{ flex: 1, width: '100%', border: 0, backgroundColor: '#000' }}
    />
  );
}

const SANDBOX = 'allow-scripts allow-forms';
const PERMISSIONS = 'autoplay *; fullscreen *';

const outerPage = (address: string, origins: readonly string[]) => `<!doctype html>
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; script-src 'unsafe-inline'; style-src 'unsafe-inline'; frame-src ${origins.join(' ')}">
<style>html, body, iframe { display: block; width: 100%; height: 100%; margin: 0; border: 0; background: #000 }</style>
<script>
  addEventListener('message', ({ source, data }) => {
    const page = frames[0];
    if (source === parent) page.postMessage(data, '*');
    else if (source === page) parent.postMessage({ message: data }, '*');
  });
  addEventListener('securitypolicyviolation', () => parent.postMessage({ event: 'refused' }, '*'));
</script>
<iframe sandbox="${SANDBOX}" allow="${PERMISSIONS}" src="${inAttribute(address)}" onload="parent.postMessage({ event: 'loaded' }, '*')"></iframe>`;

const inAttribute = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
