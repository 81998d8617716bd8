import { UIMessages } from '@/core/constants/messages';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { AvailableItemsToReturnModel } from './models';

export const selectIsPendingOrdersToReturn = ({ returns }: RootState): boolean =>
  returns.isPendingOrderProductsToReturn;
export const selectIsPendingReturns = ({ returns }: RootState): boolean =>
  returns.isPendingReturnOrder;
export const selectIsPendingReturnSubmit = ({ returns }: RootState): boolean =>
  returns.isPendingSubmit;

/** What has gone wrong last; empty when nothing has. */
export const selectReturnsError = ({ returns: { error } }: RootState): string =>
  error ? error.messageFromData || UIMessages.GENERIC_ERROR : '';

/** What of an order may come back, and what has; absent until it is read. */
export const selectReturnItems = (
  { returns }: RootState,
  orderNumber: string,
): AvailableItemsToReturnModel | undefined => own(returns.returnItems, orderNumber);

/** The last return of an order whose goods have not come yet. */
export const selectPrimaryRMA = (state: RootState, orderNumber: string) =>
  selectReturnItems(state, orderNumber)?.rmas.findLast(({ receivedAt }) => receivedAt === null);

/** In dollars; 0 until the order's items are read. */
export const selectReturnRefundThreshold = (state: RootState, orderNumber: string): number =>
  selectReturnItems(state, orderNumber)?.refundThreshold ?? 0;
