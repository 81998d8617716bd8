import { HttpStatusCodes, isRefusal } from '@/api/http/status';
import { withRetries } from '@/api/http/withRetries';
import { AuthService } from '@/api/session/AuthService';
import {
  errorWithMessage,
  type HttpErrorResponseModel,
  type ServiceResult,
} from '@/core/errors/requestError';
import { addToast } from '@/core/messages/toasts';
import { selectReadStatus } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import { dispatch } from '@/core/store/store';
import { CartApi } from '@/features/cart/api';
import { CartModel } from '@/features/cart/models';
import { leaveCartBehind } from '@/features/cart/ownCart';
import { OrdersApi } from '../api';
import type { OrderSummary } from '../models';
import { getOnlineOrders } from '../operations';
import { hasFailed } from '../status';
import { confirmationOf, type OrderConfirmationModel } from './confirmation';
import { isPaymentFailure } from './failureTexts';
import {
  endDoubts,
  forgetDoubt,
  isAwaitingAnswer,
  noteConfirmed,
  noteDoubt,
  noteRefusal,
  OrderInDoubt,
  ownDoubts,
  showDoubts,
  stopAwaiting,
} from './ordersInDoubt';
import { AUTHORISED, PaymentResult } from './paymentResult';

export const ORDER_IN_DOUBT =
  'We lost the connection while placing your order and can’t tell whether it went through. Please check your email or your orders before you try again.';

const CHANGED_LATER =
  'Your order went through without the changes that you made to your cart afterwards.';

const inDoubt = () => errorWithMessage(ORDER_IN_DOUBT);

export const isOrderInDoubt = (error?: HttpErrorResponseModel): boolean =>
  error?.messageFromData === ORDER_IN_DOUBT;

/** In milliseconds. The service never places an order later than this. */
const MAX_DOUBT_TIME = 1_800_000;

/** In milliseconds. By how much the phone's clock may be ahead of the server's. */
const CLOCK_ERROR = 600_000;

/** The shopper didn't ask for this, so a timeout shows no alert. */
const IN_BACKGROUND = { inBackground: true };
const getCart = () => CartApi.getCart(IN_BACKGROUND);

/** Whether an order in the customer's list is the one in doubt, and not from another device. */
function isSame({ order, otherNumbers, sentAt }: OrderInDoubt, listed: OrderSummary): boolean {
  const isNew = otherNumbers
    ? !otherNumbers.includes(listed.number)
    : new Date(listed.dateOrdered).getTime() > sentAt - CLOCK_ERROR;
  const isSameTotal = [null, order.orderTotal].includes(listed.orderTotal);
  return isNew && isSameTotal && !hasFailed(listed);
}

/** Whether the current shopper's list of orders shows if it was placed. Guests have no list. */
const isListed = ({ isOfGuest }: OrderInDoubt) => AuthService.isCustomer && !isOfGuest;

/** The cart was ordered, which settles all attempts to order it. */
function endWithOrder(orderedId: string, number: string, tries: OrderInDoubt[]): void {
  leaveCartBehind(orderedId);
  endDoubts(tries.filter(({ cartId }) => cartId === orderedId));
  noteConfirmed(number);
}

interface Outcome {
  isPlaced: boolean;
  /** Missing for guests. */
  number?: string;
}

/**
 * Finds out whether an order was placed. Returns undefined if that isn't certain yet.
 *
 * The service replaces a cart when it is ordered, so a new cart proves a guest's order. A customer
 * may also have ordered or reset the cart on another device. Only the list of orders tells then,
 * which may show a new order late. It is undefined if it couldn't be loaded.
 */
function outcomeOf(
  doubt: OrderInDoubt,
  cartId: string,
  list?: OrderSummary[],
): Outcome | undefined {
  const isReplaced = doubt.cartId !== cartId;
  if (isReplaced && !isListed(doubt)) return { isPlaced: !doubt.isReset };
  if (isReplaced && !list) return undefined;
  const listed = isReplaced && list?.find((order) => isSame(doubt, order));
  if (listed) return { isPlaced: true, number: listed.number };
  if (doubt.isRefused && !isReplaced) return { isPlaced: false };
  return Date.now() - doubt.sentAt > MAX_DOUBT_TIME ? { isPlaced: false } : undefined;
}

