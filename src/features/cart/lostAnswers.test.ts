import { beforeAll, beforeEach, expect, test } from 'vitest';
import { getAddresses } from '@/api/addresses/operations';
import { AuthService } from '@/api/session/AuthService';
import { testApp } from '@/testing/app';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import {
  updateCartBillingAddress,
  updateCartEmailAddress,
  updateCartShippingAddress,
} from './addresses/operations';
import { addCouponCodeToCart, removeCouponCodeFromCart } from './offers/operations';
import { getCart } from './operations';
import { addGiftCardToCart, removeGiftCardFromCart } from './payment/operations';
import {
  deleteGiftMessage,
  updateGiftMessage,
  updateRouteOnCart,
  updateShippingMethod,
} from './shipping/operations';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

const GIFT_CARD = { giftCardNumber: '6006490000000000041', giftCardPin: '1041' };
const APPLIED_CARD = { paymentId: 'applied', cardNumber: '6006490000000000025' };
const MESSAGE = { recipientEmail: 'lee@quorvel.example', message: 'For the porch.' };

beforeAll(async () => {
  app = testApp();
  await signIn();
});

beforeEach(async () => {
  const cart = fillReadyCart(sandbox().world, AuthService.customerId ?? '');
  Object.assign(cart, {
    coupons: ['HARBOR25'],
    giftMessage: { ...MESSAGE, message: 'For the garden.' },
    giftCards: [{ id: APPLIED_CARD.paymentId, number: APPLIED_CARD.cardNumber }],
  });
  await app.store.dispatch(getCart());
  await app.rest();
});

type Change = (savedAddressId: string) => Promise<{ type: string }>;

test.each<[string, Change]>([
  ['a shipping address', (id) => app.store.dispatch(updateCartShippingAddress(id))],
  ['a billing address', (id) => app.store.dispatch(updateCartBillingAddress(id))],
  ['an e-mail address', () => app.store.dispatch(updateCartEmailAddress('lee@quorvel.example'))],
  ['a gift message', () => app.store.dispatch(updateGiftMessage({ payload: MESSAGE }))],
  ['no gift message', () => app.store.dispatch(deleteGiftMessage())],
  ['a shipping method', () => app.store.dispatch(updateShippingMethod('two-day'))],
  ['package protection', () => app.store.dispatch(updateRouteOnCart(true))],
  ['a discount code', () => app.store.dispatch(addCouponCodeToCart({ payload: 'lake10' }))],
  ['no discount code', () => app.store.dispatch(removeCouponCodeFromCart({ payload: 'HARBOR25' }))],
  ['a gift card', () => app.store.dispatch(addGiftCardToCart(GIFT_CARD))],
  ['no gift card', () => app.store.dispatch(removeGiftCardFromCart(APPLIED_CARD))],
])('reports a failure to give the cart %s only if the cart doesn’t have it', async (_, change) => {
  const { payload: saved } = await app.store.dispatch(getAddresses());
  const savedAddressId = (Array.isArray(saved) && saved.at(-1)?.addressId) || '';
  for (const [drop, outcome] of [
    ['request', 'rejected'],
    ['answer', 'fulfilled'],
  ] as const) {
    sandbox().trouble({ path: '/v5/*cart*/*', drop });
    const { type } = await change(savedAddressId);
    await app.rest();
    expect(type).toMatch(outcome);
  }
});
