import { askAgain } from '@/api/http/lostAnswer';
import { isRefusal } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { selectReadStatus } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import { dispatch } from '@/core/store/store';
import { addToast } from '@/core/toasts/slice';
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

/** An unchanged cart proves nothing at first, but no order is placed later than this. */
const LONGEST_DOUBT = 1_800_000;

/** The app asks by itself: no alert tells that an answer has timed out. */
const getCart = () => CartApi.getCart({ isUnasked: true });

/** The latest order, unless the customer had it before. A guest has no list. */
async function latestOrder({ earlierNumbers }: OrderInDoubt): Promise<OrderSummary | undefined> {
  if (!earlierNumbers) return undefined;
  const { data } = await OrdersApi.getOnlineOrders(1, { isUnasked: true });
  const [latest] = data?.orders ?? [];
  return latest && !earlierNumbers.includes(latest.number) ? latest : undefined;
}

/** A cart is ordered now. That ends the doubts of all tries to order it. */
function endWithOrder(orderedId: string, tries: OrderInDoubt[]): void {
  leaveCartBehind(orderedId);
  endDoubts(tries.filter(({ cartId }) => cartId === orderedId));
}

/**
 * Asks the service what has come of the shopper's orders in doubt. Gives one that stands: the shopper
 * has a new cart then. Gives nothing while that can't be told.
 */
async function settle(readCart = getCart): Promise<OrderConfirmationModel | undefined> {
  const doubts = ownDoubts();
  // Another session has another cart, whatever became of this one. So has a shopper who resets it.
  const isOpen = (doubt: OrderInDoubt) => ownDoubts().includes(doubt);
  const { data: cart } = doubts.length > 0 ? await readCart() : {};
  if (!cart) return undefined;
  const isOver = ({ cartId, sentAt }: OrderInDoubt) =>
    cartId === cart.cartId && Date.now() - sentAt > LONGEST_DOUBT;
  endDoubts(doubts.filter(isOver));

  const ordered = doubts.filter((doubt) => isOpen(doubt) && doubt.cartId !== cart.cartId);
  const last = ordered.at(-1);
  if (!last) return undefined;
  const latest = await latestOrder(last);
  if (!isOpen(last)) return undefined;
  endWithOrder(last.cartId, ordered);
  // The cart may have been changed between two tries: the total tells which one stands.
  const { order, isChanged } =
    ordered.find(
      (one) => one.cartId === last.cartId && one.order.orderTotal === latest?.orderTotal,
    ) ?? last;
  if (last.isReset && !latest) return undefined;
  if (isChanged) dispatch(addToast({ message: CHANGED_LATER, icon: 'info' }));
  return { ...order, number: latest?.number ?? '' };
}

/** Gives an order of the present shopper that was in doubt, once it stands. */
export async function findLostOrder(): Promise<OrderConfirmationModel | undefined> {
  if (isAwaitingAnswer()) return undefined;
  const order = await settle();
  showDoubts();
  return order;
}

interface Placing<Answer> {
  cartId: string;
  /** The payment kit's name for the way to pay, or "Giftcard". */
  paymentType: string;
  send: () => Promise<ServiceResult<Answer>>;
  /** Whether the answer says that the order stands. */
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
 * Sends a request that places an order, and gives what has truly come of it: the order may stand
 * although no answer has said so. The doubt is noted before, for an app that is closed meanwhile.
 */
export async function trueOutcome<Answer>(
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
  // A second order of the same cart may be refused because the first one stands.
  const order = await settle(() => askAgain(getCart));
  if (order) return { data: PaymentResult({ ...order, resultCode: AUTHORISED }) };
  showDoubts();
  return isAnswered ? result : { error: inDoubt() };
}
