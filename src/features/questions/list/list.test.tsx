/*
 * Tests the question list against a store and a sandbox that answers its requests. Some tests put
 * a page into the store or dispatch the operations themselves, then read the state through
 * selectors; others draw the screen and press its button. What the store holds before the screen
 * opens decides whether it sends a request. A trouble changes the response to a later request, so
 * it has to be set before the dispatch that it is meant for.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { questions } from '../../../../sandbox/catalogue/questions';
import { ProductQuestionsModel } from '../models';
import { getProductQuestions, paginateProductQuestions } from '../operations';
import { firstPage, pageAfter } from '../pages';
import { selectProductQuestions, selectProductQuestionsData } from '../selectors';
import { ProductQuestionsScreen } from './ProductQuestionsScreen';

const sandbox = testSandbox();

let app: ReturnType<typeof testApp>;
// The list skips its first request if the store has data, so questions left over from another test
// would change what is requested.
beforeEach(() => {
  app = testApp();
});

const open = (productId: string) =>
  drawScreens(app.store, { Questions: ProductQuestionsScreen }, { productId });

/**
 * `total` is independent of the ids: `pageOf([1], 0, 26)` is a page that holds one question of 26.
 */
const pageOf = (ids: number[], offset: number, total: number) =>
  ProductQuestionsModel({ questions: ids.map((id) => ({ id })), offset, limit: 25, total });

/** Simulates questions that were loaded together with the product. */
const hold = (page: ProductQuestionsModel) =>
  app.store.dispatch(getProductQuestions.fulfilled(page, '', firstPage('P1'), {}));

test.each([
  [0, 'No Questions'],
  [1, '1 Question'],
  [26, '26 Questions'],
])('with %i questions, shows the number and loads no more', (total, title) => {
  // This has to come before `open`, or the list would find no data on mount and request it.
  hold(pageOf(total ? [1] : [], 0, total));
  open('P1');
  expect(screen.getByText(title)).toBeDefined();
  const invitation = screen.queryByText(/^Leave a question and others/);
  expect(invitation === null).toBe(total > 0);
  // For a total of 26 there is a next page, as 26 > 0 + 25, but the one held question is fewer
  // than a full page, so nothing is requested.
  expect(app.started).toEqual([]);
});

test('loads questions that weren’t loaded with the product, and offers another try after an error', async () => {
  const { id } = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
  // Only the first request meets this trouble; the one after "Try Again" gets the real questions.
  sandbox().trouble({ path: '/v5/products/*/questions', status: 500, body: { message: 'A nap' } });
  open(id);
  await act(app.rest);
  expect(screen.getByText('A nap')).toBeDefined();
  expect(screen.queryByText('No Questions')).toBeNull();
  fireEvent.click(screen.getByText('Try Again'));
  await act(app.rest);
  expect(screen.getByText('27 Questions')).toBeDefined();
});

test('loads each further page once, and starts again when the product is reloaded', async () => {
  const product = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
  const { dispatch, getState } = app.store;
  const shown = () => selectProductQuestions(getState(), product.id).map(({ id }) => id);
  const all = questions(sandbox().world)(product).map(({ id }) => id);
  const loadMore = () => {
    // The state is read at each call, so the requested page follows the last one held at that
    // moment.
    const loaded = selectProductQuestionsData(getState(), product.id);
    return loaded && dispatch(paginateProductQuestions(pageAfter(product.id, loaded)));
  };
  await dispatch(getProductQuestions(firstPage(product.id)));
  // Both calls are made before a response arrives, so both ask for offset 25. The page must still
  // be added only once.
  await Promise.all([loadMore(), loadMore()]);
  // Guards the test itself: without a second page, the comparison below would prove nothing about
  // pagination.
  expect(all.length).toBeGreaterThan(25);
  expect(shown()).toEqual(all);

  await dispatch(getProductQuestions(firstPage(product.id)));
  // A reload replaces the list instead of adding to it, so the further page is gone again.
  expect(shown()).toEqual(all.slice(0, 25));
  // Skipping a page would leave a gap.
  await dispatch(paginateProductQuestions({ ...firstPage(product.id), offset: 50 }));
  // The held page starts at 0, so only offset 25 can follow it. The page at 50 is dropped.
  expect(shown()).toEqual(all.slice(0, 25));
});

test('appends a page that was loading while the product was reloaded', async () => {
  const { id } = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
  const { dispatch, getState } = app.store;
  await dispatch(getProductQuestions(firstPage(id)));
  // Resolves when the sandbox prepares the page, which is the moment at which the reload can
  // safely be started to overtake it.
  const isHeld = new Promise<void>((resolve) =>
    sandbox().trouble({
      path: '/v5/products/*/questions',
      overtaken: true,
      rewrite(page) {
        resolve();
        return page;
      },
    }),
  );
  // Not awaited here, because the reload has to finish while this page is still on its way.
  const next = dispatch(paginateProductQuestions({ ...firstPage(id), offset: 25 }));
  await isHeld;
  await dispatch(getProductQuestions(firstPage(id)));
  await next;
  // The late page starts at 25, right after the reloaded 25 questions, so it still fits: 25 + 2 =
  // 27.
  expect(selectProductQuestions(getState(), id)).toHaveLength(27);
});

test('shows why a further page failed, and offers another try', async () => {
  const { id } = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
  await app.store.dispatch(getProductQuestions(firstPage(id)));
  sandbox().trouble({ path: '/v5/products/*/questions', status: 500, body: { message: 'A nap' } });
  await app.store.dispatch(paginateProductQuestions({ ...firstPage(id), offset: 25 }));
  // The product is loaded again, but not its questions.
  sandbox().trouble({ path: '/v5/products/*/questions', status: 500 });
  await app.store.dispatch(getProductQuestions(firstPage(id)));
  open(id);
  // The failed reload must neither remove the 25 loaded questions nor hide why the further page
  // failed.
  expect(screen.getByText('A nap')).toBeDefined();
  fireEvent.click(screen.getByText('Try Again'));
  await act(app.rest);
  expect(screen.queryByText('A nap')).toBeNull();
  // The button asked for the page at offset 25 again, which adds the last 2 questions to the 25.
  expect(selectProductQuestions(app.store.getState(), id)).toHaveLength(27);
});
