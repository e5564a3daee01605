/**
 * A script that delivers a text to a page as a message event, on its window and on its document.
 * Older web views read the two separators as line breaks, which end a text in a script.
 */
export function messageScript(text: string): string {
  const literal = JSON.stringify(text)
    .replaceAll('\u2028', '\\u2028')
    .replaceAll('\u2029', '\\u2029');
  return `(function () {
  try {
    var message = { data: ${literal} };
    window.dispatchEvent(new MessageEvent('message', message));
    document.dispatchEvent(new MessageEvent('message', message));
  } catch (error) {}
})();
true;`;
}
