import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { shopperChanged } from '@/core/store/shopper';
import type { OrderDetailsModel, OrderSummary } from './models';
import { getOnlineOrders } from './operations';

interface OrdersState {
  error: HttpErrorResponseModel | null;
  isPendingOnlineOrders: boolean;
  isPendingOrder: boolean;
  isPendingCurbsideVehicle: boolean;
  onlineOrderIds: string[];
  onlineOrderEntities: Record<string, OrderSummary>;
  orderDetails: Record<string, OrderDetailsModel>;
  /** The car that the shopper named for a pick-up, by order number. */
  orderCurbsideVehicle: Record<string, { color: string; type: string }>;
  onlinePageCount: number;
  onlineTotal: number;
}

const initialState: OrdersState = {
  error: null,
  isPendingOnlineOrders: false,
  isPendingOrder: false,
  isPendingCurbsideVehicle: false,
  onlineOrderIds: [],
  onlineOrderEntities: {},
  orderDetails: {},
  orderCurbsideVehicle: {},
  onlinePageCount: 1,
  onlineTotal: 0,
};

declare module '@/core/store/state' {
  interface RootState {
    orders: OrdersState;
    orderTracker: OrderTrackerState;
  }
}

const ordersSlice = createSlice({
  name: 'orders',
  initialState,
  reducers: {
    clearUserOrdersState: (state) =>
      resetFields(state, initialState, [
        'error',
        'isPendingOnlineOrders',
        'isPendingOrder',
        'onlineOrderIds',
        'onlineOrderEntities',
        'orderDetails',
        'onlinePageCount',
        'onlineTotal',
      ]),
  },
  extraReducers: reactions((on, builder) => {
    builder.addCase(shopperChanged, () => initialState);
    on(getOnlineOrders, { pending: 'isPendingOnlineOrders', error: 'error' }).fulfilled(
      (state, { orders, pageCount, total }) => {
        state.onlineOrderIds = orders.map(({ number }) => number);
        state.onlineOrderEntities = Object.fromEntries(orders.map((one) => [one.number, one]));
        state.onlinePageCount = pageCount;
        state.onlineTotal = total;
      },
    );
  }),
});

export const { clearUserOrdersState } = ordersSlice.actions;
export const ordersReducer = ordersSlice.reducer;

interface OrderTrackerState {
  /** The order that the shopper is on the way to collect. */
  orderNumber: string | null;
}

const nobodyOnTheWay: OrderTrackerState = { orderNumber: null };

const orderTrackerSlice = createSlice({
  name: 'orderTracker',
  initialState: nobodyOnTheWay,
  reducers: {
    setOnWayForOrder(state, { payload }: PayloadAction<string | null>) {
      state.orderNumber = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(shopperChanged, () => nobodyOnTheWay),
});

export const { setOnWayForOrder } = orderTrackerSlice.actions;
export const orderTrackerReducer = orderTrackerSlice.reducer;
