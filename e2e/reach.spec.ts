import { expect, skipOnboarding, test } from './app';

test('the tab key reaches what is shown, and nothing behind it', async ({ page }) => {
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await page.getByRole('tab', { name: 'Discover' }).click();
  await page.getByRole('button', { name: 'Open categories' }).click();
  await expect(page.getByRole('button', { name: 'Clothing' }).last()).toBeInViewport();
  const reached = new Set<string>();
  for (let press = 0; press < 30; press += 1) {
    await page.keyboard.press('Tab');
    const name = await page.evaluate(() => {
      const { activeElement } = document;
      const isBehind = activeElement?.closest('[aria-hidden=true]');
      return `${isBehind ? 'behind: ' : ''}${activeElement?.textContent}`;
    });
    reached.add(name);
  }
  expect([...reached].filter((name) => name.startsWith('behind'))).toEqual([]);
  expect([...reached]).toEqual(expect.arrayContaining(['Clothing', 'Account']));
});

test('a list left while it scrolls still shows its products to who comes back', async ({
  page,
}) => {
  await skipOnboarding(page);
  await page.goto('/plp/category=All');
  const cardInView = () =>
    page.getByRole('button').evaluateAll((buttons) => {
      const card = buttons.find((button) => {
        const { top, height } = button.getBoundingClientRect();
        return height > 200 && top > 250 && top < 700;
      });
      return card?.getAttribute('aria-label') ?? '';
    });
  let title = '';
  /** A scroll has arrived when another card stands there. */
  const anotherCard = () =>
    expect(async () => {
      const next = await cardInView();
      expect(['', title]).not.toContain(next);
      title = next;
    }).toPass();

  await anotherCard();
  await page.mouse.move(200, 600);
  for (let pull = 0; pull < 5; pull += 1) {
    await page.mouse.wheel(0, 2500);
    await anotherCard();
  }
  const card = page.getByRole('button', { name: title, exact: true });
  const place = await card.boundingBox();
  await page.mouse.wheel(0, 2);
  await page.mouse.click(Number(place?.x) + 50, Number(place?.y) + 150);
  await expect(card).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(card).toBeInViewport();
});
