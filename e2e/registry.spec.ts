import type { Page } from '@playwright/test';
import { catalogue } from '../sandbox/catalogue/catalogue';
import type { Sandbox } from '../sandbox/server';
import { fillReadyCart } from '../src/testing/readyCart';
import { comeBackAs, expect, skipOnboarding, test } from './app';
import { button, openCheckout, pay, preview } from './buying';

const COUPLE = 'casey.cardwell';
const AUNT = 'nora.newell';
const CHAIR = 'Oakhollow Rocker Chair';

async function arrive(shopper: string, page: Page, sandbox: Sandbox, path: string) {
  await skipOnboarding(page);
  await comeBackAs(shopper, page, sandbox);
  await page.goto(path);
}

async function createRegistry(page: Page) {
  await page.getByText('Create Registry', { exact: true }).click();
  await button(page, 'Event Date').click();
  await button(page, 'Next month').click();
  await button(page, /, \w+ 14, \d{4}$/).click();
  await button(page, 'Confirm Date').click();
  await button(page, /^Next$/).click();
  await page.getByRole('radio', { name: /^418 Larkspur Lane/ }).click();
  await button(page, 'Continue').click();
  await page.getByPlaceholder('Registry Name').fill('Casey and Kim');
  await page.getByPlaceholder('our-big-day').fill('casey-and-kim');
  const introduction = page.getByText(/^When you create a registry/);
  await button(page, 'View More').last().click({ trial: true });
  const place = await introduction.boundingBox();
  await button(page, 'View More').last().click();
  await expect(page.getByText(/^With a public registry/)).toBeInViewport();
  await expect.poll(() => introduction.boundingBox()).toEqual(place);
  await button(page, /^Create$/).click();
  await expect(page.getByRole('heading', { name: 'My Registries' })).toBeVisible();
}

/** On the page of the chair, adds it to the registry in one of its colors. */
async function wish(page: Page, color: string) {
  await button(page, `Select color ${color}`).click();
  await button(page, 'Add to Registry').click();
  await page.getByRole('radio', { name: /^Casey and Kim/ }).click();
  await button(page, 'Done').click();
  await expect(button(page, 'Added to Registry')).toBeVisible();
}

test('a couple creates a registry, an aunt buys from it, and the couple sees what was purchased', async ({
  browser,
  page,
  sandbox,
}) => {
  const chair = catalogue(sandbox.world).named(CHAIR);
  for (const { stock } of chair.variants) stock.online = 50;
  await arrive(COUPLE, page, sandbox, '/registry');
  await createRegistry(page);
  await page.goto(`/p/${chair.id}`);
  await wish(page, 'Crimson');
  await wish(page, 'Forest');

  fillReadyCart(sandbox.world, AUNT).items = [];
  const visit = await browser.newContext({ baseURL: sandbox.origin });
  const aunt = await visit.newPage();
  await arrive(AUNT, aunt, sandbox, '/registry');
  await button(aunt, 'Search Registries').click();
  await aunt.getByPlaceholder('First name').fill('Casey');
  await aunt.getByPlaceholder('Last name').fill('Cardwell');
  await aunt.keyboard.press('Enter');
  await aunt.getByText('Casey and Kim').click();
  await button(aunt, 'Add to Cart').first().click();
  await expect(aunt.getByText(/ added to cart$/)).toBeVisible();
  await aunt.getByText('Mark Purchased').last().click();
  await button(aunt, 'Mark as Purchased').click();
  await expect(aunt.getByText('0 needed')).toBeVisible();
  await openCheckout(aunt);
  await preview(aunt);
  await pay(aunt, 'New card ending in 1111');
  await expect(aunt.getByRole('heading', { name: 'Thank you for' })).toBeVisible();
  await visit.close();

  await page.goto('/registry');
  await page.getByText('Casey and Kim').click();
  await expect(page.getByText('1 / 1 purchased')).toHaveCount(2);
});
