/*
 * Checks how `QuantityRow` starts, keeps and limits the count, with the real context provider
 * around it. The limits travel to `Page` as route params, and the provider stays mounted while the
 * row comes and goes.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { expect, test } from 'vitest';
import { Pressable } from '@/platform/Pressable';
import { testApp } from '@/testing/app';
import { drawScreens } from '@/testing/screens';
import { ProductCountContextProvider } from './ProductCountContext';
import { QuantityRow } from './QuantityRow';

type Limits = Pick<ComponentProps<typeof QuantityRow>, 'minimum' | 'maximum'>;

/** The row, with a button that unmounts and remounts it, as happens to a sheet below a page. */
function Page() {
  const { params } = useRoute<RouteProp<Record<string, Limits>>>();
  const [isDrawn, setIsDrawn] = useState(true);
  return (
    <ProductCountContextProvider>
      <Pressable accessibilityLabel="switch" onPress={() => setIsDrawn(!isDrawn)} />
      {isDrawn && <QuantityRow label="Quantity" maximumName="what there is" {...params} />}
    </ProductCountContextProvider>
  );
}

async function show(limits: Limits) {
  drawScreens(testApp().store, { Page }, limits);
  // Lets effects and pending promises finish, so that the count is already adjusted when a test
  // reads it.
  await act(async () => {});
}
const more = () => screen.getByLabelText('increase quantity by one');
/**
 * Relies on the count being drawn directly before the plus button.
 */
const quantity = () => more().previousSibling?.textContent;

// The count starts at 1 and the effect raises it to 3; one press makes it 4. The remounted row
// takes 3 as its last minimum, sees no change and leaves the 4 alone.
test('keeps the chosen quantity while the row is unmounted', async () => {
  await show({ minimum: 3, maximum: null });
  expect(quantity()).toBe('3');
  fireEvent.click(more());
  fireEvent.click(screen.getByLabelText('switch'));
  fireEvent.click(screen.getByLabelText('switch'));
  expect(quantity()).toBe('4');
});

// The row raises the maximum of -1 to the minimum of 1, so the count of 1 is within both limits.
test('uses the minimum if the maximum is lower', async () => {
  await show({ minimum: 1, maximum: -1 });
  expect(quantity()).toBe('1');
});