/** Checks the shopper's orders in doubt. Returns the confirmation of one that was placed. */
async function settle(readCart = getCart): Promise<OrderConfirmationModel | undefined> {
  const doubts = ownDoubts();
  const { data: cart } = doubts.length > 0 ? await readCart() : {};
  if (!cart) return undefined;
  const needsList = doubts.some((one) => isListed(one) && one.cartId !== cart.cartId);
  const { data } = needsList ? await OrdersApi.getOnlineOrders(1, IN_BACKGROUND) : {};

  // The cart is also replaced if the shopper signs out or resets it during these requests. Then
  // the doubt changes too.
  const unchanged = doubts.filter((doubt) => ownDoubts().includes(doubt));
  const outcomes = unchanged.map((doubt) => ({
    doubt,
    ...outcomeOf(doubt, cart.cartId, data?.orders),
  }));
  endDoubts(outcomes.filter(({ isPlaced }) => isPlaced === false).map(({ doubt }) => doubt));
  const placed = outcomes.findLast(({ isPlaced }) => isPlaced);
  if (!placed) return undefined;
  const { doubt, number = '' } = placed;
  endWithOrder(doubt.cartId, number, unchanged);
  if (doubt.isChanged) dispatch(addToast({ message: CHANGED_LATER, icon: 'info' }));
  return { ...doubt.order, number };
}

/** Returns the confirmation of an order that was in doubt, if it turns out to be placed. */
export async function findLostOrder(): Promise<OrderConfirmationModel | undefined> {
  if (isAwaitingAnswer()) return undefined;
  const order = await settle();
  showDoubts();
  return order;
}

export interface Placing<Answer> {
  cartId: string;
  /** The payment SDK's name for the payment method, or "Giftcard". */
  paymentType: string;
  send: () => Promise<ServiceResult<Answer>>;
  /** Whether the response says that the order was placed. */
  isPlaced: (answer: Answer) => boolean;
  /**
   * Called if the order is refused. The cart may have been changed on another device, and the shopper
   * should see that together with the reason.
   */
  reloadCart: () => Promise<CartModel | undefined>;
}

function doubtAbout<Answer>(
  { cartId, paymentType }: Placing<Answer>,
  state: RootState,
): OrderInDoubt {
  const { isKnown } = selectReadStatus(state, getOnlineOrders, undefined);
  return OrderInDoubt({
    cartId,
    customerId: AuthService.customerId,
    sentAt: Date.now(),
    order: confirmationOf(state.cart.cartDetails ?? CartModel(), paymentType),
    isOfGuest: AuthService.isGuest,
    otherNumbers: isKnown ? state.orders.onlineOrderIds : null,
  });
}

/**
 * Sends a request that places an order, and finds out what really happened if the response is lost.
 * The order is noted on the phone first, in case the app is closed before the response arrives.
 */
export async function placeOrderReliably<Answer>(
  placing: Placing<Answer>,
  state: RootState,
): Promise<ServiceResult<Answer | PaymentResult>> {
  const earlier = ownDoubts();
  const doubt = doubtAbout(placing, state);
  try {
    await noteDoubt(doubt);
    return await checkResult(await placing.send(), placing, doubt, earlier);
  } finally {
    stopAwaiting(doubt);
  }
}

/** Ends the doubt if the response is clear. Otherwise, looks for the order. */
async function checkResult<Answer>(
  result: ServiceResult<Answer>,
  { cartId, isPlaced, reloadCart }: Placing<Answer>,
  doubt: OrderInDoubt,
  earlier: OrderInDoubt[],
): Promise<ServiceResult<Answer | PaymentResult>> {
  const { data, error } = result;
  if (data && isPlaced(data)) {
    const { number = '' } = data as Partial<OrderConfirmationModel>;
    endWithOrder(cartId, number, [...earlier, doubt]);
    return result;
  }
  const isRefused = isRefusal(error?.status) || isPaymentFailure(error?.messageFromData ?? '');
  const cart = isRefused ? await reloadCart() : undefined;
  // A browser or a proxy may repeat the request if the connection breaks. If the first one has placed the
  // order, the second one is refused. Then there is a new cart, so a refusal is only clear if the old one
  // is still there. If the cart can't be loaded, or now belongs to another shopper, only a refused session
  // is clear.
  const isSessionRefused = error?.status === HttpStatusCodes.UNAUTHORIZED;
  const mayBeOrdered = cart ? cart.cartId !== cartId : !isSessionRefused;
  const isClear = Boolean(data) || (isRefused && !mayBeOrdered);
  if (isClear) forgetDoubt(doubt);
  else if (isRefused) noteRefusal(doubt);
  if (isClear && earlier.length === 0) return result;
  // A second order of the same cart may also be refused because the first one was placed.
  const order = await settle(isRefused ? async () => ({ data: cart }) : () => withRetries(getCart));
  if (order) return { data: PaymentResult({ ...order, resultCode: AUTHORISED }) };
  showDoubts();
  return data || (isClear && cart) ? result : { error: inDoubt() };
}
