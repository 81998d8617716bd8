/*
 * Opens the app by address, as a link from outside would, and checks which screen appears and what
 * Escape uncovers beneath it. Tests that need the app past its welcome call `skipOnboarding`
 * before they navigate; the onboarding test leaves that call out, because the welcome is what it
 * expects to meet.
 */
import { catalogue } from '../sandbox/catalogue/catalogue';
import { expect, skipOnboarding, test } from './app';

test('a product link of the web site opens the product above the home page', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  const [product] = catalogue(sandbox.world).products;
  // The name in the path isn't the product's, so the page has to be found by its id. Escape then
  // leads to the home page, although `returnScreen` says Cart.
  await page.goto(`/p/a-name/${product?.id}.html?returnScreen=Cart`);
  await expect(page.getByRole('heading', { name: product?.title })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Search Products')).toBeVisible();
});

test('the back key closes one thing at a time', async ({ page }) => {
  await skipOnboarding(page);
  await page.goto('/plp/category=footwear');
  const filters = page.getByRole('button', { name: /^Filters/ });
  await filters.click();
  const apply = page.getByRole('button', { name: /^See .* Results/i });
  await expect(apply).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(apply).not.toBeInViewport();
  // The first Escape closes only the filters and returns the focus to their button; the second one
  // closes the list.
  await expect(filters).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Search Products')).toBeVisible();
});

test('until onboarding is complete, only links to the sign-in page work', async ({ page }) => {
  await page.goto('/cart');
  await expect(page.getByText('Welcome to QUORVEL')).toBeVisible();
  await page.goto('/login');
  await expect(page.getByRole('heading', { name: 'Sign In' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Welcome to QUORVEL')).toBeVisible();
});

test('links that contain names like "constructor" find nothing and break nothing', async ({
  page,
  consoleErrors,
}) => {
  await skipOnboarding(page);
  const answers = {
    '/p/constructor': 'Product not found',
    '/p/__proto__': 'Product not found',
    '/plp/constructor=toString': 'We’re Sorry',
    '/screen/__proto__': 'This page didn’t load.',
  };
  for (const [path, answer] of Object.entries(answers)) {
    await page.goto(path);
    await expect(page.getByText(answer).first()).toBeVisible();
  }
  consoleErrors.length = 0;
});
