import type { Page } from '@playwright/test';
import { comeBackAs, expect, skipOnboarding, test } from './app';
import { openRoute } from './openRoute';

const openForCard = (page: Page, screen: string, cardId: string) =>
  openRoute(page, 'Main', {
    screen: 'Home',
    params: { screen: 'Wallet Tab', params: { screen, initial: false, params: { cardId } } },
  });

const seen = (page: Page) => ({
  button: (name: string | RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true }).last(),
  text: (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }),
});

test.beforeEach(async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs('casey.cardwell', page, sandbox);
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Wallet' })).toBeVisible();
});

test('each card opens its own statement of the same day, and fetches it once', async ({ page }) => {
  const { button } = seen(page);
  const fetched: string[] = [];
  page.on('request', (request) => {
    if (/\/statements\/./.test(request.url())) fetched.push(request.url());
  });
  async function openNewest() {
    const coming = page.waitForEvent('popup');
    await button(/ 05, /).first().click();
    const url = (await coming).url();
    return page.evaluate(async (file) => (await fetch(file)).text(), url);
  }
  for (const digits of ['3307', '8852']) {
    await openForCard(page, 'Wallet Statements List', `card-${digits}`);
    await button('Try Again').click();
    expect(await openNewest()).toContain(`Card ending in ${digits}`);
    expect(await openNewest()).toContain(`Card ending in ${digits}`);
  }
  expect(fetched).toHaveLength(2);
});

test('two years of purchases are searched to their end', async ({ page }) => {
  const { button, text } = seen(page);
  await openForCard(page, 'Wallet Transactions List', 'card-3307');
  await button('Search Transactions').click();
  const field = page.getByRole('searchbox', { name: 'Search Transactions' });
  await expect(field).toBeFocused();
  await field.fill('thank you');
  await expect(text('PAYMENT - THANK YOU').first()).toBeVisible();
  await expect(text('NIGHTFERRY BOOKS')).toHaveCount(0);

  await field.fill('zebra');
  await expect(text('No Transactions Found')).toBeVisible();
  await button('Clear search').click();
  await text('NIGHTFERRY BOOKS').first().click();
  await expect(text('Merchant Name')).toBeVisible();
});
