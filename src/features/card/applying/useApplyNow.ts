/*
 * Requests the address of the bank's form and opens it in the app's browser, or shows a toast if
 * there is no secure address. `isLoading` covers only the request and not the time in the browser.
 */
import { useState } from 'react';
import { reachable } from '@/core/config/environment';
import { reasonOf } from '@/core/errors/reason';
import { openLink } from '@/core/links/LinkOpener';
import { isSecureLink } from '@/core/links/schemes';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';
import { watchShopper } from '@/core/store/shopperChange';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { CardApplicationApi } from './application';
import { applyForCreditCardEvent } from './events';

/**
 * `showApplyNow` opens the bank's application form in a browser. `onClose` is called when the
 * shopper returns.
 */
export function useApplyNow(screenOrigin?: string) {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const [isLoading, setIsLoading] = useState(false);

  async function showApplyNow(onClose: () => void) {
    setIsLoading(true);
    // Starts before the request, so that a change of shopper during it is noticed.
    const hasLeft = watchShopper();
    const { data, error } = await CardApplicationApi.getQuorvelVisaApplyUrl();
    // Comes before the early return, so the button doesn't stay disabled.
    setIsLoading(false);
    // Another customer may have signed in meanwhile.
    if (hasLeft()) return;
    const address = data?.redirectUrl ?? '';
    whileOpen(() => {
      // Also catches a failed request and a null address. Without an error to explain, the toast
      // gets no reason and shows its general message.
      if (!isSecureLink(address)) {
        dispatch(failureToast(error && reasonOf(error)));
        return;
      }
      // Reported only when an address is about to open, not on each press.
      applyForCreditCardEvent(screenOrigin);
      openLink(reachable(address), 'in-app', onClose);
    })();
  }
  return { isLoading, showApplyNow };
}
