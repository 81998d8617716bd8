/*
 * Signs shoppers in with Google, whose list of accounts appears in an iframe. Each test starts as
 * a guest with a chair in the cart, and that chair has to move along into the account. A new
 * shopper is signed in at once. One who already has a password must enter it in `mergeAccounts`,
 * which starts from three different pages and has to lead back to the right one.
 */
import type { Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/accounts';
import { cartOf } from '../sandbox/cart/cart';
import { expect, test } from './app';
import { openAsGuestWithChair } from './buying';
import { phoneDifferences } from './phone-layout/bundle';

const openAccountTab = (page: Page) => page.getByRole('tab', { name: 'Account' }).click();

async function chooseAtGoogle(page: Page, name: string) {
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.frameLocator('iframe[title="Google"]').getByText(name).click();
}

test('a new shopper signs in with Google, and keeps the cart', async ({ page, sandbox }) => {
  await openAsGuestWithChair(page, sandbox);
  await openAccountTab(page);
  await chooseAtGoogle(page, 'Zoë Núñez');
  await expect(page.getByText('Hi Zoë')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Cart' })).toContainText('1');
});

test.describe('a customer who already has an account with a password merges the two', () => {
  // Runs after each of the three tests, which leaves them to check just the page where the shopper
  // ends up.
  test.afterEach(async ({ sandbox, consoleErrors }) => {
    const { world } = sandbox;
    // The page may move on before the sandbox has merged the carts, so the cart is polled.
    await expect.poll(() => cartOf(world, 'casey.cardwell').items).toHaveLength(1);
    // A 409 tells the app that there are two accounts to merge.
    expect(consoleErrors.splice(0).join()).toContain('409');
  });

  async function mergeAccounts(page: Page) {
    await chooseAtGoogle(page, 'Casey Cardwell');
    await expect(page.getByRole('heading', { name: 'Duplicate Account' })).toBeVisible();
    // The layout may still be settling when the heading appears, so it is compared again until no
    // differences are left.
    await expect.poll(() => phoneDifferences(page)).toEqual([]);
    const email = page.getByRole('textbox', { name: 'Email input' });
    await expect(email).toHaveValue('casey.cardwell@quorvel.example');
    // Only the password is missing, so its field has the focus.
    await expect(page.getByLabel('Password input').last()).toBeFocused();
    // These keys go to whatever has the focus, so the check above has to come first.
    await page.keyboard.type(PASSWORD);
    await page.getByRole('button', { name: 'Merge Accounts' }).click();
  }

  test('on the welcome page, and enters the shop', async ({ page, sandbox }) => {
    await openAsGuestWithChair(page, sandbox);
    // Init scripts run on each load before the page's own scripts. After the reload, the app
    // therefore starts without the flag and shows the welcome page.
    await page.addInitScript(() => localStorage.removeItem('onboardingComplete'));
    await page.reload();
    await mergeAccounts(page);
    await expect(page.getByText('Search Products')).toBeVisible();
  });

  test('on the account tab, and returns to it', async ({ page, sandbox }) => {
    await openAsGuestWithChair(page, sandbox);
    await openAccountTab(page);
    await mergeAccounts(page);
    await expect(page.getByText('Hi Casey')).toBeVisible();
  });

  test('on the sign-in form, and returns to the page that opened it', async ({ page, sandbox }) => {
    await openAsGuestWithChair(page, sandbox);
    await openAccountTab(page);
    await page.getByRole('button', { name: 'Sign In' }).click();
    await expect(page.getByText('Welcome Back')).toBeVisible();
    await mergeAccounts(page);
    await expect(page.getByText('Hi Casey')).toBeVisible();
    await expect(page.getByText('Welcome Back')).toBeHidden();
  });
});
