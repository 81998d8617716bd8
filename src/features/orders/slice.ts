import { createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { onShopperForgotten } from '@/core/store/shopper';
import type { InstorePurchaseSummary } from './instoreModels';
import type { OrderSummary } from './models';
import {
  getInstoreOrderDetails,
  getInstoreOrders,
  getOnlineOrders,
  getOrder,
  paginateInstoreOrders,
  paginateOnlineOrders,
  setOrderCurbsideVehicle,
  setOrderPickupStatus,
  setOrderPickupType,
} from './operations';
import type { OrderConfirmationModel } from './placing/confirmation';
import { submitOrder } from './placing/operations';
import { orderFound } from './placing/ordersInDoubt';
import { initialState, type OrdersState } from './state';

type State = Draft<OrdersState>;

/** Joins two lists without duplicates. */
const joined = (ids: string[], more: string[]) => [...new Set([...ids, ...more])];

function addOnlineOrders(state: State, orders: OrderSummary[]) {
  const numbers = orders.map(({ number }) => number);
  state.onlineOrderIds = joined(state.onlineOrderIds, numbers);
  for (const order of orders) state.onlineOrderEntities[order.number] = order;
}

function addInstoreOrders(state: State, purchases: InstorePurchaseSummary[]) {
  const ids = purchases.map(({ transactionId }) => transactionId);
  state.instoreOrderIds = joined(state.instoreOrderIds, ids);
  for (const one of purchases) state.instoreOrderEntities[one.transactionId] = one;
}

/** Operations whose failures are stored in `error` and, by type, in `errors`. */
const WITH_STORED_ERRORS = [
  submitOrder,
  getOnlineOrders,
  getInstoreOrders,
  setOrderPickupStatus,
  setOrderCurbsideVehicle,
  setOrderPickupType,
  paginateOnlineOrders,
  paginateInstoreOrders,
];

const clearOrders = (state: OrdersState) =>
  resetFields(state, initialState, [
    'error',
    'errors',
    'isPendingOnlineOrders',
    'isPendingInstoreOrders',
    'isPendingOrder',
    'pendingOrderId',
    'isPendingOrderConfirmation',
    'onlineOrderIds',
    'instoreOrderIds',
    'onlineOrderEntities',
    'instoreOrderEntities',
    'orderDetails',
    'instoreOrderDetails',
    'orderConfirmation',
    'onlinePageCount',
    'instorePageCount',
    'onlineTotal',
    'instoreTotal',
  ]);

const ordersSlice = createSlice({
  name: 'orders',
  initialState,
  reducers: {
    setOrderCurbsideVehicleState(
      state,
      { payload }: PayloadAction<{ orderNumber: string; color: string; type: string }>,
    ) {
      const { orderNumber, ...vehicle } = payload;
      state.orderCurbsideVehicle[orderNumber] = vehicle;
    },
    /**
     * Pass null when a new payment begins, so that the previous order's confirmation can't appear.
     */
    setPayPalOrderConfirmation(state, { payload }: PayloadAction<OrderConfirmationModel | null>) {
      state.orderConfirmation = payload;
    },
    clearUserOrdersState: clearOrders,
  },
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, { userState: clearOrders, customer: () => initialState });
    builder.addCase(orderFound, (state, { payload }) => {
      state.orderConfirmation = payload;
    });

    for (const operation of [...WITH_STORED_ERRORS, getInstoreOrderDetails]) {
      on(operation, { error: 'error' });
    }
    // `getOrder` isn't in the loop above, because the tracker repeats it every minute. That would
    // clear `error`.
    for (const operation of [...WITH_STORED_ERRORS, getOrder]) {
      const { typePrefix } = operation;
      on(operation)
        .pending(({ errors }) => {
          errors[typePrefix] = null;
        })
        .rejected(({ errors }, error) => {
          errors[typePrefix] = error ?? null;
        });
    }

    on(submitOrder, { pending: 'isPendingOrderConfirmation' })
      .pending((state) => {
        state.orderConfirmation = null;
      })
      .fulfilled((state, order) => {
        state.orderConfirmation = order;
      });

    for (const read of [getOrder, getInstoreOrderDetails]) {
      on(read, { pending: 'isPendingOrder' })
        .pending((state, { payload }) => {
          state.pendingOrderId = payload;
        })
        .settled((state, { payload }) => {
          if (state.pendingOrderId === payload) state.pendingOrderId = null;
        });
    }
    on(getOrder).fulfilled((state, order, { payload }) => {
      state.orderDetails[payload] = order;
    });
    on(getInstoreOrderDetails).fulfilled((state, receipt, { payload }) => {
      state.instoreOrderDetails[payload] = receipt;
    });

    on(getOnlineOrders, { pending: 'isPendingOnlineOrders' }).fulfilled((state) => {
      state.onlineOrderIds = [];
      state.onlineOrderEntities = {};
    });
    on(paginateOnlineOrders, { pending: 'isPaginatingOnlineOrders' });
    for (const read of [getOnlineOrders, paginateOnlineOrders]) {
      on(read).fulfilled((state, { orders, page, pageCount, total }) => {
        addOnlineOrders(state, orders);
        state.onlinePage = page;
        state.onlinePageCount = pageCount;
        state.onlineTotal = total;
      });
    }
    on(getInstoreOrders, { pending: 'isPendingInstoreOrders' }).fulfilled((state) => {
      state.instoreOrderIds = [];
      state.instoreOrderEntities = {};
    });
    on(paginateInstoreOrders, { pending: 'isPaginatingInstoreOrders' });
    for (const read of [getInstoreOrders, paginateInstoreOrders]) {
      on(read).fulfilled((state, { orders, currentPage, numberOfPages, numberOfOrders }) => {
        addInstoreOrders(state, orders);
        state.instorePage = currentPage;
        state.instorePageCount = numberOfPages;
        state.instoreTotal = numberOfOrders;
      });
    }

    on(setOrderPickupStatus, { pending: 'isPendingPickupStatus' });
    on(setOrderPickupType, { pending: 'isPendingPickupStatus' });
    on(setOrderCurbsideVehicle, { pending: 'isPendingCurbsideVehicle' });
    for (const change of [setOrderPickupStatus, setOrderPickupType, setOrderCurbsideVehicle]) {
      on(change).fulfilled((state, order, { orderNumber }) => {
        state.orderDetails[orderNumber] = order;
      });
    }
  }),
});

export const { setOrderCurbsideVehicleState, setPayPalOrderConfirmation, clearUserOrdersState } =
  ordersSlice.actions;
export const ordersReducer = ordersSlice.reducer;
