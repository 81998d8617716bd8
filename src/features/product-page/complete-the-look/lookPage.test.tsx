/*
 * Checks a single page of the sheet and the pictures selected for it. The page tests open a look
 * of one product through `openLook` and then act as a shopper would. Where they need a special
 * answer from the server, they set it up with `trouble` first, since opening the sheet loads the
 * product. The picture test needs no screen: it fills a store and calls the selector.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { getProduct } from '@/features/products/record/operations';
import { productsReducer, setSelectedVariants } from '@/features/products/state/slice';
import { drawBlock } from '@/testing/productPage';
import { product, variant } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { cartOf } from '../../../../sandbox/cart/cart';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { CompleteTheLookModule } from './CompleteTheLookModule';
import { selectLookImages } from './lookImages';

const sandbox = testSandbox();

/** Opens the sheet for a look with a single product. */
async function openLook(productKey: string, sku: string) {
  const item = { productKey, sku, name: 'Look', images: ['a.png'] };
  const jacket = product({}, [variant('a', {}, { completeTheLookGroups: [{ items: [item] }] })]);
  const app = drawBlock(jacket, <CompleteTheLookModule />);
  await authenticateUser();
  fireEvent.click(screen.getByRole('button', { name: 'Shop the Complete Look' }));
  // The link is drawn only once the product is ready, so finding it means that the page can be
  // used.
  await screen.findByText('See Full Product Details');
  return app;
}

test('keeps the quantity within the limits of the chosen variant', async () => {
  const { id, variants } = catalogue(sandbox().world).named('Wendmark Ford Hiking Pants');
  const [{ sku, values }, other] = variants as [(typeof variants)[0], (typeof variants)[0]];
  // Given as lists, from which the first value is read, and put on one variant only, so that
  // switching to it changes the limits.
  const limits = { minOrderQuantity: [3], maxOrderQuantity: [4] };
  sandbox().trouble({
    path: `/v5/products/${id}/detail`,
    rewrite: (answer) => {
      const details = answer as { variants: { sku: string; newAttributes: object }[] };
      for (const one of details.variants) {
        if (one.sku === sku) Object.assign(one.newAttributes, limits);
      }
      return details;
    },
  });
  globalThis.__reports = [];
  const { rest, store } = await openLook(id, other.sku);
  const choose = (chosen: Record<string, string>) =>
    act(() => {
      for (const [groupId, value] of Object.entries(chosen)) {
        const keptAs = `look ${id}`;
        const valueId = `${groupId}${value}`;
        // Skips groups that already have the value. The stored id is the group and the value
        // joined, such as `sizeM`.
        if (store.getState().products.selectedVariants[keptAs]?.[groupId] !== valueId) {
          store.dispatch(setSelectedVariants({ groupId, id: valueId }, keptAs));
        }
      }
    });
  const more = screen.getByLabelText('increase quantity by one');
  const quantity = () => more.previousSibling?.textContent;
  // Starting from 1, five taps give 6, which is above the maximum of the variant chosen next.
  for (let taps = 0; taps < 5; taps += 1) fireEvent.click(more);
  expect(quantity()).toBe('6');
  choose(values);
  // The quantity goes to the new minimum of 3; cutting 6 down to the maximum would have given 4.
  // At the minimum it can't be reduced.
  expect(quantity()).toBe('3');
  expect(screen.getByLabelText('reduce quantity by one').hasAttribute('disabled')).toBe(true);
  // The first tap gives 4 and the second is refused with a notice, so 4 is what ends up in the
  // cart.
  fireEvent.click(more);
  fireEvent.click(more);
  expect(screen.getByText(/reached the maximum quantity/)).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'Add to Cart' }));
  await waitFor(() => expect(screen.queryByText('1 of 1')).toBeNull());
  await act(rest);
  expect(cartOf(sandbox().world, AuthService.customerId ?? '').items).toMatchObject([
    { sku, quantity: 4 },
  ]);
  // The report must name the plain product id, not the `look` key under which the choices are
  // kept.
  const added = globalThis.__reports.find(({ call }) => call === 'addedToCart');
  expect(added?.details[0]).toMatchObject({ productAddedToCart: { productId: id } });
});

test('only sells gift cards on their own page, where a recipient can be entered', async () => {
  const { id, variants } = catalogue(sandbox().world).named('Quorvel Gift Card');
  // The look names a variant with a denomination, so the button is disabled because of the gift
  // card and not for want of a choice.
  const hundred = variants.find(({ values }) => values.denomination === '100');
  await openLook(id, hundred?.sku ?? '');
  expect(screen.getByText('$100.00')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Add to Cart' }).hasAttribute('disabled')).toBe(true);
});

test('says that a product is sold out, and still shows all of its values', async () => {
  // The look asks for the variant that is out of stock, and `Reed` has to stay on offer to lead
  // away from it.
  const soldOut = product({ Camo_Pattern: ['Oak', 'Reed'] }, [
    variant('oak', { Camo_Pattern: 'Oak' }, { availability: { isInStock: false } }),
    variant('reed', { Camo_Pattern: 'Reed' }),
  ]);
  sandbox().trouble({ path: '/v5/products/P2/detail', status: 200, body: soldOut });
  await openLook('P2', 'oak');
  expect(screen.queryByText('(0)')).toBeNull();
  expect(screen.getByText('This product is currently out of stock')).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: 'Reed' }));
  expect(screen.queryByText('This product is currently out of stock')).toBeNull();
});

// Red comes in S and M, blue only in S. So `size: S` alone fits a red variant first, while blue in
// M fits nothing and shows all pictures.
test.each([
  [{}, ['front', 'back', 'blue']],
  [{ size: 'S' }, ['front', 'back']],
  [{ color: 'Blue' }, ['blue']],
  [{ color: 'Red', size: 'M' }, ['front', 'back']],
  [{ color: 'Blue', size: 'M' }, ['front', 'back', 'blue']],
])('after the choices %j, shows the pictures %j', (choices, names) => {
  const { store, select } = testStore({ products: productsReducer });
  const images = (...files: string[]) => ({
    images: files.map((file) => `https://pictures.example/${file}?w=9`),
  });
  const shirt = product({ color: ['Red', 'Blue'], size: ['S', 'M'] }, [
    variant('rs', { color: 'Red', size: 'S' }, images('front', 'back')),
    variant('rm', { color: 'Red', size: 'M' }, images('front', 'back')),
    variant('bs', { color: 'Blue', size: 'S' }, images('blue')),
  ]);
  store.dispatch(getProduct.fulfilled(shirt, '', { payload: { id: 'P1' } }, {}));
  for (const [groupId, value] of Object.entries(choices)) {
    store.dispatch(setSelectedVariants({ groupId, id: `${groupId}${value}` }, 'P1'));
  }
  const shown = select((state) => selectLookImages(state, 'P1'));
  // The last part of each address has to equal the bare file name, so this also checks that `?w=9`
  // is removed.
  expect(shown.map(({ baseUri }) => baseUri.split('/').at(-1))).toEqual(names);
});
