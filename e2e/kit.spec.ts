/*
 * Drives the design system's demos in a browser and checks how their controls react to being
 * pressed, held, typed into and closed. Each test starts with `openDemo`, which goes through the
 * Account tab to the developer screen and, given a name, on into that demo. The tooltip test gives
 * none, because its button is on the developer screen itself.
 */
import type { Page } from '@playwright/test';
import { expect, skipOnboarding, test } from './app';

/** Opens the developer screen, or one of its demos of the design system. */
async function openDemo(page: Page, name?: string) {
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Open developer screen' }).click();
  if (name) await page.getByRole('button', { name }).click();
}

test('buttons can be pressed unless they are disabled or busy, and one has to be held', async ({
  page,
}) => {
  await openDemo(page, 'Buttons');
  for (const name of ['Primary', 'Secondary', 'Tertiary']) {
    const buttons = page.getByRole('button', { name, exact: true });
    // Positions count from 0, so the first, third and fifth button of a kind must be enabled and
    // the second and fourth disabled.
    for (const plain of [0, 2, 4]) await expect(buttons.nth(plain)).toBeEnabled();
    for (const disabledOrBusy of [1, 3]) await expect(buttons.nth(disabledOrBusy)).toBeDisabled();
  }

  await page.getByRole('button', { name: 'Hold to Redeem' }).hover();
  // A click would release at once. The mouse stays down until the dialog is there, so the hold has
  // to trigger it, not the release.
  await page.mouse.down();
  await page.getByRole('alertdialog', { name: 'redeemed!' }).waitFor();
  await page.mouse.up();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'Redeemed!' })).toBeDisabled();
});

test('a form says which fields are missing, formats what is typed, and corrects typing errors', async ({
  page,
}) => {
  await openDemo(page, 'Form Inputs');
  const validate = page.getByRole('button', { name: 'Show Validation' });
  await validate.click();
  for (const field of ['Text', 'Email', 'Password', 'Zip code', 'Phone number', 'State']) {
    await expect(page.getByText(`${field} is required`)).toBeVisible();
  }

  const phone = page.getByLabel('Phone Number');
  await phone.pressSequentially('5552345678');
  await expect(phone).toHaveValue('(555) 234-5678');
  await expect(page.getByText('Phone number is required')).toHaveCount(0);

  const zip = page.getByLabel('Zip Code input');
  await zip.pressSequentially('8020');
  await expect(page.getByText('Invalid Zip')).toBeVisible();
  // The field already holds 8020, so these keys would make 802025; the sixth digit has to be
  // dropped.
  await zip.pressSequentially('25');
  await expect(zip).toHaveValue('80202');

  const email = page.getByLabel('Email input');
  await email.pressSequentially('casey @mail.con');
  await email.blur();
  await expect(email).toHaveValue('casey@mail.con');
  await expect(page.getByText('Did you mean casey@mail.com')).toBeVisible();

  await page.getByRole('checkbox').click();
  await expect(validate).toHaveCount(0);
});

test('a sheet closes by its backdrop, the back key and its own controls', async ({ page }) => {
  await openDemo(page, 'Form Inputs');
  const sheet = page.getByRole('dialog');
  // These are functions so that nothing is pressed before the loop has opened the sheet. Picking
  // Colorado comes last, since the check after the loop expects that choice to remain.
  const ways = [
    () => page.getByLabel('close modal').click({ position: { x: 20, y: 20 } }),
    () => page.keyboard.press('Escape'),
    () => sheet.getByRole('button', { name: /^Colorado/ }).click(),
  ];
  for (const close of ways) {
    await page.getByRole('button', { name: 'state' }).click();
    await expect(sheet.getByRole('heading', { name: 'State' })).toBeInViewport();
    await close();
    await expect(sheet).toHaveCount(0);
  }
  await expect(page.getByRole('button', { name: 'Colorado' })).toBeVisible();
  // Escape can also leave a demo, as the layout tests use it, so this shows that it closed just
  // the sheet.
  await expect(page.getByRole('heading', { name: 'Form Inputs' })).toBeVisible();
});

test('a tooltip stays inside the window, near an edge and after the window has turned', async ({
  page,
}) => {
  await openDemo(page);
  const mark = page.getByRole('button', { name: 'More information' });
  const close = page.getByRole('button', { name: 'Close', exact: true });
  await mark.evaluate((button) => {
    Object.assign(button.parentElement?.style ?? {}, { position: 'fixed', right: 0 });
  });
  await mark.click();
  await expect(close).toBeInViewport({ ratio: 1 });
  for (const [width, height] of [
    [892, 412],
    [412, 892],
  ]) {
    await page.setViewportSize({ width: Number(width), height: Number(height) });
    await expect(close).toBeInViewport({ ratio: 1 });
    const left = async () => (await close.boundingBox())?.x ?? 0;
    // The tooltip must also stay near its button on the right: beyond 446 of 892 pixels, then 206
    // of 412. A missing box counts as 0, so the poll tries again.
    await expect.poll(left).toBeGreaterThan(Number(width) / 2);
  }
});
