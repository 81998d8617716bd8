/*
 * Checks what `queuedApi` does while a change hangs. The setup has the sandbox hold back a cart
 * DELETE and waits for its arrival, so `change` is pending when each test starts. The tests race
 * it against a read or change the shopper, and clear the trouble where they need an answer.
 */
import { beforeEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { changeShopper } from '@/core/store/shopperChange';
import { testSandbox } from '@/testing/sandbox';
import { shortenWaits } from '@/testing/shortWaits';
import { testStore } from '@/testing/store';
import { queuedApi } from './queuedApi';

shortenWaits();
const sandbox = testSandbox();
let cart: ReturnType<typeof queuedApi>;
/** Hangs until the sandbox’s trouble is cleared. */
let change: Promise<string>;

beforeEach(async () => {
  testStore();
  await authenticateUser();
  cart = queuedApi();
  const arrival = sandbox().trouble({ path: '/v5/cart', method: 'DELETE', late: 60_000 });
  change = cart.delete('cart').then(() => 'changed');
  await arrival;
});

test('reads don’t wait for a change that hangs', async () => {
  const reading = cart.get('cart').then(() => 'read');
  expect(await Promise.race([change, reading])).toBe('read');
  sandbox().clearTrouble();
  expect(await change).toBe('changed');
});

test.each(['get', 'getQueued'] as const)(
  'the next shopper’s requests don’t wait for those of the last one: %s',
  async (read) => {
    // Stays in `waitingReads` under the key that the next `get` uses, which must not share it
    // after `changeShopper`.
    cart.get('cart');
    changeShopper();
    const answer = await Promise.race([change, cart[read]('cart')]);
    expect(answer).toHaveProperty('data.cartId');
  },
);

// `sendFor` checks the shopper only after the first change is answered, so the second is never
// sent.
test('drops a change that is still waiting when another shopper takes over', async () => {
  const waiting = cart.delete('cart');
  changeShopper();
  sandbox().clearTrouble();
  expect(await waiting).toHaveProperty('error');
});
