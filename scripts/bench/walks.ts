/*
 * Times single taps, from the click until the result is on the screen. Each run of a walk gets a
 * new browser context with a stored session, goes to the control at full speed, and slows the
 * processor down only for the tap itself. All runs share one sandbox, whose cart is filled once at
 * the start, so a walk must leave the data as the next run needs it.
 */
import type { Browser, Locator, Page } from 'playwright-core';
import { storedSession } from '../../e2e/app';
import { cartOf } from '../../sandbox/cart/cart';
import { addProduct } from '../../sandbox/cart/changes';
import { catalogue } from '../../sandbox/catalogue/catalogue';
import { type Sandbox, startSandbox } from '../../sandbox/server';
import { WEB_APP } from '../build';
import { median, report } from './measure';
import { textOf } from './paint';

const RUNS = 5;
const CPU_SLOWDOWN = 4;
const PHONE = { viewport: { width: 412, height: 892 } };
const SHOPPER = 'nora.newell';
const PRODUCT = 'Oakhollow Lakeside Tent';
const LINES = 21;
const ORDER = 'Q1000218';
const ADDRESS = {
  firstName: 'Nora',
  lastName: 'Newell',
  address1: '5 Harbor Way',
  city: 'Boone',
  stateCode: 'NC',
  zip: '28607',
};

/** The time in milliseconds from a click until the element at `path` is on the screen. */
async function timeTo(press: Locator, path: string): Promise<number> {
  // The clock and the click both run inside the page, so the calls between this process and the
  // browser don't add to the time.
  return press.evaluate(async (control, path) => {
    const start = performance.now();
    (control as HTMLElement).click();
    for (let isSeen = false; !isSeen; ) {
      // The next frame starts only after the previous one has been drawn.
      await new Promise(requestAnimationFrame);
      // Takes all matches, because the first one in the document may be hidden or outside the
      // window while a later one is on the screen.
      const type = XPathResult.ORDERED_NODE_SNAPSHOT_TYPE;
      const found = document.evaluate(path, document, null, type);
      for (let at = 0; at < found.snapshotLength; at += 1) {
        const element = found.snapshotItem(at) as Element;
        const { left, top } = element.getBoundingClientRect();
        // Only the top left corner counts. In a window 412 pixels wide, an element whose left edge
        // is at 412 is still outside.
        const isInWindow =
          left >= 0 && left < window.innerWidth && top >= 0 && top < window.innerHeight;
        // An element with `display: none` has its rectangle at 0, 0 and would pass the window
        // test, so its visibility is checked too. The option also excludes `visibility: hidden`.
        isSeen ||= isInWindow && element.checkVisibility({ visibilityProperty: true });
      }
    }
    // The loop ends in a callback that runs before its own frame is painted. Waiting for one more
    // frame includes that painting.
    await new Promise(requestAnimationFrame);
    return performance.now() - start;
  }, path);
}

interface Walk {
  name: string;
  /** In milliseconds. */
  goal: number;
  /** `SHOPPER` by default. */
  shopper?: string;
  from: string;
  /** Goes from `from` to the page with the control to press. This isn't timed. */
  before?: (page: Page) => Promise<void>;
  /**
   * Called twice per run, first to wait for the control and then to press it, so it must only
   * describe the control and change nothing.
   */
  press: (page: Page) => Locator;
  /**
   * An XPath, because it is evaluated inside the page. It must not match anything on the screen
   * before the press, or the walk would end after the first frames.
   */
  until: string;
}

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/**
 * A string matches any part of a name, so `PRODUCT` also finds a card whose label continues with a
 * comma after the title.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

const WALKS: Walk[] = [
  {
    name: 'a product shows its name and picture',
    goal: 150,
    from: '/plp/query=tent',
    press: (page) => button(page, PRODUCT).first(),
    until: `//*[@role="heading" and text()="${PRODUCT}"]`,
  },
  {
    name: 'a list shows the filtered products',
    goal: 250,
    from: '/plp/category=all',
    press: (page) => button(page, 'Tents').first(),
    until: `//*[starts-with(@aria-label, "${PRODUCT}, ")]`,
  },
  {
    name: 'a tab that was open before returns',
    goal: 100,
    from: '/',
    // Opens the start page and then leaves it, so that the timed press returns to a tab that has
    // been rendered before.
    async before(page) {
      await page.getByText('Search Products').waitFor();
      await tab(page, 'Saved').click();
      await page.getByRole('heading').first().waitFor();
    },
    press: (page) => tab(page, 'Discover'),
    until: textOf('Search Products'),
  },
  {
    name: `a cart with ${LINES} lines opens`,
    goal: 300,
    from: '/',
    before: (page) => page.getByText('Search Products').waitFor(),
    press: (page) => tab(page, 'Cart'),
    until: textOf('Checkout'),
  },
  {
    name: 'the checkout opens',
    goal: 800,
    from: '/cart',
    press: (page) => button(page, 'Checkout').first(),
    // The page is covered until the shipping method and the total are up to date.
    until:
      '//*[starts-with(@aria-label, "select shipping method")]//*[starts-with(text(), "Standard")]',
  },
  {
    name: 'an order opens',
    goal: 600,
    shopper: 'casey.cardwell',
    from: '/',
    async before(page) {
      await tab(page, 'Account').click();
      await button(page, 'Purchase History').click();
    },
    press: (page) => button(page, `order number ${ORDER}`).first(),
    until: '//*[text()="Shipment 1"]',
  },
];

function fillCart({ world }: Sandbox) {
  const { products } = catalogue(world);
  for (const { id: sku, variants } of products.slice(0, LINES)) {
    // Changes the stock in this sandbox's catalogue before the product is added, so that each
    // variant has 50 online whatever the catalogue gave it.
    for (const { stock } of variants) Object.assign(stock, { online: 50 });
    addProduct(world, SHOPPER, { sku, quantity: 1 });
  }
  cartOf(world, SHOPPER).shippingAddress = ADDRESS;
}

async function timeOfWalk(browser: Browser, sandbox: Sandbox, walk: Walk): Promise<number> {
  const context = await browser.newContext(PHONE);
  // Runs before the app's own scripts, so the app finds the session in the storage when it starts.
  await context.addInitScript(
    (secrets) => {
      localStorage.setItem('onboardingComplete', 'true');
      for (const [name, secret] of Object.entries(secrets)) {
        sessionStorage.setItem(`secure:${name}`, secret);
      }
    },
    storedSession(walk.shopper ?? SHOPPER, sandbox),
  );
  const page = await context.newPage();
  await page.goto(sandbox.origin + walk.from);
  await walk.before?.(page);
  await walk.press(page).waitFor();
  // Waits for the requests of the starting page to end, so that handling their responses doesn't
  // slow down the tap.
  await page.waitForLoadState('networkidle');
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  const time = await timeTo(walk.press(page), walk.until);
  await context.close();
  return time;
}

/** Measures how fast a slow phone opens pages, including the time to wait for the server. */
export async function benchWalks(browser: Browser): Promise<void> {
  const sandbox = await startSandbox({ appDir: WEB_APP });
  fillCart(sandbox);
  console.log('From a tap until the result is visible, with 4x CPU throttling:');
  for (const walk of WALKS) {
    const times: number[] = [];
    // The runs follow one another, because parallel pages would slow each other down. With five
    // runs, the median is the third fastest.
    while (times.length < RUNS) times.push(await timeOfWalk(browser, sandbox, walk));
    report(`  ${walk.name}`, median(times), walk.goal, 'ms');
  }
  await sandbox.close();
}
