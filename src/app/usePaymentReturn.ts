import { useEffect } from 'react';
import { launchLink, onAppLink } from '../platform/appLinks';
import { showAlert } from '../ui/showAlert';
import {
  createLinkMemory,
  paymentNotice,
  paymentReturnFromUrl,
  waitForMobileCheckout,
  type PaymentReturn,
} from './paymentReturn';

/** Outlives the root view: Android may build that anew, and then gives it the same first link. */
const isNews = createLinkMemory();

/**
 * Brings players back from the payment provider's pages: to the Profile tab at once, then, when the
 * account is up to date, with a word on what became of the payment.
 */
export function usePaymentReturn(showProfile: () => void, runAuthBoot: () => Promise<void>): void {
  useEffect(() => {
    let listening = true;
    const open = (url: string, startedApp: boolean) => {
      const link = paymentReturnFromUrl(url);
      if (!link || !isNews(url, startedApp || link.kind === 'verify')) return;
      showProfile();
      void finishPayment(link, runAuthBoot);
    };

    launchLink().then(
      (url) => {
        if (url && listening) open(url, true);
      },
      () => undefined,
    );
    const stopListening = onAppLink((url) => open(url, false));
    return () => {
      listening = false;
      stopListening();
    };
  }, [showProfile, runAuthBoot]);
}

async function finishPayment(link: PaymentReturn, runAuthBoot: () => Promise<void>): Promise<void> {
  const checkout = link.kind === 'verify' ? await waitForMobileCheckout(link.sessionId) : undefined;
  await runAuthBoot();
  const notice = paymentNotice(link.kind, checkout);
  if (notice) await showAlert(notice.title, notice.message);
}
