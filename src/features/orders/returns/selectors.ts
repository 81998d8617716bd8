import type { RootState } from '@/core/store/state';
import { AvailableItemsToReturnModel } from './models';

const NOTHING = AvailableItemsToReturnModel();

export const selectIsPendingOrdersToReturn = ({ returns }: RootState) =>
  returns.isPendingOrderProductsToReturn;
export const selectIsPendingReturnSubmit = ({ returns }: RootState) => returns.isPendingSubmit;
export const selectReturnsError = ({ returns }: RootState): string =>
  returns.error?.messageFromData ?? '';

/** What of the order may come back, and what has. */
export const selectReturnItems = ({ returns }: RootState): AvailableItemsToReturnModel =>
  returns.returnItemsObject ?? NOTHING;

/** The last return whose goods have not come yet. */
export const selectPrimaryRMA = (state: RootState) =>
  selectReturnItems(state).rmas.findLast(({ receivedAt }) => receivedAt === null);
