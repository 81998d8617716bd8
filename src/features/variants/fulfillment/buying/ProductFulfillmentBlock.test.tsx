/*
 * Checks which delivery method is selected when the block first appears. The three cases vary the
 * "explore" toggle and the number of sizes: pick-up comes first only with the toggle on and a
 * single size, where a variant counts as chosen without a tap.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Button } from 'react-native';
import { expect, test } from 'vitest';
import { setToggleStatus } from '@/core/screen/slices';
import { selectProductDetails } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { drawBlock } from '@/testing/productPage';
import { product, variant } from '@/testing/products';
import { ProductFulfillmentBlock } from './ProductFulfillmentBlock';

function Block() {
  const details = useProductIdSelector(selectProductDetails);
  const [isShown, setIsShown] = useState(false);
  // Holds the block back until "Show" is pressed. The block reads the toggle in an effect when it
  // mounts, so a toggle set afterwards would have no influence on the first method.
  if (!details || !isShown) return <Button onPress={() => setIsShown(true)} title="Show" />;
  return <ProductFulfillmentBlock handleShowBottomSheet={() => {}} product={details} />;
}

test.each([
  [true, ['M'], 'Store Pickup'],
  [false, ['M'], 'Shipped to You'],
  [true, ['M', 'L'], 'Shipped to You'],
])(
  'with the toggle "explore" %s and the sizes %j, "%s" is selected at first',
  (toggleState, sizes, method) => {
    // One variant per size: with 'M' and 'L' the shopper still has to choose, so shipping is
    // expected despite the toggle.
    const variants = sizes.map((size) => variant(size, { size, buyingOptions: ['normal'] }));
    const { store } = drawBlock(product({ size: sizes }, variants), <Block />);
    // Has to come before the click on "Show", which mounts the block.
    act(() => void store.dispatch(setToggleStatus({ id: 'explore', toggleState })));
    fireEvent.click(screen.getByText('Show'));
    const option = screen.getByRole('button', { name: new RegExp(method) });
    expect(option.getAttribute('aria-pressed')).toBe('true');
  },
);
