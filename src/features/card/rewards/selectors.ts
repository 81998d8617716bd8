import { createSelector } from '@reduxjs/toolkit';
import { selectHasDigitalRewardsEnabled } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';

/** The way of delivery that the customer is changing to, if any. */
export const selectCardAccountGiftCardPreferenceIsPending = createSelector(
  ({ bankRewards }: RootState) => bankRewards.cardAccountGiftCardPreferenceIsPending,
  selectHasDigitalRewardsEnabled,
  (isPending, isDigital) => ({
    isPendingDigital: isPending && !isDigital,
    isPendingPhysical: isPending && isDigital,
  }),
);
