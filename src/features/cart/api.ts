import { addressDetailsOf, compareAddresses } from '@/api/addresses/addressDetails';
import { change } from '@/api/http/change';
import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { AS_SENT, answerOf, mobileApi, modelOf } from '@/api/http/service';
import { HttpStatusCodes } from '@/api/http/status';
import { API_PATHS } from '@/api/paths';
import { AuthService } from '@/api/session/AuthService';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { nextMoment } from '@/core/store/moment';
import type { OperationTools } from '@/core/store/operation';
import { noteChange } from '@/features/orders/placing/ordersInDoubt';
import { type Addition, missingIn, nameOf, noteAdded, type SeenCart, see } from './adding/missing';
import { type CartAddressModel, type CartItemsModel, CartModel } from './models';
import { isListed } from './offers/offerKeys';
import type {
  AddToCartPayload,
  CartAddress,
  CartLineChange,
  GiftMessage,
  ProductSet,
  RegistryItem,
  ServiceItem,
} from './requests';
import { cartsLeftBehind, forgetCarts, noteCart } from './takeover/filledCarts';

type CartResult = ServiceResult<CartModel>;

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

interface CartChange {
  /** Names what is set, and its new value. A newer value replaces one that is in doubt. */
  sets: [what: unknown, value?: unknown];
  /** What is added, rather than set. `missing` has the quantities that the cart still lacks. */
  adds?: Addition[];
  send: (cartId: string, missing: number[]) => Promise<ServiceResult>;
  isMade: (cart: CartModel, missing: number[]) => boolean;
  /** The line that is changed. */
  lineId?: string;
  /** If another device has ordered the cart, the change is made to the new one. */
  isForAnyCart?: boolean;
}

function notFound(message: string): ServiceResult<never> {
  const status = HttpStatusCodes.NOT_FOUND;
  return { status, error: HttpErrorResponseModel({ status, raw: { data: { message } } }) };
}

/** The line was removed or ordered on another device. */
export const lineIsGone = () => notFound('This item is no longer in your cart.');

/** Changes the session's cart (see `change`). */
const changeCart = (tools: OperationTools, details: CartChange): Promise<CartResult> =>
  withCart(async (cartId) => {
    const { sets, adds = [], send, isMade, lineId, isForAnyCart } = details;
    const [what, value] = sets;
    let present: CartModel | undefined;
    /** Right after a sign-in, the store still has another cart. */
    function shown() {
      const { cartDetails } = tools.getState().cart;
      return cartDetails?.cartId === cartId ? see(cartDetails) : undefined;
    }
    const result = await change<CartModel, SeenCart>(tools, {
      what: ['cart', what],
      value,
      send: (now, before) => cartOf(send(cartId, missingIn(adds, now, before)), cartId),
      async read() {
        const { data, ...rest } = await CartApi.getCartInTurn();
        present = data;
        return { ...rest, data: data && see(data) };
      },
      find(now, before) {
        const isSameCart = now.cart.cartId === cartId;
        // Lines keep their ids, so a line that was ordered on another device counts as removed.
        const canTell = isSameCart || lineId !== undefined;
        return canTell && isMade(now.cart, missingIn(adds, now, before)) && now.cart;
      },
      ...(adds.length > 0 && { shown, isShared: !shown() }),
    });
    if (result.status !== HttpStatusCodes.NOT_FOUND || !present || tools.hasLeft()) return result;

    const isNewCart = present.cartId !== cartId;
    if (isNewCart && isForAnyCart) return changeCart(tools, details);
    if (lineId && !present.items.some(({ itemId }) => itemId === lineId)) {
      return lineIsGone();
    }
    return isNewCart ? notFound('Your cart has changed. Please look at it once more.') : result;
  });

function changeLine(
  tools: OperationTools,
  details: CartChange & { lineId: string },
): Promise<CartResult> {
  noteChange();
  return changeCart(tools, details);
}

