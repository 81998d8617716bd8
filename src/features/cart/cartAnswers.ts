import { removeOfferFromCart } from '@/features/wallet/offers/operations';
import { addMultipleItemsToCart } from './adding/addMultipleItemsToCart';
import { addRegistryItemToCart } from './adding/addRegistryItemToCart';
import { addServiceItemToCart } from './adding/addServices';
import { addToCart } from './adding/addToCart';
import {
  addCartBillingAddress,
  addCartShippingAddress,
  updateCartBillingAddress,
  updateCartEmailAddress,
  updateCartShippingAddress,
  updateCartShippingAddressToRegistrant,
} from './addresses/operations';
import { editCartGiftCard, removeCartItem, updateCart, updateCartItem } from './lines/operations';
import { addCouponCodeToCart, addOfferToCart, removeCouponCodeFromCart } from './offers/operations';
import { type deleteCart, getCart, getCartWithTaxes } from './operations';
import {
  addGiftCardToCart,
  deleteCartPaymentMethod,
  removeGiftCardFromCart,
  submitPayLaterOrderId,
} from './payment/operations';
import {
  deleteGiftMessage,
  updateGiftMessage,
  updateRouteOnCart,
  updateShippingMethod,
} from './shipping/operations';
import type { takeoverCart } from './takeover/takeoverCart';

/** Operations that return the cart. */
export const CART_ANSWERS = [
  addCartBillingAddress,
  addCartShippingAddress,
  addCouponCodeToCart,
  addGiftCardToCart,
  addMultipleItemsToCart,
  addOfferToCart,
  addRegistryItemToCart,
  addServiceItemToCart,
  addToCart,
  deleteCartPaymentMethod,
  editCartGiftCard,
  getCart,
  getCartWithTaxes,
  removeCartItem,
  removeCouponCodeFromCart,
  removeGiftCardFromCart,
  removeOfferFromCart,
  submitPayLaterOrderId,
  updateCart,
  updateCartBillingAddress,
  updateCartEmailAddress,
  updateCartItem,
  updateCartShippingAddress,
  updateCartShippingAddressToRegistrant,
  updateGiftMessage,
  updateShippingMethod,
];

/**
 * These return the cart too, but don't set `isPending`, so the amounts stay visible while they run.
 */
export const QUIET_CHANGES = [updateRouteOnCart, deleteGiftMessage];

/** The type string of an operation in `isPendingAction`. */
export type CartOperationType = (
  | (typeof CART_ANSWERS)[number]
  | (typeof QUIET_CHANGES)[number]
  | typeof deleteCart
  | typeof takeoverCart
)['typePrefix'];
