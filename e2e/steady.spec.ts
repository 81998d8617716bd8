/*
 * Checks that content which arrives late doesn't move what the shopper sees or uses. The table
 * turns into one test per row: it holds back a response, measures a button below the gap, releases
 * the response and measures again. The other tests cover the total of a long cart, which must not
 * show before the lines are complete, and a heading that keeps its place when a line is added
 * above it. Positions are read from the top of the bounding box.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, openAs, test } from './app';
import { addChair } from './buying';

const CASEY = 'casey.cardwell';

/**
 * The name is given when the table is built, the page later, when the test runs the step.
 */
const tab = (name: string) => (page: Page) => page.getByRole('tab', { name }).click();
const press = (name: string | RegExp) => (page: Page) =>
  page.getByRole('button', { name }).first().click();

/**
 * One row of the table. `page`, `customer` and `after` form the title of the test, so together
 * they have to differ from row to row: Playwright refuses a file with duplicate titles.
 */
interface Case {
  page: string;
  customer: string;
  /**
   * Steps run in this order, each after the one before has finished.
   */
  open: ((page: Page) => Promise<void>)[];
  /** The request with the late response. */
  late: string;
  /** What the page shows before and after the response. */
  before: string;
  after: string;
  /** A button below the late part. */
  below: string | RegExp;
}

const WALLET = { page: 'the wallet', open: [tab('Wallet')] };
/**
 * Rows spread this first, so a property they name themselves wins, as `below` does for the
 * customer with "Connect".
 */
const GIFT_CARDS = { ...WALLET, late: '/v5/wallet/giftCards', below: 'Gift Cards' };
const ACCOUNT = { page: 'the account', customer: CASEY, open: [tab('Account')] };

/**
 * The two account rows mirror each other: in one the orders come late while the list is there, in
 * the other the list comes late.
 */
const CASES: Case[] = [
  {
    page: 'the cart',
    customer: 'flynn.fuller',
    open: [tab('Cart')],
    late: '/v5/offers',
    before: 'Estimated Total',
    after: 'check if they apply',
    below: 'About Shipping Protection',
  },
  { ...GIFT_CARDS, customer: CASEY, before: '1,840', after: '$75.50' },
  { ...GIFT_CARDS, customer: 'gwen.gifford', before: '1,840', after: '$787.50' },
  {
    ...GIFT_CARDS,
    customer: 'nora.newell',
    before: 'Earn on every trip',
    after: 'Add your gift cards here',
    below: 'Connect',
  },
  {
    ...WALLET,
    customer: 'nora.newell',
    late: '/amplience/content/key/wallet-noncardholder-header',
    before: 'Digital Rewards',
    after: 'Earn on every trip',
    below: 'Gift Cards',
  },
  {
    page: 'the card',
    customer: CASEY,
    open: [tab('Wallet'), press('No Thanks'), press(/^quorvel® visa® ••••/)],
    late: '/v5/quorvel-cards/*/transactions',
    before: 'Scheduled Payments (0)',
    after: 'Pending Transactions (2)',
    below: 'Make a Payment',
  },
  {
    ...ACCOUNT,
    late: '/v5/orders',
    before: 'Summer trip',
    after: '#Q1000241',
    below: 'Saved Items',
  },
  {
    ...ACCOUNT,
    late: '/v5/wishlist',
    before: '#Q1000241',
    after: 'Summer trip',
    below: 'Personal Info',
  },
];

for (const { page: name, customer, open, late, before, after, below } of CASES) {
  test(`${name} of ${customer} stays in place when "${after}" appears`, async ({
    page,
    sandbox,
  }) => {
    // The responses are held back until `clearTrouble`.
    sandbox.trouble({ path: late, times: 99, overtaken: true });
    await openAs(customer, page, sandbox);
    for (const step of open) await step(page);
    // Hidden copies of the words don't count, so `after` is absent until the shopper can see it.
    const text = (words: string) => page.getByText(words).filter({ visible: true }).first();
    const topOfButton = async () => {
      const button = page.getByRole('button', { name: below }).filter({ visible: true }).first();
      // NaN is close to no number, not even to NaN, so the test can't pass without a button.
      return (await button.boundingBox())?.y ?? Number.NaN;
    };
    await expect(text(before)).toBeVisible();
    await expect(text(after)).toHaveCount(0);
    // Measured while the late part is still missing. The comparison below uses 0 digits, which
    // allows less than 0.5 pixels: from 412, a move to 412.4 passes and one to 412.6 fails.
    const top = await topOfButton();
    sandbox.clearTrouble();
    await expect(text(after)).toBeVisible();
    // Browsers can round the heights above it in another way.
    await expect.poll(topOfButton).toBeCloseTo(top, 0);
  });
}

test('the total of a long cart appears together with the last line, not before it', async ({
  page,
  sandbox,
}) => {
  await openAs('flynn.fuller', page, sandbox, '/cart');
  // Runs in each frame until the total is there.
  const first = await page.waitForFunction(() => {
    const text = document.body.textContent ?? '';
    // Gives false until the total is there, then the whole text of that same frame. Reading the
    // page afterwards would be too late to notice a total that came before the last line.
    return text.includes('Estimated Total') && text;
  });
  expect(await first.jsonValue()).toContain('Free Gift With Purchase');
});

for (const { how, use } of [
  { how: 'touched', use: (heading: Locator) => heading.tap() },
  {
    how: 'scrolled to with the mouse',
    async use(heading: Locator) {
      // Hovering scrolls the heading into view and leaves the pointer on it, where the wheel then
      // turns.
      await heading.hover();
      // Turns the wheel sideways, so that the heading stays where it is until it is measured.
      await heading.page().mouse.wheel(10, 0);
    },
  },
]) {
  test(`what the shopper has ${how} stays in place when another phone adds a line above it`, async ({
    page,
    sandbox,
  }) => {
    await openAs('flynn.fuller', page, sandbox, '/cart');
    const heading = page.getByRole('heading', { name: 'MyQUORVEL Offers' });
    const topOfHeading = async () => (await heading.boundingBox())?.y ?? Number.NaN;
    await use(heading);
    // Measured after `use`, because a tap or a hover can scroll the page.
    const top = await topOfHeading();
    // Changes the cart in the sandbox only, so the page still shows the old one.
    addChair(sandbox, 'flynn.fuller');
    // The cart is loaded again when the shopper returns to it.
    await page.getByRole('tab', { name: 'Account' }).click();
    await page.getByRole('tab', { name: /^Cart/ }).click();
    await expect(page.getByText('Oakhollow Rocker Chair')).toBeVisible();
    await expect.poll(topOfHeading).toBeCloseTo(top, 0);
  });
}
