/*
 * Renders the recommender module with one block and checks which pictures and headings appear.
 * Store preparations stand for a shopper with viewed products, a cart or saved items; without one,
 * the fallback has to appear. The headings tell the cases apart: Yours belongs to the block and
 * Worth a look to the fallback.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { AppStore } from '@/core/store/store';
import { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { updateRecentlyViewedProducts } from '@/features/products/recent/operations';
import { SavedListItemsModel } from '@/features/saved-lists/models';
import { getSavedListItems, getSavedLists } from '@/features/saved-lists/operations';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { catalogue } from '../../../../../sandbox/catalogue/catalogue';
import { PersonalizedRecommenderModel } from './model';
import { PersonalizedRecommenderModule } from './PersonalizedRecommenderModule';

const sandbox = testSandbox();

/**
 * The limit of 3 is what the fallback test counts on when it expects three pictures.
 */
const TENTS = {
  recommenderType: 'Trending',
  limit: 3,
  threshold: 5,
  filterString: 'productType:Tents',
};

/** Renders a block. Without `prepare`, there is no data about the shopper for it. */
const show = (kind: string, prepare?: (store: AppStore) => Promise<unknown>) =>
  drawFor(
    {},
    <PersonalizedRecommenderModule
      module={PersonalizedRecommenderModel({
        recommenders: [
          {
            _meta: { deliveryId: 'block' },
            headline: 'Yours',
            blockType: {
              tiles: [
                {
                  tileType: { value: kind },
                  fallbackType: { ...TENTS, alternativeTitle: 'Worth a look' },
                },
              ],
            },
          },
        ],
      })}
    />,
    prepare,
  );

/**
 * Fails if there is no button at all, because getAllByRole throws then. Loops over the result
 * therefore can't pass on an empty list.
 */
const pictures = () => screen.getAllByRole('button').map((one) => one.getAttribute('aria-label'));
/**
 * Builds the two actions that an async thunk dispatches when it succeeds, so reducers receive the
 * payload without a request. The argument goes into meta, where the list id l1 ends up for the
 * saved items.
 */
const done = (type: { typePrefix: string }, payload: unknown, arg?: unknown) => [
  { type: `${type.typePrefix}/pending`, meta: { arg } },
  { type: `${type.typePrefix}/fulfilled`, payload, meta: { arg } },
];

/**
 * Visits five products, one more than the block shows, so the expected count of 4 also checks the
 * limit.
 */
const look = async ({ dispatch }: AppStore) => {
  for (const { id } of catalogue(sandbox().world).products.slice(0, 5)) {
    await dispatch(updateRecentlyViewedProducts(id));
  }
};

/**
 * The quantities add up to 1 + 2 + 3 + 4 + 5 = 15, the number in the expected cart text. Counting
 * lines instead of quantities would give 5.
 */
const fillCart = async ({ dispatch }: AppStore) => {
  const items = [1, 2, 3, 4, 5].map((itemId) => ({ itemId: `${itemId}`, quantity: itemId }));
  for (const action of done(getCart, CartModel({ items }))) dispatch(action);
};

/**
 * Four items for a block that shows three: Tent, the first one here, is missing from the expected
 * names. The list has to be stored along with its items, as the block needs both.
 */
const save = async ({ dispatch }: AppStore) => {
  const items = ['Tent', 'Boat', 'Bike', 'Ball'].map((name) => ({ itemId: name, name }));
  for (const action of [
    ...done(getSavedLists, [{ id: 'l1' }]),
    ...done(getSavedListItems, SavedListItemsModel({ items }), 'l1'),
  ]) {
    dispatch(action);
  }
};

// The expectation is either the exact labels or, for viewed products, just their number, since
// those names come from the sandbox catalogue.
test.each<[string, (store: AppStore) => Promise<unknown>, (string | null)[] | number]>([
  ['Recently viewed', look, 4],
  ['cart', fillCart, ['checkout']],
  ['saved items', save, ['Ball', 'Bike', 'Boat']],
])('shows data about the shopper: %s', async (kind, prepare, expected) => {
  const { rest } = await show(kind, prepare);
  expect(screen.getByText('Yours')).toBeTruthy();
  if (typeof expected === 'number') expect(pictures()).toHaveLength(expected);
  else expect(pictures()).toEqual(expected);
  // Checked for all kinds, so the cart text must also be absent from the other two blocks.
  expect(screen.queryByText('You have 15 items in your cart') !== null).toBe(kind === 'cart');
  await act(rest);
});

// Recently viewed and Cart are capitalized differently here than in the table above, so the kind
// has to be recognized in either spelling.
test.each(['recently viewed', 'Cart', 'saved items'])(
  'shows recommendations if there is no data: %s',
  async (kind) => {
    const { rest } = await show(kind);
    expect(screen.getByText('Worth a look')).toBeTruthy();
    expect(pictures()).toHaveLength(3);
    // Pressing a fallback picture must open a product page, even though the block was meant for
    // other data.
    fireEvent.click(screen.getAllByRole('button')[0] as HTMLElement);
    expect(screen.getByText(/^Page of/)).toBeTruthy();
    await act(rest);
  },
);

// An unknown kind isn't a missing piece of data: the heading is the one of the block and not the
// alternative title of the tile.
test('shows the same products to all shoppers for any other type', async () => {
  await show('weather');
  expect(screen.getByText('Yours')).toBeTruthy();
  for (const name of pictures()) expect(name).toMatch(/Tent/);
});
