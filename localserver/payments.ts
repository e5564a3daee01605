/*
 * Sells Echo packages and the pass through checkout records kept in the shared state. A signed-in
 * app opens a checkout and gets the address of a payment page; the form there completes or cancels
 * it, and the app polls the status. Completing and refunding are exported functions that check the
 * status themselves, so repeating either one does not credit or take back twice. The account comes
 * from the checkout, not from whoever opens the payment page.
 */
import { randomBytes } from 'node:crypto';

import { html } from 'hono/html';

import { textOf } from '../src/model/unknown';
import { rewardFirstPurchase } from './accounts';
import { balanceOf, move } from './ledger';
import { grantPass, revokePass } from './pass';
import { notFound, Refusal } from './refusal';
import { bodyOf, localeOf, signedIn, textFor, type LocalApp, type LocalContext } from './request';
import { sitePage } from './sitePage';
import type { Checkout, ServerState } from './state';
import type { Store } from './store';

interface Product {
  /**
   * The Echo credited on payment; 0 marks a product that grants something else.
   */
  echo: number;
  cny: string;
  usd: string;
}

/**
 * Serves both as the product key and as the kind reported to the app.
 */
const PASS = 'month_card';

/**
 * The keys are the package ids that the app sends, and they are stored in checkouts. Removing one
 * would break the page and the refund of older checkouts, which look it up without a fallback.
 */
const PRODUCTS = new Map<string, Product>([
  ['pkg_500', { echo: 1000, cny: '¥10', usd: '$1.99' }],
  ['pkg_1000', { echo: 3300, cny: '¥30', usd: '$5.99' }],
  ['pkg_3000', { echo: 12_000, cny: '¥100', usd: '$17.99' }],
  [PASS, { echo: 0, cny: '¥18', usd: '$3.49' }],
]);

/** Purchases, with a payment provider whose pages take no money. */
export function addPayments(app: LocalApp, store: Store): void {
  const { state } = store;

  const openCheckout = (c: LocalContext, product: string) => {
    const id = `cs_${randomBytes(12).toString('hex')}`;
    // signedIn is evaluated before the push, so a caller without an account gets the 401 and
    // leaves no checkout behind.
    state.checkouts.push({ id, account_id: signedIn(c).id, product, status: 'pending' });
    // The path is resolved against the address of the request, so the page is on the host that the
    // app already reached.
    return new URL(`/pay/${id}`, c.req.url).toString();
  };

  const checkoutIn = (c: LocalContext, id = ''): Checkout => {
    const checkout = state.checkouts.find((candidate) => candidate.id === id);
    if (!checkout) throw notFound();
    return checkout;
  };

  app.post('/payments/create-checkout', async (c) => {
    const product = textOf((await bodyOf(c)).package_id);
    // The pass is a known product but has its own route, so it is refused here along with unknown
    // ids.
    if (product === PASS || !PRODUCTS.has(product)) {
      throw new Refusal(400, '没有这个充值包。', 'There is no such package.');
    }
    return c.json({ url: openCheckout(c, product) });
  });

  app.post('/payments/create-month-card', (c) =>
    c.json({ fulfilled: false, url: openCheckout(c, PASS) }),
  );

  app.get('/payments/mobile-checkout-status', (c) => {
    const { id } = signedIn(c);
    const checkout = checkoutIn(c, c.req.query('session_id'));
    // Someone else's checkout is answered like a missing one.
    if (checkout.account_id !== id) throw notFound();
    // A canceled checkout is reported as pending, so a polling app does not see the cancellation
    // here; the payment page's link back carries it.
    const status = checkout.status === 'canceled' ? 'pending' : checkout.status;
    return c.json({ status, kind: checkout.product === PASS ? PASS : 'credits' });
  });

  app.post('/payments/customer-portal', (c) => {
    signedIn(c);
    return c.json({ url: new URL('/pay/billing', c.req.url).toString() });
  });

  // This route has to stay before the one with the id, which would otherwise take "billing" for a
  // checkout id and answer 404.
  app.get('/pay/billing', (c) => {
    const text = textFor(c);
    return c.html(
      sitePage(
        localeOf(c),
        text('账单管理', 'Billing'),
        html`<p>${text('没有需要处理的付款。', 'No payment needs your attention.')}</p>
          <a class="button" href="sorbix://billing">${text('返回 Sorbix', 'Back to Sorbix')}</a>`,
      ),
    );
  });

  app.get('/pay/:id', (c) => {
    const { id, product, status } = checkoutIn(c, c.req.param('id'));
    const text = textFor(c);
    const { echo, cny, usd } = PRODUCTS.get(product)!;
    // The pass has 0 Echo and so falls through to its own name.
    const name = echo ? text(`${echo} 回响`, `${echo} Echo`) : text('30 天月卡', 'Sorbix Pro');
    const back = `sorbix://payment?status=${status === 'canceled' ? 'cancel' : 'verify'}`;
    return c.html(
      sitePage(
        localeOf(c),
        `${name} · ${text(cny, usd)}`,
        status === 'pending'
          ? html`<p>${text('这里不会真的扣款。', 'No money is taken here.')}</p>
              <form method="post">
                <button name="choice" value="pay">${text('付款', 'Pay')}</button>
                <button name="choice" value="cancel">${text('取消', 'Cancel')}</button>
              </form>`
          : html`<p>
                ${
                  status === 'canceled'
                    ? text('付款已取消。', 'The payment was cancelled.')
                    : text('付款已完成。', 'The payment is complete.')
                }
              </p>
              <a class="button" href="${back}&session_id=${id}">
                ${text('返回 Sorbix', 'Back to Sorbix')}
              </a>`,
      ),
    );
  });

  app.post('/pay/:id', async (c) => {
    const checkout = checkoutIn(c, c.req.param('id'));
    const { choice } = await c.req.parseBody();
    // Whatever is not "pay" counts as cancelling, but only while the checkout is pending, so a
    // late form cannot turn a completed purchase into a canceled one.
    if (choice === 'pay') completeCheckout(state, checkout);
    else if (checkout.status === 'pending') checkout.status = 'canceled';
    // Status 303 makes the browser fetch the page with GET, so reloading it does not send the form
    // again.
    return c.redirect(c.req.path, 303);
  });
}

/** The purchase is credited before the status says so. */
export function completeCheckout(state: ServerState, checkout: Checkout): void {
  const account = state.accounts.find(({ id }) => id === checkout.account_id);
  // Only a pending checkout goes on. A second payment, or one after cancelling, changes nothing.
  if (checkout.status !== 'pending' || !account) return;
  rewardFirstPurchase(state, account);
  if (checkout.product === PASS) grantPass(state, account, 'purchase');
  else move(state, account.id, 'topup', { paid: PRODUCTS.get(checkout.product)!.echo });
  checkout.status = 'completed';
}

/** Takes back what was bought, as far as it is still there. */
export function refundCheckout(state: ServerState, checkout: Checkout): void {
  const account = state.accounts.find(({ id }) => id === checkout.account_id);
  if (checkout.status === 'completed' && account) {
    const { echo } = PRODUCTS.get(checkout.product)!;
    // Takes no more than is left: for a package of 1000 Echo and a balance of 300 the move is
    // -300, so the refund does not push the balance below zero.
    const paid = -Math.min(echo, balanceOf(state, account.id).credits);
    if (checkout.product === PASS) revokePass(state, account);
    else move(state, account.id, 'topup_clawback', { paid });
  }
  // Set even when nothing was taken back. A refunded checkout passes neither status check, so it
  // can no longer be completed or clawed back again.
  checkout.status = 'refunded';
}
