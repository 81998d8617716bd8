import { catalogue } from '../sandbox/catalogue/catalogue';
import { expect, skipOnboarding, test } from './app';

test('a suggested product opens above the first one, which is unchanged when the shopper returns', async ({
  page,
  sandbox,
}) => {
  const { id, title } = catalogue(sandbox.world).named('Frostmere Cornice Jacket');
  await skipOnboarding(page);
  await page.goto(`/p/${id}`);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const backUp = button('Scroll to top');
  await button('Select color Ocean').click();
  await button('M').click();
  await expect(backUp).toBeHidden();

  const suggestions = page.getByText('You May Also Like');
  await suggestions.scrollIntoViewIfNeeded();
  await expect(backUp).toBeVisible();
  const place = await suggestions.boundingBox();
  const other = page.getByRole('button', { name: /^Wendmark .* Jacket/ }).last();
  const otherTitle = (await other.getAttribute('aria-label'))?.split(', $')[0] ?? 'unnamed';
  // The shopper presses the product before the page has reported the end of its scroll.
  await other.evaluate((card) => {
    const pageOf = (view: Element): Element =>
      getComputedStyle(view).overflowY === 'auto' ? view : pageOf(view.parentElement as Element);
    const firstPage = pageOf(card);
    firstPage.scrollBy(0, 1);
    requestAnimationFrame(() => {
      firstPage.scrollBy(0, -1);
      (card as HTMLElement).click();
    });
  });
  await expect(page.getByRole('heading', { name: otherTitle })).toBeInViewport();
  await expect(page.getByText('Select Size:').last()).toHaveText('Select Size:');

  await page.keyboard.press('Escape');
  await expect(suggestions).toBeInViewport();
  await expect.poll(() => suggestions.boundingBox()).toEqual(place);
  await backUp.click();
  await expect(page.getByRole('heading', { name: title })).toBeInViewport();
  await expect(backUp).toBeHidden();
  await expect(page.getByText('Select Color: Ocean')).toBeVisible();
  await expect(page.getByText('Select Size: M')).toBeVisible();
});

test('a product that is opened again shows the same picture', async ({ page }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const picture = (name: string) =>
    page.getByRole('img', { name: 'zoomed in product image' }).locator(`[src*="${name}"]`);
  await skipOnboarding(page);
  await page.goto('/');
  await button('Search Products').click();
  await page.getByRole('searchbox').fill('harbor jacket');
  await page.getByText('See All Results').click();
  await button(/Harbor Jacket/)
    .locator('[src*="Black-Crimson-front"]')
    .click();
  await picture('Black-Crimson-detail').scrollIntoViewIfNeeded();
  await picture('Black-Crimson-outdoors').scrollIntoViewIfNeeded();
  await button(/Squall Jacket/)
    .first()
    .click();
  await button(/Harbor Jacket/)
    .last()
    .click();
  await expect(picture('Black-Crimson-outdoors')).toBeInViewport({ ratio: 0.9 });
});
