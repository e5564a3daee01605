/*
 * Drives the opening-page hook with fake timers through its two addresses, the entry itself and
 * then the proxy copy. The tests play the web view: they call the returned events and watch which
 * address is shown and which of the three endings is reported.
 */
import { act, renderHook } from '@testing-library/react-native';

import { fakeNetwork } from '../api/fakeNetwork';
import type { AdventureWorld } from '../model/world';
import { buildSettings } from '../platform/buildSettings';
import { useWelcomePage } from './useWelcomePage';

/**
 * Three parts and a file after '/w/' make this a published page, so it gets a second address at
 * the proxy.
 */
const FIRST = 'https://ugc.example/w/a/b/c/index.html';

const world: AdventureWorld = {
  title: 'Fog',
  welcome_page: { enabled: true, entry_url: FIRST, revision_id: 'r', ugc_origin: FIRST },
};

const said = (message: object) =>
  JSON.stringify({ protocolVersion: 1, revisionId: 'r', ...message });

async function showPage() {
  jest.useFakeTimers();
  // The proxy origin is a default argument, read at each call, so replacing it here is early
  // enough.
  jest.replaceProperty(buildSettings, 'openingPageOrigin', 'https://proxy.example');
  fakeNetwork(() => undefined);
  const ends = { onEnter: jest.fn(), onClose: jest.fn(), onFallback: jest.fn() };
  const { result } = renderHook(() => useWelcomePage(world, false, ends));
  // Lets the API base resolve, as there is no address before that; the 8000 ms wait starts anew
  // when the addresses arrive.
  await act(() => jest.advanceTimersByTimeAsync(100));
  return { page: () => result.current, ends };
}

/** What the page gets back. */
async function greet(page: Awaited<ReturnType<typeof showPage>>['page']) {
  const answers: string[] = [];
  const greeting = said({ type: 'WELCOME_READY' });
  await act(() => page().events.onMessage(greeting, (text) => answers.push(text)));
  return JSON.parse(answers[0] ?? '{}');
}

test('a slow page gives way to the next address, and the last one stays on screen', async () => {
  const { page, ends } = await showPage();
  expect(page().address).toBe(FIRST);
  await act(() => jest.advanceTimersByTimeAsync(8000));
  expect(page()).toMatchObject({
    address: expect.stringContaining('/welcome-ugc/'),
    loading: true,
  });
  // No address is left, so the wait ends by uncovering the page as it is. Slowness alone does not
  // lead to the fallback; a reported failure of the last address does.
  await act(() => jest.advanceTimersByTimeAsync(8000));
  expect(page()).toMatchObject({
    address: expect.stringContaining('/welcome-ugc/'),
    loading: false,
  });
  expect(ends.onFallback).not.toHaveBeenCalled();
});

test('what a given-up address still reports does not uncover the next one', async () => {
  const { page, ends } = await showPage();
  // These handlers belong to address 0. Once address 1 is shown, their load report no longer
  // matches the current index and is ignored.
  const old = page().events;
  await act(() => old.onFailed());
  await act(() => old.onLoadEnd());
  expect(page().loading).toBe(true);
  await act(() => page().events.onFailed());
  expect(ends.onFallback).toHaveBeenCalledTimes(1);
});

test('the story is entered once, with what was chosen on the page', async () => {
  const { page, ends } = await showPage();
  const { nonce } = await greet(page);
  // A page that reloads and greets again gets the same nonce, so messages with the earlier one
  // stay valid.
  expect((await greet(page)).nonce).toBe(nonce);
  const choices = { initialVariables: { gold: 3 } };
  const entry = said({ type: 'WELCOME_ENTER', nonce, payload: choices });
  await act(() => {
    page().events.onMessage(entry, () => undefined);
    page().enter();
  });
  // The page's message came first and closed the showing, so the later `enter()`, which would
  // report an empty payload, does nothing. Comparing all calls proves both the count and the
  // choices.
  expect(ends.onEnter.mock.calls).toEqual([[choices]]);
});
