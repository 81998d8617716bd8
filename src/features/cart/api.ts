import { addressDetailsOf, compareAddresses } from '@/api/addresses/addressDetails';
import { withRetries } from '@/api/http/lostAnswer';
import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { AS_SENT, answerOf, mobileApi, modelOf } from '@/api/http/service';
import { HttpStatusCodes, isRefusal } from '@/api/http/status';
import { API_PATHS } from '@/api/paths';
import { AuthService } from '@/api/session/AuthService';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { nextMoment } from '@/core/store/moment';
import { noteChange } from '@/features/orders/placing/ordersInDoubt';
import { type CartAddressModel, CartModel } from './models';
import { isListed } from './offers/offerKeys';
import type {
  AddToCartPayload,
  CartAddress,
  CartLineChange,
  GiftMessage,
  RegistryItem,
  ServiceItem,
} from './requests';
import { cartsLeftBehind, forgetCarts, noteCart } from './takeover/filledCarts';

export interface CartResult extends ServiceResult<CartModel> {
  /** Set if a change failed because another device has ordered or deleted the cart. */
  newCart?: CartModel;
}

const cart = queuedApi();

/** The id of the last cart that was loaded, and of the guest or customer who owns it. */
let known: { customerId?: string; cartId?: string } = {};

/**
 * Forgets a cart that was ordered or deleted, so that its products aren't moved into the next one.
 */
export function leaveCartBehind(cartId = known.cartId): void {
  forgetCarts((cart) => cart.cartId === cartId);
  if (known.cartId === cartId) known = {};
}

/**
 * Returns the session's cart from a response, and notes whether it has products. A cart that is
 * being `changed` is noted before the request, because the response may be lost or arrive after the
 * app was closed.
 */
async function cartOf(request: Promise<ServiceResult>, changed?: string): Promise<CartResult> {
  const { customerId, isGuest } = AuthService;
  const note = (cartId?: string, isEmpty = false) => {
    if (customerId && cartId) noteCart({ customerId, isGuest, cartId }, isEmpty);
  };
  note(changed);
  const result = await modelOf(request, CartModel, AS_SENT);
  const { cartId, items } = result.data ?? {};
  if (cartId) known = { customerId, cartId };
  note(cartId ?? changed, items?.length === 0);
  return result;
}

function withoutCart(message: string): ServiceResult<never> {
  const status = HttpStatusCodes.BAD_REQUEST;
  return { error: HttpErrorResponseModel({ status, message }), status };
}

/**
 * Calls `use` with the id of the session's cart. Right after a sign-in, the store still has the
 * previous cart, so its id can't be used.
 */
export async function withCart<T>(
  use: (cartId: string) => Promise<ServiceResult<T>>,
): Promise<ServiceResult<T>> {
  const ownId = () => (known.customerId === AuthService.customerId ? known.cartId : undefined);
  if (!ownId()) {
    const { error } = await CartApi.getCart();
    if (error) return withoutCart('Failed to fetch cart');
  }
  const cartId = ownId();
  return cartId ? use(cartId) : withoutCart('Unable to obtain cartId from cart');
}

type Send = (cartId: string) => Promise<ServiceResult>;

/** `before` is the value of `known` when the change was sent. */
async function findNewCart(result: CartResult, before: typeof known): Promise<CartResult> {
  const { data: newCart } = await CartApi.getCart();
  const isNew = known.customerId === before.customerId && known.cartId !== before.cartId;
  // A product or a line can be missing too.
  if (!newCart || !isNew) return result;
  const data = { message: 'Your cart has changed. Please look at it once more.' };
  const { status } = result;
  return { status, newCart, error: HttpErrorResponseModel({ status, raw: { data } }) };
}

/** Sends a change. If the response is lost, loads the cart, and `isMade` checks whether it has it. */
async function change(send: Send, isMade?: (cart: CartModel) => boolean): Promise<CartResult> {
  const before = known;
  const result = await withCart((cartId) => cartOf(send(cartId), cartId));
  if (result.status === HttpStatusCodes.NOT_FOUND) return findNewCart(result, before);
  if (!isMade || !result.error || isRefusal(result.status)) return result;
  const present = await withRetries(CartApi.getCartInTurn);
  return present.data && isMade(present.data) ? present : result;
}

