import { catalogue } from '../sandbox/catalogue/catalogue';
import { startSandbox } from '../sandbox/server';
import { WEB_APP } from '../scripts/build';
import { expect, skipOnboarding, test } from './app';

interface Hit {
  title: string;
  brand: string;
  pricing: { groups: { default: { minSale: number } } };
}

test('a shopper narrows a category, scrolls to its end, and comes back to the same place', async ({
  page,
}) => {
  const sandbox = await startSandbox({ appDir: WEB_APP, editions: 6 });
  const found: Hit[] = [];
  page.on('response', async (response) => {
    if (!response.url().includes('/queries')) return;
    const [products] = (await response.json()).results;
    if (products.page === 0) found.length = 0;
    found.push(...products.hits);
  });
  await skipOnboarding(page);
  await page.goto(sandbox.origin);

  await page.getByRole('button', { name: 'Open categories' }).click();
  await page.getByRole('button', { name: 'Clothing' }).last().click();
  await page.getByRole('button', { name: 'View All' }).click();
  await page.getByRole('button', { name: /^Filters/ }).click();
  await page.getByText('brand', { exact: true }).click();
  await page.getByRole('checkbox', { name: 'Wendmark' }).click();
  await page.getByRole('checkbox', { name: 'Frostmere' }).click();
  await page.getByText('price', { exact: true }).click();
  await page.getByRole('checkbox', { name: '$50 - $100' }).click();
  const results = page.getByRole('button', { name: /^See \d+ Results/ });
  await expect(results).toBeEnabled();
  const total = Number((await results.textContent())?.replace(/\D/g, ''));
  await results.click();
  await page.getByRole('button', { name: 'Change Sorting' }).click();
  await page.getByRole('button', { name: 'Price: Low to High' }).click();

  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    expect(found).toHaveLength(total);
    const last = page.getByRole('button', { name: found.at(-1)?.title, exact: true });
    await expect(last).toBeInViewport({ timeout: 300 });
  }).toPass();
  const prices = found.map(({ pricing }) => pricing.groups.default.minSale);
  expect(total).toBeGreaterThan(24);
  expect(prices).toEqual([...prices].sort((one, other) => one - other));
  expect(prices[0]).toBeGreaterThanOrEqual(50);
  expect(prices.at(-1)).toBeLessThanOrEqual(100);
  expect(new Set(found.map(({ brand }) => brand))).toEqual(new Set(['Wendmark', 'Frostmere']));

  const title = found.at(-1)?.title;
  const card = page.getByRole('button', { name: title, exact: true });
  await card.click();
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(card).toBeInViewport();
  await sandbox.close();
});

test('a shopper finds products by typing, by an earlier search and by a barcode', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByText('Search Products').click();
  await page.getByRole('searchbox').pressSequentially('kayak', { delay: 30 });
  await page.getByText('See All Results').click();
  const kayaks = page.getByRole('button', { name: /kayak/i });
  await expect(page.getByText("Results for 'kayak'")).toBeVisible();
  await expect(kayaks.first()).toBeInViewport();

  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Clear search' }).click();
  await page.getByText('kayak', { exact: true }).click();
  await expect(page.getByText("Results for 'kayak'")).toBeVisible();

  await page.goto('/');
  const [product] = catalogue(sandbox.world).products;
  await page.getByRole('button', { name: 'Scan a barcode' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByLabel('Code in front of the camera').fill(String(product?.variants[0]?.upc));
  await page.getByRole('button', { name: 'Scan', exact: true }).click();
  await expect(page.getByRole('heading', { name: product?.title })).toBeVisible();
});
