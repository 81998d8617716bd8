import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import { makeAmpImageUrl } from './images';

/** The filter switch that the retailer puts over product lists. */
export const selectPlpFilterToggleSlotContent = () =>
  createSelector(
    (state: RootState) => state.amp.plpFilterContent?.slotContent[0],
    (toggle) =>
      toggle
        ? { toggleText: toggle.toggleText, toggleIconUrl: makeAmpImageUrl(toggle.toggleIcon) }
        : null,
  );
