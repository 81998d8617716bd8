/*
 * Adds ten gift cards to a wallet: one scanned from the search, one typed in, and eight scanned in
 * a row. `issue` comes first, so that the sandbox has their numbers and PINs before the app asks
 * for them. Each card is then entered, by `scan` or by hand, and completed by `save`. `CARDS`
 * provides both the input and the expected result.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';
import { giftCards } from '../sandbox/wallet/giftCards';
import { walletOf } from '../sandbox/wallet/savedCards';
import { comeBackAs, expect, skipOnboarding, test } from './app';

const SHOPPER = 'nora.newell';

type Card = (typeof CARDS)[number];

/** Ten gift cards worth $1 to $10. The last four digits of each number are its PIN. */
const CARDS = Array.from({ length: 10 }, (_, at) => ({
  number: `603080000000000${1001 + at}`,
  pin: String(1001 + at),
  balance: at + 1,
}));

/**
 * Each card is stored under its number. The last one ends in 1010, which is its PIN too, and is
 * worth $10.
 */
function issue({ world }: Sandbox) {
  for (const card of CARDS) {
    const rest = { design: 'EGC_GenericCard', isDigitalRewardsCard: false, activity: [] };
    giftCards(world).set(card.number, { ...card, ...rest });
  }
}

/**
 * `exact` only affects texts. A regular expression still matches a part of the name, as with
 * "camera" below.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

async function scan(page: Page, code: string) {
  await page.getByLabel('Code in front of the camera').fill(code);
  await button(page, 'Scan').click();
}

async function save(page: Page, pin: string) {
  await page.getByRole('textbox', { name: 'PIN' }).fill(pin);
  await button(page, 'Save Card').click();
}

test('a customer adds ten gift cards to the wallet, by typing and by scanning', async ({
  page,
  sandbox,
}) => {
  issue(sandbox);
  await skipOnboarding(page);
  await comeBackAs(SHOPPER, page, sandbox);
  await page.goto('/');
  // The cast tells the type checker that the first two cards exist, which the type of `CARDS`
  // doesn't say.
  const [first, second, ...others] = CARDS as [Card, Card, ...Card[]];

  await button(page, 'Search Products').click();
  await button(page, /Scan a barcode/).click();
  await button(page, 'Continue').click();
  await scan(page, first.number);
  await button(page, 'Add Gift Card to Wallet').click();
  await expect(page.getByLabel('Gift card number')).toHaveValue(first.number);
  await save(page, first.pin);
  await expect(page.getByText(`Card #${first.number}`)).toBeVisible();

  await page.keyboard.press('Escape');
  await button(page, 'Upload More').click();
  await page.getByLabel('Gift card number').fill(second.number);
  await save(page, second.pin);
  await expect(page.getByText('2 gift cards')).toBeVisible();
  await page.getByText('Cancel').last().click();

  await button(page, /camera/i).click();
  for (const [at, card] of others.entries()) {
    // Two cards are saved before the loop, so it counts from 2 to 9. Waiting for the count also
    // makes sure that the previous card was saved.
    await expect(page.getByText(`${at + 2} Gift Cards Uploaded`)).toBeVisible();
    await scan(page, card.number);
    await save(page, card.pin);
  }
  await page.getByText('Done', { exact: true }).click();
  // 1 + 2 + … + 10 = 55.
  await expect(page.getByText('$55.00')).toBeVisible();
  await button(page, 'Done').click();
  await expect(button(page, 'Upload More')).toHaveCount(0);
  const saved = walletOf(sandbox.world, SHOPPER).map(({ number }) => number);
  // This also compares the order and the length, so a card that was saved twice would fail.
  expect(saved).toEqual(CARDS.map(({ number }) => number));
  await button(page, /^Back$/).click();
  await expect(page.getByText('Purchase History')).toBeVisible();
});
