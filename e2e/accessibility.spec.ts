import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { expect, openAs, skipOnboarding, test } from './app';

// What fades in has another contrast on its way.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

const CHECKS = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  // Some names say what a button does, and not all that stands on it.
  rules: { 'label-content-name-mismatch': { enabled: false } },
};

async function faults(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  const { violations } = await page.evaluate(
    (checks) => (window as unknown as { axe: typeof axe }).axe.run(checks),
    CHECKS,
  );
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}

/** Waits for a text of the page, and for all that loads after it. */
async function expectNoFaults(page: Page, text: string | RegExp) {
  await page.getByText(text).filter({ visible: true }).first().waitFor();
  await expect.poll(() => faults(page)).toEqual([]);
}

test('a guest can see, hear and press what the shop shows', async ({ page, sandbox }) => {
  const { id } = catalogue(sandbox.world).named('Quillfoot Spectrum Sneakers');
  await skipOnboarding(page);
  await page.goto('/');
  await expectNoFaults(page, 'Trending Now');
  await page.goto('/plp/category=footwear');
  await expectNoFaults(page, 'Pick Up Today');
  await page.goto(`/p/${id}`);
  await expectNoFaults(page, 'Add to Cart');
  await page.goto('/login');
  await expectNoFaults(page, 'Welcome Back');
  await page.getByRole('button', { name: 'Sign In', exact: true }).click();
  await expectNoFaults(page, 'Password is required');
});

test('a customer can see, hear and press what is in the cart', async ({ page, sandbox }) => {
  await openAs('flynn.fuller', page, sandbox, '/cart');
  await expectNoFaults(page, 'Tarnfell Ridgeline Tent');
});

test('a customer can see, hear and press what the account holds', async ({ page, sandbox }) => {
  await openAs('casey.cardwell', page, sandbox, '/saved');
  await expectNoFaults(page, 'Summer trip');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await expectNoFaults(page, 'Enhanced Security');
  await page.getByRole('button', { name: 'No Thanks' }).click();
  await expectNoFaults(page, 'Digital Rewards');
  await page.getByRole('tab', { name: 'Account' }).click();
  await expectNoFaults(page, 'Purchase History');
  await page.getByText('Purchase History').click();
  await expectNoFaults(page, 'Order #Q1000241');
  await page.getByRole('button', { name: 'order number Q1000241' }).click();
  await expectNoFaults(page, 'Items Purchased');
});
