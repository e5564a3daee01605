import { pause } from '../api/pause';
import { verifyMobileCheckout, type MobileCheckoutStatus } from '../api/paymentCalls';
import { t } from '../locale/text';

/** The link with which a page of the payment provider sends the player back into the app. */
export type PaymentReturn =
  { kind: 'billing' | 'cancel' | 'return' } | { kind: 'verify'; sessionId: string };

const CHECKOUT_ID = /^cs_[A-Za-z0-9_-]{4,255}$/;
const CHECKOUT_ASKS = 8;
const CHECKOUT_PAUSE_MS = 750;

/** Undefined for every other link, the sign-in page's own included. */
export function paymentReturnFromUrl(text: string): PaymentReturn | undefined {
  let url: URL;
  try {
    url = new URL(text);
  } catch {
    return undefined;
  }
  if (url.protocol !== 'sorbix:') return undefined;
  if (url.host === 'billing') return { kind: 'billing' };
  if (url.host !== 'payment') return undefined;

  const status = url.searchParams.get('status');
  if (status === 'cancel' || status === 'return') return { kind: status };
  const sessionId = url.searchParams.get('session_id') ?? '';
  return status === 'verify' && CHECKOUT_ID.test(sessionId)
    ? { kind: 'verify', sessionId }
    : undefined;
}

/**
 * Says whether a link is to be acted upon. Cancelling twice is two events, but the link that started
 * the app may be delivered again, and a checkout is checked and announced once.
 */
export function createLinkMemory(): (url: string, actsOnce: boolean) => boolean {
  const seen = new Map<string, boolean>();

  return (url, actsOnce) => {
    const before = seen.get(url);
    const once = actsOnce || before === true;
    seen.set(url, once);
    return before === undefined || !once;
  };
}

/** The payment provider may take a few seconds; after some five the answer is "pending". */
export async function waitForMobileCheckout(sessionId: string): Promise<MobileCheckoutStatus> {
  for (let ask = 1; ; ask += 1) {
    const checkout = await verifyMobileCheckout(sessionId).catch(() => undefined);
    if (checkout && checkout.status !== 'pending') return checkout;
    if (ask === CHECKOUT_ASKS) return { status: 'pending', kind: '' };
    await pause(CHECKOUT_PAUSE_MS);
  }
}

export interface PaymentNotice {
  title: string;
  message?: string;
}

/** What the player is told at the end. Without a checkout nobody knows yet what became of it. */
export function paymentNotice(
  kind: PaymentReturn['kind'],
  checkout?: MobileCheckoutStatus,
): PaymentNotice | undefined {
  if (kind === 'billing') return undefined;
  if (kind === 'cancel') return { title: t('支付已取消', 'Payment cancelled') };
  switch (checkout?.status) {
    case 'completed':
      return {
        title: t('支付成功', 'Payment successful'),
        message:
          checkout.kind === 'month_card'
            ? t(
                '月卡已到账，可在「我的」查看状态。',
                'Sorbix Pro is active. Check its status in Profile.',
              )
            : t(
                '回响已到账，可在「我的」查看余额。',
                'Echoes credited. Check your balance in Profile.',
              ),
      };
    case 'refunded':
      return { title: t('支付已退款', 'Payment refunded') };
    default:
      return {
        title: t('支付处理中', 'Payment processing'),
        message: t(
          '支付结果仍在确认，请稍后在「我的」查看余额。',
          'Payment is still being confirmed. Check Profile again shortly.',
        ),
      };
  }
}
