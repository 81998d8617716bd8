import { expect, test } from '@playwright/test';
import { startPhone } from './phone';

test('the Android app starts and welcomes a new shopper', async () => {
  const phone = startPhone();
  await expect
    .poll(phone.texts)
    .toEqual([
      'Welcome to QUORVEL',
      'Sign In',
      'Or create an account',
      'Continue with Google',
      'Sign up with Email',
      'Privacy Notice',
      'Skip',
    ]);
  expect(phone.errors).toEqual([]);
});

test('a link that reaches the running app is followed there, and not opened once more', async () => {
  const phone = startPhone();
  await expect.poll(phone.texts).toContain('Skip');
  const welcome = phone.texts();
  phone.receiveLink('quorvel://login');
  await expect.poll(phone.texts).not.toEqual(welcome);
  expect(phone.handedOver).toEqual([]);
});
