import type { Locator, Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/accounts';
import { cartOf, carts } from '../sandbox/cart/cart';
import { addProduct } from '../sandbox/cart/changes';
import { catalogue } from '../sandbox/catalogue/catalogue';
import type { Sandbox } from '../sandbox/server';
import { expect, skipOnboarding, test } from './app';

const CHAIR = 'Oakhollow Rocker Chair';

/** Opens the app of a guest with a chair in the cart. */
async function openWithCart(page: Page, { world }: Sandbox) {
  await page.goto('/');
  await expect.poll(() => carts(world).size).toBe(1);
  const [guest = ''] = carts(world).keys();
  addProduct(world, guest, { sku: catalogue(world).named(CHAIR).id, quantity: 1 });
  const cart = page.waitForResponse((answer) => answer.url().endsWith('/v5/cart'));
  await page.reload();
  await cart;
}

async function chooseAtGoogle(page: Page, name: string) {
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  await page.frameLocator('iframe[title="Google"]').getByText(name).click();
}

const account = (page: Page) => page.getByRole('tab', { name: 'Account' });

test('a new shopper signs in with Google, and keeps the cart', async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await openWithCart(page, sandbox);
  await account(page).click();
  await chooseAtGoogle(page, 'Zoë Núñez');
  await expect(page.getByText('Hi Zoë')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Cart' })).toContainText('1');
});

/** Where the shopper asks for the sign-in, from the first page on, and what stands there afterwards. */
const PLACES: [string, (page: Page) => Promise<void>, (page: Page) => Locator][] = [
  [
    'the first page of a new phone',
    async (page) => expect(page.getByText('Welcome to QUORVEL')).toBeVisible(),
    (page) => page.getByText('Search Products'),
  ],
  ['the account tab', async (page) => account(page).click(), (page) => page.getByText('Hi Casey')],
  [
    'the sign-in form over the account tab',
    async (page) => {
      await account(page).click();
      await page.getByRole('button', { name: 'Sign In' }).click();
      await expect(page.getByText('Welcome Back')).toBeVisible();
    },
    (page) => page.getByText('Hi Casey'),
  ],
];

for (const [place, goThere, whatFollows] of PLACES) {
  test(`from ${place}, Google is joined to an older account`, async ({
    page,
    sandbox,
    consoleErrors,
  }) => {
    if (!place.includes('first')) await skipOnboarding(page);
    await openWithCart(page, sandbox);
    await goThere(page);
    await chooseAtGoogle(page, 'Casey Cardwell');

    await expect(page.getByRole('heading', { name: 'Duplicate Account' })).toBeVisible();
    const email = page.getByRole('textbox', { name: 'Email input' });
    await expect(email).toHaveValue('casey.cardwell@quorvel.example');
    // Only the password is missing, so the keyboard is there for it.
    await expect(page.getByLabel('Password input').last()).toBeFocused();
    await page.keyboard.type(PASSWORD);
    await page.getByRole('button', { name: 'Merge Accounts' }).click();
    await expect(whatFollows(page)).toBeVisible();
    await expect(page.getByText('Duplicate Account')).toBeHidden();
    await expect(page.getByText('Welcome Back')).toBeHidden();
    await expect
      .poll(() => cartOf(sandbox.world, 'casey.cardwell').items.map(({ name }) => name))
      .toContain(CHAIR);
    // The request to merge.
    expect(consoleErrors.splice(0).join()).toContain('409');
  });
}
