/*
 * Checks, page by page, that a failed request leads to an offer to try again and not to a false
 * statement such as an empty list. Each row of a table names the way to a page, the request to
 * break and the texts to look for. The single test breaks the request before signing in, walks to
 * the page, and then retries through three kinds of failure until the request succeeds. Only what
 * is on the page in front counts, because the pages behind it stay in the document.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { testApp } from '@/testing/app';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { bank } from '../../sandbox/bank/bank';
import type { World } from '../../sandbox/world';
import { fetchScreens } from './navigation/lazyScreen';
import { RootStack } from './navigation/RootStack';
import { postPersistActions } from './startup/postPersistActions';

const PHONE = {
  frame: { x: 0, y: 0, width: 412, height: 892 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const CUSTOMER = 'casey.cardwell';
const CARD = ['Wallet', 'quorvel® visa® •••• 3307'];
const BARCODES = ['Wallet', 'Show digital rewards barcode'];
const CARD_API = '/v5/quorvel-cards/card-3307';

/**
 * Anchored at both ends, so a longer sentence that merely contains these words isn't taken for the
 * button.
 */
const TRY_AGAIN = /^(Try Again\??|Retry)$/;

type Words = string | RegExp;
/** A button to press, or a field and the text to type. */
type Step = Words | [field: string, text: string];

interface Row {
  /** Leads to the page. */
  way: Step[];
  /** The request that fails. */
  path: string;
  /**
   * GET if omitted. The product search needs POST.
   */
  method?: string;
  /** Texts that the page must not show while the request fails. */
  claims: Words[];
  /** Text that the page shows once the request succeeds. */
  truth: Words;
  /**
   * Who signs in, if not `CUSTOMER`. Some pages need a shopper with other data, such as one who
   * has registries.
   */
  customer?: string;
}

/**
 * The keys complete the test's title. Two rows may break the same path, as with the funding
 * accounts, because different pages show its data. With empty `claims`, the test still checks that
 * neither technical terms nor the `truth` appear.
 */
