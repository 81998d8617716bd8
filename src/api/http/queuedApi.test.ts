import { expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { testSandbox } from '@/testing/sandbox';
import { shortenWaits } from '@/testing/shortWaits';
import { testStore } from '@/testing/store';
import { queuedApi } from './queuedApi';

shortenWaits();
const sandbox = testSandbox();

test('reads don’t wait for a change that hangs', async () => {
  testStore();
  await authenticateUser();
  const cart = queuedApi();
  sandbox().trouble({ path: '/v5/cart', method: 'DELETE', late: 60_000 });
  const change = cart.delete('cart').then(() => 'changed');
  const reading = cart.get('cart').then(() => 'read');
  expect(await Promise.race([change, reading])).toBe('read');
  sandbox().clearTrouble();
  expect(await change).toBe('changed');
});
