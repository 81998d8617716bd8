import { withRetries } from '@/api/http/lostAnswer';
import { isRefusal } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { addToast } from '@/core/messages/toasts';
import { selectReadStatus } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import { dispatch } from '@/core/store/store';
import { CartApi, leaveCartBehind } from '@/features/cart/api';
import { CartModel } from '@/features/cart/models';
import { OrdersApi } from '../api';
import type { OrderSummary } from '../models';
import { getOnlineOrders } from '../operations';
import { confirmationOf, type OrderConfirmationModel } from './confirmation';
import {
  endDoubts,
  isAwaitingAnswer,
  noteDoubt,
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

const inDoubt = () => HttpErrorResponseModel({ raw: { data: { message: ORDER_IN_DOUBT } } });

/**
 * In milliseconds. The service never places an order later than this. If the cart still exists by
 * then, it wasn't ordered.
 */
const MAX_DOUBT_TIME = 1_800_000;

/** The shopper didn't ask for this, so a timeout shows no alert. */
const getCart = () => CartApi.getCart({ inBackground: true });

/** Returns the newest order, unless it existed before. Guests have no order list. */
async function latestOrder({ earlierNumbers }: OrderInDoubt): Promise<OrderSummary | undefined> {
  if (!earlierNumbers) return undefined;
  const { data } = await OrdersApi.getOnlineOrders(1, { inBackground: true });
  const [latest] = data?.orders ?? [];
  return latest && !earlierNumbers.includes(latest.number) ? latest : undefined;
}

/** The cart was ordered, which settles all attempts to order it. */
function endWithOrder(orderedId: string, tries: OrderInDoubt[]): void {
  leaveCartBehind(orderedId);
  endDoubts(tries.filter(({ cartId }) => cartId === orderedId));
}

/**
 * Checks the shopper's orders in doubt. The service replaces a cart when it is ordered, so a new
 * cart proves that the order was placed. Returns the order's confirmation, or undefined if there is
 * no such proof.
 */
async function settle(readCart = getCart): Promise<OrderConfirmationModel | undefined> {
  const doubts = ownDoubts();
  // The cart is also replaced if the shopper signs out or resets it during these requests. Then
  // the doubt changes too.
  const isUnchanged = (doubt: OrderInDoubt) => ownDoubts().includes(doubt);
  const { data: cart } = doubts.length > 0 ? await readCart() : {};
  if (!cart) return undefined;
  const isExpired = ({ cartId, sentAt }: OrderInDoubt) =>
    cartId === cart.cartId && Date.now() - sentAt > MAX_DOUBT_TIME;
  endDoubts(doubts.filter(isExpired));

  const ordered = doubts.filter((doubt) => isUnchanged(doubt) && doubt.cartId !== cart.cartId);
  const last = ordered.at(-1);
  if (!last) return undefined;
  const latest = await latestOrder(last);
  if (!isUnchanged(last)) return undefined;
  endWithOrder(last.cartId, ordered);
  // If the cart was changed between two attempts, the total tells which one was placed.
  const { order, isChanged } =
    ordered.find(
      (one) => one.cartId === last.cartId && one.order.orderTotal === latest?.orderTotal,
    ) ?? last;
  if (last.isReset && !latest) return undefined;
  if (isChanged) dispatch(addToast({ message: CHANGED_LATER, icon: 'info' }));
  return { ...order, number: latest?.number ?? '' };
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
}

function doubtAbout(cartId: string, paymentType: string, state: RootState): OrderInDoubt {
  const { isKnown } = selectReadStatus(state, getOnlineOrders, undefined);
  return OrderInDoubt({
    cartId,
    customerId: AuthService.customerId,
    sentAt: Date.now(),
    order: confirmationOf(state.cart.cartDetails ?? CartModel(), paymentType),
    earlierNumbers: isKnown ? state.orders.onlineOrderIds : null,
  });
}

/**
 * Sends a request that places an order, and finds out what really happened if the response is lost.
 * The order is noted on the phone first, in case the app is closed before the response arrives.
 */
export async function placeOrderReliably<Answer>(
  { cartId, paymentType, send, isPlaced }: Placing<Answer>,
  state: RootState,
): Promise<ServiceResult<Answer | PaymentResult>> {
  const earlier = ownDoubts();
  const doubt = doubtAbout(cartId, paymentType, state);
  let result: ServiceResult<Answer>;
  try {
    await noteDoubt(doubt);
    result = await send();
  } finally {
    stopAwaiting(doubt);
  }
  const { data, error } = result;
  if (data && isPlaced(data)) {
    endWithOrder(cartId, [...earlier, doubt]);
    return result;
  }
  const isAnswered = Boolean(data) || isRefusal(error?.status);
  if (isAnswered) endDoubts([doubt]);
  if (isAnswered && earlier.length === 0) return result;
  // A second order of the same cart may be refused because the first one was placed.
  const order = await settle(() => withRetries(getCart));
  if (order) return { data: PaymentResult({ ...order, resultCode: AUTHORISED }) };
  showDoubts();
  return isAnswered ? result : { error: inDoubt() };
}
