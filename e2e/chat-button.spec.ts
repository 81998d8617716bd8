/*
 * Checks on a phone-sized screen that the floating chat button gives way while the customer
 * scrolls down, and hides nothing once the end of a page is reached. A table of pages yields one
 * test each, and all of them run the same scrolling steps. What counts is what lies at a point of
 * the screen, not the styles, so the helpers question the document inside the browser.
 */
import type { Locator, Page } from '@playwright/test';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { fillReadyCart } from '../src/testing/readyCart';
import { expect, openAs, test } from './app';
import { button } from './buying';

// Small enough for the button to lie over content. The mouse position used for scrolling below is
// halfway across this width.
test.use({ viewport: { width: 360, height: 740 } });

async function openOrders(page: Page) {
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Purchase History').click();
}

/** The pages with a chat button: how to open each, and a text that appears once it has loaded. */
const PAGES: Record<string, { path?: string; open?: (page: Page) => Promise<void>; text: string }> =
  {
    'the home page': { text: 'Order #Q1000241' },
    'the search': {
      open: async (page) => {
        await page.getByText('Search Products').click();
        await page.getByRole('searchbox').fill('tent');
      },
      text: 'See All Results',
    },
    'a product list': { path: '/plp/category=footwear', text: 'Stridemoor Long Run Running Shoes' },
    'a product': { path: '/p/Quillfoot Spectrum Sneakers', text: 'Size Chart' },
    'the cart': { path: '/cart', text: 'Estimated Total' },
    'the checkout': {
      path: '/cart',
      open: (page) => button(page, 'Checkout').click(),
      text: 'Add a gift message',
    },
    'the purchase history': { open: openOrders, text: 'Order #Q1000241' },
    'an order': {
      open: async (page) => {
        await openOrders(page);
        await button(page, 'order number Q1000241').click();
      },
      text: 'Questions about your order?',
    },
    'a purchase in a store': {
      open: async (page) => {
        await openOrders(page);
        await page.getByText('In-Store').click();
        await button(page, /^order number/)
          .last()
          .click();
      },
      text: 'Questions about your order?',
    },
  };

/**
 * Takes the middle of the control and asks what is on top there: a box from 300 with a width of 40
 * is tested at 320. A control that is covered, or lies outside the viewport, gives false.
 */
const canBePressed = (control: Locator) =>
  control.evaluate((view) => {
    const { left, top, width, height } = view.getBoundingClientRect();
    return view.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  });

/** The texts of all controls and amounts that are hidden behind `control`. */
const coveredBy = (control: Locator) =>
  control.evaluate((view) => {
    const { left, right, top, bottom } = view.getBoundingClientRect();
    // A set, because a control is met at many points of the grid but should be reported once.
    const covered = new Set<string>();
    // Samples a grid with steps of 4 pixels: a button 48 pixels wide gets 13 columns, both edges
    // included.
    for (let x = left; x <= right; x += 4) {
      for (let y = top; y <= bottom; y += 4) {
        // Yields the whole stack of elements at the point, not just the top one, which is how
        // things under the button are found.
        for (const other of document.elementsFromPoint(x, y)) {
          const text = other.textContent ?? '';
          // `closest` also counts a label or an icon inside a control as the control.
          const isControl = other.closest('a, button, input, [role=button], [role=link]') !== null;
          // Restricted to elements without children, or each container around a price such as
          // "$35" would be reported too.
          const isAmount = other.childElementCount === 0 && /\$\d/.test(text);
          // Pages that lie beneath the current one are marked `aria-hidden`, and what they contain
          // doesn't count as covered.
          const isBehind = other.closest('[aria-hidden=true]') !== null;
          if ((isControl || isAmount) && !isBehind && !view.contains(other)) covered.add(text);
        }
      }
    }
    return [...covered];
  });

// Tests are declared while the module loads, one for each entry. An entry without a path starts at
// the home page.
for (const [name, { path = '/', open, text }] of Object.entries(PAGES)) {
  test(`the chat button on ${name} hides while scrolling down, and covers nothing at the end`, async ({
    page,
    sandbox,
  }) => {
    fillReadyCart(sandbox.world, 'casey.cardwell');
    // A product's path holds its title, which is exchanged for the id in this test's catalogue.
    // "/cart" doesn't match, so `product` is undefined and the path is used as it is.
    const [, product] = path.match(/^\/p\/(.*)/) ?? [];
    const address = product ? `/p/${catalogue(sandbox.world).named(product).id}` : path;
    await openAs('casey.cardwell', page, sandbox, address);
    await open?.(page);
    await page.getByText(text).first().waitFor();
    const chat = button(page, 'Chat');
    await expect.poll(() => canBePressed(chat)).toBe(true);

    await page.mouse.move(180, 400);
    // Scrolling 40 pixels down must hide the button, and 20 back up must be enough to return it,
    // well before the top.
    await page.mouse.wheel(0, 40);
    await expect.poll(() => canBePressed(chat)).toBe(false);
    await page.mouse.wheel(0, -20);
    await expect.poll(() => canBePressed(chat)).toBe(true);

    // A page can grow as it is scrolled, so the end is sought again until the button is back and
    // nothing lies under it. Comparing with an empty list prints the covered texts on failure.
    await expect(async () => {
      await page.mouse.wheel(0, 5000);
      expect(await canBePressed(chat)).toBe(true);
      expect(await coveredBy(chat)).toEqual([]);
    }).toPass({ timeout: 60_000 });
  });
}

test('the chat button covers no text of an empty purchase history', async ({ page, sandbox }) => {
  await openAs('nora.newell', page, sandbox);
  await openOrders(page);
  const gap = async () => {
    const answer = await page.getByText(/^A: Be sure/).boundingBox();
    const chat = await button(page, 'Chat').boundingBox();
    // The distance from the answer's lower edge to the button's top: 560 - 500 - 40 = 20. A box
    // that is not there yet gives NaN, which fails the comparison, so the poll goes on.
    return Number(chat?.y) - Number(answer?.y) - Number(answer?.height);
  };
  await expect.poll(gap).toBeGreaterThanOrEqual(0);
});

test('the chat button doesn’t cover the size chart of a product that has just opened', async ({
  page,
  sandbox,
}) => {
  const { id } = catalogue(sandbox.world).named('Stridemoor Long Run Running Shoes');
  await openAs('nora.newell', page, sandbox, `/p/${id}`);
  await button(page, 'Chat').waitFor();
  // No scrolling comes first: the link has to be free at the position where the page opens.
  await expect.poll(() => canBePressed(page.getByText('Size Chart'))).toBe(true);
});
