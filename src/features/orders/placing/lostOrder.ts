import { askAgain } from '@/api/http/lostAnswer';
import { isRefusal } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import { CartApi } from '@/features/cart/api';
import { OrdersApi } from '../api';
import { confirmationOf } from './confirmation';
import { AUTHORISED, PaymentResult } from './paymentResult';

export const ORDER_IN_DOUBT =
  'We lost the connection while placing your order and can’t tell whether it went through. Please check your email or your orders before you try again.';

const inDoubt = () => HttpErrorResponseModel({ raw: { data: { message: ORDER_IN_DOUBT } } });

/** The cart that was sent off to be ordered last without an answer: its order may stand. */
let unansweredCartId: string | undefined;

/** Of the orders of a customer, the one that was not there before; a guest has no list. */
async function numberOfNewOrder(knownNumbers: string[]): Promise<string> {
  if (AuthService.isGuest) return '';
  const { data } = await OrdersApi.getOnlineOrders(1);
  const [newest] = data?.orders ?? [];
  return newest && !knownNumbers.includes(newest.number) ? newest.number : '';
}

/**
 * What has truly come of a request that places an order: it may stand though no answer has told so.
 * The service orders a cart once and gives a new one after it, so the cart tells.
 */
export async function trueOutcome<Answer>(
  placing: Promise<ServiceResult<Answer>>,
  { getState, hasLeft }: OperationTools,
): Promise<ServiceResult<Answer | PaymentResult>> {
  const { cart, orders } = getState();
  const { cartDetails: ordered } = cart;
  const result = await placing;
  if (result.data) return result;

  const { error = HttpErrorResponseModel() } = result;
  const isAnswered = isRefusal(error.status) && ordered?.cartId !== unansweredCartId;
  if (!ordered || isAnswered) return { ...result, error };

  unansweredCartId = ordered.cartId;
  const { data: present } = await askAgain(CartApi.getCart);
  // Another session has another cart, whatever became of this one.
  if (!present || hasLeft()) return { ...result, error: inDoubt() };
  if (present.cartId === ordered.cartId) return { ...result, error };
  const confirmation = confirmationOf(ordered, await numberOfNewOrder(orders.onlineOrderIds));
  return { data: PaymentResult({ ...confirmation, resultCode: AUTHORISED }) };
}
