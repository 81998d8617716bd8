import { type RouteProp, useRoute } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { ExploreStackScreens } from '@/core/routes';
import { ProductSearchRecord } from '@/features/search/query/models';
import {
  formatAlgoliaSearchResultCard,
  type ProductCardRecord,
} from '@/features/search/state/cards';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { selectVariant } from '../details/chosenVariant';
import { recentlyViewedProductsReducer } from '../recent/slice';
import { productsReducer } from '../state/slice';
import { AlgoliaProductCard } from './AlgoliaProductCard';

const sandbox = testSandbox();

type CardRoute = RouteProp<Record<string, { item: ProductCardRecord }>>;
/**
 * Takes the item from the route, because `drawScreens` receives it as params.
 */
const Card = () => <AlgoliaProductCard item={useRoute<CardRoute>().params.item} />;
/**
 * Prints its params, so that a test can read what the card passed on.
 */
const Page = () => <>{JSON.stringify(useRoute().params)}</>;

interface Situation {
  config?: Partial<typeof RemoteConfigDefaults>;
  isEmployee?: boolean;
}

/**
 * Fields of `record` replace the defaults whole, without a deep merge: a row with its own
 * `pricing` loses the default retail prices too.
 */
function show(record: object, { config, isEmployee }: Situation = {}) {
  const item = formatAlgoliaSearchResultCard(
    ProductSearchRecord({
      objectID: 'T1',
      primarySKU: 'T1',
      title: 'Tent',
      pricing: { groups: { default: { minSale: 90, maxSale: 90, minRetail: 90, maxRetail: 90 } } },
      ...record,
    }),
    'default',
    'https://pictures.example/',
  );
  const customer = isEmployee ? { employeeNumber: '7', employeeStore: '098' } : null;
  // The account and the config are fixed reducers that ignore actions, while the product reducers
  // are the real ones, which the loading test needs.
  const { store } = testStore({
    account: () => ({ customer, customerGroups: [] }),
    products: productsReducer,
    recentlyViewedProducts: recentlyViewedProductsReducer,
    remoteConfig: () => ({ config: { ...RemoteConfigDefaults, ...config } }),
  });
  const { container } = drawScreens(
    store,
    { 'Product List': Card, [ExploreStackScreens.PRODUCT]: Page },
    { item },
  );
  return { container, store };
}

/**
 * Must equal the notice in `AlgoliaProductCard`.
 */
const HIDDEN = 'See price on the web site';

test.each<[string, Situation, boolean]>([
  ['shoppers', {}, true],
  ['employees', { isEmployee: true }, false],
  [
    'everyone, if the retailer has turned this off',
    { config: { showRestrictedProductDisclaimerPDP: false } },
    false,
  ],
])('hides the price of a restricted product from %s', (_, situation, isHidden) => {
  show({ attributes: { appRestricted: [true] } }, situation);
  // The notice and the price exclude each other, so both are checked: one has to be there and the
  // other missing.
  expect(screen.queryByText(HIDDEN) !== null).toBe(isHidden);
  expect(screen.queryByText('$90.00') !== null).toBe(!isHidden);
});

const LABELS = { productBadge: ['new-arrival'], discountMessage: ['Two for one'] };

test.each<[object, Situation, string]>([
  [{}, {}, 'Tent, $90.00'],
  [{ pricing: { groups: { default: { minSale: 80, maxSale: 90 } } } }, {}, 'Tent, $80.00 - $90.00'],
  [{ attributes: { specialPricing: ['priceInCart'] } }, {}, 'Tent, See price in cart'],
  [
    { averageRating: 4.5, attributes: LABELS },
    {},
    'Tent, $90.00, 4.5 out of 5 stars, New Arrival, Two for one',
  ],
  [{ attributes: LABELS }, { config: { productPromoEnabled: false } }, 'Tent, $90.00, New Arrival'],
  [{ averageRating: 4.5, attributes: { isEvent: [true] } }, {}, 'Tent, $90.00'],
  [{ attributes: { appRestricted: [true] } }, {}, `Tent, ${HIDDEN}`],
])('screen readers read what a card shows, in one go: %j %j', (record, situation, name) => {
  show(record, situation);
  // Throws unless a button has exactly this name, so it is an assertion in itself.
  screen.getByRole('button', { name });
  // The stars must not be a separate stop for screen readers, since the name of the card already
  // includes the rating.
  expect(screen.queryByRole('img', { name: /stars/ })).toBeNull();
});

test('shows a promotion only if promotions are enabled', () => {
  const record = { attributes: { discountMessage: ['Two for one'] } };
  show(record);
  expect(screen.queryByText('Two for one')).toBeTruthy();
  show(record, { config: { productPromoEnabled: false } });
  // The first card is still in the document, so one match means that the second card added none.
  expect(screen.queryAllByText('Two for one')).toHaveLength(1);
});

// Counts the swatch pictures. Repeated colors count once, a single color shows nothing, and a
// fourth is replaced by the plus icon, which is not an `img`.
test.each([
  [['a'], 0],
  [['a', 'a'], 0],
  [['a', 'b', 'a'], 2],
  [['a', 'b', 'c'], 3],
  [['a', 'b', 'c', 'd'], 3],
])('shows swatches for the colors %j: %i', (colors, count) => {
  const { container } = show({ swatchImages: colors.map((swatchURL) => ({ swatchURL })) });
  // Skips the first image, the picture of the product itself.
  const [, ...swatches] = container.querySelectorAll('img');
  expect(swatches).toHaveLength(count);
});

test('loads the product and opens its page when pressed, without choosing a variant', async () => {
  const jacket = catalogue(sandbox().world).named('Wendmark Harbor Jacket');
  // The id of a variant, not of the first one, to show that even such a card leaves the choice
  // open.
  const objectID = jacket.variants.at(-1)?.sku ?? '';
  const { store } = show({ objectID, title: jacket.title });
  fireEvent.click(screen.getByRole('button', { name: /^Wendmark Harbor Jacket, / }));
  // `card` directly after `id` shows that no variant is passed between them.
  screen.getByText((text) => text.startsWith(`{"id":"${objectID}","card":{`));
  // The page opens before the product has loaded, so the selection is undefined at first. Once
  // loaded it must be an empty object, which means that nothing is chosen.
  await waitFor(() => expect(selectVariant(store.getState(), objectID)).toBeDefined());
  expect(selectVariant(store.getState(), objectID)).toEqual({});
});