/** Adds products to the cart exactly once. */
async function add(
  tools: OperationTools,
  adds: Addition[],
  send: CartChange['send'],
): Promise<CartResult> {
  noteChange();
  const result = await changeCart(tools, {
    sets: [adds.map(nameOf)],
    adds,
    send,
    isMade: (_, missing) => missing.every((quantity) => quantity === 0),
    isForAnyCart: true,
  });
  if (result.data && !tools.hasLeft()) noteAdded(adds);
  return result;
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

/** Values that are left out don't change. */
const hasValues = (line: CartItemsModel, values: Omit<CartLineChange, 'itemId'>): boolean =>
  [line.quantity, undefined].includes(values.quantity) &&
  [line.pickUpFromStoreId, undefined].includes(values.pickUpFromStoreId) &&
  [line.isSameDayDelivery, undefined].includes(values.useSameDayDelivery);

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
  addToCart(addition: AddToCartPayload, tools: OperationTools) {
    const { itemId: sku, addToCartType, name: _, ...details } = addition;
    const body = { ...details, sku, useSameDayDelivery: addToCartType === 'sameDay' };
    return add(tools, [addition], (id, [quantity]) =>
      cart.post(API_PATHS.addToCart(id), { ...body, quantity }),
    );
  },

  addRegistryItemToCart: (gift: RegistryItem, tools: OperationTools) =>
    add(tools, [{ ...gift, itemId: gift.sku }], (id, [quantity]) =>
      cart.post(API_PATHS.addRegistryItemToCart(id), { ...gift, quantity }),
    ),

  addMultipleItemsToCart(items: ProductSet['items'], tools: OperationTools) {
    const adds = items.map((item) => ({ ...item, itemId: item.productId }));
    return add(tools, adds, (id, missing) => {
      const left = items.map((item, at) => ({ ...item, quantity: missing[at] }));
      const body = left.filter(({ quantity }) => quantity !== 0);
      return cart.post(API_PATHS.addMultipleItemsToCart(id), body);
    });
  },

  addServiceItemToCart: (service: ServiceItem, tools: OperationTools) =>
    changeLine(tools, {
      sets: [service],
      send: (id) => cart.post(API_PATHS.addServiceItemToCart(id), service),
      isMade: (cart) =>
        cart.items.some(
          ({ sku, serviceParentId }) =>
            sku === service.serviceSku && serviceParentId === service.parentLineItemId,
        ),
      lineId: service.parentLineItemId,
    }),

  updateCartItem: ({ itemId, ...values }: CartLineChange, tools: OperationTools) =>
    changeLine(tools, {
      sets: [`line ${itemId}`, values],
      send: (id) => cart.post(API_PATHS.updateCart(id, itemId), values),
      isMade: (cart) =>
        cart.items.some((line) => line.itemId === itemId && hasValues(line, values)),
      lineId: itemId,
    }),

  removeCartItem: (itemId: string, tools: OperationTools) =>
    changeLine(tools, {
      sets: [`line ${itemId}`, 'removed'],
      send: (id) => cart.delete(API_PATHS.updateCart(id, itemId)),
      isMade: (cart) => cart.items.every((line) => line.itemId !== itemId),
      lineId: itemId,
    }),

  // Addresses and gift message
  addCartShippingAddress: (address: CartAddress, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['shipping address', address],
      send: (id) =>
        cart.put(API_PATHS.shippingAddress(id), addressBody(address), {
          useForBilling: address.useForBilling ?? false,
        }),
      isMade: (cart) => isSameAddress(address, cart.shippingAddress),
    }),

  updateCartShippingAddress: (customerAddressId: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['shipping address', customerAddressId],
      send: (id) => cart.put(API_PATHS.shippingAddress(id), {}, { customerAddressId }),
      isMade: (cart) => cart.shippingAddress?.addressId === customerAddressId,
    }),

  updateCartShippingAddressToRegistrant: (tools: OperationTools) =>
    changeCart(tools, {
      sets: ['shipping address', 'registrant'],
      send: (id) => cart.put(API_PATHS.registryShippingAddress(id), {}),
      isMade: (cart) => cart.registryShippedTo !== '',
    }),

  addCartBillingAddress: (address: CartAddress, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['billing address', address],
      send: (id) => cart.put(API_PATHS.billingAddress(id), addressBody(address)),
      isMade: (cart) => isSameAddress(address, cart.billingAddress),
    }),

  updateCartBillingAddress: (customerAddressId: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['billing address', customerAddressId],
      send: (id) => cart.put(API_PATHS.billingAddress(id), {}, { customerAddressId }),
      isMade: (cart) => cart.billingAddress?.addressId === customerAddressId,
    }),

  updateCartEmailAddress: (email: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['email', email],
      send: (id) => cart.put(API_PATHS.customer(id), { email }),
      isMade: (cart) => cart.customerInformation.email === email,
    }),

  updateGiftMessage: (message: GiftMessage, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['gift message', message],
      send: (id) => cart.put(API_PATHS.giftMessage(id), message),
      isMade: ({ giftMessage }) =>
        giftMessage?.message === message.message &&
        giftMessage.recipientEmail === (message.recipientEmail ?? ''),
    }),

  deleteGiftMessage: (tools: OperationTools) =>
    changeCart(tools, {
      sets: ['gift message'],
      send: (id) => cart.delete(API_PATHS.giftMessage(id)),
      isMade: (cart) => !cart.giftMessage?.message,
    }),

  // Shipping
  updateShippingMethod: (shippingMethodId: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['shipping method', shippingMethodId],
      send: (id) => cart.put(API_PATHS.removeCartShippingMethod(id), { shippingMethodId }),
      isMade: (cart) => cart.shippingMethod?.key === shippingMethodId,
    }),

  /** Checkout reads the cart afterwards, so the outcome doesn't matter. */
  removeCartShippingMethod: () =>
    withCart((id) => cartOf(cart.delete(API_PATHS.removeCartShippingMethod(id)), id)),

  updateRouteOnCart: (enabled: boolean, tools: OperationTools) =>
    changeCart(tools, {
      sets: ['package protection', enabled],
      send: (id) => cart.put(API_PATHS.updateRouteOnCart(id), { enabled }),
      isMade: (cart) => cart.isRouteProtectionEnabled === enabled,
    }),

  // Discounts and payment
  addCouponCodeToCart: (couponCode: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`coupon ${couponCode}`, true],
      send: (id) => cart.post(API_PATHS.coupons(id), { couponCode }),
      isMade: (cart) => hasCoupon(cart, couponCode),
      isForAnyCart: true,
    }),

  removeCouponCodeFromCart: (couponCode: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`coupon ${couponCode}`, false],
      send: (id) => cart.delete(API_PATHS.removeCoupons(id, couponCode)),
      isMade: (cart) => !hasCoupon(cart, couponCode),
    }),

  addOfferToCart: (offerKey: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`offer ${offerKey}`, true],
      send: (id) => cart.post(API_PATHS.cartOffer(id), { offerKey }),
      isMade: (cart) => isListed(offerKey, cart.cartOffers),
      isForAnyCart: true,
    }),

  removeOfferFromCart: (offerKey: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`offer ${offerKey}`, false],
      send: (id) => cart.put(API_PATHS.cartOffer(id), { offerKey }),
      isMade: (cart) => !isListed(offerKey, cart.cartOffers),
    }),

  addGiftCardToCart: (giftCardNumber: string, giftCardPin: string | null, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`gift card ${giftCardNumber}`],
      send: (id) => cart.post(API_PATHS.addGiftCardsToCart(id), { giftCardNumber, giftCardPin }),
      isMade: (cart) => cart.giftCards.some(({ number }) => number === giftCardNumber),
    }),

  /** Removes a gift card or another payment. */
  removeCartPayment: (paymentId: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`payment ${paymentId}`],
      send: (id) => cart.delete(API_PATHS.paymentRemove(id, paymentId)),
      isMade: ({ giftCards, paymentMethod }) =>
        [...giftCards, paymentMethod].every((payment) => payment?.id !== paymentId),
    }),

  submitPayLaterOrderId: (orderId: string, tools: OperationTools) =>
    changeCart(tools, {
      sets: [`pay later ${orderId}`],
      send: (id) => cart.put(API_PATHS.payLater(id), { orderId }),
      isMade: (cart) => cart.paymentMethod?.id === orderId,
    }),

  /** Doesn't wait in line with the shopper's own changes, so they don't wait for it either. */
  async takeoverCart(customerId: string, cartId: string): Promise<CartResult> {
    const body = { customerId, cartId };
    const result = await cartOf(mobileApi.post(API_PATHS.cartTakeover, body));
    return { ...result, asOf: nextMoment() };
  },
};
