/*
 * Tests how content is shown, from the request to the rendered text. Most tests set up sandbox
 * responses, dispatch an operation or mount a component against a new store, and then read the
 * screen or the operations listed in `app.started`. `Content` requests its own document, while
 * `ContentWithInjections` shows a page that the test has dispatched with `getContentPage`.
 * Responses must be prepared before the request that uses them, and `act(app.rest)` lets the
 * started work finish before the next check.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Image, Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { item } from '../../../../sandbox/content/document';
import { ContentKeys } from '../documents/contentKeys';
import { getContentPage } from '../documents/operations';
import { ContentTypeSchemas } from '../documents/schemas';
import { Content } from './Content';
import { ContentWithInjections } from './ContentWithInjections';

const MINUTE = 60_000;

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

// A new store for each test, so documents, failures and fetch times from one test can't decide
// whether the next one sends a request.
beforeEach(() => {
  app = testApp();
});
// Restores the real clock even if a test fails halfway, as a fixed date would change what counts
// as old in later tests.
afterEach(() => vi.useRealTimers());

const Other = () => null;
/**
 * `Other` gives the tests a second screen to go to, so that `Home` can lose the focus and get it
 * back.
 */
const show = (Home: () => React.ReactNode) => drawScreens(app.store, { Home, Other });

test('loads a document automatically, and again when the shopper returns after half an hour', async () => {
  // Only `Date` is replaced. Timers and promises stay real, so the requests can still complete
  // without advancing a clock by hand.
  vi.useFakeTimers({ toFake: ['Date'] });
  show(() => <Content contentId={ContentKeys.RETURN_POLICY} />);
  await act(app.rest);
  // The clock moves while `Home` is out of focus. Going back then runs its focus effect, which
  // compares the new time with the stored fetch time.
  const returnAfter = async (minutes: number) => {
    act(() => navigation.navigate('Other'));
    vi.setSystemTime(Date.now() + minutes * MINUTE);
    act(() => navigation.goBack());
    await act(app.rest);
  };
  // No time has passed, so the document is still fresh and the list keeps its single request. The
  // 31 minutes below exceed the limit of 30 (and the 0.5 of development builds), which adds the
  // second one.
  await returnAfter(0);
  expect(app.started).toEqual(['getContent']);
  await returnAfter(31);
  expect(app.started).toEqual(['getContent', 'getContent']);
});

test('shows the fallback when the response contains no document', async () => {
  sandbox().trouble({ path: '/amplience/content/key/return-policy', empty: true });
  show(() => (
    <Content contentId={ContentKeys.RETURN_POLICY}>
      <Text>Ours</Text>
    </Content>
  ));
  // Checked right after mounting, without waiting: the request already counts as pending, so the
  // fallback must not flash. It may appear only once the empty response has arrived.
  expect(screen.queryByText('Ours')).toBeNull();
  expect(await screen.findByText('Ours')).toBeTruthy();
});

test('accepts a path as a key, but can’t leave the content service', async () => {
  const request = vi.spyOn(XMLHttpRequest.prototype, 'open');
  show(() => (
    <>
      <Content contentId="legal/terms?x" />
      <Content contentId="../account" />
    </>
  ));
  await act(app.rest);
  // One address for two components: the slash in the first key stays a separator and its question
  // mark becomes `%3F`, so it can't start the query. The key with `..` must not open a request at
  // all.
  expect(request.mock.calls.map(([, address]) => address)).toEqual([
    expect.stringContaining('/content/key/legal/terms%3Fx?depth=all'),
  ]);
});

/**
 * The name is also the delivery id and the visible text, so a test can find a module by the name
 * that it gave it. Equal names therefore mean equal ids.
 */
const piece = (name: string) => ({
  _meta: { deliveryId: name, name, schema: ContentTypeSchemas.TEXT_DIVIDER },
  message: name,
});
const Own = ({ text }: { text: string }) => <Text>{text}</Text>;
const own = (text: string, afterSlotIndex: number) => ({
  afterSlotIndex,
  component: Own,
  key: text,
  props: { text },
});

test('can reload a page that failed to load, and inserts the screen’s own rows', async () => {
  const path = '/amplience/content/key/trip';
  // The page has two modules, at the indexes 0 and 1. A row after index 2 has no place and is left
  // out, while the two rows after index 0 keep their order.
  const injections = [own('nowhere', 2), own('mine', 0), own('mine too', 0)];
  // The responses for a path are used in the order they are added: the first load gets the 500,
  // and the one started by "Try Again" gets the page.
  sandbox().trouble({ path, status: 500 });
  const slots = [{ slotContent: ['one', 'one'].map(piece) }];
  sandbox().trouble({ path, status: 200, body: { content: { slots } } });
  app.store.dispatch(getContentPage({ payload: 'trip' }));
  const { container: page } = show(() => (
    <ContentWithInjections contentId="trip" injections={injections} />
  ));
  fireEvent.click(await screen.findByText('Try Again'));
  await screen.findByText('mine');
  // Reads as "one", "mine", "mine too", "one". Both modules share one id, so this also checks that
  // a repeated id is shown twice and that the rows are inserted only after the first.
  expect(page.textContent).toContain('oneminemine tooone');
  expect(screen.queryByText('nowhere')).toBeNull();
});

