import type { Activities } from './activities';
import type { Bridge } from './bridge';

const OTHER_MODULES = [
  'AdyenAction',
  'AdyenApplePay',
  'AdyenComponentBus',
  'AdyenCSE',
  'AdyenGooglePay',
  'AdyenInstant',
  'SessionHelper',
];

const withEvents = (...supportedEvents: string[]) => ({
  getConstants: () => ({ supportedEvents }),
  addListener() {},
  removeListeners() {},
  hide() {},
});

/** The payment library's sheet: a separate activity that covers the app while it is open. */
export function makePaymentSheet({ emit }: Bridge, activities: Activities) {
  let task = 0;
  const sheet = {
    isOpen: false,
    /** The URL of the page that the shopper was redirected to. */
    redirect: '',
    pay: (type: string) =>
      emit('didSubmitCallback', { paymentData: { paymentMethod: { type }, returnUrl: '' } }),
    returnFromRedirect: (redirectResult: string) =>
      emit('didProvideCallback', { details: { redirectResult } }),
  };

  const AdyenDropIn = {
    ...withEvents('didSubmitCallback', 'didProvideCallback', 'didFailCallback'),
    open() {
      task = activities.beginTask('ADYEN_DROPIN_TASK');
      sheet.isOpen = true;
      activities.setAppInFront(false);
    },
    handle(action: { url: string }) {
      sheet.redirect = action.url;
    },
    hide() {
      activities.endTask(task);
      sheet.isOpen = false;
      activities.setAppInFront(true);
    },
  };
  const others = Object.fromEntries(OTHER_MODULES.map((name) => [name, withEvents()]));
  return { sheet, modules: { ...others, AdyenDropIn } };
}
