import { act, cleanup } from '@testing-library/react';
import type { ComponentType } from 'react';
import { beforeAll, expect, test } from 'vitest';
import { getAddresses } from '@/api/addresses/operations';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import type { AppDispatch } from '@/core/store/state';
import { startCheckout } from '@/features/cart/startCheckout';
import { getContentPage } from '@/features/content/documents/operations';
import { ExploreScreen } from '@/features/content/explore/ExploreScreen';
import { getProduct } from '@/features/products/record/operations';
import { getSavedListItems } from '@/features/saved-lists/operations';
import { getAlgoliaProducts } from '@/features/search/state/operations';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { cartOf, carts } from '../../sandbox/cart/cart';
import { bringFullCart } from '../../sandbox/cart/fullCart';
import { catalogue } from '../../sandbox/catalogue/catalogue';
import { registries } from '../../sandbox/registries/registries';
import * as screens from './navigation/screens';
import { postPersistActions } from './startup/postPersistActions';

// No odd field in an answer of the services may keep a page from being drawn, or be shown. Usually
// many fields are odd at once; `npm run test:odd` tries them one by one, which takes long.
const { env } = import.meta as { env?: { MODE?: string } };
const isOneByOne = env?.MODE === 'odd';

const sandbox = testSandbox();
shortenWaits();

type Path = (string | number)[];
interface Field {
  answer: string;
  path: Path;
  value: unknown;
}

interface Page {
  screen: ComponentType;
  params?: object;
  /** Loads the data that the pages before this one would have loaded. */
  load?: (dispatch: AppDispatch) => unknown;
}

const idOf = (title: string) => catalogue(sandbox().world).named(title).id;

const productPage = (title: string): Page => ({
  screen: screens.ProductScreen,
  params: { id: idOf(title) },
  load: (dispatch) => dispatch(getProduct({ payload: { id: idOf(title) } })),
});

const PAGES: Record<string, () => Page> = {
  explore: () => ({ screen: ExploreScreen }),
  'all kinds of content': () => ({
    screen: screens.CampaignScreen,
    params: { campaignId: 'samples' },
    load: (dispatch) => dispatch(getContentPage({ payload: 'samples' })),
  }),
  search: () => ({
    screen: screens.ProductListDrawerNavigator,
    load: (dispatch) => dispatch(getAlgoliaProducts({ query: 'tent' })),
  }),
  product: () => productPage('Spokehaven Milkround Bike'),
  'gift card to buy': () => productPage('Quorvel Gift Card'),
  cart: () => ({ screen: screens.CartScreen }),
  checkout: () => ({
    screen: screens.CheckoutScreen,
    load: (dispatch) => Promise.all([dispatch(startCheckout()), dispatch(getPaymentMethods())]),
  }),
  orders: () => ({ screen: screens.AccountOrdersScreen }),
  order: () => ({
    screen: screens.AccountOrderDetailsScreen,
    params: { orderNumber: 'Q1000234' },
  }),
  'pick-up': () => ({ screen: screens.BOPISLandingScreen, params: { orderNumber: 'Q1000229' } }),
  offers: () => ({ screen: screens.AccountOffersScreen }),
  wallet: () => ({ screen: screens.WalletLandingScreen }),
  transactions: () => ({
    screen: screens.WalletTransactionsScreen,
    params: { cardId: 'card-3307' },
  }),
  'gift cards': () => ({
    screen: screens.GiftCardsLandingScreen,
    load: (dispatch) => dispatch(getGiftCards()),
  }),
  account: () => ({ screen: screens.AccountScreen }),
  addresses: () => ({
    screen: screens.AccountAddressesScreen,
    load: (dispatch) => dispatch(getAddresses()),
  }),
  'saved payments': () => ({
    screen: screens.AccountPaymentMethodsScreen,
    load: (dispatch) => dispatch(getPaymentMethods()),
  }),
  'saved list': () => ({
    screen: screens.SavedListItemsScreen,
    params: { savedListId: 'l1' },
    load: (dispatch) => dispatch(getSavedListItems('l1')),
  }),
  registry: () => ({
    screen: screens.RegistryDetailsScreen,
    params: { registryId: 'rowan-wedding' },
  }),
};

/** The answers of the services, by path, and the fields that they get wrong. */
const answers = new Map<string, unknown>();
let odd: [Field, value: unknown][] = [];

