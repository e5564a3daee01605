/*
 * Follows a payment link through its stages: what the link means, whether it is news, how long the
 * checkout is asked for, and what the player is told. The first two and the last are plain calls
 * checked by tables or lists; the checkout runs on a faked clock, so its pauses can be measured
 * exactly.
 */
import { fakeNetwork } from '../api/fakeNetwork';
import { setRuntimeAppLocale } from '../locale/text';
import {
  createLinkMemory,
  paymentNotice,
  paymentReturnFromUrl,
  waitForMobileCheckout,
} from './paymentReturn';

const VERIFY = 'sorbix://payment?status=verify&session_id=cs_';

// An id needs at least four characters after "cs_": "a-_1" just passes, "abc" does not. "%2F" is
// decoded to a slash before the test, and a slash is not allowed.
test.each([
  ['sorbix://billing?x=1', { kind: 'billing' }],
  ['sorbix://payment?status=cancel', { kind: 'cancel' }],
  ['sorbix://payment?status=return', { kind: 'return' }],
  [`${VERIFY}a-_1`, { kind: 'verify', sessionId: 'cs_a-_1' }],
  [`${VERIFY}abc`, undefined],
  [`${VERIFY}abcd%2F..%2Fx`, undefined],
  ['sorbix://payment?status=other', undefined],
  ['sorbix://auth/callback?status=cancel', undefined],
  ['https://payment/?status=cancel', undefined],
  ['not a link', undefined],
])('%s means %j', (url, meaning) => {
  expect(paymentReturnFromUrl(url)).toEqual(meaning);
});

test('a second cancel counts; a repeated checkout and the launch link do not', () => {
  const isNews = createLinkMemory();
  const cancel = 'sorbix://payment?status=cancel';
  expect([isNews(cancel, false), isNews(cancel, false)]).toEqual([true, true]);
  expect([isNews(VERIFY, true), isNews(VERIFY, true)]).toEqual([true, false]);
  // Delivered twice, in either order.
  expect([isNews('launch', true), isNews('launch', false)]).toEqual([true, false]);
  // The second delivery marks the link as one that acts once, and having been seen before is then
  // enough to drop it.
  expect([isNews('late launch', false), isNews('late launch', true)]).toEqual([true, false]);
});

describe('a checkout', () => {
  beforeEach(() => jest.useFakeTimers());

  const check = async (statuses: (string | undefined)[]) => {
    const asks = fakeNetwork(({ path }) => {
      if (path === '/health') return undefined;
      // The number of earlier asks picks the status; a gap in the list becomes a failed request.
      const status = statuses[asks.length];
      return status ? { body: { status, kind: 'month_card' } } : { status: 500 };
    });
    const start = Date.now();
    // The time is taken when the wait ends, since the clock below runs on to 10 s in any case.
    const ended = waitForMobileCheckout('cs_1234').then(({ status }) => [
      status,
      Date.now() - start,
    ]);
    await jest.advanceTimersByTimeAsync(10000);
    return { ended: await ended, asks: asks.length };
  };

  test('is asked for until it is settled, failures and all', async () => {
    expect(await check(['pending', undefined, 'refunded'])).toEqual({
      ended: ['refunded', 1500],
      asks: 3,
    });
  });

  test('stays pending after eight asks', async () => {
    // Eight asks have seven pauses between them: 7 × 750 = 5250 ms. The ninth status stays unused.
    expect(await check(Array(9).fill('pending'))).toEqual({ ended: ['pending', 5250], asks: 8 });
  });
});

// A status without a case of its own, such as "expired", reads like a payment still in progress,
// and so does a missing checkout.
test.each([
  ['verify', { status: 'completed', kind: 'month_card' }, 'Payment successful', /Sorbix Pro/],
  ['verify', { status: 'completed', kind: 'credits' }, 'Payment successful', /Echoes credited/],
  ['verify', { status: 'refunded', kind: '' }, 'Payment refunded', undefined],
  ['verify', { status: 'expired', kind: '' }, 'Payment processing', /still being confirmed/],
  ['return', undefined, 'Payment processing', /still being confirmed/],
  ['cancel', undefined, 'Payment cancelled', undefined],
  ['billing', undefined, undefined, undefined],
] as const)('%s with %j says "%s"', (kind, checkout, title, message) => {
  setRuntimeAppLocale('en');
  const notice = paymentNotice(kind, checkout);
  expect(notice?.title).toBe(title);
  if (message) expect(notice?.message).toMatch(message);
  else expect(notice?.message).toBeUndefined();
});
