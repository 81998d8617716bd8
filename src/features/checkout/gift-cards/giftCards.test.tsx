import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { CheckoutStackScreens } from '@/core/routes';
import { dispatch } from '@/core/store/store';
import { getCart } from '@/features/cart/operations';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { type Cart, carts } from '../../../../sandbox/cart/cart';
import { addProduct } from '../../../../sandbox/cart/changes';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { CheckoutGiftCardsBlock } from './CheckoutGiftCardsBlock';
import { CheckoutScanBarcodeScreen } from './CheckoutScanBarcodeScreen';
import { CheckoutScanSuccessScreen } from './CheckoutScanSuccessScreen';
import { GiftCardScreen } from './GiftCardScreen';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
let cart: Cart;

beforeEach(async () => {
  document.body.replaceChildren();
  await AuthService.deleteAuth();
  app = testApp();
});

const ADDRESS = {
  address1: '418 Larkspur Lane',
  city: 'Asheville',
  firstName: 'Kim',
  lastName: 'Kestrel',
  stateCode: 'NC',
  zip: '28801',
};

const NOTHING_ON_IT = '6006490000000000033';
const WORTH_25 = '6006490000000000017';
const WORTH_50 = '6006490000000000025';

/** Opens the checkout's block with a chair in the cart, for $86.93 with its taxes. */
async function checkOut(email?: string) {
  await authenticateUser();
  if (email) await signIn(email);
  dispatch(getCart());
  if (email) dispatch(getGiftCards());
  await app.rest();
  const { world } = sandbox();
  const { cartId } = app.store.getState().cart.cartDetails ?? {};
  const [customerId, found] = [...carts(world)].find(([, one]) => one.cartId === cartId) ?? [];
  if (!customerId || !found) throw new Error('The shopper has no cart');
  cart = Object.assign(found, { items: [], giftCards: [], shippingAddress: ADDRESS });
  const sku = catalogue(world).named('Oakhollow Rocker Chair').id;
  addProduct(world, customerId, { sku, quantity: 1 });
  dispatch(getCart());
  await app.rest();
  drawScreens(app.store, {
    [CheckoutStackScreens.CHECKOUT]: CheckoutGiftCardsBlock,
    [CheckoutStackScreens.APPLY_GIFT_CARD]: GiftCardScreen,
    [CheckoutStackScreens.BARCODE_SCANNER]: CheckoutScanBarcodeScreen,
    [CheckoutStackScreens.SCAN_SUCCESS_SCREEN]: CheckoutScanSuccessScreen,
  });
}

const numbersOnCart = () => cart.giftCards.map(({ number }) => number);
const timesStarted = (operation: string) => app.started.filter((one) => one === operation).length;
const screenName = () => navigation.getCurrentRoute()?.name;
const open = (name: string, params?: object) => act(() => navigation.navigate(name, params));
const fill = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

/** Two quick taps on the button. */
async function save(pin: string, number?: string) {
  if (number) fill('Gift card number', number);
  fill('PIN', pin);
  const button = screen.getByText('Save Card');
  fireEvent.click(button);
  fireEvent.click(button);
  await act(app.rest);
}

test("a guest's card pays once it is entered right, and is gone when it is taken off", async () => {
  await checkOut();
  fireEvent.click(screen.getByText('Add'));
  await screen.findByLabelText('PIN');
  await save('9999', WORTH_25);
  expect(await screen.findByText('The PIN doesn’t match this gift card.')).toBeTruthy();
  expect(timesStarted('addGiftCardToCart')).toBe(1);
  // The number is still there.
  await save('1017');
  expect(timesStarted('addGiftCardToCart')).toBe(2);
  await waitFor(() => expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT));
  expect(numbersOnCart()).toEqual([WORTH_25]);

  fireEvent.click(await screen.findByText('$25.00'));
  fireEvent.click(await screen.findByRole('switch'));
  await act(app.rest);
  expect(numbersOnCart()).toEqual([]);
  expect(screen.getByText('Add')).toBeTruthy();
});

