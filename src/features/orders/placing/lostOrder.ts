import { askAgain } from '@/api/http/lostAnswer';
import { isRefusal } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { selectReadStatus } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import { CartApi, leaveCartBehind } from '@/features/cart/api';
import { CartModel } from '@/features/cart/models';
import { OrdersApi } from '../api';
import { getOnlineOrders } from '../operations';
import { confirmationOf, type OrderConfirmationModel } from './confirmation';
import { endDoubt, noteDoubt, OrderInDoubt, ownDoubt, showDoubt } from './ordersInDoubt';
import { AUTHORISED, PaymentResult } from './paymentResult';

export const ORDER_IN_DOUBT =
  'We lost the connection while placing your order and can’t tell whether it went through. Please check your email or your orders before you try again.';

const inDoubt = () => HttpErrorResponseModel({ raw: { data: { message: ORDER_IN_DOUBT } } });

/** An unchanged cart proves nothing at first, but no order is placed later than this. */
const LONGEST_DOUBT = 1_800_000;

/** The app asks by itself: no alert tells that an answer has timed out. */
const getCart = () => CartApi.getCart({ isUnasked: true });

/** The latest order, unless the customer had it before. A guest has no list. */
async function numberOf({ earlierNumbers }: OrderInDoubt): Promise<string> {
  if (!earlierNumbers) return '';
  const { data } = await OrdersApi.getOnlineOrders(1, { isUnasked: true });
  const [latest] = data?.orders ?? [];
  return latest && !earlierNumbers.includes(latest.number) ? latest.number : '';
}

function endWithOrder(doubt: OrderInDoubt): void {
  leaveCartBehind(doubt.cartId);
  endDoubt(doubt);
}

/**
 * Asks the service what has come of an order in doubt. Gives the order once it stands: the shopper
 * has a new cart then. Gives nothing while that can't be told.
 */
async function settle(
  doubt: OrderInDoubt,
  readCart = getCart,
): Promise<OrderConfirmationModel | undefined> {
  // Another session has another cart, whatever became of this one.
  const isOpen = () => ownDoubt() === doubt;
  const { data: cart } = isOpen() ? await readCart() : {};
  if (!cart || !isOpen()) return undefined;
  if (cart.cartId === doubt.cartId) {
    if (Date.now() - doubt.sentAt > LONGEST_DOUBT) endDoubt(doubt);
    return undefined;
  }
  const number = await numberOf(doubt);
  if (!isOpen()) return undefined;
  endWithOrder(doubt);
  return doubt.isReset && !number ? undefined : { ...doubt.order, number };
}

/** The order whose own answer is still to come. */
let beingPlaced: OrderInDoubt | undefined;

/** Gives the present shopper's order in doubt, once it stands. */
export async function findLostOrder(): Promise<OrderConfirmationModel | undefined> {
  const doubt = ownDoubt();
  if (doubt && doubt === beingPlaced) return undefined;
  const order = doubt && (await settle(doubt));
  showDoubt();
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
  const earlier = ownDoubt();
  const doubt = doubtAbout(cartId, paymentType, state);
  let result: ServiceResult<Answer>;
  beingPlaced = doubt;
  try {
    await noteDoubt(doubt);
    result = await send();
  } finally {
    beingPlaced = undefined;
  }
  const { data, error } = result;
  if (data && isPlaced(data)) {
    endWithOrder(doubt);
    return result;
  }
  const isAnswered = Boolean(data) || isRefusal(error?.status);
  if (isAnswered && !earlier) {
    endDoubt(doubt);
    return result;
  }
  // A second order of the same cart may be refused because the first one stands.
  const order = await settle(doubt, () => askAgain(getCart));
  if (order) return { data: PaymentResult({ ...order, resultCode: AUTHORISED }) };
  if (isAnswered && earlier) noteDoubt(earlier);
  showDoubt();
  return isAnswered ? result : { error: inDoubt() };
}
