/*
 * Makes the cart operations that add an offer and that add or remove a coupon code. They share
 * discountChange and differ only in their type and CartApi call. The payload is the offer's key or
 * the coupon's code, and the rest of the request holds the callbacks.
 */
import type { ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import { CartApi } from '../api';
import { type CartRequest, notifyCaller } from '../callbacks';
import type { CartModel } from '../models';
import { cartChange } from '../operations';

/**
 * Adds or removes a discount. Skips the callbacks if the response says that nothing has changed.
 */
const discountChange = (
  type: string,
  send: (key: string, tools: OperationTools) => Promise<ServiceResult<CartModel>>,
) =>
  cartChange(type, async ({ payload, ...callbacks }: CartRequest<string>, tools) => {
    const result = await send(payload, tools);
    // The result is returned either way, so cartChange receives it even when the callbacks are
    // skipped.
    if (result.data || result.error) notifyCaller(callbacks, result);
    return result;
  });

export const addOfferToCart = discountChange('addOfferToCart', CartApi.addOfferToCart);
export const addCouponCodeToCart = discountChange(
  'addCouponCodeToCart',
  CartApi.addCouponCodeToCart,
);
export const removeCouponCodeFromCart = discountChange(
  'removeCouponCodeFromCart',
  CartApi.removeCouponCodeFromCart,
);
