import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PaymentTypeEnum } from '@/core/constants/enums';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { shopperChanged } from '@/core/store/shopper';
import type { CartModel } from './models';
import { markPending } from './pending';
import { initialState } from './state';
import { paymentOf, showLines, storeCart } from './storeCart';

/** Operations that return the cart. */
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
    /** Removes the ordered cart at once, before the new one has loaded. */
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

    markPending(on);

    // These don't set `isPending`, so the amounts stay visible while they run.
    const switches = ['updateRouteOnCart', 'deleteGiftMessage'];
    for (const type of switches) {
      on<CartModel>(type, { pending: 'isPendingAction' }).fulfilled(storeCart);
    }

    // If one of these fails, its error becomes the cart's error.
    for (const type of ['deleteCart', 'takeoverCart', ...CART_ANSWERS]) {
      on(type, { pending: 'isPendingAction' })
        .pending((state) => {
          state.isPending = true;
          // A reload that follows a change must not clear the error of another change.
          const followsChange = state.isPendingAction.some((running) => running !== 'getCart');
          if (type === 'getCart' && followsChange) return;
          state.error = null;
          state.errorActionType = null;
        })
        .settled((state) => {
          state.isPending = state.isPendingAction.some((running) => !switches.includes(running));
        })
        .rejected((state, error) => {
          // Keep the error of the shopper's change rather than that of the reload that followed it.
          if (type === 'getCart' && state.error) return;
          state.error = error ?? null;
          state.errorActionType = `${type}/rejected`;
          // Status 0 means that the connection failed, not the cart.
          if (error?.status !== 0) state.errorCount += 1;
        });
    }
    for (const type of [...CART_ANSWERS, 'refreshCart']) on<CartModel>(type).fulfilled(storeCart);
    on<{ cart: CartModel }>('takeoverCart').fulfilled((state, { cart }) => {
      storeCart(state, cart);
      state.chosenPaymentMethod = paymentOf(cart);
    });
    on('removeCartItem').pending(showLines).settled(showLines);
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