const ROWS: Record<string, Row> = {
  'the scheduled payments of a card': {
    way: CARD,
    path: `${CARD_API}/payments`,
    claims: ['Scheduled Payments (0)', 'Make a Payment', 'Setup AutoPay'],
    truth: 'Make a Payment',
  },
  'the AutoPay of a card': {
    way: CARD,
    path: `${CARD_API}/automatic-payment-configuration`,
    claims: ['OFF', 'Scheduled Payments (0)', 'Setup AutoPay'],
    truth: 'ON',
  },
  'the bank accounts to pay from': {
    way: [...CARD, /^Scheduled Payments/, /^AutoPay/, 'Manage AutoPay', 'Edit Pay From:'],
    path: '/v5/quorvel-cards/funding-accounts',
    claims: [],
    truth: 'CHECKING',
  },
  'the bank accounts of a card': {
    way: ['Wallet', 'Open Visa Settings', /^Payment Methods/],
    path: '/v5/quorvel-cards/funding-accounts',
    claims: [/^No Payment/],
    truth: /^Ridgeport Savings Bank/,
  },
  'the wallet of a cardholder': {
    way: ['Wallet'],
    path: '/v5/account',
    claims: ['Connect', /● Off/],
    truth: '$412.36',
  },
  'the list of cards': {
    way: ['Wallet'],
    path: '/v5/quorvel-cards',
    claims: [/● Off/],
    truth: '$412.36',
  },
  'the transactions of a card': {
    way: CARD,
    path: `${CARD_API}/transactions`,
    claims: [/^Pending Transactions \(/, /^No Transactions/],
    truth: 'MILLBROOK COFFEE HOUSE',
  },
  'the barcodes of the wallet': {
    way: BARCODES,
    path: '/v5/wallet/giftCards',
    claims: ['No Cards'],
    truth: 'Scan to Pay',
  },
  'the offers of the wallet': {
    way: [...BARCODES, 'Offers'],
    path: '/v5/offers',
    claims: ['No Offers'],
    truth: '$10 off your next trip',
  },
  'the offers': {
    way: ['Account', 'My Offers'],
    path: '/v5/offers',
    claims: ['No Offers'],
    truth: '$10 off your next trip',
  },
  'the saved gift cards': {
    way: ['Account', 'Saved Gift Cards'],
    path: '/v5/wallet/giftCards',
    claims: [/^Gift Cards \(0\)/, /no gift cards/i],
    truth: /^Gift Cards \(/,
  },
  'the saved payments': {
    way: ['Account', 'Saved Payments'],
    path: '/v5/payment/saved-payments',
    claims: [/^You don't have/],
    truth: /Visa \*+4417/,
  },
  'the saved addresses': {
    way: ['Account', 'Shipping Addresses'],
    path: '/v5/account/addresses',
    claims: [/^You don't have/],
    truth: /^27 Quarry Road/,
  },
  'the purchases in stores': {
    way: ['Account', 'Purchase History', 'In-Store'],
    path: '/v5/orders/store-purchases',
    claims: ['No Orders Yet'],
    truth: 'Quillfoot Gable Sneakers and 1 more',
  },
  'the orders': {
    way: ['Account', 'Purchase History'],
    path: '/v5/orders',
    claims: ['No Orders Yet'],
    truth: 'Order #Q1000241',
  },
  'the cart': {
    way: ['Cart'],
    path: '/v5/cart',
    claims: ['0', 'Your cart is empty'],
    truth: 'Ship to Me (1)',
  },
  'the gift cards at checkout': {
    way: ['Cart', 'Checkout'],
    path: '/v5/wallet/giftCards',
    claims: [],
    truth: 'Gift & Rewards Cards',
  },
  'the personal data': {
    way: ['Account', 'Personal Info'],
    path: '/v5/account',
    claims: ['(no answer)'],
    truth: 'Cardwell',
  },
  'the saved lists': {
    way: ['Saved'],
    path: '/v5/wishlist',
    claims: ['Create a new list'],
    truth: '9 Items',
  },
  'the products of a saved list': {
    way: ['Saved', 'Summer trip'],
    path: '/v5/wishlist/l1',
    claims: ['0 Items', 'No Saved Items'],
    truth: 'Tarnfell Ridgeline Tent',
  },
  'the registries': {
    customer: 'riley.rowan',
    way: ['Account', 'Registry'],
    path: '/v5/registry',
    claims: ['No Registries Yet'],
    truth: 'Riley and Jules',
  },
  'the store of an order to collect': {
    way: ['Order #Q1000229'],
    path: '/amplience/content/key/072-hours',
    claims: ['Your store is currently closed.', 'Your order is processing'],
    truth: 'We are preparing your order for curbside delivery',
  },
  'the products of a search': {
    way: ['Tents'],
    path: '/algolia/1/indexes/*',
    method: 'POST',
    claims: [/^See 0/, /no results/i],
    truth: /^Tarnfell Ridgeline Tent/,
  },
  'the registries of others': {
    customer: 'riley.rowan',
    way: [
      'Account',
      'Registry',
      'Search Registries',
      ['First name', 'Riley'],
      ['Last name', 'Rowan'],
      'Search',
    ],
    path: '/v5/registry/search',
    claims: ['No registries found'],
    truth: 'Riley and Jules',
  },
  'the addresses for a new registry': {
    way: [
      'Account',
      'Registry',
      'Create Registry',
      'Event Date',
      'Next month',
      '14',
      'Confirm Date',
      'Next',
    ],
    path: '/v5/account/addresses',
    claims: [/^You don't have any saved addresses/],
    truth: /^27 Quarry Road/,
  },
  'what the card offers': {
    customer: 'nora.newell',
    way: ['Learn more'],
    path: '/amplience/content/key/visanoncardholder',
    claims: [],
    truth: 'How it works',
  },
};

const LOST_CONNECTION = { drop: 'request' as const };
const SERVER_ERROR = { status: 500 };
/**
 * A successful status without any data must count as a failure too, or the page would present
 * nothing as the answer.
 */
const NO_BODY = { status: 200 };
/** Technical terms that mean nothing to shoppers. */
const TECHNICAL = /status code|Network Error|Internal Server|timeout of/i;

shortenWaits();
const sandbox = testSandbox();
// Not in a hook, because this can take longer than a hook may on a busy machine.
await fetchScreens();

/** Turns on AutoPay and fills the cart. */
function prepare(world: World) {
  const [card] = bank(world)[0]?.cards ?? [];
  // Makes "ON" the true state of AutoPay, so that "OFF" is a false claim while its request fails.
  // In the same way, the filled cart makes "0" and "Your cart is empty" false.
  if (card) Object.assign(card.autoPay, { status: 'ENROLLED', fundingAccountIdentifier: 'fa-1' });
  fillReadyCart(world, CUSTOMER);
}

/** Whether an element is on the page in front. Navigators hide the pages behind it. */
function isInFront(element: Element): boolean {
  if (getComputedStyle(element).display === 'none') return false;
  // Climbs to the root, because `display: none` on an ancestor isn't reflected in the computed
  // style of the elements inside it.
  return !element.parentElement || isInFront(element.parentElement);
}

/**
 * Searches labels as well as texts, since some buttons have only a label. An element found both
 * ways appears twice, which matters neither to `find` nor to the check for an empty list.
 */
const inFront = (words: Words) =>
  [...screen.queryAllByText(words), ...screen.queryAllByLabelText(words)].filter(isInFront);

test.each(Object.entries(ROWS))(
  'offers to try again, and says nothing false, when %s can’t be loaded',
  async (_, row) => {
    const { way, path, method = 'GET', claims, truth, customer = CUSTOMER } = row;
    const { store, rest } = testApp();
    // The rejection makes `waitFor` look again until the words appear or its time is up. If
    // several elements match, the last one in the list is taken.
    const find = (words: Words) =>
      waitFor(() => inFront(words).at(-1) ?? Promise.reject(new Error(`There is no "${words}"`)));
    async function take(step: Step) {
      // A pair is typed into a field; a single text or pattern is clicked.
      if (Array.isArray(step)) {
        fireEvent.change(await find(step[0]), { target: { value: step[1] } });
      } else {
        fireEvent.click(await find(step));
      }
      // Lets the work that the step started settle inside `act`, so that the next step finds the
      // updated page.
      await act(rest);
    }
    function failWith(failure?: object) {
      // Clears the old failure first, so that failures replace one another. Without an argument,
      // the request works again.
      sandbox().clearTrouble();
      if (failure) sandbox().trouble({ path, method, times: 99, ...failure });
    }
    prepare(sandbox().world);
    // Must come before signing in and rendering. Otherwise an early request could succeed, and the
    // page would have its data without ever showing the failure.
    failWith(LOST_CONNECTION);
    await signIn(`${customer}@quorvel.example`);
    await postPersistActions();
    await rest();
    render(
      <SafeAreaProvider initialMetrics={PHONE}>
        <Provider store={store}>
          <RootStack onboardingStatus="complete" />
        </Provider>
      </SafeAreaProvider>,
    );
    await act(rest);
    for (const step of way) await take(step);
    // Each round checks the failure set before it, then sets the next one and retries. The page is
    // thus checked with a lost connection, with status 500 and with an empty answer. The last
    // round sets no failure, so its retry succeeds.
    for (const next of [SERVER_ERROR, NO_BODY, undefined]) {
      await find(TRY_AGAIN);
      // The `truth` must be absent as well: if it showed already, finding it at the end would
      // prove nothing. This is why "Make a Payment" can be both a claim and the truth.
      for (const words of [...claims, TECHNICAL, truth]) {
        // The second argument names the offending words if the check fails.
        expect(inFront(words), String(words)).toEqual([]);
      }
      failWith(next);
      await take(TRY_AGAIN);
    }
    await find(truth);
  },
);
