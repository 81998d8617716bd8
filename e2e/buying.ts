import type { Page } from '@playwright/test';
import { carts } from '../sandbox/cart/cart';
import { addProduct } from '../sandbox/cart/changes';
import { catalogue } from '../sandbox/catalogue/catalogue';
import type { Sandbox } from '../sandbox/server';
import { comeBackAs, expect, skipOnboarding } from './app';

const CHAIR = 'Oakhollow Rocker Chair';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
export const sheet = (page: Page) => page.getByRole('dialog', { name: 'Payment' });

/** Adds a chair to the shopper's cart: for pickup if a store is given, otherwise for shipping. */
export function addChair({ world }: Sandbox, shopper: string, pickUpFromStoreId?: string) {
  const { id: sku, variants } = catalogue(world).named(CHAIR);
  for (const { stock } of variants) Object.assign(stock, { [pickUpFromStoreId ?? 'online']: 50 });
  addProduct(world, shopper, { sku, quantity: 1, pickUpFromStoreId });
}

/** Opens the app as a guest with a chair in the cart, and returns the guest's id. */
export async function openAsGuestWithChair(page: Page, sandbox: Sandbox): Promise<string> {
  await skipOnboarding(page);
  await page.goto('/');
  await expect.poll(() => carts(sandbox.world).size).toBe(1);
  const [guest = ''] = carts(sandbox.world).keys();
  addChair(sandbox, guest);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Cart' })).toContainText('1');
  return guest;
}

export async function openCheckout(page: Page) {
  await page.getByRole('tab', { name: 'Cart' }).click();
  await button(page, 'Checkout').click();
}

/** Opens the app as a customer whose cart is already filled, and goes to checkout. */
export async function checkOutAs(shopper: string, page: Page, sandbox: Sandbox) {
  await skipOnboarding(page);
  await comeBackAs(shopper, page, sandbox);
  await page.goto('/');
  await openCheckout(page);
}

/** Opens the order preview and returns the total that it shows. */
export async function preview(page: Page): Promise<string> {
  await button(page, 'Preview Order').click();
  await expect(page.getByRole('heading', { name: 'Order Preview' })).toBeVisible();
  const row = page.getByText('Total', { exact: true }).locator('../..');
  await expect(row).toContainText('$');
  return (await row.innerText()).replace(/\s*Total\s*/, '');
}

export async function pay(page: Page, method: string) {
  await button(page, 'Choose Payment Method').click();
  await sheet(page).getByRole('radio', { name: method, exact: true }).click();
  await sheet(page)
    .getByRole('button', { name: /^Pay \$/ })
    .click();
}

/** Closes the sheet that opens after a product was added to the cart. */
export async function closeAddedToCart(page: Page) {
  await expect(page.getByText('Added to cart')).toBeVisible();
  // The sheet ignores Escape until it has the focus.
  await expect(button(page, /^Close$/)).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Added to cart')).toBeHidden();
}
