/*
 * Checks in a real store when same-day delivery is disabled, by changing one condition at a time
 * from a state in which it is allowed. The settings and the product are put in place by
 * dispatching fulfilled actions, so the test makes no requests.
 */
import { expect, test } from 'vitest';
import { setConfig } from '@/core/remote-config/slice';
import { SettingsModel } from '@/features/content/settings/models';
import { getSettings } from '@/features/content/settings/operations';
import { testApp } from '@/testing/app';
import { product, variant } from '@/testing/products';
import { getProduct } from '../record/operations';
import { selectIsStoreSameDayDisabled } from './storeStock';

// Each row names only what differs from the defaults below, and its last value is the expected
// result.
test.each([
  ['available when it is enabled everywhere', {}, false],
  ['unavailable without settings from the site', { content: {} }, true],
  [
    'unavailable when the site disables it',
    { content: { sameDay: { sameDayDeliveryOn: false } } },
    true,
  ],
  ['unavailable when the app disables it', { sameDayDeliveryEnabled: false }, true],
  ['unavailable for gift cards', { isGiftCard: true }, true],
])('same-day delivery is %s', (_, situation, isDisabled) => {
  // A given content replaces the whole default, so the empty object in the second row leaves no
  // same-day settings at all.
  const {
    content = { sameDay: { sameDayDeliveryOn: true } },
    sameDayDeliveryEnabled = true,
    isGiftCard = false,
  } = situation as { content?: object; sameDayDeliveryEnabled?: boolean; isGiftCard?: boolean };
  const { store } = testApp();
  const { config } = store.getState().remoteConfig;
  // The other settings are copied, because setConfig receives a complete configuration.
  store.dispatch(setConfig({ ...config, sameDayDeliveryEnabled }));
  store.dispatch(getSettings.fulfilled(SettingsModel({ content }), '', undefined, {}));
  const tent = product({}, [variant('a', { isGiftCard })]);
  store.dispatch(getProduct.fulfilled(tent, '', { payload: { id: 'P1' } }, {}));
  expect(selectIsStoreSameDayDisabled(store.getState(), 'P1')).toBe(isDisabled);
});
