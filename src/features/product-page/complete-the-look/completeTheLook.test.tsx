/*
 * Runs the module and the button against a sandbox server and a store, mostly through taps and
 * visible text. The module tests draw a jacket whose only variant carries the look, sign in, open
 * the sheet and step through its products, then check the page counter, the cart or the stored
 * choices. They concentrate on failures and timing: a missing product, a slow cart, a look that
 * shrinks and a reload that fails. The last test draws the button alone.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import {
  selectValidSelectedVariantId,
  selectVariant,
} from '@/features/products/details/chosenVariant';
import { getProduct } from '@/features/products/record/operations';
import { setSelectedVariants } from '@/features/products/state/slice';
import { drawBlock } from '@/testing/productPage';
import { product, variant } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { cartOf } from '../../../../sandbox/cart/cart';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { CompleteTheLookButton } from './CompleteTheLookButton';
import { CompleteTheLookModule } from './CompleteTheLookModule';

const sandbox = testSandbox();

/**
 * Has a name and a picture because `selectLook` drops items that lack either.
 */
const inLook = (productKey: string, sku: string) => ({
  productKey,
  sku,
  name: `Look ${sku}`,
  images: ['a.png'],
});
const jacketWith = (...items: object[]) =>
  product({}, [variant('a', {}, { completeTheLook: ['x'], completeTheLookGroups: [{ items }] })]);

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('buys the products of a look one by one, and continues after one that no longer exists', async () => {
  const pants = catalogue(sandbox().world).named('Wendmark Ford Hiking Pants');
  const [first, ...others] = pants.variants;
  // The look starts with the last variant and ends with the first, so the same product appears
  // twice and each page has to select its own SKU.
  const wanted = others.at(-1)?.sku ?? '';
  const { store, rest } = drawBlock(
    jacketWith(inLook(pants.id, wanted), inLook('gone', 'b'), inLook(pants.id, first?.sku ?? '')),
    <CompleteTheLookModule />,
  );
  await authenticateUser();
  await act(() => store.dispatch(getProduct({ payload: { id: pants.id } })));
  const color = { groupId: 'color', id: `color${first?.values.color}` };
  // Makes a choice on the product's own page, under the plain id. The sheet must leave it alone,
  // which the last line checks against `onItsPage`.
  act(() => store.dispatch(setSelectedVariants(color, pants.id)));
  const onItsPage = selectVariant(store.getState(), pants.id);

  press('Shop the Complete Look');
  await screen.findByRole('heading', { name: pants.title });
  press('Add to Cart');
  await screen.findByText('2 of 3');
  // The second item names an unknown product, so its page shows an error, and the shopper moves on
  // with the next button.
  expect((await screen.findByRole('alert')).textContent).toBe('Product not found');
  press('Next product');
  await screen.findByRole('heading', { name: pants.title });
  press('Add to Cart');
  // No product follows the third one, so a successful add closes the sheet and the counter
  // disappears.
  await waitFor(() => expect(screen.queryByText('3 of 3')).toBeNull());
  await act(rest);

  const { items } = cartOf(sandbox().world, AuthService.customerId ?? '');
  expect(items.map(({ sku }) => sku)).toEqual([wanted, first?.sku]);
  expect(selectVariant(store.getState(), pants.id)).toEqual(onItsPage);
});

test('stays on the next product if the shopper opens it while another one is being added', async () => {
  const { id, title, variants } = catalogue(sandbox().world).named('Wendmark Ford Hiking Pants');
  const pants = inLook(id, variants[0]?.sku ?? '');
  const { rest } = drawBlock(jacketWith(pants, pants, pants), <CompleteTheLookModule />);
  await authenticateUser();
  // Holds back the cart's answer long enough for the shopper to move on by hand while the first
  // add is still running.
  sandbox().trouble({ path: '/v5/cart/*/items', delay: 500 });
  press('Shop the Complete Look');
  await screen.findByRole('heading', { name: title });
  press('Add to Cart');
  press('Next product');
  const more = await screen.findByLabelText('increase quantity by one');
  fireEvent.click(more);
  await act(rest);
  // If the late answer had moved the sheet on as well, this would read 3 of 3. The quantity of 2
  // shows that the page also kept its state.
  expect(screen.getByText('2 of 3')).toBeTruthy();
  expect(more.previousSibling?.textContent).toBe('2');
});

test.each([1, 0])(
  'keeps the look that was opened when the page’s look shrinks to %i',
  async (left) => {
    const { id, title, variants } = catalogue(sandbox().world).named('Wendmark Ford Hiking Pants');
    const pants = inLook(id, variants[0]?.sku ?? '');
    const { store, rest } = drawBlock(jacketWith(pants, pants), <CompleteTheLookModule />);
    await authenticateUser();
    press('Shop the Complete Look');
    await screen.findByRole('heading', { name: title });
    press('Next product');
    await screen.findByText('2 of 2');
    // With 1 left, the open second page lies beyond the new list; with 0, the module stays only
    // because its sheet is open.
    const changed = jacketWith(...Array<object>(left).fill(pants));
    act(() => {
      store.dispatch(getProduct.fulfilled(changed, '', { payload: { id: changed.id } }, {}));
    });
    expect(screen.getByText('2 of 2')).toBeTruthy();
    expect(await screen.findByRole('heading', { name: title })).toBeTruthy();
    await act(rest);
  },
);

test('selects the variant of the look even if the product can’t be loaded again', async () => {
  const { id, title, variants } = catalogue(sandbox().world).named('Wendmark Ford Hiking Pants');
  const [first = '', last = ''] = [variants[0]?.sku, variants.at(-1)?.sku];
  const look = jacketWith(inLook(id, first), inLook(id, last));
  const { store, rest } = drawBlock(look, <CompleteTheLookModule />);
  await authenticateUser();
  press('Shop the Complete Look');
  await screen.findByRole('heading', { name: title });
  // Set after the first page has loaded, so that only the load for the second page fails.
  sandbox().trouble({ path: `/v5/products/${id}/detail`, status: 500 });
  press('Next product');
  await screen.findByRole('heading', { name: title });
  // Both pages show the same product and share this key, so the choice has to change from `first`
  // to `last`.
  expect(selectValidSelectedVariantId(store.getState(), `look ${id}`)).toBe(last);
  await act(rest);
});

test('asks for a variant before showing styling ideas', () => {
  const scroll = vi.fn();
  const looks = { completeTheLook: ['x'] };
  const variants = [variant('a', { size: 'S' }, looks), variant('b', { size: 'M' }, looks)];
  const { store } = drawBlock(
    product({ size: ['S', 'M'] }, variants),
    <CompleteTheLookButton onPress={scroll} />,
  );
  const button = screen.getByRole('button', { name: /Need Styling Ideas/ });
  const told = () => store.getState().toasts.toasts.map(({ message }) => message);
  fireEvent.click(button);
  fireEvent.click(button);
  // Two taps leave one message, not two, and choosing a size removes it.
  expect(told()).toEqual(['Size must be selected above']);
  expect(scroll).not.toHaveBeenCalled();
  act(() => store.dispatch(setSelectedVariants({ groupId: 'size', id: 'sizeM' }, 'P1')));
  expect(told()).toEqual([]);
  fireEvent.click(button);
  expect(scroll).toHaveBeenCalledOnce();
});
