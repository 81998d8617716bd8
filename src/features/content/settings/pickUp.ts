import { createSelector } from '@reduxjs/toolkit';
import { selectIsFeatureEnabled } from '@/core/remote-config/flags';
import type { RootState } from '@/core/store/state';

const selectSitePickUp = ({ settings }: RootState) => settings.settings?.bopis;

/**
 * Whether orders can be picked up in stores. This is the default if the settings contain nothing
 * about it.
 */
export const selectBopisDetails = createSelector(
  selectSitePickUp,
  (state: RootState) => selectIsFeatureEnabled(state, 'bopisFeatureEnabled'),
  (site, isEnabled) => ({ bopisOn: isEnabled && (site?.bopisOn ?? true) }),
);

/** How soon an order is ready, if the settings contain a time. */
export function selectBopisString(state: RootState): string {
  const site = selectSitePickUp(state);
  if (!site?.bopisOn || !site.readyForPickupMessagingOn) return '';
  const hours = site.pickupReadyTime;
  return `Ready in ${hours} ${hours > 1 ? 'Hours' : 'Hour'} or Less`;
}
