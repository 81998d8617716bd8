/*
 * Tests the routes for returns through requests to a sandbox, using its prepared orders. They
 * cover how items are sorted into lists, which requests are refused, how a return moves on to the
 * warehouse, and what guests may see. Requests carry the session in a shared variable, which is
 * set to the owner's before each test and which a test can replace before it sends anything.
 */
import { beforeEach, expect, test } from 'vitest';
import { testSandbox } from '@/testing/sandbox';
import { accounts } from '../accounts';
import { call } from '../http/call';
import { openSession, type Session } from '../http/sessions';
import { orders } from '../orders/orders';

const sandbox = testSandbox();
const OWNER = 'casey.cardwell';
const EMAIL = 'casey.cardwell@quorvel.example';
const SNEAKERS = '8116922';

let session: Session;
const sessionFor = (customerId: string, userType: Session['userType']) => {
  const { world } = sandbox();
  // A guest has no account to take a key from, so a fixed one is used.
  const customerKey = accounts(world).get(customerId)?.customerKey ?? 'key';
  return openSession(world, { userType, customerId, customerKey });
};
beforeEach(() => {
  session = sessionFor(OWNER, 'Customer');
});

async function send(method: string, path: string, body?: object) {
  const answer = await call(sandbox(), path, { method, body, session });
  // Puts the status next to the fields of the body, so a test can check both on one object. The
  // body has to be JSON, also for refusals.
  return { status: answer.status, ...(await answer.json()) };
}
const itemsOf = (number: string, email = EMAIL) =>
  send('GET', `orders/${number}/returns/available-items?orderNumber=${number}&email=${email}`);

interface Item {
  description: string;
  quantity: number;
}
const namesIn = (items: Item[]) =>
  items.map(({ description, quantity }) => `${quantity} ${description}`);

// Each row names only the lists that matter for its order. Other lists in the answer aren't
// compared.
test.each([
  ['Q1000012', { ineligibleItems: ['1 Emberkettle Hearth Lantern'] }],
  ['Q1000058', { returnItems: ['1 Wendmark Squall Lite Jacket'] }],
  ['Q1000218', { processingItems: ['1 Quillfoot Spectrum Sneakers', '1 Batterby Gym Basketball'] }],
  [
    'Q1000196',
    {
      eligibleItems: [
        '3 Quillfoot Court Royal Sneakers',
        '1 Farholm Starling Air Rifle',
        '1 Emberkettle Hearth Lantern',
      ],
      ineligibleItems: ['1 Quorvel Gift Card'],
      processingReturnItems: ['1 Emberkettle Hearth Lantern'],
      returnItems: ['1 Oakhollow Rocker Chair'],
    },
  ],
])('the items of order %s are in the right lists: %o', async (number, lists) => {
  const answer = await itemsOf(number);
  // toEqual also compares the order of the items and finds extra ones, so each named list must
  // match completely.
  for (const [name, items] of Object.entries(lists)) expect(namesIn(answer[name])).toEqual(items);
});

/**
 * A valid return of one pair of sneakers. Tests pass only what should differ, and the spread at
 * the end lets that win.
 */
const line = (change: object) => ({
  type: 'RETURN',
  sku: SNEAKERS,
  newSku: null,
  reasonCode: 'too_small',
  note: '',
  quantity: 1,
  isDefective: false,
  ...change,
});
const sendBack = (items: object[], change: object = {}) =>
  send('POST', 'orders/Q1000196/returns', {
    email: EMAIL,
    preferredRefundMethod: 'CREDIT_CARD',
    items,
    ...change,
  });

// Each row breaks one rule in an otherwise valid request, so that the 400 can be traced to that
// rule.
test.each([
  ['a return without items', [], {}],
  ['an exchange without a new product', [line({ type: 'EXCHANGE' })], {}],
  ['the e-mail address of someone else', [line({})], { email: 'kim@quorvel.example' }],
])('refuses %s', async (_, items, change) => {
  expect((await sendBack(items, change)).status).toBe(400);
});

test('each piece can be returned once, and arrives at the warehouse later', async () => {
  // Two lines of 2 ask for 4 pairs, but only 3 are eligible, so the quantities must be added up
  // across lines. The refusal must also leave all 3 available, because the next request needs
  // them.
  expect((await sendBack([line({ quantity: 2 }), line({ quantity: 2 })])).status).toBe(409);
  const exchange = { type: 'EXCHANGE', newSku: SNEAKERS };
  // The return of 2 and the exchange of 1 use up all 3 pairs. That is why one more pair is refused
  // below.
  const { referenceId } = await sendBack([line({ quantity: 2 }), line(exchange)]);
  expect((await sendBack([line({})])).status).toBe(409);

  const { processingReturnItems, rmas } = await itemsOf('Q1000196');
  expect(namesIn(processingReturnItems)).toContain('2 Quillfoot Court Royal Sneakers');
  // The new return is expected at the end of the list, and isn't received yet.
  expect(rmas.at(-1)).toEqual({ referenceId, receivedAt: null });

  const order = orders(sandbox().world).find(({ number }) => number === 'Q1000196');
  // Moves the order on by two steps, after which the warehouse must have received the return.
  for (let turn = 0; turn < 2; turn += 1) {
    await fetch(`${sandbox().origin}/orders/${order?.number}/next`, { method: 'POST' });
  }
  // Checks only that a date starting with "20" has replaced the null, because the exact time isn't
  // fixed here.
  expect((await itemsOf('Q1000196')).rmas.at(-1).receivedAt).toMatch(/^20/);
});

test('guests can open the returns of an order only with its email address', async () => {
  // The guest's customer id isn't the owner's, so only the email address can open the order.
  session = sessionFor('guest', 'Guest');
  expect((await itemsOf('Q1000196')).status).toBe(200);
  expect((await itemsOf('Q1000196', 'kim@quorvel.example')).status).toBe(404);
});
