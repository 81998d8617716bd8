import { createSlice } from '@reduxjs/toolkit';
import { PaymentTypeEnum } from '@/core/constants/enums';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import type { CartItemsModel, CartModel } from './models';

export interface CartState {
  cartDetails: CartModel | null;
  chosenPaymentMethod: PaymentTypeEnum;
  emailOptIn: boolean;
  error: HttpErrorResponseModel | null;
  /** The full type of the last cart operation that failed. */
  errorActionType: string | null;
  /** The type strings of the cart operations that run. */
  isPendingAction: string[];
  isPendingAddToCart: boolean;
  itemEntities: Record<string, CartItemsModel>;
  itemIds: string[];
  pickUpItemIds: string[];
  sameDayItemIds: string[];
  shipItItemIds: string[];
}

export const initialState: CartState = {
  cartDetails: null,
  chosenPaymentMethod: PaymentTypeEnum.UNKNOWN,
  emailOptIn: false,
  error: null,
  errorActionType: null,
  isPendingAction: [],
  isPendingAddToCart: false,
  itemEntities: {},
  itemIds: [],
  pickUpItemIds: [],
  sameDayItemIds: [],
  shipItItemIds: [],
};

declare module '@/core/store/state' {
  interface RootState {
    cart: CartState;
  }
}

function storeCart(state: CartState, cart: CartModel) {
  const { items } = cart;
  const idsOf = (lines: CartItemsModel[]) => lines.map(({ itemId }) => itemId);
  state.cartDetails = cart;
  state.itemEntities = Object.fromEntries(items.map((line) => [line.itemId, line]));
  state.itemIds = idsOf(items);
  state.pickUpItemIds = idsOf(items.filter((line) => line.pickUpFromStoreId));
  state.shipItItemIds = idsOf(items.filter((line) => !line.pickUpFromStoreId));
  if (state.chosenPaymentMethod === PaymentTypeEnum.UNKNOWN) {
    state.chosenPaymentMethod = paymentOf(cart);
  }
}

const paymentOf = ({ paymentMethod }: CartModel) =>
  paymentMethod.type === 'CREDIT_CARD' ? PaymentTypeEnum.CREDIT_CARD : PaymentTypeEnum.UNKNOWN;

/** Operations whose failure is the cart's last error. */
const CART_OPERATIONS = [
  'getCart',
  'addToCart',
  'addServiceItemToCart',
  'updateCart',
  'takeoverCart',
];

const cartSlice = createSlice({
  name: 'cart',
  initialState,
  reducers: {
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
        'emailOptIn',
        'sameDayItemIds',
      ]),
    resetErrorActionType(state) {
      state.errorActionType = null;
    },
    clearCartError(state) {
      state.error = null;
    },
  },
  extraReducers: reactions((on) => {
    for (const type of CART_OPERATIONS) {
      on(type, { pending: 'isPendingAction', error: 'error' })
        .pending((state) => {
          state.errorActionType = null;
        })
        .rejected((state) => {
          state.errorActionType = `${type}/rejected`;
        });
    }
    for (const type of ['getCart', 'addToCart', 'addServiceItemToCart', 'updateCart']) {
      on<CartModel>(type).fulfilled(storeCart);
    }
    on('addToCart', { pending: 'isPendingAddToCart' });
    on<{ cart?: CartModel }>('startCheckout').fulfilled((state, { cart }) => {
      if (cart) storeCart(state, cart);
    });
    on<{ cart: CartModel }>('takeoverCart').fulfilled((state, { cart }) => {
      storeCart(state, cart);
      state.chosenPaymentMethod = paymentOf(cart);
    });
  }),
});

export const { clearUserCartState, resetErrorActionType, clearCartError } = cartSlice.actions;
export const cartReducer = cartSlice.reducer;
