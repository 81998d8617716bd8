/*
 * Follows a shopper from the categories through filters and sorting to the end of a long list,
 * then into a product and back. The test listens to the search responses and collects their hits
 * in `found`, which tells it what the list should show: how many products, in which order, and
 * which card comes last.
 */
import { expect, skipOnboarding, test } from './app';

interface Hit {
  title: string;
  brand: string;
  pricing: { groups: { default: { minSale: number } } };
}

const BRANDS = ['Tarnfell', 'Oakhollow', 'Emberkettle'];

test('a shopper filters a category, scrolls to the end, and returns to the same place from a product', async ({
  page,
}) => {
  await skipOnboarding(page);
  // The list must render more rows even if the browser is never idle while it scrolls.
  await page.addInitScript(() => {
    window.requestIdleCallback = () => 0;
  });
  const found: Hit[] = [];
  // The comma after the title keeps it from matching a longer title that starts with the same
  // words.
  const cardOf = (hit?: Hit) => page.getByRole('button', { name: `${hit?.title}, ` });
  page.on('response', async (response) => {
    if (!response.url().includes('/queries')) return;
    const [products] = (await response.json()).results;
    // A new filter or sorting starts again at page 0, so the hits of the previous search are
    // dropped. Later pages are appended.
    if (products.page === 0) found.length = 0;
    found.push(...products.hits);
  });
  await page.goto('/');

  await page.getByRole('button', { name: 'Open categories' }).click();
  await page.getByRole('button', { name: 'Sports & Outdoors' }).click();
  await page.getByRole('button', { name: 'Camping & Hiking' }).click();
  await page.getByRole('button', { name: 'View All' }).last().click();
  await page.getByRole('button', { name: /^Filters/ }).click();
  await page.getByText('brand', { exact: true }).click();
  for (const name of BRANDS) await page.getByRole('checkbox', { name }).click();
  const results = page.getByRole('button', { name: /^See \d+ Results/ });
  await expect(results).toBeEnabled();
  // Removing all but the digits turns "See 48 Results" into 48.
  const total = Number((await results.textContent())?.replace(/\D/g, ''));
  await results.click();
  await page.getByRole('button', { name: 'Change Sorting' }).click();
  await page.getByRole('button', { name: 'Price: Low to High' }).click();

  await page.mouse.move(200, 600);
  // The whole block is repeated until it passes, so each failed attempt scrolls further. The short
  // timeout below keeps an attempt from waiting long for a card that needs more scrolling.
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    expect(found).toHaveLength(total);
    await expect(cardOf(found.at(-1))).toBeInViewport({ timeout: 300 });
  }).toPass();
  const prices = found.map(({ pricing }) => pricing.groups.default.minSale);
  expect(total).toBeGreaterThan(24);
  // `sort` changes its array, so it gets a copy. Otherwise the prices would be compared with
  // themselves.
  expect(prices).toEqual([...prices].sort((one, other) => one - other));
  expect(new Set(found.map(({ brand }) => brand))).toEqual(new Set(BRANDS));

  const card = cardOf(found.at(-1));
  await card.click();
  await expect(page.getByRole('heading', { name: found.at(-1)?.title })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(card).toBeInViewport();
});
