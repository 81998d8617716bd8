import type { Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/accounts';
import { expect, skipOnboarding, test } from './app';

/** Opens the link of the first mail to this address. */
async function followMail(page: Page, email: string) {
  await page.goto('/mail');
  const mail = page.getByRole('group').filter({ hasText: email });
  await mail.getByText(email).click();
  await mail.getByRole('link').click();
}

async function signIn(page: Page, email: string, password: string) {
  await page.getByLabel('Email input').fill(email);
  await page.getByLabel('Password input').fill(password);
  await page.getByRole('button', { name: 'Sign In' }).click();
}

test('a new shopper signs up, follows the mailed link and signs in', async ({ page, context }) => {
  const email = 'ira.inlet@quorvel.example';
  await page.goto('/');
  await page.getByRole('button', { name: 'Sign up with Email' }).click();
  const firstName = page.getByLabel('First Name');
  await expect(firstName).toBeFocused();
  await firstName.fill('Ira');
  await page.getByLabel('Last Name').fill("O'Néill");
  await page.getByLabel('Email input').fill(email);
  await page.getByLabel('Password input').fill(PASSWORD);
  await page.getByLabel('Address', { exact: true }).fill('27 Quarry Road #4');
  await page.getByLabel('City').fill('Boone');
  await page.keyboard.press('Enter');
  await page.getByText('North Carolina').click();
  // The sheet gives the focus back when it is gone.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByLabel('Zip Code').fill('28607');
  await page.getByRole('button', { name: 'Sign Up' }).click();
  await expect(page.getByText('A verification email was sent')).toBeVisible();

  await followMail(await context.newPage(), email);
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Sign In' }).click();
  await signIn(page, email, PASSWORD);
  await expect(page.getByText('Ira')).toBeVisible();
  await page.getByText('Shipping Addresses').click();
  await expect(page.getByText('27 Quarry Road #4')).toBeVisible();
});

test('who has forgotten the password chooses a new one', async ({ page }) => {
  const email = 'nora.newell@quorvel.example';
  await skipOnboarding(page);
  await page.goto('/login');
  const opened = page.waitForEvent('popup');
  await page.getByText('Forgot Password?').click();
  const site = await opened;
  await site.getByLabel('E-mail').fill(email);
  await site.getByRole('button', { name: 'Send' }).click();
  await followMail(site, email);
  await site.getByLabel('New password').fill('Switchback8!');
  await site.getByRole('button', { name: 'Save' }).click();
  await expect(site.getByText('You can sign in with your new password now.')).toBeVisible();

  await signIn(page, email, 'Switchback8!');
  await expect(page.getByText('Forgot Password?')).toHaveCount(0);
});
