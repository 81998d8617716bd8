import { reasonOf } from '@/core/errors/reason';
import type { ServiceResult } from '@/core/errors/requestError';
import { notify } from '@/core/store/operation';
import { HapticFeedback } from '@/platform/haptics';
import type { CartModel } from './models';

/** What a caller hears of an operation: the cart, or why there is none. */
export interface Callbacks {
  onSuccess?: (_: undefined, cart?: CartModel) => void;
  onError?: (reason: string) => void;
}

export function tell(
  { onSuccess, onError }: Callbacks,
  { data, error }: ServiceResult<CartModel>,
): void {
  if (error) notify(onError, reasonOf(error));
  else notify(onSuccess, undefined, data);
}

/** As `tell`, for what puts something into the cart: the hand feels it too. */
export function tellAndFeel(callbacks: Callbacks, result: ServiceResult<CartModel>): void {
  if (result.error) HapticFeedback.error();
  else HapticFeedback.success();
  tell(callbacks, result);
}

/** The argument of a cart operation that a screen wants to hear of. */
export interface CartRequest<Payload> extends Callbacks {
  payload: Payload;
}
