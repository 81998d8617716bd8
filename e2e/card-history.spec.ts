/*
 * Checks the statements and transactions of a customer's cards. Before each test, the customer is
 * signed in and taken to the wallet. The first test replaces `window.open` to read the statements
 * that the app opens, and counts the requests for them. The second searches the transactions and
 * scrolls through them.
 */
import type { Page } from '@playwright/test';
import { comeBackAs, expect, skipOnboarding, test } from './app';

/**
 * Several visible buttons can match, and a click needs exactly one, so the last in the document is
 * taken.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();
const text = (page: Page, words: string) =>
  page.getByText(words, { exact: true }).filter({ visible: true });

test.beforeEach(async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs('casey.cardwell', page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await button(page, 'No Thanks').click();
});

test('each of two cards opens its own statement of the same date, and downloads it once', async ({
  page,
}) => {
  const fetched: string[] = [];
  page.on('request', (request) => {
    // The dot requires something after the slash, so a request for "/statements" or "/statements/"
    // alone isn't counted.
    if (/\/statements\/./.test(request.url())) fetched.push(request.url());
  });
  // The URL of a window that shows a PDF differs between browsers, so the test notes it here.
  const opened = await page.evaluateHandle(() => {
    const files: string[] = [];
    window.open = (file) => {
      files.push(String(file));
      return null;
    };
    // The handle refers to the array inside the page, so later calls to `evaluate` see the files
    // added since.
    return files;
  });
  async function openNewest() {
    await button(page, / 05, /).first().click();
    await expect.poll(() => opened.evaluate((files) => files.length)).toBe(1);
    // `pop` empties the array again, so that the next call can wait for a length of 1. The file is
    // fetched inside the page, because a URL such as a `blob:` one can't be read from the test's
    // own process.
    return opened.evaluate(async (files) => (await fetch(files.pop() ?? '')).text());
  }
  async function readTwice(digits: string) {
    await button(page, `quorvel® visa® •••• ${digits}`).click();
    await button(page, 'View Statements').click();
    expect(await openNewest()).toContain(`Card ending in ${digits}`);
    expect(await openNewest()).toContain(`Card ending in ${digits}`);
  }
  await readTwice('3307');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await button(page, 'toggle between visas').click();
  await button(page, '•••• 8852').click();
  await readTwice('8852');
  // Two cards with two readings each make four openings, but only two downloads. The second
  // reading of a statement must therefore do without a request.
  expect(fetched).toHaveLength(2);
});

test('a customer searches two years of transactions, and scrolls to the oldest', async ({
  page,
}) => {
  await button(page, /3307/).click();
  await button(page, 'Search Transactions').click();
  const field = page.getByRole('searchbox', { name: 'Search Transactions' });
  await expect(field).toBeFocused();
  await field.fill('thank you');
  // Waiting for a match first ensures that the list has loaded. An empty page would also pass the
  // next check.
  await expect(text(page, 'PAYMENT - THANK YOU').first()).toBeVisible();
  await expect(text(page, 'NIGHTFERRY BOOKS')).toHaveCount(0);

  await field.fill('zebra');
  await expect(text(page, 'No Transactions Found')).toBeVisible();
  await button(page, 'Clear search').click();

  // One fling reaches the oldest transaction, and one tap returns to the newest.
  await text(page, 'NIGHTFERRY BOOKS').first().hover();
  await page.mouse.wheel(0, 1_000_000);
  await expect(button(page, /^QUORVEL #007/)).toBeInViewport();
  await expect(text(page, 'Privacy Notice')).toBeInViewport();
  await button(page, 'scroll to top').click();
  await expect(text(page, 'Transaction History')).toBeInViewport();
  await text(page, 'NIGHTFERRY BOOKS').first().click();
  await expect(text(page, 'Merchant Name')).toBeVisible();
});
