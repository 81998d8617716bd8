import type { On } from '@/core/store/reactions';
import type { AddToCartTypes } from '@/features/products/addToCartTypes';
import type { CartState } from './state';

/** Each flag is true while one of its operations is running. */
const FLAGS = {
  isPendingAddToCart: [
    'addToCart',
    'addRegistryItemToCart',
    'addMultipleItemsToCart',
    'removeCartItem',
    'editCartGiftCard',
  ],
  isPendingCouponAction: ['addCouponCodeToCart', 'removeCouponCodeFromCart'],
  isPendingOfferAction: ['addOfferToCart', 'removeOfferFromCart'],
  isPendingGiftCardChange: ['addGiftCardToCart', 'removeGiftCardFromCart'],
  isPendingGiftMessage: ['updateGiftMessage', 'deleteGiftMessage'],
  isPendingStartCheckout: ['startCheckout', 'submitPayLaterOrderId'],
} satisfies Partial<Record<keyof CartState, string[]>>;

const SELECTING_AN_ADDRESS = [
  'updateCartBillingAddress',
  'updateCartShippingAddress',
  'updateCartShippingAddressToRegistrant',
];

type IdList =
  | 'isPendingIds'
  | 'pendingRemovalIds'
  | 'pendingProductQuantityIds'
  | 'pendingProductFulfillmentMethodIds'
  | 'isPendingOfferIds'
  | 'giftCardNumberPending';

/** The argument of an operation that a screen starts. */
interface With<Payload> {
  payload: Payload;
}

/** Lists the ids that operations are changing, for as long as they run. */
function markIds(on: On<CartState>): void {
  const marks = <Arg>(type: string, list: IdList, idsOf: (arg: Arg) => (string | undefined)[]) => {
    const present = (arg: Arg) => idsOf(arg).filter((id) => id !== undefined);
    on<unknown, Arg>(type)
      .pending((state, arg) => {
        state[list] = [...new Set([...state[list], ...present(arg)])];
      })
      .settled((state, arg) => {
        state[list] = state[list].filter((id) => !present(arg).includes(id));
      });
  };
  marks<With<{ itemId: string }>>('addToCart', 'isPendingIds', ({ payload }) => [payload.itemId]);
  marks<With<{ sku: string }>>('addRegistryItemToCart', 'isPendingIds', ({ payload }) => [
    payload.sku,
  ]);
  marks<With<{ items: { productId?: string }[] }>>(
    'addMultipleItemsToCart',
    'isPendingIds',
    ({ payload }) => payload.items.map(({ productId }) => productId),
  );
  marks<With<string>>('removeCartItem', 'pendingRemovalIds', ({ payload }) => [payload]);
  marks<With<string>>('removeOfferFromCart', 'isPendingOfferIds', ({ payload }) => [payload]);
  marks<{ itemId: string }>('updateCartItem', 'pendingProductQuantityIds', ({ itemId }) => [
    itemId,
  ]);
  marks<{ itemId: string }>('updateCart', 'pendingProductFulfillmentMethodIds', ({ itemId }) => [
    itemId,
  ]);
  marks<{ giftCardNumber: string }>(
    'addGiftCardToCart',
    'giftCardNumberPending',
    ({ giftCardNumber }) => [giftCardNumber],
  );
  marks<{ cardNumber: string }>(
    'removeGiftCardFromCart',
    'giftCardNumberPending',
    ({ cardNumber }) => [cardNumber],
  );
}

/** Tells screens which parts of the cart are changing. */
export function markPending(on: On<CartState>): void {
  markIds(on);
  for (const flag of Object.keys(FLAGS) as (keyof typeof FLAGS)[]) {
    for (const type of FLAGS[flag]) on(type, { pending: flag });
  }
  on<unknown, With<{ addToCartType: AddToCartTypes }>>('addToCart')
    .pending((state, { payload }) => {
      state.isPendingShipIt = payload.addToCartType === 'ship';
      state.isPendingPickUp = payload.addToCartType === 'bopis';
      state.isPendingSameDayDelivery = payload.addToCartType === 'sameDay';
    })
    .settled((state) => {
      state.isPendingShipIt = false;
      state.isPendingPickUp = false;
      state.isPendingSameDayDelivery = false;
    });
  for (const type of SELECTING_AN_ADDRESS) {
    on(type)
      .pending((state, chosen) => {
        state.isSelectingAddressId = typeof chosen === 'string' ? chosen : 'registrant';
      })
      .settled((state) => {
        state.isSelectingAddressId = '';
      });
  }
}
