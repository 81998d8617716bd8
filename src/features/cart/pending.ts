/*
 * Keeps the cart state's record of what is in progress, so that screens can show it. `markPending`
 * registers reactions to the cart's operations: a mark is set when an operation starts and cleared
 * when it settles. The marks come as flags for kinds of change, lists of affected ids, and the
 * address being selected. One operation can have several: `addToCart` sets a general flag, an id
 * and a flag for its delivery type.
 */
import type { Operation } from '@/core/store/operation';
import type { On } from '@/core/store/reactions';
import { removeOfferFromCart } from '@/features/wallet/offers/operations';
import { addMultipleItemsToCart } from './adding/addMultipleItemsToCart';
import { addRegistryItemToCart } from './adding/addRegistryItemToCart';
import { addToCart } from './adding/addToCart';
import {
  updateCartBillingAddress,
  updateCartShippingAddress,
  updateCartShippingAddressToRegistrant,
} from './addresses/operations';
import { editCartGiftCard, removeCartItem, updateCart, updateCartItem } from './lines/operations';
import type { CartModel } from './models';
import { addCouponCodeToCart, addOfferToCart, removeCouponCodeFromCart } from './offers/operations';
import {
  addGiftCardToCart,
  removeGiftCardFromCart,
  submitPayLaterOrderId,
} from './payment/operations';
import { deleteGiftMessage, updateGiftMessage } from './shipping/operations';
import { startCheckout } from './startCheckout';
import type { CartState } from './state';

/** Each flag is true while one of its operations is running. */
const FLAGS = {
  isPendingAddToCart: [
    addToCart,
    addRegistryItemToCart,
    addMultipleItemsToCart,
    removeCartItem,
    editCartGiftCard,
  ],
  isPendingCouponAction: [addCouponCodeToCart, removeCouponCodeFromCart],
  isPendingOfferAction: [addOfferToCart, removeOfferFromCart],
  isPendingGiftCardChange: [addGiftCardToCart, removeGiftCardFromCart],
  isPendingGiftMessage: [updateGiftMessage, deleteGiftMessage],
  isPendingStartCheckout: [startCheckout, submitPayLaterOrderId],
} satisfies Partial<Record<keyof CartState, unknown[]>>;

const SELECTING_AN_ADDRESS = [
  updateCartBillingAddress,
  updateCartShippingAddress,
  updateCartShippingAddressToRegistrant,
];

type IdList =
  | 'isPendingIds'
  | 'pendingRemovalIds'
  | 'pendingProductQuantityIds'
  | 'pendingProductFulfillmentMethodIds'
  | 'isPendingOfferIds'
  | 'giftCardNumberPending';

/** Lists the ids that operations are changing, for as long as they run. */
function markIds(on: On<CartState>): void {
  // `idsOf` gets the same argument at the start and at the end, so it must return the same ids
  // both times for the marks to be cleared.
  const marks = <Arg>(
    operation: Operation<CartModel, Arg>,
    list: IdList,
    idsOf: (arg: Arg) => string[],
  ) =>
    on(operation)
      .pending((state, arg) => {
        // The set keeps an id from being listed twice: adding b and c to [a, b] gives [a, b, c].
        state[list] = [...new Set([...state[list], ...idsOf(arg)])];
      })
      .settled((state, arg) => {
        state[list] = state[list].filter((id) => !idsOf(arg).includes(id));
      });
  marks(addToCart, 'isPendingIds', ({ payload }) => [payload.itemId]);
  marks(addRegistryItemToCart, 'isPendingIds', ({ payload }) => [payload.sku]);
  // One request adds several products, so all their ids are marked and cleared together.
  marks(addMultipleItemsToCart, 'isPendingIds', ({ payload }) =>
    payload.items.map(({ productId }) => productId),
  );
  marks(removeCartItem, 'pendingRemovalIds', ({ payload }) => [payload]);
  marks(removeOfferFromCart, 'isPendingOfferIds', ({ payload }) => [payload]);
  marks(updateCartItem, 'pendingProductQuantityIds', ({ itemId }) => [itemId]);
  marks(updateCart, 'pendingProductFulfillmentMethodIds', ({ itemId }) => [itemId]);
  // Adding and removing share one list keyed by card number, which `selectIsGiftCardChangePending`
  // searches. The payment id wouldn't work here, as a card that is being added is known only by
  // its number.
  marks(addGiftCardToCart, 'giftCardNumberPending', ({ giftCardNumber }) => [giftCardNumber]);
  marks(removeGiftCardFromCart, 'giftCardNumberPending', ({ cardNumber }) => [cardNumber]);
}

/** Tells screens which parts of the cart are changing. */
export function markPending(on: On<CartState>): void {
  markIds(on);
  // `Object.keys` returns plain strings; the cast restores the flag names needed to index `FLAGS`.
  for (const flag of Object.keys(FLAGS) as (keyof typeof FLAGS)[]) {
    for (const operation of FLAGS[flag]) on(operation, { pending: flag });
  }
  on(addToCart)
    .pending((state, { payload }) => {
      // Sets all three flags each time, so at most one is true: 'bopis' gives false, true, false.
      state.isPendingShipIt = payload.addToCartType === 'ship';
      state.isPendingPickUp = payload.addToCartType === 'bopis';
      state.isPendingSameDayDelivery = payload.addToCartType === 'sameDay';
    })
    .settled((state) => {
      state.isPendingShipIt = false;
      state.isPendingPickUp = false;
      state.isPendingSameDayDelivery = false;
    });
  for (const operation of SELECTING_AN_ADDRESS) {
    on(operation)
      .pending((state, chosen) => {
        // An argument that isn't a string has no address id to show, so 'registrant' stands in for
        // it.
        state.isSelectingAddressId = typeof chosen === 'string' ? chosen : 'registrant';
      })
      .settled((state) => {
        // An empty string means that no address is being selected.
        state.isSelectingAddressId = '';
      });
  }
}
