import type { Activities } from './activities';
import type { Bridge } from './bridge';

const OTHER_MODULES = [
  'AdyenAction',
  'AdyenApplePay',
  'AdyenComponentBus',
  'AdyenCSE',
  'AdyenGooglePay',
  'AdyenInstant',
];

const withEvents = (...supportedEvents: string[]) => ({
  getConstants: () => ({ supportedEvents }),
  addListener() {},
  removeListeners() {},
  hide() {},
});

/** How long a sheet takes to close, in milliseconds. */
const CLOSING = 100;

const CANCELLED = { errorCode: 'canceledByShopper', message: 'Payment canceled by shopper' };
const LOST = { errorCode: 'unknown', message: 'DropIn result is null' };

/** The payment library's sheet: a separate activity that covers the app while it is open. */
export function makePaymentSheet({ emit }: Bridge, activities: Activities) {
  let task = 0;
  let wasEverOpened = false;

  /** The app first gets the event, and is then in front again. */
  function close(event: string, details: object) {
    if (!sheet.isOpen) return;
    sheet.isOpen = false;
    setTimeout(() => {
      emit(event, details);
      activities.setAppInFront(true);
    }, CLOSING);
  }

  const sheet = {
    isOpen: false,
    /** How often the app has opened a sheet. Each would lie on top of the one before. */
    openings: 0,
    /** The URL of the page that the shopper was redirected to. */
    redirect: '',
    pay: (type: string, details: object = {}) =>
      emit('didSubmitCallback', {
        paymentData: { paymentMethod: { type, ...details }, returnUrl: '' },
      }),
    returnFromRedirect: (redirectResult: string) =>
      emit('didProvideCallback', { details: { redirectResult } }),
    /** Closes the sheet with its own button or the back key. */
    cancel: () => close('didFailCallback', CANCELLED),
    /**
     * Leaves for another app and returns with the app's icon. Android then closes all activities
     * above the app's own, such as the sheet and PayPal's page.
     */
    returnWithIcon: () => close('didFailCallback', LOST),
  };

  const AdyenDropIn = {
    ...withEvents(
      'didSubmitCallback',
      'didProvideCallback',
      'didCompleteCallback',
      'didFailCallback',
    ),
    open() {
      task = activities.beginTask('ADYEN_DROPIN_TASK');
      wasEverOpened = true;
      sheet.isOpen = true;
      sheet.openings += 1;
      activities.setAppInFront(false);
    },
    handle(action: { url: string }) {
      sheet.redirect = action.url;
    },
    /** Timers stop at once if the sheet is still in front, because the task ends here. */
    hide(isPaid: boolean, { message }: { message: string }) {
      // On a phone, this would end the app.
      if (!wasEverOpened) throw new Error('No DropInService registered for: advanced');
      if (isPaid) close('didCompleteCallback', { resultCode: 'PresentToShopper' });
      else close('didFailCallback', { errorCode: 'unknown', message });
      activities.endTask(task);
    },
  };
  /** Closes an open sheet when the page with the payment closes. */
  const SessionHelper = {
    ...withEvents(),
    hide(isPaid: boolean, options: { message: string }) {
      if (sheet.isOpen) AdyenDropIn.hide(isPaid, options);
    },
  };
  const others = Object.fromEntries(OTHER_MODULES.map((name) => [name, withEvents()]));
  return { sheet, modules: { ...others, AdyenDropIn, SessionHelper } };
}