function fieldsIn(answer: string, value: unknown, path: Path = []): Field[] {
  const entries: [string | number, unknown][] = Array.isArray(value)
    ? value.slice(0, 1).map((first) => [0, first])
    : Object.entries(typeof value === 'object' && value ? value : {});
  const inner = entries.flatMap(([name, entry]) => fieldsIn(answer, entry, [...path, name]));
  return path.length > 0 ? [{ answer, path, value }, ...inner] : inner;
}

function replaced(value: unknown, [name, ...rest]: Path, by: unknown): unknown {
  if (name === undefined) return by;
  if (typeof value !== 'object' || value === null) return value;
  const copy = (Array.isArray(value) ? [...value] : { ...value }) as Record<
    string | number,
    unknown
  >;
  copy[name] = replaced(copy[name], rest, by);
  return copy;
}

beforeAll(async () => {
  const { world } = sandbox();
  const customerId = 'casey.cardwell';
  bringFullCart(world, 'flynn.fuller');
  carts(world).set(customerId, cartOf(world, 'flynn.fuller'));
  for (const registry of registries(world).values()) {
    if (registry.ownerId === 'riley.rowan') registry.ownerId = customerId;
  }
  testApp();
  await signIn();
});

/** Has the services answer as they should, but for the odd fields. */
function spoilAnswers() {
  sandbox().clearTrouble();
  sandbox().trouble({
    path: '*',
    times: Number.POSITIVE_INFINITY,
    rewrite(answer, path) {
      if (path.includes('/auth/')) return answer;
      answers.set(path, answer);
      return odd
        .filter(([field]) => field.answer === path)
        .reduce((changed, [field, value]) => replaced(changed, field.path, value), answer);
    },
  });
}

const FAULT = /Cannot read|is not (a function|defined|iterable)|not valid as a React child/;

/** Faults that the app has reported itself. */
const reportedFaults = () => {
  const errors = (globalThis.__reports ?? []).filter(({ call }) => call === 'recordError');
  const messages = new Set(errors.map(({ details: [error] }) => (error as Error).message));
  return [...messages].filter((message) => FAULT.test(message));
};

const ODD_TEXTS = /[^<>]{0,60}(\bNaN\b(?!\))|undefined|\[object|Invalid Date)[^<>]*/g;

/** Opens the page in an app that has just been started, and says what is wrong with it. */
async function faultsOf({ screen, params, load }: Page): Promise<string[]> {
  spoilAnswers();
  globalThis.__reports = [];
  const { store, rest } = testApp();
  await act(async () => {
    await postPersistActions();
    await load?.(store.dispatch);
    await rest();
  });
  try {
    const { container } = drawScreens(store, { Page: screen }, params);
    await act(rest);
    return [...reportedFaults(), ...(container.innerHTML.match(ODD_TEXTS) ?? [])];
  } catch (fault) {
    return [String(fault)];
  } finally {
    cleanup();
  }
}

/** Without these the page would be empty, and show nothing that is odd. */
const isNeeded = ({ path, value }: Field) =>
  typeof value === 'object' ||
  typeof value === 'boolean' ||
  /(id|key|sku|number|schema|type|status)$/i.test(String(path.at(-1)));

const ODD_VALUES = [{ odd: 1 }, 'constructor'];

/** Which fields are odd together. */
function rounds(fields: Field[]): (typeof odd)[] {
  if (isOneByOne) {
    return fields.flatMap((field) => ODD_VALUES.map((value): typeof odd => [[field, value]]));
  }
  const free = fields.filter((field) => !isNeeded(field));
  return ODD_VALUES.map((_, round) =>
    free.map((field, at) => [field, ODD_VALUES[(at + round) % ODD_VALUES.length]]),
  );
}

test.each(Object.keys(PAGES))(
  'no odd field takes the page down: %s',
  async (name) => {
    const page = PAGES[name]?.() as Page;
    answers.clear();
    odd = [];
    expect(await faultsOf(page)).toEqual([]);
    const fields = [...answers].flatMap(([path, answer]) => fieldsIn(path, answer));
    for (odd of rounds(fields)) {
      const faults = await faultsOf(page);
      const hint = isOneByOne ? JSON.stringify(odd) : '`npm run test:odd` tells which field it is';
      expect.soft(faults, hint).toEqual([]);
    }
  },
  isOneByOne ? 10_000_000 : 60_000,
);
