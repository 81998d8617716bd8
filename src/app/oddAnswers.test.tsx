import { act, cleanup, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { beforeAll, expect, test } from 'vitest';
import { getAddresses } from '@/api/addresses/operations';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import type { AppDispatch } from '@/core/store/state';
import { startCheckout } from '@/features/cart/startCheckout';
import { getContentPage } from '@/features/content/documents/operations';
import { ExploreScreen } from '@/features/home/ExploreScreen';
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

// Pages must still work when a response contains invalid values, and must not show them. Normally,
// this test makes many fields invalid at once, but none that a page can't do without. `npm run
// test:odd` tries every field, which takes minutes.
const { env } = import.meta as { env?: { MODE?: string } };
const isThorough = env?.MODE === 'odd';

const sandbox = testSandbox();
shortenWaits();

type Path = (string | number)[];
interface Field {
  answer: string;
  path: Path;
  value: unknown;
}
interface Change {
  field: Field;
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

/** The valid responses, by path. */
const answers = new Map<string, unknown>();
/** Paths whose responses differ. A change applies to all of them. */
const varyingPaths = new Set<string>();
let odd: Change[] = [];
/** The text of the page when all responses are valid. */
let usualText = '';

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

/**
 * Makes the sandbox insert the invalid values in `odd` into its responses. Without any, records the
 * valid responses.
 */
function spoilAnswers() {
  sandbox().clearTrouble();
  sandbox().trouble({
    path: '*',
    times: Number.POSITIVE_INFINITY,
    rewrite(answer, path) {
      if (path.includes('/auth/')) return answer;
      if (odd.length === 0) {
        const before = JSON.stringify(answers.get(path) ?? answer);
        if (before !== JSON.stringify(answer)) varyingPaths.add(path);
        answers.set(path, answer);
      }
      return odd
        .filter(({ field }) => field.answer === path)
        .reduce((changed, { field, value }) => replaced(changed, field.path, value), answer);
    },
  });
}

const FAULT = /Cannot read|is not (a function|defined|iterable)|not valid as a React child/;

/** Errors that the app has reported. */
const reportedFaults = () => {
  const errors = (globalThis.__reports ?? []).filter(({ call }) => call === 'recordError');
  const messages = new Set(errors.map(({ details: [error] }) => (error as Error).message));
  return [...messages].filter((message) => FAULT.test(message));
};

const ODD_TEXTS = /[^<>]{0,60}(\bNaN\b(?!\))|undefined|\[object|Invalid Date)[^<>]*/g;

const textsIn = (value: unknown): string[] =>
  typeof value === 'object' && value
    ? Object.values(value).flatMap(textsIn)
    : [value].filter((text) => typeof text === 'string');

function valueAt(value: unknown, path: Path): unknown {
  return path.reduce((inner, name) => Object(inner)[name], value);
}

/**
 * If the field is the first entry of a list, returns the texts that the page shows only for the
 * second entry.
 */
function textsBeside({ answer, path, value }: Field): string[] {
  if (path.at(-1) !== 0 || varyingPaths.has(answer)) return [];
  // A product can't be shown without its master variant.
  if (Object(value).isMasterVariant) return [];
  const second = valueAt(answers.get(answer), [...path.slice(0, -1), 1]);
  const ofFirst = textsIn(value);
  return textsIn(second).filter(
    (text) => text.length > 4 && usualText.includes(text) && !ofFirst.includes(text),
  );
}

/** Starts the app, opens the page and returns everything that is wrong with it. */
async function faultsOf(
  { screen, params, load }: Page,
  changes: Change[],
  expected: string[] = [],
): Promise<string[]> {
  odd = changes;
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
    // Some pages only draw their content a moment after the last response.
    if (expected.length > 0) await waitFor(() => expect(container.textContent).not.toBe(''));
    const { innerHTML, textContent } = container;
    if (changes.length === 0) usualText = textContent;
    return [
      ...reportedFaults(),
      ...(innerHTML.match(ODD_TEXTS) ?? []),
      ...expected.filter((text) => !textContent.includes(text)).map((text) => `no "${text}"`),
    ];
  } catch (fault) {
    return [String(fault)];
  } finally {
    cleanup();
  }
}

const nameOf = ({ field: { answer, path }, value }: Change) =>
  `${answer} ${path.join('.')} = ${JSON.stringify(value)}`;

/** Like `faultsOf`, but names the fewest changes that cause each fault. */
async function blame(page: Page, changes: Change[]): Promise<string[]> {
  const faults = await faultsOf(page, changes);
  if (faults.length === 0) return [];
  const names = changes.map(nameOf);
  if (changes.length < 2) return [`${names}: ${faults}`];
  const middle = Math.ceil(changes.length / 2);
  const halves = [
    ...(await blame(page, changes.slice(0, middle))),
    ...(await blame(page, changes.slice(middle))),
  ];
  return halves.length > 0 ? halves : [`${names.join(', ')}: ${faults}`];
}

/** Without these fields, the page would be empty and couldn't show anything invalid. */
const isNeeded = ({ path, value }: Field) =>
  typeof value === 'object' ||
  typeof value === 'boolean' ||
  /(id|key|sku|number|schema|type|status)$/i.test(String(path.at(-1)));

const isWithin = (outer: Path, path: Path) => outer.every((name, at) => path[at] === name);

/**
 * Whether an invalid value in one of the fields could hide the other. The app may leave out the
 * whole object around an invalid value, with all of its fields.
 */
const canHide = (one: Field, other: Field) =>
  one.answer === other.answer &&
  (isWithin(one.path.slice(0, -1), other.path) || isWithin(other.path.slice(0, -1), one.path));

/**
 * Sorts the fields into as few groups as possible, so that no field hides another one of its group.
 */
function apart(fields: Field[]): Field[][] {
  const groups: Field[][] = [];
  for (const field of fields) {
    const free = groups.find((group) => !group.some((other) => canHide(field, other)));
    if (free) free.push(field);
    else groups.push([field]);
  }
  return groups;
}

const ODD_VALUES = isThorough ? [{ odd: 1 }, 'constructor', 7, null] : [{ odd: 1 }, 'constructor'];

/** Finds invalid list entries that make the other entries disappear. */
async function lostEntries(page: Page, fields: Field[]): Promise<string[]> {
  const lost: string[] = [];
  for (const field of fields) {
    const expected = textsBeside(field);
    if (expected.length === 0) continue;
    const names = Object.keys(Object(field.value));
    const allOdd = Object.fromEntries(names.map((name) => [name, { odd: 1 }]));
    for (const value of [null, 'constructor', allOdd]) {
      const faults = await faultsOf(page, [{ field, value }], expected);
      if (faults.length > 0) lost.push(`${nameOf({ field, value })}: ${faults}`);
    }
  }
  return lost;
}

test.each(Object.keys(PAGES))(
  'works with invalid values in responses: %s',
  async (name) => {
    const page = PAGES[name]?.() as Page;
    answers.clear();
    expect(await faultsOf(page, [])).toEqual([]);
    const fields = [...answers].flatMap(([path, answer]) => fieldsIn(path, answer));
    const groups = isThorough ? apart(fields) : [fields.filter((field) => !isNeeded(field))];
    const faults = isThorough ? await lostEntries(page, fields) : [];
    for (const group of groups) {
      for (const round of ODD_VALUES.keys()) {
        const changes = group.map((field, at) => ({
          field,
          value: ODD_VALUES[(at + round) % ODD_VALUES.length],
        }));
        faults.push(...(await blame(page, changes)));
      }
    }
    expect(faults).toEqual([]);
  },
  isThorough ? 3_600_000 : 60_000,
);
