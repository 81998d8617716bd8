/*
 * Keeps the shopper's orders, receipts, the last confirmation and the progress of their requests
 * in the store. Lists are held as ids in display order plus a record of entries by id. Reloading a
 * list goes through replaceFirstPage, while pagination adds to what is there. Results of single
 * orders are filed under the number that was requested, and failures are tracked both as one last
 * error and per operation.
 */
import { createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit';
import { entriesAfter } from '@/core/records/arrays';
import { reactions } from '@/core/store/reactions';
import { resetFields } from '@/core/store/resetFields';
import { onShopperForgotten } from '@/core/store/shopper';
import type { InstoreOrdersResponseModel } from './instoreModels';
import type { OrdersResponseModel } from './models';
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

/**
 * Used for first and further pages alike. An order that is already listed keeps its position but
 * gets the newer data: joining A, B with B, C gives A, B, C.
 */
function addOnlineOrders(state: State, { orders, ...pages }: OrdersResponseModel) {
  const numbers = orders.map(({ number }) => number);
  state.onlineOrderIds = joined(state.onlineOrderIds, numbers);
  for (const order of orders) state.onlineOrderEntities[order.number] = order;
  state.onlinePage = pages.page;
  state.onlinePageCount = pages.pageCount;
  state.onlineTotal = pages.total;
}

/**
 * Receipts have no order number here, so the transaction id serves as the key. The page fields
 * also have other names in this response.
 */
function addInstoreOrders(state: State, { orders, ...pages }: InstoreOrdersResponseModel) {
  const ids = orders.map(({ transactionId }) => transactionId);
  state.instoreOrderIds = joined(state.instoreOrderIds, ids);
  for (const one of orders) state.instoreOrderEntities[one.transactionId] = one;
  state.instorePage = pages.currentPage;
  state.instorePageCount = pages.numberOfPages;
  state.instoreTotal = pages.numberOfOrders;
}

/**
 * Replaces the first page of a list. Further pages stay if they still follow it, so that the list
 * doesn't get shorter while the shopper reads it.
 */
function replaceFirstPage(state: State, kind: 'online' | 'instore', addPage: () => void) {
  // The kind is turned into property names, so "online" leads to onlineOrderIds,
  // onlineOrderEntities and onlinePage. The const assertion keeps them as exact keys for the type
  // checker.
  const [ids, entities, page] = [`${kind}OrderIds`, `${kind}OrderEntities`, `${kind}Page`] as const;
  const pageCount = `${kind}PageCount` as const;
  // The old ids and page number must be read before addPage overwrites them.
  const { [ids]: listed, [page]: lastPage } = state;
  // addPage appends to the ids. Without this reset, new orders would end up below the old ones
  // instead of on top.
  state[ids] = [];
  addPage();
  // When the new answer is already the last page, nothing can follow it, and older entries are
  // dropped.
  const older = state[page] < state[pageCount] ? entriesAfter(state[ids], listed) : [];
  // If pages 1 to 3 were loaded and older entries remain, the page goes back from 1 to 3, to match
  // what the list still holds.
  if (older.length > 0) state[page] = lastPage;
  state[ids] = joined(state[ids], older);
  // Entries are removed only after the final ids are known, so that the record holds no orders
  // that left the list.
  for (const id of Object.keys(state[entities])) {
    if (!state[ids].includes(id)) delete state[entities][id];
  }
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
      // The order number becomes the key, and only the color and type are stored under it.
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
    // The two levels differ: clearOrders resets just the fields it names, while the other yields
    // the complete initial state.
    onShopperForgotten(builder, { userState: clearOrders, customer: () => initialState });
    builder.addCase(orderFound, (state, { payload }) => {
      state.orderConfirmation = payload;
    });

    // Receipt details report to the shared error only. They have no entry by type, as the next
    // loop leaves them out.
    for (const operation of [...WITH_STORED_ERRORS, getInstoreOrderDetails]) {
      on(operation, { error: 'error' });
    }
    // `getOrder` isn't in the loop above, because the tracker repeats it every minute. That would
    // clear `error`.
    for (const operation of [...WITH_STORED_ERRORS, getOrder]) {
      const { typePrefix } = operation;
      on(operation)
        .pending(({ errors }) => {
          // A new attempt clears just its own error, so failures of other operations stay visible.
          errors[typePrefix] = null;
        })
        .rejected(({ errors }, error) => {
          errors[typePrefix] = error ?? null;
        });
    }

    on(submitOrder, { pending: 'isPendingOrderConfirmation' })
      .pending((state) => {
        // The previous confirmation is removed as soon as a new order is submitted, so it can't be
        // shown if this one fails.
        state.orderConfirmation = null;
      })
      .fulfilled((state, order) => {
        state.orderConfirmation = order;
      });

    // Orders and receipts share one pending flag and one pending id, so the id names the latest
    // request of either kind.
    for (const read of [getOrder, getInstoreOrderDetails]) {
      on(read, { pending: 'isPendingOrder' })
        .pending((state, { payload }) => {
          state.pendingOrderId = payload;
        })
        .settled((state, { payload }) => {
          // Requests may overlap. If Q1 is requested and then Q2, the end of Q1 leaves the id at
          // Q2, and only the end of Q2 clears it.
          if (state.pendingOrderId === payload) state.pendingOrderId = null;
        });
    }
    on(getOrder).fulfilled((state, order, { payload }) => {
      state.orderDetails[payload] = order;
    });
    on(getInstoreOrderDetails).fulfilled((state, receipt, { payload }) => {
      state.instoreOrderDetails[payload] = receipt;
    });

    // A reload replaces the start of the list, whereas the pagination below passes its answer
    // straight to the function that appends.
    on(getOnlineOrders, { pending: 'isPendingOnlineOrders' }).fulfilled((state, answer) =>
      replaceFirstPage(state, 'online', () => addOnlineOrders(state, answer)),
    );
    on(paginateOnlineOrders, { pending: 'isPaginatingOnlineOrders' }).fulfilled(addOnlineOrders);
    on(getInstoreOrders, { pending: 'isPendingInstoreOrders' }).fulfilled((state, answer) =>
      replaceFirstPage(state, 'instore', () => addInstoreOrders(state, answer)),
    );
    on(paginateInstoreOrders, { pending: 'isPaginatingInstoreOrders' }).fulfilled(addInstoreOrders);

    on(setOrderPickupStatus, { pending: 'isPendingPickupStatus' });
    on(setOrderPickupType, { pending: 'isPendingPickupStatus' });
    on(setOrderCurbsideVehicle, { pending: 'isPendingCurbsideVehicle' });
    // These changes answer with the updated order, which replaces the stored details without
    // another request.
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
