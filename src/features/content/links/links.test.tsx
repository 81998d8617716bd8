import { act, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { testApp } from '@/testing/app';
import { sentEvents } from '@/testing/events';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { useContentModuleContext } from './ContentModuleContext';
import { ContentModuleContextProvider } from './ContentModuleContextProvider';
import { moduleInteractionEvent, videoModuleInteractionEvent } from './events';
import { type ContentLink, handleCTABehavior } from './handleCTABehavior';
import { LinkModel } from './link';
import { useContentDestinations } from './useContentDestinations';

const sandbox = testSandbox();
const PAGES = [
  'Account Tab',
  'Authorize',
  'Explore Campaign',
  'Explore Tab',
  'Product',
  'Visa Stack',
];

let app: ReturnType<typeof testApp>;
let press: (link: LinkModel) => void;
let choose: (title: string, link: ContentLink) => void;

const Page = () => null;
function Module() {
  press = useContentModuleContext().onPressContent;
  return null;
}
function Home() {
  const to = useContentDestinations();
  choose = (title, link) => handleCTABehavior(to, title, link, '');
  return (
    <ContentModuleContextProvider>
      <Module />
    </ContentModuleContextProvider>
  );
}

const openInBrowser = vi.spyOn(window, 'open').mockReturnValue(null);

beforeEach(() => {
  openInBrowser.mockClear();
  document.body.replaceChildren();
  app = testApp();
  drawScreens(app.store, { Home, ...Object.fromEntries(PAGES.map((name) => [name, Page])) });
});

const tap = (link: Partial<LinkModel>) => act(() => press(LinkModel(link)));
const shown = () => navigation.getCurrentRoute();
const routes = () => navigation.getRootState()?.routes.map(({ name }) => name);

const BACK = { returnScreen: 'Home', returnScreenParams: {} };
const registry = (screen: string, registryType?: string) => ({
  name: 'Account Tab',
  params: {
    screen: 'Registry Screen Stack',
    initial: false,
    params: { screen, params: { registryType, ...BACK } },
  },
});
const page = (campaignId: string, campaignTitle?: string) => ({
  name: 'Explore Campaign',
  params: { campaignId, campaignTitle },
});
const CALENDAR = page('sneaker-release-calendar', 'Sneaker Release Calendar');
const list = (category: string, title?: string) => ({
  name: 'Explore Tab',
  params: { screen: '  Drawer Product List', initial: false, params: { category, title, ...BACK } },
});
const card = (params?: object) => ({ name: 'Visa Stack', params });

test.each<[Partial<LinkModel>, object]>([
  [{ pageID: 'lake', productID: '1', urlSlug: '/registry' }, page('lake')],
  [{ useApplyNow: true, urlSlug: '/journal' }, card()],
  [
    { urlSlug: '/cardholder' },
    card({ screen: 'Visa Learn More Landing', params: { deliveryKey: 'cardholder' } }),
  ],
  [{ urlSlug: '/sneaker-release-calendar/' }, CALENDAR],
  [{ urlSlug: '/s/registry' }, registry('Registry Landing')],
  [{ urlSlug: '/s?hash=registry&id=create&eventType=baby' }, registry('Create Registry', 'Baby')],
  [{ urlSlug: '/s?hash=registry&id=create&eventType=x' }, registry('Create Registry', 'Wedding')],
  [{ urlSlug: '/s?hash=registry&id=create' }, registry('Registry Landing')],
  [{ urlSlug: '/s?hash=registry&id=7&eventType=baby' }, registry('Registry Landing')],
  [{ productID: '1|2', category: 'tents' }, list('all')],
  [{ category: 'tents' }, list('tents')],
])('opens the right screen for a content link with %j', async (link, route) => {
  tap(link);
  expect(shown()).toEqual({ key: expect.any(String), ...route });
  await app.rest();
});

test.each<[ContentLink, object]>([
  [{ urlSlug: 'registry', pageID: 'lake' }, registry('Registry Landing')],
  [{ urlSlug: '/sneaker-calendar' }, CALENDAR],
  [{ pageID: 'lake', category: 'boats' }, page('lake')],
  [{ category: 'boats', urlSlug: 'boats' }, list('boats', 'Shop')],
  [{ productIDs: ['1', '2'], productID: '3' }, list('all', 'Shop')],
])('opens the right screen for a menu entry with %j', async (link, route) => {
  act(() => choose('Shop', link));
  expect(shown()).toEqual({ key: expect.any(String), ...route });
  await app.rest();
});

test('a menu entry without a target does nothing', () => {
  act(() => choose('Shop', {}));
  expect(routes()).toEqual(['Home']);
  expect(app.started).toEqual([]);
});

test.each([
  ['https://journal.test/http', 'https://journal.test/http'],
  ['journal', 'SITE/journal'],
  ['/journal', 'SITE/journal'],
  ['.other.test/x', 'SITE/.other.test/x'],
  ['@other.test', 'SITE/@other.test'],
  ['//other.test', 'SITE/other.test'],
])('the path %s opens %s', async (urlSlug, address) => {
  tap({ urlSlug });
  await waitFor(() => expect(openInBrowser).toHaveBeenCalled());
  expect(openInBrowser.mock.calls[0]?.[0]).toBe(
    address.replace('SITE', `${sandbox().origin}/site`),
  );
});

test('asks guests to sign in before showing offers, and shows none to employees', async () => {
  const offers = { urlSlug: '/account?hash=offers' };
  await act(authenticateUser);
  tap(offers);
  expect(shown()).toMatchObject({
    name: 'Authorize',
    params: { screen: 'Sign In', params: { onCompleteScreen: 'Offers' } },
  });

  act(() => navigation.navigate('Home', undefined, { pop: true }));
  await act(() => signIn(CUSTOMERS.employee));
  await waitFor(() => expect(app.store.getState().account.customer).toBeTruthy());
  tap(offers);
  expect(routes()).toEqual(['Home']);
  expect(document.querySelector('dialog')?.textContent).toContain('Employees are not eligible');

  await act(() => signIn(CUSTOMERS.new));
  await app.rest();
  tap(offers);
  expect(shown()).toMatchObject({
    name: 'Account Tab',
    params: { screen: 'Offers', params: BACK },
  });
  await app.rest();
});

test('opens a page once after two taps, and again at the next visit', async () => {
  tap({ pageID: 'lake-season' });
  tap({ pageID: 'lake-season' });
  expect(routes()).toEqual(['Home', 'Explore Campaign']);

  act(() => navigation.goBack());
  tap({ pageID: 'lake-season' });
  expect(routes()).toEqual(['Home', 'Explore Campaign']);
  await app.rest();
});

test.each([
  ['closes again', () => {}, ['Home'], 1],
  [
    'closes no other page that the shopper has opened since',
    () => {
      act(() => navigation.goBack());
      act(() => navigation.navigate('Explore Campaign', { campaignId: 'gone' }));
    },
    ['Home', 'Explore Campaign'],
    0,
  ],
])('a page that fails to load %s', async (_, goOn, left, toasts) => {
  sandbox().trouble({ path: '/amplience/content/key/gone', status: 500, times: 2 });
  tap({ pageID: 'gone' });
  tap({ pageID: 'gone' });
  goOn();
  await act(app.rest);
  expect(routes()).toEqual(left);
  expect(app.store.getState().toasts.toasts).toHaveLength(toasts);
});

test('reports what shoppers do with modules and videos', () => {
  globalThis.__reports = [];
  moduleInteractionEvent('lake', undefined, 'Explore');
  videoModuleInteractionEvent('paused');
  expect(sentEvents()).toMatchObject([
    { event: 'module_interaction', module_id: 'lake', module_type: '', navigated_from: 'Explore' },
    { event: 'video_module_interaction', video_state_change: 'paused' },
  ]);
});
