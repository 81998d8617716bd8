import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { getProduct } from '@/features/products/record/operations';
import { setCurrentProductName } from '@/features/products/state/slice';
import { testApp } from '@/testing/app';
import { product } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { addToCart } from './adding/addToCart';
import { AddToCartTypes } from './addToCartTypes';
import { getCart } from './operations';
import { selectCartApiErrorMessage } from './selectors';
import { startCheckout } from './startCheckout';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
const cart = () => app.store.getState().cart;

beforeEach(async () => {
  await AuthService.deleteAuth();
  app = testApp();
  await authenticateUser();
  await app.rest();
});

test.each([
  ['counts as added once the cart has come', 200, 1],
  ['has failed when the cart does not come', 500, 0],
])('a product whose addition is "not modified" %s', async (_, status, successes) => {
  app = testApp();
  sandbox().trouble({ path: '/v5/cart/*', status: 304 });
  sandbox().trouble({ path: '/v5/cart', status, body: { cartId: 'c1' }, times: 2 });
  const [onSuccess, onError] = [vi.fn(), vi.fn()];
  const payload = { addToCartType: AddToCartTypes.SHIP, itemId: 's1' };
  await app.store.dispatch(addToCart({ payload, onSuccess, onError }));
  expect(onSuccess).toHaveBeenCalledTimes(successes);
  expect(onError).toHaveBeenCalledTimes(1 - successes);
  expect(cart().itemIds).toEqual([]);
  expect(cart().cartDetails?.cartId).toBe(successes ? 'c1' : undefined);
});

test('a checkout that finds the cart unchanged keeps it', async () => {
  await app.store.dispatch(getCart());
  const { cartDetails } = cart();
  sandbox().trouble({ path: '/v5/cart', empty: true });
  await app.store.dispatch(startCheckout());
  expect(cart().cartDetails).toBe(cartDetails);
});

test('a refusal names its product, though another one’s page is open', async () => {
  const tent = product({}, [], { title: 'Tent' });
  const payload = { id: tent.id, keptAs: 'look' };
  app.store.dispatch(getProduct.fulfilled(tent, '', { payload }, {}));
  app.store.dispatch(setCurrentProductName('Jacket'));
  const message = `The product '${tent.id}' is sold out.`;
  sandbox().trouble({ path: '/v5/cart/*/items', status: 400, body: { message } });
  const tried = { addToCartType: AddToCartTypes.SHIP, itemId: 's1' };
  await app.store.dispatch(addToCart({ payload: tried }));
  expect(selectCartApiErrorMessage(app.store.getState())).toBe("The product 'Tent' is sold out.");
});
