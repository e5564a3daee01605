/**
 * Stands before a creator's own script and speaks with the app. The page gets two functions of it:
 * `Sorbix.ready()`, a promise of the world, and `Sorbix.enter(choices)`, which begins the story.
 */
(() => {
  const PROTOCOL_VERSION = 1;
  // The folder of a published page is named after its revision.
  const revisionId = location.pathname.split('/').at(-2);
  let nonce;

  const say = (message) => {
    const text = JSON.stringify({
      protocolVersion: PROTOCOL_VERSION,
      revisionId,
      nonce,
      ...message,
    });
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };

  const world = new Promise((resolve) => {
    const hear = ({ data }) => {
      const message = typeof data === 'string' && data.startsWith('{') ? JSON.parse(data) : {};
      if (message.type !== 'WELCOME_INIT' || message.revisionId !== revisionId) return;
      nonce = message.nonce;
      resolve(message.payload);
    };
    // The app speaks to the window, or to the document, or to both.
    window.addEventListener('message', hear);
    document.addEventListener('message', hear);
  });

  window.Sorbix = {
    ready() {
      say({ type: 'WELCOME_READY' });
      return world;
    },
    async enter(payload = {}) {
      await world;
      say({ type: 'WELCOME_ENTER', payload });
    },
  };

  document.addEventListener('click', ({ target }) => {
    if (target.closest('.yk-opening-start')) window.Sorbix.enter();
  });
})();
