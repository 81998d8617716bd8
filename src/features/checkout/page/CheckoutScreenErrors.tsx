/*
 * Gathers the errors of the checkout in one place: those of placing the order, of PayPal, of the
 * cart and of three loads that the page depends on. Order and PayPal errors stay in the store
 * until they are closed, which clears them there. A failed load is offered for another try
 * instead. If the order failed because of a redeemed offer, the offers are loaded again.
 */
import { useEffect } from 'react';
import { getAddresses } from '@/api/addresses/operations';
import { UIMessages } from '@/core/constants/messages';
import { clearError } from '@/core/errors/slice';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { type Read, useRead } from '@/core/store/useRead';
import { selectCartFailureText } from '@/features/cart/selectors';
import { startCheckout } from '@/features/cart/startCheckout';
import { selectError } from '@/features/orders/placing/failureTexts';
import { OrderInDoubtBox } from '@/features/orders/placing/OrderInDoubtBox';
import { getOffersData } from '@/features/wallet/offers/operations';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { getShippingMethods } from '../shipping-methods/operations';

const BAD_DISCOUNT =
  'Discount Code cannot be applied to current cart. Please review cart details before submitting or remove coupon.';

const NO_SHIPPING_METHODS =
  'We could not get shipping methods at this time. Please try again later.';

/**
 * Both parts have to occur, in exactly this spelling, so other errors that mention a discount code
 * keep their own text.
 */
const isAboutDiscount = (message: string) =>
  message.includes('discountCode') && message.includes('cannot be applied');

/**
 * The server's error message, or a clearer one for discounts. An empty message gets a general one.
 */
function textOf(orderError: string | null): string | null {
  // Has to come first: an empty text is falsy, so the next line would return it unchanged. Null
  // means that there is no error and is passed on.
  if (orderError === '') return UIMessages.GENERIC_ERROR;
  return orderError && isAboutDiscount(orderError) ? BAD_DISCOUNT : orderError;
}

/** Errors of the order, and of everything that the checkout has to load. */
export function CheckoutScreenErrors() {
  const dispatch = useAppDispatch();
  const orderError = useParametricSelector(selectError, 'submitOrder');
  const payPalError = useParametricSelector(selectError, 'finalizePayPalPayment');
  const cartError = useAppSelector(selectCartFailureText);
  const start = useRead(startCheckout, undefined);
  const addresses = useRead(getAddresses, undefined);
  const shippingMethods = useRead(getShippingMethods, undefined);

  // Reduced to a boolean so that the effect below runs when this condition changes, not whenever
  // one error text replaces another.
  const isOfferRedeemed = orderError?.includes('offer on your cart has been redeemed') ?? false;
  useEffect(() => {
    if (isOfferRedeemed) dispatch(getOffersData());
  }, [dispatch, isOfferRedeemed]);

  return (
    <>
      <OrderInDoubtBox />
      <ErrorBox message={textOf(orderError)} onClose={() => dispatch(clearError('submitOrder'))} />
      <ErrorBox
        message={payPalError}
        onClose={() => dispatch(clearError('finalizePayPalPayment'))}
      />
      <ErrorBox message={cartError} />
      <FailedRead message="Your checkout didn’t load completely." read={start} />
      <FailedRead message="Your saved addresses didn’t load." read={addresses} />
      <FailedRead message={NO_SHIPPING_METHODS} read={shippingMethods} />
    </>
  );
}

/**
 * The message is passed only after a failure and while no new attempt is running; otherwise the
 * value is `false`. Pressing the box calls `load` again, which hides the message until that
 * attempt has ended.
 */
const FailedRead = ({ message, read }: { message: string; read: Read }) => (
  <ErrorBox message={read.hasFailed && !read.isPending && message} onPress={read.load} />
);
