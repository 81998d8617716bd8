import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { OrderSummary } from '../models';

/** The first order of the list, as the service sends it. */
export const selectOrderHistoryPreviewOrder = ({ orders }: RootState): OrderSummary | null =>
  own(orders.onlineOrderEntities, orders.onlineOrderIds[0]) ?? null;

/** Whether an order or a receipt is being read. */
export const selectIsPendingOrderId = ({ orders }: RootState, id: string): boolean =>
  orders.pendingOrderId === id;
