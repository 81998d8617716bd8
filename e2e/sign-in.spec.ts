/*
 * Drives the sign-in form from four places: the account tab, checkout, a product page and the
 * login page with the fingerprint switch. The tests act through visible labels and roles, and turn
 * to the sandbox where the screen can't tell enough, such as for the contents of a cart. A test
 * has to bring the page to the form before it calls `signIn`. Failed requests leave entries in
 * `consoleErrors`, so two of the tests empty that array after the errors they provoke.
 */
import type { Page } from '@playwright/test';
import { carts } from '../sandbox/cart/cart';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { expect, signIn, skipOnboarding, test } from './app';
import { openAsGuestWithChair, openCheckout } from './buying';

const CHAIR = 'Oakhollow Rocker Chair';
const CUSTOMER = 'casey.cardwell';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function openSignIn(page: Page) {
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Sign In').click();
  // The form is ready once the email field has the focus, so callers can fill it in right after
  // this.
  await expect(page.getByLabel('Email input')).toBeFocused();
}

test('a failed sign-in says why, and the customer can try again', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await openSignIn(page);
  async function expectReason(text: string) {
    const toast = page.getByText(text);
    // The click waits for the text, so it fails if the reason never shows. The toast then has to
    // be gone before the next attempt, or it could be taken for the answer to that one.
    await toast.click();
    await expect(toast).toBeHidden();
  }
  await signIn(page, CUSTOMER, 'Trailhead8!');
  await expectReason('this information does not match our records');
  await signIn(page, 'lane.lockhart');
  await expectReason('Your account has been locked.');

  // This customer gets a dialog instead of a toast. It is closed to get back to the form.
  await signIn(page, 'reese.renfro');
  const alert = page.getByRole('alertdialog', { name: 'Please choose a new password' });
  await alert.getByRole('button', { name: 'Close', exact: true }).click();
  await signIn(page, 'uma.underhill');
  await expectReason('Your email has not been verified.');
  const reminder = page.getByText('A verification email was sent');
  await expect(reminder).toBeVisible();

  // Set only here, so that the attempts above reach the server. It is never cleared, so the second
  // press below relies on it being used up by one request.
  sandbox.trouble({ path: '/v5/auth/login', drop: 'request' });
  await signIn(page, CUSTOMER);
  await expectReason('Please check your connection and try again.');
  consoleErrors.length = 0;
  // Nothing is typed again: the form has to have kept the entries of the dropped attempt.
  await button(page, 'Sign In').click();
  await expect(page.getByText('Hi Casey')).toBeVisible();
});

test('a guest signs in during checkout, and continues there with the same products', async ({
  page,
  sandbox,
}) => {
  sandbox.remoteConfig.forceAuthedCheckoutEnabled = false;
  await openAsGuestWithChair(page, sandbox);
  await openCheckout(page);
  await button(page, 'Sign In').click();
  await signIn(page, CUSTOMER);
  // Checkout now shows the address from the account.
  await expect(page.getByText('27 Quarry Road Unit 5')).toBeVisible();
  // An array has to match in length too, so the chair is neither lost nor doubled.
  expect(carts(sandbox.world).get(CUSTOMER)?.items).toMatchObject([{ name: CHAIR }]);
});

test('a guest who wants to save a product signs in first, and can then save it', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  await page.goto(`/p/${catalogue(sandbox.world).named(CHAIR).id}`);
  await button(page, 'SavedList').click();
  await expect(page.getByText('to save items to lists.')).toBeVisible();
  await signIn(page, CUSTOMER);
  await expect(page.getByRole('heading', { name: CHAIR })).toBeVisible();
  await page
    .getByRole('button', { name: /^Select color/ })
    .first()
    .click();
  // The first press led to the sign-in and saved nothing, so the button is pressed again.
  await button(page, 'SavedList').click();
  await expect(page.getByText('Summer trip')).toBeVisible();
});

test('a customer who turned on fingerprint sign-in needs no password the second time', async ({
  page,
  consoleErrors,
}) => {
  await skipOnboarding(page);
  await page.goto('/login');
  await expect(page.getByLabel('Email input')).toBeFocused();
  await page.getByRole('switch').click();
  await signIn(page, CUSTOMER);
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Sign Out').click();
  await button(page, 'Sign In').click();
  await expect(page.getByLabel('Email input')).toHaveValue(`${CUSTOMER}@quorvel.example`);
  await button(page, 'Biometric sign in').click();
  await button(page, 'Touch the sensor').click();
  await expect(page.getByText('Hi Casey')).toBeVisible();
  // The server refuses what the app was still loading when the customer signed out.
  consoleErrors.length = 0;
});
