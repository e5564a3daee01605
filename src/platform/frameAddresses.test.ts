/*
 * Checks where a foreign page may navigate, and that a message survives being written into a
 * script.
 */
import { isAllowedNavigation } from './frameAddresses';
import { messageScript } from './messageScript';

// Whole origins are compared, not beginnings of text: port 443 is the default for https and drops
// out, while in the address with "@" the host is what follows it.
test.each([
  ['https://pages.example/w/b?x#y', true],
  ['https://pages.example:443/', true],
  ['about:blank', true],
  ['http://pages.example/', false],
  ['https://pages.example.evil/', false],
  ['https://pages.example@evil.example/', false],
  ['intent://scan/#Intent;scheme=zxing;end', false],
  ['sorbix://billing', false],
  ['javascript:alert(1)', false],
  ['data:text/html,hi', false],
  ['/w/b', false],
])('a page of https://pages.example may go to %s: %s', (address, allowed) => {
  expect(isAllowedNavigation(address, ['https://pages.example'])).toBe(allowed);
});

test('a text reaches the window and the document of a page unchanged', () => {
  const text = JSON.stringify({ title: 'A </script> "quoted" \u2028\u2029 `${title}` \\ 灯' });
  const heard: string[] = [];
  const place = { dispatchEvent: ({ data }: { data: string }) => heard.push(data) };
  class MessageEvent {
    data: string;
    constructor(_type: string, init: { data: string }) {
      this.data = init.data;
    }
  }
  const script = messageScript(text);
  expect(script).not.toMatch(/[\u2028\u2029]/);
  new Function('window', 'document', 'MessageEvent', script)(place, place, MessageEvent);
  expect(heard).toEqual([text, text]);
});
