import { expect, skipOnboarding, test } from './app';

test('the Tab key reaches the open menu, and nothing behind it', async ({ page }) => {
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

test('a list that was left while it scrolled still shows its products on return', async ({
  page,
}) => {
  await skipOnboarding(page);
  await page.goto('/plp/category=All');
  const cards = page.getByRole('button').filter({ hasText: '$' });
  await expect(cards.first()).toBeInViewport();
  // The list is still moving, so only the click event says which product was hit, if any.
  const clicked = await page.evaluateHandle(() => {
    const names: string[] = [];
    const note = ({ target }: MouseEvent) => {
      const name = (target as Element).closest('[role="button"]')?.getAttribute('aria-label');
      if (name) names.push(name);
    };
    document.addEventListener('click', note, { capture: true });
    return names;
  });
  await page.mouse.move(200, 600);
  for (let pull = 0; pull < 5; pull += 1) await page.mouse.wheel(0, 2500);
  await expect(cards.first()).not.toBeInViewport();
  let name = '';
  await expect(async () => {
    await page.mouse.wheel(0, 2);
    await page.mouse.click(110, 500);
    [name = ''] = await clicked.jsonValue();
    expect(name).not.toBe('');
  }).toPass();
  const card = page.getByRole('button', { name, exact: true });
  await expect(card).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(card).toBeInViewport();
});
