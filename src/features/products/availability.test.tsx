/*
 * Checks two separate rules of delivery: when same-day delivery is disabled, and which delivery
 * method is selected when the block first appears. Both parts put a product into the store and
 * vary one condition per row. The first asks a selector directly, the second draws the block and
 * reads which option is pressed.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Button } from 'react-native';
import { expect, test } from 'vitest';
import { setConfig } from '@/core/remote-config/slice';
import { setToggleStatus } from '@/core/screen/slices';
import { SettingsModel } from '@/features/content/settings/models';
import { getSettings } from '@/features/content/settings/operations';
import { ProductFulfillmentBlock } from '@/features/variants/fulfilment/buying/ProductFulfillmentBlock';
import { testApp } from '@/testing/app';
import { drawBlock } from '@/testing/productPage';
import { product, variant } from '@/testing/products';
import { selectIsStoreSameDayDisabled } from './availability';
import { selectProductDetails } from './details/selectors';
import { useProductIdSelector } from './ProductIdContext';
import { getProduct } from './record/operations';

// Each row holds the end of the test's name, what differs from the defaults, and whether the
// option should be disabled.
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
  // The defaults allow same-day delivery everywhere, so a row fails for its own reason only. An
  // empty `content` replaces the default as a whole, which leaves the settings without a `sameDay`
  // part.
  const {
    content = { sameDay: { sameDayDeliveryOn: true } },
    sameDayDeliveryEnabled = true,
    isGiftCard = false,
  } = situation as { content?: object; sameDayDeliveryEnabled?: boolean; isGiftCard?: boolean };
  const { store } = testApp();
  const { config } = store.getState().remoteConfig;
  // Spreads the current config first, so that the other settings keep their values.
  store.dispatch(setConfig({ ...config, sameDayDeliveryEnabled }));
  store.dispatch(getSettings.fulfilled(SettingsModel({ content }), '', undefined, {}));
  const tent = product({}, [variant('a', { isGiftCard })]);
  store.dispatch(getProduct.fulfilled(tent, '', { payload: { id: 'P1' } }, {}));
  expect(selectIsStoreSameDayDisabled(store.getState(), 'P1')).toBe(isDisabled);
});

/**
 * Holds the fulfilment block back until "Show" is pressed, so that a test can set the toggle
 * before the block mounts and makes its first choice.
 */
function Block() {
  const details = useProductIdSelector(selectProductDetails);
  const [isShown, setIsShown] = useState(false);
  if (!details || !isShown) return <Button onPress={() => setIsShown(true)} title="Show" />;
  return <ProductFulfillmentBlock handleShowBottomSheet={() => {}} product={details} />;
}

// Pickup comes first only in the row with the toggle on and a single size. Turning the toggle off,
// or adding a second size, gives shipping instead.
test.each([
  [true, ['M'], 'Store Pickup'],
  [false, ['M'], 'Shipped to You'],
  [true, ['M', 'L'], 'Shipped to You'],
])(
  'with the toggle "explore" %s and the sizes %j, "%s" is selected at first',
  (toggleState, sizes, method) => {
    const variants = sizes.map((size) => variant(size, { size, buyingOptions: ['normal'] }));
    const { store } = drawBlock(product({ size: sizes }, variants), <Block />);
    // Has to come before the press on "Show". The braceless `void` makes the callback return
    // nothing, so `act` treats it as synchronous.
    act(() => void store.dispatch(setToggleStatus({ id: 'explore', toggleState })));
    fireEvent.click(screen.getByText('Show'));
    // A pattern, because the name of the button may hold more than the method.
    const option = screen.getByRole('button', { name: new RegExp(method) });
    expect(option.getAttribute('aria-pressed')).toBe('true');
  },
);
