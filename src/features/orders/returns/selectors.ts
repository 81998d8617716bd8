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

/** The message of the last failure; empty if the last request succeeded. */
export const selectReturnsError = ({ returns: { error } }: RootState): string =>
  error ? error.messageFromData || UIMessages.GENERIC_ERROR : '';

/** Undefined until it is loaded. */
export const selectReturnItems = (
  { returns }: RootState,
  orderNumber: string,
): AvailableItemsToReturnModel | undefined => own(returns.returnItems, orderNumber);

/** The newest return of an order whose products haven't been received yet. */
export const selectPrimaryRMA = (state: RootState, orderNumber: string) =>
  selectReturnItems(state, orderNumber)?.rmas.findLast(({ receivedAt }) => receivedAt === null);

/** In dollars. 0 until the returnable items are loaded. */
export const selectReturnRefundThreshold = (state: RootState, orderNumber: string): number =>
  selectReturnItems(state, orderNumber)?.refundThreshold ?? 0;
