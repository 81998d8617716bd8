import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { onShopperForgotten } from '@/core/store/shopper';
import type { PaymentTypeEnum } from '@/features/cart/paymentTypes';
import { clearUserCartState } from './actions';
import { isCartOperation } from './cartOperation';
import { removeCartItem } from './lines/operations';
import { deleteCart } from './operations';
import { markPending } from './pending';
import { keepFailure, markEnded, markStarted, reactToCartOperation } from './runningOperations';
import { type CartState, initialState } from './state';
import { paymentOf, showLines, storeCart } from './storeCart';
import { takeoverCart } from './takeover/takeoverCart';

const clearUserCart = (state: CartState) =>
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
  ]);

const reactToOthers = reactions<CartState>((on, builder) => {
  onShopperForgotten(builder, {
    userState: clearUserCart,
    customer: (state) =>
      resetFields(state, initialState, [
        'errorCount',
        'giftCardNumberPending',
        'hasAgreedToTerms',
        'isSelectingAddressId',
        'pendingProductFulfillmentMethodIds',
        'pendingProductQuantityIds',
        'pendingRemovalIds',
      ]),
  });
  builder.addCase(clearUserCartState, clearUserCart);

  markPending(on);

  for (const operation of [deleteCart, takeoverCart]) {
    const type = operation.typePrefix;
    on(operation)
      .pending((state) => markStarted(state, type))
      .settled((state) => markEnded(state, type))
      .rejected((state, error) => keepFailure(state, type, error));
  }
  on(takeoverCart).fulfilled((state, cart) => {
    storeCart(state, cart);
    // In the background, a new attempt doesn't hide the error of the last one.
    if (state.errorActionType === takeoverCart.rejected.type) state.error = null;
    state.chosenPaymentMethod = paymentOf(cart);
  });
  on(removeCartItem).pending(showLines);
});

const cartSlice = createSlice({
  name: 'cart',
  initialState,
  reducers: {
    setChosenPaymentMethod(state, { payload }: PayloadAction<PaymentTypeEnum | undefined>) {
      if (payload) state.chosenPaymentMethod = payload;
    },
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
  extraReducers(builder) {
    reactToOthers(builder);
    builder.addMatcher(isCartOperation, reactToCartOperation);
  },
});

export const {
  setChosenPaymentMethod,
  resetErrorActionType,
  clearCartError,
  clearCart,
  updateEmailOptIn,
  setHasAgreedToTerms,
} = cartSlice.actions;
export const cartReducer = cartSlice.reducer;
