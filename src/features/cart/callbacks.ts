import { reasonOf } from '@/core/errors/reason';
import type { ServiceResult } from '@/core/errors/requestError';
import { notify } from '@/core/store/operation';
import { HapticFeedback } from '@/platform/haptics';
import type { CartModel } from './models';

/** The callbacks of a cart operation. They get the cart, or the reason why it failed. */
export interface Callbacks {
  onSuccess?: (cart?: CartModel) => void;
  onError?: (reason: string) => void;
}

export function notifyCaller(
  { onSuccess, onError }: Callbacks,
  { data, error }: ServiceResult<CartModel>,
): void {
  if (error) notify(onError, reasonOf(error));
  else notify(onSuccess, data);
}

/** Like `notifyCaller`, with haptic feedback. */
export function notifyCallerWithHaptics(
  callbacks: Callbacks,
  result: ServiceResult<CartModel>,
): void {
  if (result.error) HapticFeedback.error();
  else HapticFeedback.success();
  notifyCaller(callbacks, result);
}

/** The argument of a cart operation with callbacks. */
export interface CartRequest<Payload> extends Callbacks {
  payload: Payload;
}
