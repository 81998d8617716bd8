/*
 * Runs `addPaymentData` against a sandbox server and checks what the caller, the event log, the
 * store and the server's cart hold afterwards. Each test starts as a new guest whose cart already
 * has an old email address and an old card, so that a replaced value can be told from a kept one.
 * Troubles are set before paying, to lose or refuse one request of the sequence.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { HOME } from '@/testing/address';
import type { testApp } from '@/testing/app';
import { sentEvents } from '@/testing/events';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { cartOf } from '../../../../sandbox/cart/cart';
import type { Trouble } from '../../../../sandbox/http/trouble';
import { savedCard } from '../../../../sandbox/payment/savedPayments';
import { getCart } from '../operations';
import { addPaymentData } from './operations';

shortenWaits();
const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

const ADDRESS = { ...HOME, email: 'zoe@quorvel.example' };
const FORMER = savedCard({ cardType: 'Visa', numberLastDigits: '4417' });
const VISA = '4111111111111111';
const REFUSED = '4000000000000002';
/**
 * Looks up the customer id on each call, so after a sign-in it returns the cart of the new
 * customer.
 */
const onServer = () => cartOf(sandbox().world, AuthService.customerId ?? '');

beforeEach(async () => {
  app = await newGuest(sandbox().world);
  // The email differs from the one in `ADDRESS`, so paying has to save it as a separate step.
  Object.assign(onServer(), { email: 'old@quorvel.example', payment: FORMER });
  await app.store.dispatch(getCart());
  // Drops events from the setup, because the tests compare the whole list.
  globalThis.__reports = [];
});

const told = { onSuccess: vi.fn(), onError: vi.fn() };
beforeEach(vi.clearAllMocks);

function pay(card = VISA) {
  const paymentMethod = { type: 'scheme', encryptedCardNumber: `test_${card}` };
  const payload = { paymentAddress: ADDRESS, paymentDetails: { paymentMethod, returnUrl: '' } };
  return app.store.dispatch(addPaymentData({ payload, ...told }));
}

const PAYMENT = { path: '/v5/payment/*' };

test.each<[string, boolean, Trouble[], string?]>([
  ['succeeds', true, []],
  ['succeeds if the response is lost', true, [{ ...PAYMENT, drop: 'answer' }]],
  ['fails if the request is lost', false, [{ ...PAYMENT, drop: 'request' }]],
  ['fails if the card is refused', false, [], REFUSED],
  [
    'fails if the email address can’t be saved',
    false,
    [{ path: '/v5/cart/*/customer', status: 400 }],
  ],
])('replacing the cart’s card with a new one %s', async (_, isReplaced, troubles, card) => {
  for (const trouble of troubles) sandbox().trouble(trouble);
  const { type } = await pay(card);
  await app.rest();
  expect(type).toMatch(isReplaced ? 'fulfilled' : 'rejected');
  expect(told.onSuccess).toHaveBeenCalledTimes(isReplaced ? 1 : 0);
  expect(told.onError).toHaveBeenCalledTimes(isReplaced ? 0 : 1);
  expect(sentEvents()).toMatchObject(isReplaced ? [{ event: 'add_payment_info' }] : []);
  const { paymentMethod, billingAddress, customerInformation } =
    app.store.getState().cart.cartDetails ?? {};
  // The last digits tell the cards apart: 1111 is from `VISA`, 4417 from `FORMER`.
  expect(paymentMethod?.cardData?.numberLastDigits).toBe(isReplaced ? '1111' : '4417');
  // Expected in failing cases too, because the billing address is saved before the steps that fail
  // here.
  expect(billingAddress?.city).toBe(ADDRESS.city);
  if (isReplaced) expect(customerInformation?.email).toBe(ADDRESS.email);
});

test('doesn’t pay for the cart of a customer who signs in while the guest’s address is saved', async () => {
  const arrival = sandbox().trouble({ path: '/v5/cart/*/billing-address', late: 60_000 });
  // Not awaited, because its first request is held up while the customer signs in.
  pay();
  await arrival;
  await signIn(CUSTOMERS.new);
  sandbox().clearTrouble();
  await app.rest();
  expect(onServer().payment).toBeUndefined();
  expect(told.onSuccess).not.toHaveBeenCalled();
});
