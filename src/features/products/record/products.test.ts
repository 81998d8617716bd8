/*
 * Tests the product operations against a sandbox server, with a store that holds only the reducers
 * they need. Each test gets a new store, so lists and errors don't carry over. Loading a product
 * sets off follow-up work when the app is idle, which is why some expectations are polled instead
 * of checked at once.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { shopperForgotten } from '@/core/store/shopper';
import { changeShopper } from '@/core/store/shopperChange';
import { productQuestionsReducer } from '@/features/questions/slice';
import { commentsReducer } from '@/features/reviews/comments/slice';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { selectHasProductDetailsError, selectProductDetails } from '../details/selectors';
import { updateRecentlyViewedProducts } from '../recent/operations';
import { recentlyViewedProductsReducer } from '../recent/slice';
import { productsReducer } from '../state/slice';
import { getProduct, submitInStockNotificationForm } from './operations';

const sandbox = testSandbox();

let app: ReturnType<typeof testStore>;
beforeEach(() => {
  app = testStore({
    products: productsReducer,
    recentlyViewedProducts: recentlyViewedProductsReducer,
    productQuestions: productQuestionsReducer,
    comments: commentsReducer,
    // A finished session, so that no request has to wait for it.
    auth: () => ({ isAuthenticated: true }),
  });
});

const state = () => app.store.getState();
const viewed = () => state().recentlyViewedProducts.productIds;
const ids = () => catalogue(sandbox().world).products.map(({ id }) => id);

test('loads a product and puts it first in the list of recently viewed ones', async () => {
  // Starts with an empty list of reports, so that the view events counted below come from this
  // test alone.
  globalThis.__reports = [];
  const views = () => globalThis.__reports?.filter(({ details }) => details[0] === 'view_item');
  const [first = '', second = ''] = ids();
  // Each load is awaited, so the views happen in a known order. Opening the first product again
  // moves it back to the top instead of listing it twice.
  for (const id of [first, second, first])
    await app.store.dispatch(getProduct({ payload: { id } }));
  expect(app.select((s) => selectProductDetails(s, first))?.name).toBeTruthy();
  // The list is updated in idle time after the product has loaded, so it may not be complete when
  // the dispatch ends.
  await expect.poll(viewed).toEqual([first, second]);
  // Questions are stored by product, so three views of two products leave two keys, while
  // analytics counts all three views.
  await expect.poll(() => Object.keys(state().productQuestions.productQuestions)).toHaveLength(2);
  expect(views()).toHaveLength(3);

  // A product opened for an exchange has a replaced cost, which skips the view event and the
  // update of the list. Nothing may therefore be pending right afterwards, and the number of views
  // stays at 3.
  await app.store.dispatch(getProduct({ payload: { id: second, replacedCost: 20 } }));
  expect(state().recentlyViewedProducts.isPending).toBe(false);
  expect(views()).toHaveLength(3);
});

test('reports that a product couldn’t be loaded, even if the response was only empty', async () => {
  const [id = ''] = ids();
  // An empty response normally means that the product is unchanged. Here no earlier copy is in the
  // state, so it has to end in an error just as status 500 does.
  for (const trouble of [{ status: 500 }, { empty: true }]) {
    sandbox().trouble({ path: `/v5/products/${id}/detail`, ...trouble });
    await app.store.dispatch(getProduct({ payload: { id } }));
    expect(app.select((s) => selectHasProductDetailsError(s, id))).toBe(true);
    expect(state().products.isPending).toEqual([]);
  }
  // A load that succeeds must clear the error left by the two failures.
  await app.store.dispatch(getProduct({ payload: { id } }));
  expect(app.select((s) => selectHasProductDetailsError(s, id))).toBe(false);
});

test('keeps all products that are viewed in quick succession, up to eleven', async () => {
  const many = ids().slice(0, 12);
  // The updates start together but run in turn, each beginning with the list stored by the one
  // before. If they ran at once, they would all start from the same empty list and overwrite each
  // other.
  await Promise.all(many.map((id) => app.store.dispatch(updateRecentlyViewedProducts(id))));
  // The last product comes first. Of the 12 viewed, the cut to 11 drops the one viewed first.
  expect(viewed()).toEqual(many.reverse().slice(0, 11));
});

test('doesn’t restore the last shopper’s viewed products after a sign-out', async () => {
  // Deliberately not awaited: the shopper changes while the request is still running, and its late
  // answer must not fill the list again.
  const lookUp = app.store.dispatch(updateRecentlyViewedProducts(ids()[0] ?? ''));
  changeShopper();
  app.store.dispatch(shopperForgotten('userState'));
  await lookUp;
  expect(viewed()).toEqual([]);
});

test('passes on the server’s message when a sign-up is refused', async () => {
  // The address has no @ sign, which the sandbox refuses with the message expected below.
  const payload = {
    firstName: 'Ana',
    lastName: 'Lopez',
    emailAddress: 'ana',
    optIn: true,
    productId: ids()[0] ?? '',
  };
  const onError = vi.fn();
  await app.store.dispatch(submitInStockNotificationForm({ payload, onError }));
  expect(onError).toHaveBeenCalledExactlyOnceWith('Please enter a valid email address.');

  const onSuccess = vi.fn();
  const emailAddress = 'ana@quorvel.example';
  // The same form with a valid address is a different payload and goes through.
  await app.store.dispatch(
    submitInStockNotificationForm({ payload: { ...payload, emailAddress }, onSuccess }),
  );
  expect(onSuccess).toHaveBeenCalledOnce();
});
