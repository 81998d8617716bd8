import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PaymentTypeEnum } from '@/core/constants/enums';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { shopperChanged } from '@/core/store/shopper';
import type { CartModel } from './models';
import { markPending } from './pending';
import { initialState } from './state';
import { paymentOf, showLines, storeCart } from './storeCart';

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

    markPending(on);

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
          // Without an answer the connection is at fault, not the cart.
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
