/*
 * Builds what the payment sheet is opened with: its configuration and the list of payment methods.
 * CheckoutPayment calls getAdyenConfiguration with values from the store whenever it renders, so a
 * new amount reaches the sheet through a new call. The methods come from a selector, which falls
 * back to a fixed list and fits the list to the phone.
 */
import { createSelector } from '@reduxjs/toolkit';
import { PAYMENT_KINDS } from '@/api/payment-methods/kinds';
import { isProd } from '@/core/config/buildEnvironment';
import { EnvironmentConfig, PAYMENT_CLIENT_KEY } from '@/core/config/environment';
import { toCents } from '@/core/format/money';
import { PAYMENT_RETURN_URL } from '@/core/links/schemes';
import type { RootState } from '@/core/store/state';
import { isAndroid } from '@/platform/os';
import type { PaymentConfiguration, PaymentMethods } from '@/platform/services/payments';

interface DropInNeeds {
  isGuest: boolean;
  /** In dollars. */
  amountToApply: number;
  hideCvc: boolean;
  /**
   * CheckoutPayment passes the opposite of isCvvValidationRequired, so the field is hidden when no
   * check is required.
   */
  hideCvcStoredCard: boolean;
}

/** The configuration of the payment sheet. */
export const getAdyenConfiguration = ({
  isGuest,
  amountToApply,
  hideCvc,
  hideCvcStoredCard,
}: DropInNeeds): PaymentConfiguration => ({
  environment: isProd() ? 'live-us' : 'test',
  clientKey: PAYMENT_CLIENT_KEY,
  countryCode: 'US',
  amount: { currency: 'USD', value: toCents(amountToApply) },
  returnUrl: PAYMENT_RETURN_URL,
  locale: 'en-US',
  card: {
    holderNameRequired: true,
    showStorePaymentField: !isGuest,
    supported: ['amex', 'discover', 'jcb', 'mc', 'visa'],
    hideCvc,
    hideCvcStoredCard,
  },
  googlepay: {
    merchantAccount: 'QuorvelWEB',
    googlePayEnvironment: isProd() ? 1 : 3,
    billingAddressRequired: true,
    billingAddressParameters: { format: 'FULL', phoneNumberRequired: true },
    emailRequired: true,
  },
  applepay: {
    merchantID: EnvironmentConfig.APPLE_MERCHANT_IDENTIFIER,
    merchantName: 'QUORVEL',
    allowOnboarding: true,
    requiredBillingContactFields: ['postalAddress'],
    requiredShippingContactFields: ['phone', 'email'],
  },
});

const CARDS = {
  type: 'scheme',
  name: 'Cards',
  brands: ['visa', 'mc', 'discover', 'diners', 'jcb', 'amex'],
};

/** The payment methods for guests, as the server's list is only loaded for customers. */
const USUAL_METHODS: PaymentMethods['paymentMethods'] = PAYMENT_KINDS.flatMap(
  ({ inSheet: type, label: name }) => {
    // A kind without a type for the sheet is left out, because flatMap drops the empty array.
    if (!type) return [];
    return type === CARDS.type ? CARDS : { type, name };
  },
);

/** The payment methods that the sheet offers. */
export const selectPaymentMethodsConfig = createSelector(
  ({ paymentMethods }: RootState) => paymentMethods.paymentMethodsConfig,
  (config): PaymentMethods => {
    // The usual methods apply if no configuration is loaded or if it lacks paymentMethods. An
    // empty list stays empty.
    const { paymentMethods = USUAL_METHODS, storedPaymentMethods } = (config ??
      {}) as Partial<PaymentMethods>;
    // createSelector returns the same object until paymentMethodsConfig changes, so a render alone
    // doesn't give the sheet a new list.
    return {
      paymentMethods: paymentMethods.filter(({ type }) => !(isAndroid() && type === 'applepay')),
      storedPaymentMethods,
    };
  },
);
