import type { Page } from '@playwright/test';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { expect, skipOnboarding, test } from './app';

const SEARCHES = '/algolia/*';
const SEARCH = /\/queries/;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const checkbox = (page: Page, name: string) => page.getByRole('checkbox', { name });
const field = (page: Page) => page.getByRole('searchbox');

test.beforeEach(({ page }) => skipOnboarding(page));

async function openSearch(page: Page) {
  await page.goto('/');
  await button(page, 'Search Products').click();
}

test('a shopper finds products by typing, with a recent search and by scanning a barcode', async ({
  page,
  sandbox,
}) => {
  await openSearch(page);
  await field(page).pressSequentially('kayak');
  await page.getByText('See All Results').click();
  await expect(heading(page, "Results for 'kayak'")).toBeVisible();
  await expect(button(page, /kayak/i).first()).toBeInViewport();

  await page.keyboard.press('Escape');
  await button(page, 'Clear search').click();
  await page.getByText('kayak', { exact: true }).click();
  await expect(heading(page, "Results for 'kayak'")).toBeVisible();

  await page.goto('/');
  const [product] = catalogue(sandbox.world).products;
  await button(page, 'Scan a barcode').click();
  await button(page, 'Continue').click();
  await page.getByLabel('Code in front of the camera').fill(String(product?.variants[0]?.upc));
  await page.getByRole('button', { name: 'Scan', exact: true }).click();
  await expect(heading(page, String(product?.title))).toBeVisible();
});

test('a tap beside the suggested terms doesn’t open the list', async ({ page }) => {
  await openSearch(page);
  await field(page).fill('running shoes');
  const link = await page.getByText('See All Results').boundingBox();
  const term = await button(page, 'stridemoor running shoes').boundingBox();
  if (!link || !term) throw new Error('The results aren’t shown');
  await page.touchscreen.tap(link.x + link.width / 2, term.y + term.height / 2);
  await button(page, 'Back').click();
  await expect(button(page, 'Search Products')).toBeVisible();
});

test('the results match the text in the field, even if responses arrive out of order', async ({
  page,
  sandbox,
}) => {
  await openSearch(page);
  sandbox.trouble({ path: SEARCHES, overtaken: true });
  const asked = page.waitForRequest(SEARCH);
  await field(page).fill('tent');
  const overtaken = await asked;
  await field(page).fill('kayak');
  await (await overtaken.response())?.finished();
  await expect(button(page, /kayak/i).first()).toBeVisible();
  await expect(field(page)).toHaveValue('kayak');
  await expect(button(page, /tent, /i)).toHaveCount(0);
  await page.getByText('See All Results').click();
  await expect(heading(page, "Results for 'kayak'")).toBeVisible();
});

test('a search without a connection shows an error, and can be retried', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await openSearch(page);
  sandbox.trouble({ path: SEARCHES, drop: 'request', times: 1000 });
  await field(page).fill('tent');
  await expect(page.getByText('Please check your connection')).toBeVisible();
  sandbox.clearTrouble();
  await button(page, 'Try Again').click();
  await expect(button(page, /tent, /i).first()).toBeVisible();
  consoleErrors.length = 0;
});

test('all chosen filters apply, even if one response is late and another request fails', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await page.goto('/plp/category=camping-hiking');
  await button(page, 'Filters (0)').click();
  await button(page, 'brand').click();
  sandbox.trouble({ path: SEARCHES, overtaken: true });
  await checkbox(page, 'Tarnfell').click();
  await checkbox(page, 'Oakhollow').click();
  await expect(button(page, /^See \d+ Results/)).toBeEnabled();

  sandbox.trouble({ path: SEARCHES, status: 500 });
  await button(page, 'price').click();
  await checkbox(page, '$50 - $100').click();
  await expect(button(page, 'Try Again').last()).toBeVisible();
  await page.getByText('On Sale', { exact: true }).click();
  await button(page, /^See \d+ Results/).click();

  await expect(button(page, 'Filters (4)')).toBeVisible();
  const cards = page.getByRole('button').filter({ hasText: '$' });
  await expect(cards).toHaveText([/Tarnfell.*\$99\.97/, /Oakhollow.*\$71\.97/]);
  consoleErrors.length = 0;
});

test('a list returns to its top when a filter is removed', async ({ page }) => {
  await page.goto('/plp/category=footwear');
  const product = page.getByRole('button').filter({ hasText: '$' }).first();
  await product.click({ trial: true });
  const place = await product.boundingBox();
  await page.touchscreen.tap(3, 600);
  const filter = button(page, 'Running Shoes').first();
  await filter.click();
  await expect(button(page, 'Filters (1)')).toBeVisible();
  await filter.click();
  await expect(button(page, 'Filters (0)')).toBeVisible();
  await expect.poll(() => product.boundingBox()).toEqual(place);
});

test('a shopper who denied access to the camera is told how to allow it, and can still type', async ({
  page,
  context,
}) => {
  await context.grantPermissions([]);
  await openSearch(page);
  await button(page, 'Scan a barcode').click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Camera Not Enabled');
  await alert.getByRole('button', { name: 'Cancel' }).click();
  await expect(field(page)).toBeEditable();
});

test('loads the next products again only when the shopper asks for it', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const requests: string[] = [];
  page.on('request', (request) => requests.push(request.postData() ?? ''));
  await page.goto('/');
  await button(page, 'Open categories').click();
  await button(page, 'Sports & Outdoors').click();
  await button(page, 'Camping & Hiking').click();
  await button(page, 'View All').last().click();
  const products = button(page, /, \$\d/);
  await expect(products.last()).toBeVisible();

  sandbox.trouble({ path: SEARCHES, status: 500 });
  const tryAgain = button(page, 'Try Again');
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(tryAgain).toBeVisible({ timeout: 300 });
  }).toPass();
  const before = await products.count();
  await tryAgain.click();
  await expect.poll(() => products.count()).toBeGreaterThan(before);
  expect(requests.filter((body) => body.includes('"page":1'))).toHaveLength(2);
  // From the failed request.
  consoleErrors.length = 0;
});
