/*
 * Checks which worlds may be shared, how the message is worded in both languages, and what the
 * caller learns from the share sheet. The sheet itself is a spy on `Share`, so the path from world
 * to message is real up to the system call.
 */
import { Share } from 'react-native';

import {
  adventureWorldShareText,
  isAdventureWorldShareable,
  shareAdventureWorld,
} from './webLinks';

const url = 'https://site.test/worlds/w1';

// A review status outweighs `is_public`, which counts only when there is no status. A blank id
// rules out sharing even for an approved world.
test.each([
  [{ id: 'w1', review_status: ' Approved ' }, true],
  [{ id: 'w1', is_public: true }, true],
  [{ id: 'w1', is_public: true, review_status: 'pending' }, false],
  [{ id: 'w1' }, false],
  [{ id: ' ', review_status: 'approved' }, false],
  [null, false],
])('%j can be shared: %s', (world, can) => {
  expect(isAdventureWorldShareable(world)).toBe(can);
});

test('the message names the world, a short blurb and the link', () => {
  const text = (blurb: string) => adventureWorldShareText({ title: 'Fog', blurb }, url, 'en');
  expect(text(' \n ')).toBe(`“Fog” — an AI text adventure on Sorbix: ${url}`);
  // These 40 characters lose their last space to trimming and fit whole; the space before "Play"
  // belongs to the message. Below, 41 characters are cut to 39 plus the ellipsis, 40 in all.
  expect(text('a '.repeat(20))).toBe(`“Fog” — ${'a '.repeat(20)}Play on Sorbix: ${url}`);
  expect(text('x'.repeat(41))).toBe(`“Fog” — ${'x'.repeat(39)}… Play on Sorbix: ${url}`);
  expect(adventureWorldShareText({}, url)).toBe(`「未命名文游」——AI 文字冒险，点开就能玩：${url}`);
  expect(adventureWorldShareText({ title: '雾', blurb: '渡口\n的夜' }, url)).toBe(
    `「雾」——渡口 的夜 点开就能玩：${url}`,
  );
});

test('sharing ends quietly, whatever the sheet does', async () => {
  // `world_id` goes before `id`, so the link must end in w1.
  const world = { world_id: 'w1', id: 'other', is_public: true };
  const share = jest.spyOn(Share, 'share');
  share.mockResolvedValueOnce({ action: Share.sharedAction });
  expect(await shareAdventureWorld({ world })).toBe('shared');
  expect(share.mock.calls[0]?.[0]).toMatchObject({
    title: 'Sorbix adventure',
    message: expect.stringMatching(/“Untitled adventure”.*\/worlds\/w1$/),
  });
  share.mockResolvedValueOnce({ action: Share.dismissedAction });
  expect(await shareAdventureWorld({ world })).toBe('failed');
  share.mockRejectedValueOnce(new Error('no sheet'));
  expect(await shareAdventureWorld({ world })).toBe('failed');
  expect(await shareAdventureWorld({ world: { id: 'w1' } })).toBe('failed');
  // Four calls, three sheets: the last world is neither approved nor public and is turned away
  // before the sheet opens.
  expect(share).toHaveBeenCalledTimes(3);
});
