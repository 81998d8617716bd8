import type { Page } from '@playwright/test';
import { accounts, PASSWORD } from '../sandbox/accounts';
import type { Sandbox } from '../sandbox/server';
import { comeBackAs, expect, signIn, skipOnboarding, test } from './app';

const CASEY = 'casey.cardwell';

/** Opens a page of Casey's account. */
async function openPage(name: string, page: Page, sandbox: Sandbox) {
  await skipOnboarding(page);
  await comeBackAs(CASEY, page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name }).click();
}

/** Finds elements on the current page. Those on the pages below it are invisible. */
const onPage = (page: Page) => ({
  field: (label: string) => page.getByLabel(label, { exact: true }),
  text: (text: string | RegExp) =>
    page.getByText(text, { exact: true }).filter({ visible: true }).last(),
  press: (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click(),
});

test('a customer changes the name and the password, and signs in with the new password', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const { field, text, press } = onPage(page);
  await openPage('Personal Info', page, sandbox);
  await text('Edit').click();
  await expect(field('First Name')).toBeFocused();
  await field('First Name').fill('Zoë');
  await press('Done');
  await expect(text('Zoë')).toBeVisible();

  await text('Change').click();
  await expect(field('Current Password input')).toBeFocused();
  await field('Current Password input').fill('Trailhead8!');
  await field('New Password input').fill('Gipfel-☀-9!');
  await field('Confirm New Password input').fill('Gipfel-☀-9!');
  await press('Update');
  await expect(text(/^Error occurred with updating password/)).toBeVisible();
  await expect(field('Current Password input')).toBeFocused();
  consoleErrors.length = 0;
  await field('Current Password input').fill(PASSWORD);
  await press('Update');

  await text('Sign out').click();
  await press('Sign In');
  await signIn(page, CASEY, 'Gipfel-☀-9!');
  await expect(text('Hi Zoë')).toBeVisible();
});

test('an address with accents and symbols is added, changed and deleted', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const { field, text, press } = onPage(page);
  await openPage('Shipping Addresses', page, sandbox);
  await press('Add address');
  await expect(field('First Name')).toBeFocused();
  await field('First Name').fill('Zoë');
  await field('Last Name').fill("O'Brien-Núñez");
  await press('Save');
  await expect(field('Phone Number')).toBeFocused();
  const enter = async (typed: string, next: string) => {
    await page.keyboard.type(typed);
    await page.keyboard.press('Enter');
    await expect(field(next)).toBeFocused();
  };
  await enter('6125550123', 'Street address');
  await enter('5 Élysée Way #4', 'Apt #, unit');
  await enter('', 'City');
  await page.keyboard.type("Coeur d'Alene");
  await page.keyboard.press('Enter');
  await page.getByLabel('Idaho option is not selected').click();
  // A sheet that closes moves the focus.
  await expect(page.getByRole('dialog')).toBeHidden();
  await field('Zip Code input').fill('83814');
  const refusal = { status: 400, body: { message: 'We can’t find this address' } };
  sandbox.trouble({ path: '/v5/account/addresses', method: 'POST', ...refusal });
  await press('Save');
  await expect(text(refusal.body.message)).toBeInViewport();
  consoleErrors.length = 0;
  await press('Save');
  await text(/5 Élysée Way #4\s+Coeur d'Alene ID, 83814\s+\(612\) 555-0123/).click();

  await expect(field('Last Name')).toHaveValue("O'Brien-Núñez");
  sandbox.trouble({ path: '/v5/account/addresses/*', method: 'PUT', ...refusal });
  await field('Apt #, unit').fill('¾ C');
  await press('Save');
  await expect(text(refusal.body.message)).toBeInViewport();
  consoleErrors.length = 0;
  await text('Cancel').click();
  await expect(text('Saved Addresses')).toBeVisible();
  await expect(text(refusal.body.message)).toHaveCount(0);
  await text(/5 Élysée Way/).click();
  await field('Apt #, unit').fill('½ B');
  await press('Save');
  await expect(text(/5 Élysée Way #4\s+½ B/)).toBeVisible();

  await press('delete address, 5 Élysée Way #4');
  await press('Delete');
  await expect(text(/Élysée/)).toHaveCount(0);
  await expect(text(/27 Quarry Road/)).toBeVisible();
});

test('a customer deletes a saved payment method, and then the account', async ({
  page,
  sandbox,
}) => {
  const { text, press } = onPage(page);
  await openPage('Saved Payments', page, sandbox);
  await expect(text(/^PayPal/)).toBeVisible();
  await press(/^delete payment method/);
  await press('Delete');
  await expect(text(/Mastercard/)).toBeVisible();
  await expect(text(/^PayPal/)).toHaveCount(0);

  await press('Back');
  await press('Personal Info');
  await press('Delete My Account');
  await expect(text(/You have \$75.50 in gift cards/)).toBeVisible();
  await press('Confirm');
  await press('Confirm');
  await expect(text("Let's get started")).toBeVisible();
  expect(accounts(sandbox.world).has(CASEY)).toBe(false);
});
