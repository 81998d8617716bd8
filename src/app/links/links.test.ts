import { findFocusedRoute } from '@react-navigation/native';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { getOrder } from '@/features/orders/operations';
import { getIndexForSortRule, SortRule } from '@/features/search/query/sorting';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { ALL_LINKS, SIGN_IN_LINKS } from './linkConfig';
import { searchOfRefinements } from './linkLoads';
import PATHS from './paths.json';

testSandbox();
let app: ReturnType<typeof testApp>;

beforeAll(async () => {
  app = testApp();
  await authenticateUser();
  await app.rest();
});
beforeEach(() => {
  app.started.length = 0;
  vi.useFakeTimers({ toFake: ['setTimeout'] });
});
afterEach(async () => {
  vi.useRealTimers();
  await app.rest();
});

function opened(path: string, links = ALL_LINKS) {
  const state = links.getStateFromPath(path);
  const { name, params } = (state && findFocusedRoute(state)) ?? {};
  return params ? [name, params] : name;
}

test.each([
  ['screen/lake-season', ['Explore Campaign', { screenId: 'lake-season' }], ['getContentPage']],
  ['p/123456', ['Product', { id: '123456' }], ['products']],
  ['p/123456.html', ['Product', { id: '123456' }], ['products']],
  ['p/123456/', ['Product', { id: '123456' }], ['products']],
  ['p/lake-tent/123456.html', ['Product', { name: 'lake-tent', id: '123456' }], ['products']],
  ['plp/a%3Db&c', ['  Drawer Product List', { refinements: 'a%3Db&c' }], ['getAlgoliaProducts']],
  ['orderStatus/Q1', ['Order Status', { orderNumber: 'Q1' }], []],
  ['homepage', 'Explore Landing', []],
  ['saved', 'Saved List Stack Screen', []],
  ['cart', 'Cart', []],
  ['offers', 'Offers', []],
  ['registry', 'Registry Landing', []],
  ['visa-card', 'Visa Learn More Landing', []],
  ['login', 'Authorize', []],
])('%s opens %j and loads %j', (path, route, loads) => {
  expect(opened(`/${path}`)).toEqual(route);
  vi.advanceTimersByTime(500);
  expect(app.started).toEqual(loads);
});

test('reloads an order that was already loaded or failed to load', async () => {
  vi.useRealTimers();
  await app.store.dispatch(getOrder({ payload: 'Q1' }));
  opened('/orderStatus/Q1');
  expect(app.started).toEqual(['getOrder', 'getOrder']);
});

test('reports a campaign opened by a link to analytics', () => {
  globalThis.__reports = [];
  opened('/screen/lake-season');
  expect(globalThis.__reports[0]?.details).toEqual([
    'campaign_module_open',
    expect.objectContaining({ campaign_id: 'lake-season' }),
  ]);
});

/** Whether Android opens this page of the web site in the app. */
async function isClaimed(page: string): Promise<boolean> {
  vi.stubEnv('EXPO_PUBLIC_DEEP_LINK_HOSTS', 'quorvel.test');
  const { default: native } = await import('../../../app.config');
  vi.unstubAllEnvs();
  const [filter] = native.android?.intentFilters ?? [];
  const patterns = [filter?.data ?? []].flat().flatMap(({ pathPattern }) => pathPattern ?? []);
  const { pathname } = new URL(page, 'https://quorvel.test');
  return patterns.length === 0 || patterns.some((path) => RegExp(`^${path}$`).test(pathname));
}

interface Screen {
  path?: string;
  alias?: { path: string }[];
  screens?: Record<string, Screen | string>;
}
const pathsOf = (screen: Screen | string): string[] =>
  typeof screen === 'string'
    ? [screen]
    : [screen, ...(screen.alias ?? [])]
        .flatMap(({ path }) => path ?? [])
        .concat(Object.values(screen.screens ?? {}).flatMap(pathsOf));

test('registers exactly the paths that open a screen', async () => {
  const known = pathsOf(ALL_LINKS.config as Screen);
  expect([...known].sort()).toEqual(Object.values(PATHS).sort());
  for (const path of known) {
    expect([path, await isClaimed(path.replace(/:\w+/g, 'x'))]).toEqual([path, true]);
  }
});

test.each([
  ['/p/a-tent/123.html/?utm_source=mail', true],
  ['/cart/', true],
  ['/cart/checkout', false],
  ['/login/?form=reset', false],
  ['/reset-password?token=1', false],
  ['/policies/terms-and-conditions/', false],
  ['/p/', false],
  ['/', false],
])('the page %s of the web site opens in the app: %s', async (page, isOurs) => {
  expect(await isClaimed(page)).toBe(isOurs);
});

test.each([
  ['/', undefined],
  ['/nowhere', undefined],
  ['/p/1/2/3', undefined],
  ['/cart/../login', undefined],
  ['/cart?returnScreen=Checkout&screen=Offers#x', 'Cart'],
  ['/p/7?returnScreen=Checkout&id=8', ['Product', { id: '7' }]],
  ['/p/..%2F..%2Fcart%3Fa', ['Product', { id: '../../cart?a' }]],
  ['/p/%E0%A4%A', ['Product', { id: '%E0%A4%A' }]],
])('the unusual link %s opens %j', (path, route) => {
  expect(opened(path)).toEqual(route);
});

test('before onboarding is complete, only the sign-in link works', () => {
  expect(opened('/login', SIGN_IN_LINKS)).toBe('Authorize');
  expect(opened('/p/123456', SIGN_IN_LINKS)).toBeUndefined();
  expect(app.started).toEqual([]);
});

test.each([
  [
    'category=boots&brand=A|B&color=red&onSale=true',
    {
      category: 'boots',
      onSale: true,
      facetFilters: [['brand:A', 'brand:B'], ['attributes.color:red']],
    },
  ],
  ['brand=X&brand=Y', { facetFilters: [['brand:X', 'brand:Y']] }],
  ['query=rain%20coat+hat&onSale=yes', { query: 'rain coat+hat', onSale: false }],
  ['brand&=&query=50%', { query: '50%' }],
  ['srule=Price: Low to High', { sortBy: getIndexForSortRule(SortRule.PRICE_LOW_TO_HIGH) }],
  ['brand=X|&color=|', { facetFilters: [['brand:X']] }],
])('converts the refinements %s to the search %j', (refinements, search) => {
  expect(searchOfRefinements(refinements)).toEqual(search);
});
