import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { onShopperForgotten } from '@/core/store/shopper';
import type { PaymentTypeEnum } from '@/features/cart/paymentTypes';
import { clearUserCartState } from './actions';
import { CART_ANSWERS, QUIET_CHANGES } from './cartAnswers';
import { removeCartItem } from './lines/operations';
import { deleteCart, getCart, refreshCart } from './operations';
import { markPending } from './pending';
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
  extraReducers: reactions((on, builder) => {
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

    const quiet: string[] = QUIET_CHANGES.map(({ typePrefix }) => typePrefix);
    for (const operation of QUIET_CHANGES) {
      on(operation, { pending: 'isPendingAction' }).fulfilled(storeCart);
    }

    // If one of these fails, its error becomes the cart's error.
    for (const operation of [deleteCart, takeoverCart, ...CART_ANSWERS]) {
      on(operation, { pending: 'isPendingAction' })
        .pending((state) => {
          state.isPending = true;
          // A reload that follows a change must not clear the error of another change.
          const followsChange = state.isPendingAction.some((type) => type !== getCart.typePrefix);
          if (operation === getCart && followsChange) return;
          state.error = null;
          state.errorActionType = null;
        })
        .settled((state) => {
          state.isPending = state.isPendingAction.some((type) => !quiet.includes(type));
        })
        .rejected((state, error) => {
          // Keep the error of the shopper's change rather than that of the reload that followed it.
          if (operation === getCart && state.error) return;
          state.error = error ?? null;
          state.errorActionType = operation.rejected.type;
          // Status 0 means that the connection failed, not the cart.
          if (error?.status !== 0) state.errorCount += 1;
        });
    }
    for (const operation of [...CART_ANSWERS, refreshCart]) on(operation).fulfilled(storeCart);
    on(takeoverCart).fulfilled((state, { cart }) => {
      storeCart(state, cart);
      state.chosenPaymentMethod = paymentOf(cart);
    });
    on(removeCartItem).pending(showLines).settled(showLines);
  }),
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
