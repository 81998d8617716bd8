/*
 * Draws parts of the product page header with `drawBlock` and checks what a tap on them causes:
 * the page that opens, the search request left in the store, and the text handed to the share
 * sheet.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ExploreStackScreens } from '@/core/routes';
import type { ProductModel } from '@/features/products/record/models';
import { setSelectedVariants } from '@/features/products/state/slice';
import { selectSearch } from '@/features/search/state/selectors';
import { Share } from '@/platform/share';
import { drawBlock } from '@/testing/productPage';
import { product, variant } from '@/testing/products';
import { ProductDetailsHeader } from './ProductDetailsHeader';
import { ProductScreenHeaderRight } from './ProductScreenHeaderRight';

/**
 * Takes the place of the product list page and prints its route params as JSON, so that the test
 * can find them in the drawn text.
 */
const List = () => <>{JSON.stringify(useRoute().params)}</>;
/**
 * A shirt offered in two colors of which only red has a variant, `a`.
 */
const shirt = (rest: Partial<ProductModel> = {}) =>
  product({ color: ['Red', 'Blue'] }, [variant('a', { color: 'Red' })], rest);

test.each<[string, Partial<ProductModel>, object, string, string | undefined]>([
  [
    'brand',
    { brand: 'Oakhollow' },
    { category: 'All', title: 'Oakhollow' },
    'brand:Oakhollow',
    undefined,
  ],
  [
    'team, even if it has a brand',
    { brand: 'Oakhollow', teamCategory: { category: 'fan-shop', team: 'Ridgeport Rams' } },
    { category: 'fan-shop', title: 'Ridgeport Rams' },
    'attributes.team:Ridgeport Rams',
    'fan-shop',
  ],
])('links to all products of the same %s', async (_, record, params, facet, category) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { store, text } = drawBlock(
    shirt(record),
    <ProductDetailsHeader product={{ name: 'Shirt', ...record } as never} />,
    { [ExploreStackScreens.DRAWER_PRODUCT_LIST]: List },
  );
  // The title is the text of the link as well as the search query, so one value serves the tap and
  // both checks.
  const { title } = params as { title: string };
  fireEvent.click(screen.getByText(title));
  // This compares JSON text, so the order of the keys counts: `category` before `title`, as the
  // hook writes them.
  expect(text()).toContain(JSON.stringify(params));
  expect(selectSearch(store.getState()).unfinishedRequest).toMatchObject({
    query: title,
    category,
    facetFilters: [[facet]],
  });
});

test('shares the address of the chosen variant, or of the product if none is chosen', () => {
  const share = vi.spyOn(Share, 'text').mockResolvedValue();
  const { store } = drawBlock(shirt(), <ProductScreenHeaderRight productId="P1" />);
  fireEvent.click(screen.getByRole('button', { name: 'Share' }));
  // Choosing red selects variant `a`, so the second share must end in `a/` where the first ended
  // in `P1/`.
  act(() => {
    store.dispatch(setSelectedVariants({ groupId: 'color', id: 'colorRed' }, 'P1'));
  });
  fireEvent.click(screen.getByRole('button', { name: 'Share' }));
  // Only the part after `/p/` is compared, which keeps the host out of the test.
  expect(share.mock.calls.map(([address]) => address.split('/p/')[1])).toEqual(['P1/', 'a/']);
});
