/*
 * Runs the registry button against a sandbox server and a real store. `openPage` signs a customer
 * in, puts a product with two sizes into the store and draws the button. The first test follows an
 * addition from the press to the stored line, the toast and the new label. The second checks that
 * a press without a size leads to a message and not to the sheet.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import { getProduct } from '@/features/products/record/operations';
import { testApp } from '@/testing/app';
import { product, variant } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { registries } from '../../../../sandbox/registries/registries';
import { ProductRegistryButton } from './ProductRegistryButton';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
/**
 * Filled in before each test and needed by `openPage`, which gives it to the variant of size M.
 */
let sku: string;

/** Opens the page of a chair in two sizes. Without `variantId`, no size is selected. */
async function openPage(variantId?: string) {
  // Removes the session of an earlier test before the new app is made, so that each page starts
  // from the same sign-in.
  await AuthService.deleteAuth();
  app = testApp();
  await signIn('riley.rowan@quorvel.example');
  await app.rest();
  const chair = product({ size: ['M', 'L'] }, [
    variant(sku, { size: 'M' }),
    variant('other', { size: 'L' }),
  ]);
  // Puts the product into the store as if its request had succeeded. The `variantId` in the
  // request's argument is what tells the two tests apart: with it size M is selected, without it
  // no size is.
  act(() => {
    const loaded = { payload: { id: chair.id, variantId } };
    app.store.dispatch(getProduct.fulfilled(chair, '', loaded, {}));
  });
  const page = (
    <ProductIdContextProvider id={chair.id}>
      <ProductRegistryButton />
    </ProductIdContextProvider>
  );
  drawScreens(app.store, { Page: () => page });
}
beforeEach(() => {
  // Uses the id of an item in the sandbox's catalogue, because the addition is sent to the sandbox
  // and must name something that exists there.
  sku = catalogue(sandbox().world).named('Oakhollow Rocker Chair').id;
});

test('adds the selected variant to the chosen registry, in the chosen quantity', async () => {
  await openPage(sku);
  fireEvent.click(screen.getByText('Add to Registry'));
  await screen.findByText('Select a Registry or Wishlist');
  // The event of this registry has passed.
  expect(screen.queryByText('Baby Rowan')).toBeNull();
  const name = screen.getByText('Riley and Jules');
  // The Tab key reaches only the option itself, not also the row around it.
  expect(name.closest('[tabindex="0"]')).toBeNull();
  fireEvent.click(name);
  // The quantity starts at 1, so one press makes it 2, the number expected in the stored line.
  fireEvent.click(screen.getByLabelText('increase quantity by one'));
  fireEvent.click(screen.getByText('Done'));
  // Lets the request finish inside `act`, so that the store and the drawn label are up to date for
  // the checks below.
  await act(app.rest);
  // Reads the sandbox's own data instead of the app's store, which proves that the server received
  // the SKU and the quantity.
  const line = registries(sandbox().world)
    .get('rowan-wedding')
    ?.lines.find((one) => one.sku === sku);
  expect(line?.requestedQuantity).toBe(2);
  expect(selectToast(app.store.getState())?.message).toBe('Added to your list!');
  expect(screen.getByText('Added to Registry')).toBeTruthy();
});

test('asks for a size if none is selected yet', async () => {
  await openPage();
  // Accepts both labels, as this test is about the press and not about whether the item was saved
  // before.
  fireEvent.click(screen.getByText(/^Add(ed)? to Registry$/));
  expect(selectToast(app.store.getState())?.message).toMatch(/size/i);
  expect(screen.queryByText('Select a Registry or Wishlist')).toBeNull();
});
