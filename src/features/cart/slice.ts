import { createSlice, type Draft, original, type PayloadAction } from '@reduxjs/toolkit';
import { PaymentTypeEnum } from '@/core/constants/enums';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { shopperChanged } from '@/core/store/shopper';
import type { AddToCartTypes } from './addToCartTypes';
import { groupLines, type LineGroups } from './groupLines';
import type { CartItemsModel, CartModel } from './models';

export interface CartState extends LineGroups {
  cartDetails: CartModel | null;
  chosenPaymentMethod: PaymentTypeEnum;
  /** The choice made at checkout. */
  emailOptIn: boolean;
  error: HttpErrorResponseModel | null;
  /** The full type of the last cart operation that failed. */
  errorActionType: string | null;
  /** The operations that have failed since the last one that succeeded. */
  errorCount: number;
  /** To the terms of what may not be sold to everybody. */
  hasAgreedToTerms: boolean;
  itemEntities: Record<string, CartItemsModel>;
  /** In the cart's order, without those that are being removed. */
  itemIds: string[];

  /** A cart operation runs. */
  isPending: boolean;
  /** The type strings of the cart operations that run. */
  isPendingAction: string[];
  isPendingAddToCart: boolean;
  /** How the product that is being added will reach the shopper. */
  isPendingShipIt: boolean;
  isPendingPickUp: boolean;
  isPendingSameDayDelivery: boolean;
  /** The SKUs that are being added. */
  isPendingIds: string[];
  pendingRemovalIds: string[];
  pendingProductQuantityIds: string[];
  pendingProductFulfillmentMethodIds: string[];
  isPendingCouponAction: boolean;
  isPendingOfferAction: boolean;
  /** The offers that are being removed. */
  isPendingOfferIds: string[];
  isPendingGiftCardChange: boolean;
  /** The gift cards that are being put on or taken off as payment. */
  giftCardNumberPending: string[];
  isPendingGiftMessage: boolean;
  isPendingStartCheckout: boolean;
  /** The address that is being chosen. */
  isSelectingAddressId: string;
}

export const initialState: CartState = {
  cartDetails: null,
  chosenPaymentMethod: PaymentTypeEnum.UNKNOWN,
  emailOptIn: false,
  error: null,
  errorActionType: null,
  errorCount: 0,
  hasAgreedToTerms: false,
  itemEntities: {},
  itemIds: [],
  emailItItemIds: [],
  pickUpItemIds: [],
  sameDayItemIds: [],
  shipItItemIds: [],
  isPending: false,
  isPendingAction: [],
  isPendingAddToCart: false,
  isPendingShipIt: false,
  isPendingPickUp: false,
  isPendingSameDayDelivery: false,
  isPendingIds: [],
  pendingRemovalIds: [],
  pendingProductQuantityIds: [],
  pendingProductFulfillmentMethodIds: [],
  isPendingCouponAction: false,
  isPendingOfferAction: false,
  isPendingOfferIds: [],
  isPendingGiftCardChange: false,
  giftCardNumberPending: [],
  isPendingGiftMessage: false,
  isPendingStartCheckout: false,
  isSelectingAddressId: '',
};

declare module '@/core/store/state' {
  interface RootState {
    cart: CartState;
  }
}

type State = Draft<CartState>;

/** Shows the lines of the cart that is held. What is being removed is out of sight at once. */
function showLines(state: State): void {
  const lines = (state.cartDetails?.items ?? []).filter(
    ({ itemId }) => !state.pendingRemovalIds.includes(itemId),
  );
  const ids = { itemIds: lines.map(({ itemId }) => itemId), ...groupLines(lines) };
  // A list that stays the same is no news to those who show it.
  for (const list of Object.keys(ids) as (keyof typeof ids)[]) {
    if (!isSameList(state[list], ids[list])) state[list] = ids[list];
  }
}

const isSameList = (held: string[], next: string[]): boolean =>
  held.length === next.length && held.every((id, at) => id === next[at]);

/** A line that says nothing new stays the same object, so that its row isn't drawn again. */
function storeCart(state: State, cart: CartModel): void {
  const held = original(state)?.itemEntities ?? {};
  const items = cart.items.map((line) => {
    const before = held[line.itemId];
    return before && JSON.stringify(before) === JSON.stringify(line) ? before : line;
  });
  state.cartDetails = { ...cart, items };
  state.itemEntities = Object.fromEntries(items.map((line) => [line.itemId, line]));
  showLines(state);
  // A reload after a failure is no success of what had failed.
  if (!state.error) state.errorCount = 0;
  if (state.chosenPaymentMethod === PaymentTypeEnum.UNKNOWN) {
    state.chosenPaymentMethod = paymentOf(cart);
  }
}

const paymentOf = ({ paymentMethod }: CartModel): PaymentTypeEnum =>
  paymentMethod?.type === 'CREDIT_CARD' ? PaymentTypeEnum.CREDIT_CARD : PaymentTypeEnum.UNKNOWN;

type IdList =
  | 'isPendingIds'
  | 'pendingRemovalIds'
  | 'pendingProductQuantityIds'
  | 'pendingProductFulfillmentMethodIds'
  | 'isPendingOfferIds'
  | 'giftCardNumberPending';

