import { expect, test } from '@playwright/test';
import { startPhone } from './phone';

test('the Android app starts and welcomes a new shopper', async () => {
  const phone = startPhone();
  await expect.poll(phone.texts).toEqual(['Welcome to QUORVEL', 'Sign In', 'Skip']);
  expect(phone.errors).toEqual([]);
});
