/*
 * Checks when service add-ons are offered for a bike and what happens to the customer's ticks as
 * the fulfillment method changes. Both tests draw the block inside a selected-services context,
 * then drive it with store actions for method and size and with clicks. What they assert is read
 * back from the checkboxes on screen, so store state and context are tested together.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { ServiceAddOnProduct } from '@/features/products/record/models';
import { setProductFulfillmentMethod, setSelectedVariants } from '@/features/products/state/slice';
import { SelectedServicesContextProvider } from '@/features/variants/fulfillment/buying/SelectedServicesContext';
import { drawBlock } from '@/testing/productPage';
import { product, variant } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { ServiceAddOnProducts } from './ServiceAddOnProducts';

testSandbox();
const { BOPIS, SAME_DAY, SHIP } = AddToCartTypes;

const bike = product(
  { size: ['S', 'M'] },
  [variant('a', { size: 'S' }), variant('b', { size: 'M' })],
  {
    serviceAddOnProducts: [
      { id: '1', sku: '71', key: 'assembly', name: 'Assembly', price: 49, images: null },
      { id: '2', sku: '72', key: 'tune-up', name: 'Tune-Up', price: 30 },
    ].map(ServiceAddOnProduct),
  },
);

const draw = () =>
  drawBlock(
    bike,
    <SelectedServicesContextProvider>
      <ServiceAddOnProducts />
    </SelectedServicesContextProvider>,
  );
/**
 * The query returns an empty list when nothing matches, so a test can expect `[]` for a block
 * without services. Pass `{ checked: true }` to narrow the list to the ticked ones.
 */
const boxes = (options = {}) =>
  screen.queryAllByRole('checkbox', options).map(({ textContent }) => textContent);
const toggle = (name: string) => fireEvent.click(screen.getByRole('checkbox', { name }));

const ASSEMBLY = 'Assembly$49.00';
const TUNE_UP = 'Tune-Up$30.00';

test('offers services for a chosen variant that is picked up', () => {
  const { store } = draw();
  const deliver = (method: AddToCartTypes) =>
    act(() => store.dispatch(setProductFulfillmentMethod(method, bike.id)));
  // Pickup alone isn't enough: without a size there is no chosen variant yet.
  deliver(BOPIS);
  expect(boxes()).toEqual([]);
  act(() => store.dispatch(setSelectedVariants({ groupId: 'size', id: 'sizeM' }, bike.id)));
  expect(boxes()).toEqual([ASSEMBLY, TUNE_UP]);

  // Two clicks on Assembly cancel out, which leaves just Tune-Up ticked.
  toggle(ASSEMBLY);
  toggle(TUNE_UP);
  toggle(ASSEMBLY);
  expect(boxes({ checked: true })).toEqual([TUNE_UP]);
  // Shipping hides the services but keeps the ticks, so Tune-Up is still checked on the return to
  // pickup.
  deliver(SHIP);
  expect(boxes()).toEqual([]);
  deliver(BOPIS);
  expect(boxes({ checked: true })).toEqual([TUNE_UP]);
  // Same-day delivery, unlike shipping, drops the ticks for good.
  deliver(SAME_DAY);
  deliver(BOPIS);
  expect(boxes({ checked: true })).toEqual([]);
});

test('explains a service without selecting it', async () => {
  const { store } = draw();
  act(() => {
    store.dispatch(setProductFulfillmentMethod(BOPIS, bike.id));
    store.dispatch(setSelectedVariants({ groupId: 'size', id: 'sizeM' }, bike.id));
  });
  // The explanation appears asynchronously, hence `findByText`. The last check makes sure that the
  // click didn't also reach the checkbox.
  fireEvent.click(screen.getByRole('button', { name: 'About Assembly' }));
  expect(await screen.findByText(/check every bolt/)).toBeTruthy();
  expect(boxes({ checked: true })).toEqual([]);
});