/** Operations that are answered with the cart. */
const CART_ANSWERS = [
  'addCartBillingAddress',
  'addCartShippingAddress',
  'addCouponCodeToCart',
  'addGiftCardToCart',
  'addMultipleItemsToCart',
  'addOfferToCart',
  'addRegistryItemToCart',
  'addServiceItemToCart',
  'addToCart',
  'deleteCartPaymentMethod',
  'editCartGiftCard',
  'getCart',
  'getCartWithTaxes',
  'removeCartItem',
  'removeCouponCodeFromCart',
  'removeGiftCardFromCart',
  'removeOfferFromCart',
  'submitPayLaterOrderId',
  'updateCart',
  'updateCartBillingAddress',
  'updateCartEmailAddress',
  'updateCartItem',
  'updateCartShippingAddress',
  'updateCartShippingAddressToRegistrant',
  'updateGiftMessage',
  'updateShippingMethod',
];

const SELECTING_AN_ADDRESS = [
  'updateCartBillingAddress',
  'updateCartShippingAddress',
  'updateCartShippingAddressToRegistrant',
];

/** The argument of an operation that a screen starts. */
interface With<Payload> {
  payload: Payload;
}

const cartSlice = createSlice({
  name: 'cart',
  initialState,
  reducers: {
    setChosenPaymentMethod(state, { payload }: PayloadAction<PaymentTypeEnum | undefined>) {
      if (payload) state.chosenPaymentMethod = payload;
    },
    clearUserCartState: (state) =>
      resetFields(state, initialState, [
        'chosenPaymentMethod',
        'cartDetails',
        'error',
        'errorActionType',
        'itemEntities',
        'itemIds',
        'pickUpItemIds',
        'shipItItemIds',
        'emailItItemIds',
        'emailOptIn',
        'sameDayItemIds',
      ]),
    resetErrorActionType(state) {
      state.errorActionType = null;
    },
    clearCartError(state) {
      state.error = null;
    },
    /** What has been ordered is gone, also while the new cart has not come. */
    clearCart(state) {
      state.cartDetails = null;
      state.emailOptIn = false;
      state.itemEntities = {};
      showLines(state);
    },
    updateEmailOptIn(state, { payload }: PayloadAction<boolean>) {
      state.emailOptIn = payload;
    },
    setHasAgreedToTerms(state, { payload }: PayloadAction<boolean>) {
      state.hasAgreedToTerms = payload;
    },
  },
  extraReducers: reactions((on, builder) => {
    builder.addCase(shopperChanged, (state) =>
      resetFields(state, initialState, [
        'errorCount',
        'giftCardNumberPending',
        'hasAgreedToTerms',
        'isSelectingAddressId',
        'pendingProductFulfillmentMethodIds',
        'pendingProductQuantityIds',
        'pendingRemovalIds',
      ]),
    );

    /** Keeps the ids that an operation is about in a list, for as long as it runs. */
    const marks = <Arg>(
      type: string,
      list: IdList,
      idsOf: (arg: Arg) => (string | undefined)[],
    ) => {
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

    // Whoever switches these sees at once whether it worked: no amount waits for them.
    const switches = ['updateRouteOnCart', 'deleteGiftMessage'];
    for (const type of switches) {
      on<CartModel>(type, { pending: 'isPendingAction' }).fulfilled(storeCart);
    }

    // Their failure is the cart's last error.
    for (const type of ['deleteCart', 'takeoverCart', ...CART_ANSWERS]) {
      on(type, { pending: 'isPendingAction' })
        .pending((state) => {
          state.isPending = true;
          // The reload after one change leaves what another has told.
          const followsChange = state.isPendingAction.some((running) => running !== 'getCart');
          if (type === 'getCart' && followsChange) return;
          state.error = null;
          state.errorActionType = null;
        })
        .settled((state) => {
          state.isPending = state.isPendingAction.some((running) => !switches.includes(running));
        })
        .rejected((state, error) => {
          // What the shopper did is told, not the reload that followed it.
          if (type === 'getCart' && state.error) return;
          state.error = error ?? null;
          state.errorActionType = `${type}/rejected`;
          state.errorCount += 1;
        });
    }
    for (const type of [...CART_ANSWERS, 'refreshCart']) on<CartModel>(type).fulfilled(storeCart);
    on<{ cart: CartModel }>('takeoverCart').fulfilled((state, { cart }) => {
      storeCart(state, cart);
      state.chosenPaymentMethod = paymentOf(cart);
    });
    on('removeCartItem').pending(showLines).settled(showLines);

    for (const type of [
      'addToCart',
      'addRegistryItemToCart',
      'addMultipleItemsToCart',
      'removeCartItem',
      'editCartGiftCard',
    ]) {
      on(type, { pending: 'isPendingAddToCart' });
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
    for (const type of ['addCouponCodeToCart', 'removeCouponCodeFromCart']) {
      on(type, { pending: 'isPendingCouponAction' });
    }
    for (const type of ['addOfferToCart', 'removeOfferFromCart']) {
      on(type, { pending: 'isPendingOfferAction' });
    }
    for (const type of ['addGiftCardToCart', 'removeGiftCardFromCart']) {
      on(type, { pending: 'isPendingGiftCardChange' });
    }
    for (const type of ['updateGiftMessage', 'deleteGiftMessage']) {
      on(type, { pending: 'isPendingGiftMessage' });
    }
    for (const type of ['startCheckout', 'submitPayLaterOrderId']) {
      on(type, { pending: 'isPendingStartCheckout' });
    }
  }),
});

export const {
  setChosenPaymentMethod,
  clearUserCartState,
  resetErrorActionType,
  clearCartError,
  clearCart,
  updateEmailOptIn,
  setHasAgreedToTerms,
} = cartSlice.actions;
export const cartReducer = cartSlice.reducer;
