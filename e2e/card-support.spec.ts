/*
 * Takes a customer with two cards through the card settings, and checks the sandbox bank after the
 * changes. The cards' states are compared as whole lists in the bank's order, so a change that
 * reaches the wrong card shows up as well. Each part returns to the settings before the next one
 * opens a card.
 */
import type { Page } from '@playwright/test';
import { bank } from '../sandbox/bank/bank';
import { comeBackAs, expect, skipOnboarding, test } from './app';

/**
 * Pages underneath can hold a button of the same name, so the last match is taken. "Add Authorized
 * User", for one, both opens the form and sends it.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

test('a customer locks and unlocks the second card, and adds and removes an authorized user', async ({
  page,
  sandbox,
}) => {
  const cards = () => bank(sandbox.world)[0]?.cards ?? [];
  const locks = () => cards().map(({ isLocked }) => isLocked);
  const users = () => cards().map((card) => card.users.map(({ firstName }) => firstName));
  async function openFor(digits: string, row: string) {
    await button(page, row).click();
    await button(page, digits).click();
  }
  async function backToSettings() {
    // One Escape for each level that `openFor` and the settings have opened. The number has to
    // change if a level is added.
    for (const _ of ['the page', 'the support', 'the cards']) await page.keyboard.press('Escape');
  }
  await skipOnboarding(page);
  await comeBackAs('casey.cardwell', page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Wallet' }).click();
  await button(page, 'No Thanks').click();
  await button(page, 'Open Visa Settings').click();

  await openFor('8852', 'Lock My Card');
  // A locator is looked up anew at each use, so this one serves whichever card is open.
  const lock = page.getByRole('switch', { name: 'Freeze all activity on my card' });
  await lock.click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Your card is currently locked')).toBeVisible();
  expect(locks()).toEqual([false, true]);
  await backToSettings();
  // The other card's switch must stay off: the lock belongs to one card, not to the page.
  await openFor('3307', 'Lock My Card');
  await expect(lock).not.toBeChecked();
  await backToSettings();
  await openFor('8852', 'Lock My Card');
  // Unlocking takes effect without the "Confirm" that locking asks for.
  await lock.click();
  await expect(lock).not.toBeChecked();
  expect(locks()).toEqual([false, false]);
  await backToSettings();

  await openFor('8852', 'Manage Authorized Users');
  await expect(page.getByText('Alex Amberly')).toBeVisible();
  await button(page, 'Add Authorized User').click();
  // The space at the end is deliberate: the bank must store "Kim", as the list below expects.
  await page.getByLabel('First Name').fill('Kim ');
  await page.getByLabel('Last Name').fill('Kestrel');
  await page.getByLabel('Date of Birth').fill('02/03/1999');
  await page.getByRole('checkbox').click();
  await button(page, 'Add Authorized User').click();
  await button(page, 'Remove Kim Kestrel').click();
  // The button for Kim could be clicked, so the user has been added; until "Confirm", the removal
  // must not have reached the bank.
  expect(users()).toEqual([['Robin'], ['Alex', 'Kim']]);
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('User removed from account')).toBeVisible();
  expect(users()).toEqual([['Robin'], ['Alex']]);
});
