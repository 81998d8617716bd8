import { expect, skipOnboarding, test } from './app';

interface Hit {
  title: string;
  brand: string;
  pricing: { groups: { default: { minSale: number } } };
}

test.use({ editions: 6 });
test.beforeEach(({ page }) => skipOnboarding(page));

test('a shopper narrows a category, scrolls to its end, and comes back to the same place', async ({
  page,
}) => {
  const found: Hit[] = [];
  page.on('response', async (response) => {
    if (!response.url().includes('/queries')) return;
    const [products] = (await response.json()).results;
    if (products.page === 0) found.length = 0;
    found.push(...products.hits);
  });
  await page.goto('/');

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
});

test('a long list shows products all the while that a shopper scrolls through it', async ({
  page,
}) => {
  let loaded = 0;
  page.on('response', (response) => {
    if (response.url().includes('/queries')) loaded += 24;
  });
  await page.goto('/plp/category=all');
  await page.getByRole('button').filter({ hasText: '$' }).first().waitFor();
  const frames = await page.evaluateHandle(() => {
    const counts = { all: 0, blank: 0 };
    const isBlank = (y: number) => !document.elementFromPoint(100, y)?.closest('[role="button"]');
    const look = () => {
      counts.all += 1;
      // One of the two may lie between rows.
      if (isBlank(500) && isBlank(560)) counts.blank += 1;
      requestAnimationFrame(look);
    };
    look();
    return counts;
  });
  await page.mouse.move(200, 600);
  while (loaded < 500) await page.mouse.wheel(0, 400);
  const { all, blank } = await frames.jsonValue();
  expect(blank / all).toBeLessThan(0.01);
});
