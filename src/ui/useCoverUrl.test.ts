/*
 * Follows the hook through the addresses it offers, over a fake network. `show` returns once the
 * addresses are known; the tests then report failures through onError and compare what is shown
 * next.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fakeNetwork } from '../api/fakeNetwork';
import type { CoverSource } from '../model/coverSource';
import { useCoverUrl } from './useCoverUrl';

// What a build without settings asks on the phone; the first host is also the site.
const A = 'http://10.0.2.2:8080';

const world = { cover_thumbnail_url: 'covers/w1_thumb.webp', cover_image_url: 'covers/w1.gif' };

async function show(cover: CoverSource, options?: Parameters<typeof useCoverUrl>[1]) {
  fakeNetwork(() => undefined);
  const view = await renderHook((shown: CoverSource) => useCoverUrl(shown, options), {
    initialProps: cover,
  });
  await waitFor(() => expect(view.result.current.ready).toBe(true));
  return view;
}

test('a cover that is missing everywhere ends at the placeholder, then in nothing', async () => {
  const { result } = await show(world);
  const tried: string[] = [];
  while (!result.current.failed) {
    tried.push(result.current.uri);
    // Kept for both calls: the first report moves on, the second comes through the outdated
    // function and must do nothing. If it counted too, every other address would be missing from
    // `tried`.
    const { onError } = result.current;
    // A picture can report its failure twice.
    await act(() => onError());
    await act(() => onError());
  }
  expect(tried).toEqual([
    `${A}/v2/media/covers/w1_thumb.webp`,
    `${A}/media/covers/w1_thumb.webp`,
    `${A}/v2/media/covers/w1.gif`,
    `${A}/media/covers/w1.gif`,
    `${A}/bg-images/default-cover.webp`,
  ]);
  expect(result.current.uri).toBe('');
});

test('a copy of the record goes on where the view was, another record begins anew', async () => {
  const { result, rerender } = await show(world);
  await act(() => result.current.onError());
  await rerender({ ...world });
  expect(result.current.uri).toBe(`${A}/media/covers/w1_thumb.webp`);
  // Belongs to the first cover. Called after w2 has taken over, it must not push the new cover
  // past its first address.
  const { onError } = result.current;
  await rerender('covers/w2.png');
  await act(() => onError());
  expect(result.current.uri).toBe(`${A}/v2/media/covers/w2.png`);
});

test('without placeholder an empty cover has nothing to show', async () => {
  // A blank text gives no reference, so without the placeholder the list is empty and the hook is
  // ready and failed at once.
  expect((await show(' ', { placeholder: false })).result.current.failed).toBe(true);
  expect((await show(null)).result.current.uri).toBe(`${A}/bg-images/default-cover.webp`);
});
