/*
 * Runs axe-core against the app in a browser and expects no violations. Each test opens a page,
 * waits for a text that belongs to it, and leaves the rest to `expectAccessible`, which polls
 * `violationsOn` until the list is empty. The tests cover pages for guests, the cart, and a
 * signed-in customer's lists, wallet and purchases. Dialogs and error messages are checked in the
 * state that the preceding clicks leave behind, so the order of the steps matters.
 */
import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { expect, openAs, skipOnboarding, test } from './app';

// Text that is still fading in would fail the contrast check.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

const CHECKS = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  // Some labels say what a button does instead of repeating all of its text.
  rules: { 'label-content-name-mismatch': { enabled: false } },
};

async function violationsOn(page: Page): Promise<string[]> {
  // A full page load replaces `window`, so axe must be injected again after each `page.goto`.
  // Later polls on the same document find it and skip this.
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  const { violations } = await page.evaluate(
    (checks) => (window as unknown as { axe: typeof axe }).axe.run(checks),
    CHECKS,
  );
  // The list has one entry for each element, not for each rule: a rule that three elements break
  // gives three strings.
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}

/** Waits for a text on the page, then checks until the rest has loaded without violations. */
async function expectAccessible(page: Page, text: string | RegExp) {
  // `waitFor` rejects a locator with several matches, hence `first()`. Without the filter, the
  // first match could be a hidden element, and the wait would time out.
  await page.getByText(text).filter({ visible: true }).first().waitFor();
  await expect.poll(() => violationsOn(page)).toEqual([]);
}

test('the pages that guests see are accessible', async ({ page, sandbox }) => {
  const { id } = catalogue(sandbox.world).named('Quillfoot Spectrum Sneakers');
  await skipOnboarding(page);
  await page.goto('/');
  await expectAccessible(page, 'Trending Now');
  await page.goto('/plp/category=footwear');
  await expectAccessible(page, 'Pick Up Today');
  await page.goto(`/p/${id}`);
  await expectAccessible(page, 'Add to Cart');
  await page.goto('/login');
  await expectAccessible(page, 'Welcome Back');
  // Submitting the empty form brings up its error message, so that this state is checked too.
  await page.getByRole('button', { name: 'Sign In', exact: true }).click();
  await expectAccessible(page, 'Password is required');
});

test('the cart is accessible', async ({ page, sandbox }) => {
  await openAs('flynn.fuller', page, sandbox, '/cart');
  await expectAccessible(page, 'Tarnfell Ridgeline Tent');
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Your Cart');
  await expect(page.getByRole('heading', { level: 2, name: 'Summary' })).toBeVisible();
});

test('saved lists, the wallet and the purchase history are accessible in a wide window', async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openAs('casey.cardwell', page, sandbox, '/saved');
  await expectAccessible(page, 'Summer trip');
  await page.getByText('Summer trip').click();
  await page
    .getByRole('button', { name: /^SavedList Item options, Tarnfell/ })
    .first()
    .click();
  await expectAccessible(page, 'Share Item');
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await expectAccessible(page, 'Enhanced Security');
  // The offer of more security is checked first, then declined to get to the wallet itself.
  await page.getByRole('button', { name: 'No Thanks' }).click();
  await expectAccessible(page, 'Digital Rewards');
  await page.getByRole('tab', { name: 'Account' }).click();
  await expectAccessible(page, 'Purchase History');
  await page.getByText('Purchase History').click();
  await expectAccessible(page, 'Order #Q1000241');
  await page.getByRole('button', { name: 'order number Q1000241' }).click();
  await expectAccessible(page, 'Items Purchased');
});