test('a new card of a customer goes into the wallet and pays; an empty one leaves it again', async () => {
  await checkOut(CUSTOMERS.new);
  open(CheckoutStackScreens.SCAN_SUCCESS_SCREEN, { scannedNumber: NOTHING_ON_IT });
  await save('1033');
  expect(await screen.findByText('Your current gift card balance is $0')).toBeTruthy();
  await act(app.rest);
  expect(app.store.getState().giftCards.ids).toEqual([]);
  expect(timesStarted('addGiftCardToCart')).toBe(0);

  await save('1025', WORTH_50);
  await waitFor(() => expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT));
  await act(app.rest);
  expect(numbersOnCart()).toEqual([WORTH_50]);
  expect(Object.values(app.store.getState().giftCards.entities)).toMatchObject([
    { number: WORTH_50 },
  ]);
});

test('a card that the wallet’s answer doesn’t hold is not taken for saved', async () => {
  await checkOut(CUSTOMERS.new);
  open(CheckoutStackScreens.APPLY_GIFT_CARD);
  sandbox().trouble({ path: '/v5/wallet/giftCards', method: 'POST', status: 200, body: [] });
  await save('1017', WORTH_25);
  expect(await screen.findByText('Error adding gift card')).toBeTruthy();
  expect(timesStarted('addGiftCardToCart')).toBe(0);
});

test('who leaves while a card is being saved does not pay with it', async () => {
  await checkOut(CUSTOMERS.new);
  open(CheckoutStackScreens.APPLY_GIFT_CARD);
  sandbox().trouble({ path: '/v5/wallet/giftCards', method: 'POST', delay: 300 });
  const saved = save('1017', WORTH_25);
  await waitFor(() => expect(timesStarted('addGiftCard')).toBeGreaterThan(0));
  act(() => navigation.goBack());
  await saved;
  expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT);
  expect(numbersOnCart()).toEqual([]);
});

test('a card that is saved while another page is open pays once the shopper is back', async () => {
  await checkOut(CUSTOMERS.new);
  open(CheckoutStackScreens.APPLY_GIFT_CARD);
  sandbox().trouble({ path: '/v5/wallet/giftCards', method: 'POST', delay: 300 });
  const saved = save('1017', WORTH_25);
  await waitFor(() => expect(timesStarted('addGiftCard')).toBeGreaterThan(0));
  open(CheckoutStackScreens.BARCODE_SCANNER);
  await saved;
  act(() => navigation.goBack());
  await waitFor(() => expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT));
  await act(app.rest);
  expect(numbersOnCart()).toEqual([WORTH_25]);
});

test.each([
  ['before it was done', 'request', 'false'],
  ['after it was done', 'answer', 'true'],
] as const)(
  'when a change is lost %s, the switch tells what the cart holds',
  async (_, drop, isOn) => {
    await checkOut(CUSTOMERS.cardHolder);
    fireEvent.click(screen.getByText('Apply'));
    const [rewardsCard] = await screen.findAllByRole('switch');
    sandbox().trouble({ path: '/v5/cart/*/gift-cards', drop });
    if (rewardsCard) fireEvent.click(rewardsCard);
    for (const one of screen.getAllByRole('switch'))
      expect(one.getAttribute('aria-disabled')).toBe('true');
    await act(app.rest);
    expect(screen.getAllByRole('switch')[0]?.getAttribute('aria-checked')).toBe(isOn);
  },
);

test('cards that pay for all of it leave nothing for another one to pay', async () => {
  await checkOut(CUSTOMERS.cardHolder);
  fireEvent.click(screen.getByText('Apply'));
  const flip = async (at: number) => {
    const one = (await screen.findAllByRole('switch'))[at];
    if (one) fireEvent.click(one);
    await act(app.rest);
  };
  for (const at of [0, 1, 2]) await flip(at);
  expect(cart.giftCards).toHaveLength(3);
  expect(screen.getByText('$0.00')).toBeTruthy();
  await flip(2);
  expect(cart.giftCards).toHaveLength(2);
});

test('no card pays before it is known where the order goes', async () => {
  await checkOut();
  cart.shippingAddress = undefined;
  dispatch(getCart());
  await act(app.rest);
  expect(screen.getByText('Available after a shipping address is set')).toBeTruthy();
  fireEvent.click(screen.getByText('Add'));
  expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT);
});
