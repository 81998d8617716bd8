/*
 * Checks the pickup selectors against a real store, from missing settings to pickup being switched
 * off.
 */
import { expect, test } from 'vitest';
import { testApp } from '@/testing/app';
import { SettingsModel } from './models';
import { getSettings } from './operations';
import { selectBopisDetails, selectBopisString } from './pickUp';

const READY = { bopisOn: true, readyForPickupMessagingOn: true };

// Each row holds a name, the pickup settings, the expected `bopisOn` and the expected text. Only a
// time above 1 gives the plural "Hours".
test.each([
  ['nothing', undefined, true, ''],
  ['no time', { bopisOn: true, pickupReadyTime: 2 }, true, ''],
  ['half an hour', { ...READY, pickupReadyTime: 0.5 }, true, 'Ready in 0.5 Hour or Less'],
  ['one hour', { ...READY, pickupReadyTime: 1 }, true, 'Ready in 1 Hour or Less'],
  ['two hours', { ...READY, pickupReadyTime: 2 }, true, 'Ready in 2 Hours or Less'],
  ['that pickup is disabled', { ...READY, bopisOn: false }, false, ''],
])('shows the right pickup text when the settings contain %s', (_, bopis, bopisOn, text) => {
  const { store } = testApp();
  // Dispatching the fulfilled action directly fills the state through the reducer without a
  // request.
  store.dispatch(getSettings.fulfilled(SettingsModel({ content: { bopis } }), '', undefined, {}));
  const state = store.getState();
  expect([selectBopisDetails(state), selectBopisString(state)]).toEqual([{ bopisOn }, text]);
});
