/*
 * Links a payment card to a customer's account through a series of forms, and unlinks it again.
 * The helpers each fill in one form and submit it, so a test must call them in the order in which
 * the app shows the forms. `enterDigits` serves two of them. The last test stays on the first form
 * and checks the keyboard.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';
import { comeBackAs, expect, skipOnboarding, test } from './app';

const box = (page: Page, place: number) => page.getByLabel(`Digit ${place} of 4`);
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function startLinking(page: Page, sandbox: Sandbox) {
  await comeBackAs('harper.hollis', page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await button(page, 'Connect').click();
}

async function enterDigits(page: Page, digits: string) {
  // `entries` counts from 0 and the labels from 1, so "6120" puts 6 into box 1 and 0 into box 4.
  for (const [place, digit] of [...digits].entries()) {
    await box(page, place + 1).fill(digit);
  }
  await button(page, 'submit').click();
}

async function enterName(page: Page, first: string, last: string) {
  await page.getByLabel('First Name').fill(first);
  await page.getByLabel('Last Name').fill(last);
  await button(page, 'submit').click();
}

/** `month` is like "March 1990". The calendar opens at today's date 18 years ago. */
async function chooseBirthday(page: Page, month: string, day: string) {
  const year = month.slice(-4);
  // The heading of the calendar, such as "March 1990", also opens and closes the list of years.
  // The locator is evaluated anew at each use, so it follows the heading as the month changes.
  const shown = page.getByText(/^[A-Z][a-z]+ \d{4}$/);
  await shown.click();
  await button(page, year).click();
  // The list is opened again only to check that it shows the chosen year without scrolling. The
  // next click closes it.
  await shown.click();
  await expect(button(page, year)).toBeInViewport();
  await shown.click();
  const isBefore = async () =>
    Date.parse(`1 ${await shown.textContent()}`) < Date.parse(`1 ${month}`);
  // From May 1990, this goes back two months to reach March. `month` must be spelt just like the
  // heading, or the loop runs until the test times out.
  while ((await shown.textContent()) !== month) {
    await button(page, (await isBefore()) ? 'Next month' : 'Previous month').click();
  }
  await button(page, day).click();
  await button(page, 'submit').click();
}

test.beforeEach(({ page }) => skipOnboarding(page));

test('a customer links a card after correcting the name, and unlinks it', async ({
  page,
  sandbox,
}) => {
  await startLinking(page, sandbox);
  await enterDigits(page, '6120');
  // The first name is wrong on purpose, to go through the correction.
  await enterName(page, 'Harpa', 'Hollis');
  await button(page, 'Edit Name').click();
  await enterName(page, 'Harper', 'Hollis');
  await button(page, 'Yes, this is correct').click();
  await chooseBirthday(page, 'March 1990', 'Wednesday, March 14, 1990');
  await enterDigits(page, '1357');
  await expect(page.getByText('Turn On Enhanced Security')).toBeVisible();
  await button(page, 'submit').click();
  await button(page, 'no thanks').click();
  await expect(page.getByText('$412.36')).toBeVisible();
  await expect(page.getByText('Rewards Balance').first()).toBeInViewport({ ratio: 1 });
  // Neither the birthday nor the digits of the second form may remain in the browser's storage.
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  expect(kept).not.toMatch(/1990-03-14|1357/);

  await button(page, 'Open Visa Settings').click();
  await button(page, 'unlink visa').click();
  await button(page, 'Unlink my card').click();
  await button(page, 'Confirm').click();
  await page.getByLabel('Leave a Comment').fill('I like my leather wallet better');
  await button(page, 'Submit').click();
  await expect(button(page, 'Connect')).toBeVisible();
});

test('the backspace key leads from an empty box to the previous one, and keeps its digit', async ({
  page,
  sandbox,
}) => {
  await startLinking(page, sandbox);
  await box(page, 1).press('6');
  await page.keyboard.press('1');
  // Each digit moves the focus on, so box 3 is focused and empty here. The first Backspace only
  // goes back to box 2, and the second one deletes its 1.
  await page.keyboard.press('Backspace');
  await expect(box(page, 2)).toBeFocused();
  await expect(box(page, 2)).toHaveValue('1');
  await page.keyboard.press('Backspace');
  await expect(box(page, 2)).toHaveValue('');
  await expect(box(page, 1)).toHaveValue('6');
});
