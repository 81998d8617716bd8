/*
 * Walks through the account tasks that continue in an email: confirming a new account, replacing a
 * password that has to change, and replacing a forgotten one. `followMail` opens the sandbox's
 * mail page in whichever page it is given and leaves that page at the link's target. The tests
 * therefore decide whether the app's own page moves away or waits in another tab. Each test ends
 * by signing in, which shows that the step taken through the mail has reached the server.
 */
import type { Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/accounts';
import { expect, signIn, skipOnboarding, test } from './app';

/** Opens the link in the sandbox's first mail to this customer. */
async function followMail(page: Page, customerId: string) {
  await page.goto('/mail');
  // The customer id is also the part of the test addresses before the @. The mail is clicked
  // first, so that its link can be pressed.
  const mail = page.getByRole('group').filter({ hasText: customerId });
  await mail.getByText(customerId).click();
  await mail.getByRole('link').click();
}

test('a new shopper signs up, opens the link in the mail, and signs in', async ({
  page,
  context,
}) => {
  const ira = 'ira.inlet';
  await page.goto('/');
  await page.getByRole('button', { name: 'Sign up with Email' }).click();
  const firstName = page.getByLabel('First Name');
  await expect(firstName).toBeFocused();
  await firstName.fill('Ira');
  // The apostrophe and the accent check that the form accepts more than plain letters.
  await page.getByLabel('Last Name').fill("O'Néill");
  await page.getByLabel('Email input').fill(`${ira}@quorvel.example`);
  await page.getByLabel('Password input').fill(PASSWORD);
  // Without `exact`, a label that merely contains the word would match too.
  await page.getByLabel('Address', { exact: true }).fill('27 Quarry Road #4');
  await page.getByLabel('City').fill('Boone');
  // Enter leaves the city and brings up the choice of the state.
  await page.keyboard.press('Enter');
  await page.getByText('North Carolina').click();
  // A sheet that closes moves the focus.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByLabel('Zip Code').fill('28607');
  await page.getByRole('button', { name: 'Sign Up' }).click();
  await expect(page.getByText('A verification email was sent')).toBeVisible();

  // The mail opens in a second tab of the same context, so the first one stays where the sign-up
  // left it.
  await followMail(await context.newPage(), ira);
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Sign In' }).click();
  await signIn(page, ira);
  await expect(page.getByText('Ira')).toBeVisible();
  await page.getByText('Shipping Addresses').click();
  await expect(page.getByText('27 Quarry Road #4')).toBeVisible();
});

test('a customer who has to choose a new password gets the link by email', async ({
  page,
  consoleErrors,
}) => {
  const reese = 'reese.renfro';
  await skipOnboarding(page);
  await page.goto('/login');
  // The wait starts before the sign-in, because a request that is already sent would be missed.
  // Its response is awaited because `followMail` leaves the page, which would cancel a request
  // under way.
  const sent = page.waitForRequest('**/marketing/events');
  await signIn(page, reese);
  await (await sent).response();
  await followMail(page, reese);
  await page.getByLabel('New password').fill('Switchback8!');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.goto('/login');
  await signIn(page, reese, 'Switchback8!');
  // The link belongs to the login page, so its absence shows that the page was left.
  await expect(page.getByText('Forgot Password?')).toHaveCount(0);
  consoleErrors.length = 0;
});

test('a customer who forgot the password chooses a new one', async ({ page }) => {
  const nora = 'nora.newell';
  await skipOnboarding(page);
  await page.goto('/login');
  const opened = page.waitForEvent('popup');
  await page.getByText('Forgot Password?').click();
  const site = await opened;
  await site.getByLabel('E-mail').fill(`${nora}@quorvel.example`);
  await site.getByRole('button', { name: 'Send' }).click();
  // The mail opens in the popup. The app's page stays at the login and signs in below without
  // loading again.
  await followMail(site, nora);
  await site.getByLabel('New password').fill('Switchback8!');
  await site.getByRole('button', { name: 'Save' }).click();
  await expect(site.getByText('You can sign in with your new password now.')).toBeVisible();

  await signIn(page, nora, 'Switchback8!');
  await expect(page.getByText('Forgot Password?')).toHaveCount(0);
});
