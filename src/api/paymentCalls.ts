import { recordOf, textOf, type UnknownRecord } from '../model/unknown';
import { answeredRecord } from './answers';
import { apiFetch } from './apiFetch';
import { sendJson } from './sendJson';
import { withQuery } from './withQuery';

export interface MobileCheckoutStatus {
  /** "pending", "completed", "refunded" or another. */
  status: string;
  /** "month_card" for the pass. */
  kind: string;
}

/** Starts the purchase of an Echo package; the page at `url` takes the payment. */
export async function createCheckout(packageId: string): Promise<{ url: string }> {
  const body = { package_id: packageId, mobile: true };
  const answer = await sendJson('POST', '/payments/create-checkout', body);
  return { url: textOf(recordOf(answer).url) };
}

export async function verifyMobileCheckout(sessionId: string): Promise<MobileCheckoutStatus> {
  const path = withQuery('/payments/mobile-checkout-status', { session_id: sessionId });
  const { status, kind } = answeredRecord<UnknownRecord>(await apiFetch(path));
  return { status: textOf(status), kind: textOf(kind) };
}