/** For changes of lines. If the response is lost, their operations check the cart themselves. */
const changeLines = (send: Send): Promise<CartResult> => {
  noteChange();
  return change(send);
};

/** Adds something to the session's cart. If that cart is gone, adds it to the new one instead. */
export async function addToPresentCart(
  add: (newCart?: CartModel) => Promise<CartResult>,
): Promise<CartResult> {
  const result = await add();
  return result.newCart ? add(result.newCart) : result;
}

const addressBody = ({ phoneNumber, postalCode, useForBilling: _, ...address }: CartAddress) => ({
  ...address,
  fullName: `${address.firstName} ${address.lastName}`,
  phone: phoneNumber,
  zip: postalCode,
});

const isSameAddress = (address: CartAddress, onCart: CartAddressModel | null): boolean =>
  onCart !== null && compareAddresses(addressDetailsOf(onCart), address);

const hasCoupon = ({ appliedCoupons }: CartModel, couponCode: string): boolean =>
  appliedCoupons.some(({ code }) => code.toUpperCase() === couponCode.trim().toUpperCase());

/** Each change returns the whole cart, or no data if nothing has changed. */
export const CartApi = {
  getCart: (options?: Options) => cartOf(cart.get(API_PATHS.cart, undefined, options)),

  /** Loads the cart after all pending changes, so that it shows whether they succeeded. */
  getCartInTurn: () => cartOf(cart.getQueued(API_PATHS.cart)),

  async getCartWithTaxes(): Promise<CartResult> {
    const result = await withCart((id) => cartOf(cart.get(API_PATHS.getCartWithTaxes(id))));
    return result.data ? { ...result, data: { ...result.data, isWithTaxes: true } } : result;
  },

  async deleteCart(): Promise<ServiceResult> {
    const result = await answerOf(cart.delete(API_PATHS.cart));
    if (result.error) return result;
    leaveCartBehind();
    // Otherwise, products that still had to be moved would appear in the new cart.
    const waiting = cartsLeftBehind();
    forgetCarts((one) => waiting.includes(one));
    return result;
  },

  // Lines
  addToCart: ({ itemId, addToCartType, name: _, quantity, ...body }: AddToCartPayload) =>
    changeLines((id) =>
      cart.post(API_PATHS.addToCart(id), {
        ...body,
        quantity: quantity ?? 1,
        sku: itemId,
        useSameDayDelivery: addToCartType === 'sameDay',
      }),
    ),

  addRegistryItemToCart: ({ quantity, ...item }: RegistryItem) =>
    changeLines((id) =>
      cart.post(API_PATHS.addRegistryItemToCart(id), { ...item, quantity: quantity ?? 1 }),
    ),

  addServiceItemToCart: (service: ServiceItem) =>
    changeLines((id) => cart.post(API_PATHS.addServiceItemToCart(id), service)),

  addMultipleItemsToCart: (items: object[]) =>
    addToPresentCart(() =>
      changeLines((id) => cart.post(API_PATHS.addMultipleItemsToCart(id), items)),
    ),

  updateCartItem: ({ itemId, ...changes }: CartLineChange) =>
    changeLines((id) => cart.post(API_PATHS.updateCart(id, itemId), changes)),

  removeCartItem: (itemId: string) =>
    changeLines((id) => cart.delete(API_PATHS.updateCart(id, itemId))),

  // Addresses and gift message
  addCartShippingAddress: (address: CartAddress) =>
    change(
      (id) =>
        cart.put(API_PATHS.shippingAddress(id), addressBody(address), {
          useForBilling: address.useForBilling ?? false,
        }),
      ({ shippingAddress }) => isSameAddress(address, shippingAddress),
    ),

  updateCartShippingAddress: (customerAddressId: string) =>
    change(
      (id) => cart.put(API_PATHS.shippingAddress(id), {}, { customerAddressId }),
      ({ shippingAddress }) => shippingAddress?.addressId === customerAddressId,
    ),

  updateCartShippingAddressToRegistrant: () =>
    change(
      (id) => cart.put(API_PATHS.registryShippingAddress(id), {}),
      ({ registryShippedTo }) => registryShippedTo !== '',
    ),

  addCartBillingAddress: (address: CartAddress) =>
    change(
      (id) => cart.put(API_PATHS.billingAddress(id), addressBody(address)),
      ({ billingAddress }) => isSameAddress(address, billingAddress),
    ),

  updateCartBillingAddress: (customerAddressId: string) =>
    change(
      (id) => cart.put(API_PATHS.billingAddress(id), {}, { customerAddressId }),
      ({ billingAddress }) => billingAddress?.addressId === customerAddressId,
    ),

  updateCartEmailAddress: (email: string) =>
    change(
      (id) => cart.put(API_PATHS.customer(id), { email }),
      ({ customerInformation }) => customerInformation.email === email,
    ),

  updateGiftMessage: (message: GiftMessage) =>
    change(
      (id) => cart.put(API_PATHS.giftMessage(id), message),
      ({ giftMessage }) =>
        giftMessage?.message === message.message &&
        giftMessage.recipientEmail === (message.recipientEmail ?? ''),
    ),

  deleteGiftMessage: () =>
    change(
      (id) => cart.delete(API_PATHS.giftMessage(id)),
      ({ giftMessage }) => !giftMessage?.message,
    ),

  // Shipping
  updateShippingMethod: (shippingMethodId: string) =>
    change(
      (id) => cart.put(API_PATHS.removeCartShippingMethod(id), { shippingMethodId }),
      ({ shippingMethod }) => shippingMethod?.key === shippingMethodId,
    ),

  removeCartShippingMethod: () =>
    change((id) => cart.delete(API_PATHS.removeCartShippingMethod(id))),

  updateRouteOnCart: (enabled: boolean) =>
    change(
      (id) => cart.put(API_PATHS.updateRouteOnCart(id), { enabled }),
      ({ isRouteProtectionEnabled }) => isRouteProtectionEnabled === enabled,
    ),

  // Discounts and payment
  addCouponCodeToCart: (couponCode: string) =>
    addToPresentCart(() =>
      change(
        (id) => cart.post(API_PATHS.coupons(id), { couponCode }),
        (present) => hasCoupon(present, couponCode),
      ),
    ),

  removeCouponCodeFromCart: (couponCode: string) =>
    change(
      (id) => cart.delete(API_PATHS.removeCoupons(id, couponCode)),
      (present) => !hasCoupon(present, couponCode),
    ),

  addOfferToCart: (offerKey: string) =>
    addToPresentCart(() =>
      change(
        (id) => cart.post(API_PATHS.cartOffer(id), { offerKey }),
        ({ cartOffers }) => isListed(offerKey, cartOffers),
      ),
    ),

  removeOfferFromCart: (offerKey: string) =>
    change(
      (id) => cart.put(API_PATHS.cartOffer(id), { offerKey }),
      ({ cartOffers }) => !isListed(offerKey, cartOffers),
    ),

  addGiftCardToCart: (giftCardNumber: string, giftCardPin: string | null) =>
    change(
      (id) => cart.post(API_PATHS.addGiftCardsToCart(id), { giftCardNumber, giftCardPin }),
      ({ giftCards }) => giftCards.some(({ number }) => number === giftCardNumber),
    ),

  /** Removes a gift card or another payment. */
  removeCartPayment: (paymentId: string) =>
    change(
      (id) => cart.delete(API_PATHS.paymentRemove(id, paymentId)),
      ({ giftCards, paymentMethod }) =>
        [...giftCards, paymentMethod].every((payment) => payment?.id !== paymentId),
    ),

  submitPayLaterOrderId: (orderId: string) =>
    change((id) => cart.put(API_PATHS.payLater(id), { orderId })),

  /** Doesn't wait in line with the shopper's own changes, so they don't wait for it either. */
  async takeoverCart(customerId: string, cartId: string): Promise<CartResult> {
    const body = { customerId, cartId };
    const result = await cartOf(mobileApi.post(API_PATHS.cartTakeover, body));
    return { ...result, asOf: nextMoment() };
  },
};