test('loads a row of products again when its page is reloaded', async () => {
  const slotContent = [item('algolia-recommender', 'row', { title: 'Trending' })];
  const body = { content: { slots: [{ slotContent }] } };
  // `times: 2` covers both calls of `load`, so the page itself is the same each time and only the
  // products differ.
  sandbox().trouble({ path: '/amplience/content/key/trip', status: 200, body, times: 2 });
  sandbox().trouble({ path: '/algolia/*', status: 500 });
  const load = () => act(() => app.store.dispatch(getContentPage({ payload: 'trip' })));
  await load();
  show(() => <ContentWithInjections contentId="trip" />);
  await act(app.rest);
  // The page has loaded but its products have not, so the row's title is hidden too. Reloading the
  // page has to request the products again for the title to appear.
  expect(screen.queryByText('Trending')).toBeNull();
  await load();
  expect(await screen.findByText('Trending')).toBeTruthy();
});

test.each([{ empty: true }, { status: 200, body: { content: null } }])(
  'treats a response without a page (%j) as a failure, and keeps the old page',
  async (trouble) => {
    const path = '/amplience/content/key/lake-season';
    const load = () => app.store.dispatch(getContentPage({ payload: 'lake-season' }));
    // Nothing is stored for this key yet, so a response without a page leaves no ids and the key
    // is marked as failed. That is what offers "Try Again".
    sandbox().trouble({ path, ...trouble });
    await load();
    show(() => <ContentWithInjections contentId="lake-season" />);
    fireEvent.click(screen.getByText('Try Again'));
    await screen.findByText('Lake season');
    // The same response again, but now a page is stored. The reducer leaves its ids and modules
    // alone, so the text must still be there.
    sandbox().trouble({ path, ...trouble });
    await act(load);
    expect(screen.getByText('Lake season')).toBeTruthy();
    await act(app.rest);
  },
);

test('waits a moment for a page’s first images, so that they don’t move the content', async () => {
  const sizes: ((width: number, height: number) => void)[] = [];
  // Keeps the callbacks instead of calling them, so an image counts as measured only when the test
  // says so.
  vi.spyOn(Image, 'getSize').mockImplementation((_, onSize) => {
    sizes.push(onSize as (typeof sizes)[number]);
    return Promise.resolve({ width: 0, height: 0 });
  });
  const pictured = (name: string) => ({
    _meta: { deliveryId: name, schema: ContentTypeSchemas.BANNER_MODULE },
    image: { moduleImage: { defaultHost: 'media.test', endpoint: 'x', name } },
    message: { headline: name },
  });
  for (const name of ['quick', 'slow']) {
    const body = { content: { slots: [{ slotContent: [pictured(name)] }] } };
    sandbox().trouble({ path: `/amplience/content/key/${name}`, status: 200, body });
    // Both pages are in the store before anything renders, so the images are the only thing left
    // to wait for.
    await app.store.dispatch(getContentPage({ payload: name }));
  }
  show(() => (
    <>
      <ContentWithInjections contentId="quick" />
      <ContentWithInjections contentId="slow" />
    </>
  ));
  expect(screen.queryByText('quick')).toBeNull();
  // The first callback belongs to "quick", which renders first. Its size completes that page
  // alone; "slow" gets no size and appears when the limit of 600 ms runs out, within the default
  // second that `findByText` waits.
  await act(async () => sizes[0]?.(600, 400));
  expect(screen.getByText('quick')).toBeTruthy();
  expect(screen.queryByText('slow')).toBeNull();
  expect(await screen.findByText('slow')).toBeTruthy();
});

test('waits for the account only if the content depends on it', async () => {
  // Employees see no related products.
  const related = item('algolia-recommender', 'related', { recommenderType: 'alternative' });
  // The name decides whether a module depends on the account: "noncardholder" is held back until
  // the shopper is known, "sale" is not. Both pages also contain the related products.
  for (const name of ['sale', 'noncardholder']) {
    const body = { content: { slots: [{ slotContent: [piece(name), related] }] } };
    sandbox().trouble({ path: `/amplience/content/key/${name}`, status: 200, body });
    await app.store.dispatch(getContentPage({ payload: name }));
  }
  // Puts the account into its loading state without sending a request, so the test decides when it
  // ends.
  app.store.dispatch(getAccountInfo.pending('', undefined));
  show(() => (
    <>
      <ContentWithInjections contentId="sale" />
      <ContentWithInjections contentId="noncardholder" />
    </>
  ));
  expect(screen.getByText('sale')).toBeTruthy();
  expect(screen.queryByText('noncardholder')).toBeNull();
  // The "sale" page is visible by now, but its related products must not be requested before it is
  // known whether the shopper is an employee.
  expect(app.started).not.toContain('getAlgoliaAlternativeRecommender');
  act(() => {
    app.store.dispatch(
      getAccountInfo.fulfilled(AccountModel({ firstName: 'Nora' }), '', undefined, {}),
    );
  });
  expect(screen.getByText('noncardholder')).toBeTruthy();
  expect(app.started).toContain('getAlgoliaAlternativeRecommender');
  // Lets the requests for the products finish inside `act`, before the test ends.
  await act(app.rest);
});
