/*
 * Drives the gift card block, the entry form and the scan screens with a sandbox server, and
 * compares what the shopper sees with what the server's cart holds. Every test begins with
 * `checkOut`, which starts a session, fills the cart and draws the screens; a tap or `open` then
 * leads on, and `save` submits the form. `app` and `cart` are shared and set anew for each test.
 * Changes that a test makes to `cart` reach the screens only after another `getCart`. `trouble`
 * disturbs matching requests until `clearTrouble`, so a test can act while one is still open.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { CheckoutStackScreens } from '@/core/routes';
import { dispatch } from '@/core/store/store';
import { getCart } from '@/features/cart/operations';
import { deleteGiftCard, getGiftCards } from '@/features/wallet/gift-cards/operations';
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
/**
 * The sandbox's own cart object, not the store's copy. It belongs to the current test only once
 * `checkOut` has run.
 */
let cart: Cart;

beforeEach(async () => {
  // `screen` searches the whole body, so elements left by the previous test would be found too.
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

/**
 * The tests enter these with the PINs 1033, 1017 and 1025, in this order.
 */
const NOTHING_ON_IT = '6006490000000000033';
const WORTH_25 = '6006490000000000017';
const WORTH_50 = '6006490000000000025';

/** Opens the gift card block with a chair in the cart, for $86.93 including taxes. */
async function checkOut(email?: string) {
  await authenticateUser();
  if (email) await signIn(email);
  dispatch(getCart());
  if (email) dispatch(getGiftCards());
  // The cart's id is read from the store next, so `getCart` has to be finished by then.
  await app.rest();
  const { world } = sandbox();
  const { cartId } = app.store.getState().cart.cartDetails ?? {};
  // Guests have an entry here as well. The cart id that the store has loaded leads to the customer
  // id, which `addProduct` needs.
  const [customerId, found] = [...carts(world)].find(([, one]) => one.cartId === cartId) ?? [];
  if (!customerId || !found) throw new Error('The shopper has no cart');
  // `Object.assign` changes the sandbox's object in place and returns it, so later writes to
  // `cart` are writes to the server's state. A copy would cut that link.
  cart = Object.assign(found, { items: [], giftCards: [], shippingAddress: ADDRESS });
  const sku = catalogue(world).named('Oakhollow Rocker Chair').id;
  addProduct(world, customerId, { sku, quantity: 1 });
  // The store still has the cart as it was before the chair and the address were set on the
  // server.
  dispatch(getCart());
  await app.rest();
  drawScreens(app.store, {
    [CheckoutStackScreens.CHECKOUT]: CheckoutGiftCardsBlock,
    [CheckoutStackScreens.APPLY_GIFT_CARD]: GiftCardScreen,
    [CheckoutStackScreens.BARCODE_SCANNER]: CheckoutScanBarcodeScreen,
    [CheckoutStackScreens.SCAN_SUCCESS_SCREEN]: CheckoutScanSuccessScreen,
  });
}

/**
 * Reads the server's side, so a card counts only once the request has really changed the cart.
 */
const numbersOnCart = () => cart.giftCards.map(({ number }) => number);
/**
 * Counts since the app was made, by exact name: `addGiftCard` doesn't include `addGiftCardToCart`.
 */
const timesStarted = (operation: string) => app.started.filter((one) => one === operation).length;
const screenName = () => navigation.getCurrentRoute()?.name;
const open = (name: string, params?: object) => act(() => navigation.navigate(name, params));
const fill = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

/** Taps the button twice in a row. */
async function save(pin: string, number?: string) {
  // Without a number, the field keeps what the form has filled in itself, such as the number from
  // a failed attempt or a scan.
  if (number) fill('Gift card number', number);
  fill('PIN', pin);
  // Looked up once, because the loading indicator may have replaced the form before the second
  // tap.
  const button = screen.getByText('Save Card');
  fireEvent.click(button);
  fireEvent.click(button);
  await act(app.rest);
}

// A guest has no wallet to save in, so `pay` takes the way through `payAtOnce` and the server
// checks the PIN when the card is put on the cart.
test('pays with a guest’s card once the PIN is correct, and removes it when it is switched off', async () => {
  await checkOut();
  fireEvent.click(screen.getByText('Add'));
  await screen.findByLabelText('PIN');
  await save('9999', WORTH_25);
  expect(await screen.findByText('The PIN doesn’t match this gift card.')).toBeTruthy();
  // Two taps, but one start: the second tap must not send the card again.
  expect(timesStarted('addGiftCardToCart')).toBe(1);
  // The number is still filled in.
  await save('1017');
  // The count covers the whole test: one refused attempt and one that succeeded.
  expect(timesStarted('addGiftCardToCart')).toBe(2);
  await waitFor(() => expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT));
  expect(numbersOnCart()).toEqual([WORTH_25]);

  // The block now shows the card's amount instead of “Add”, and a tap opens the list with its
  // switch.
  fireEvent.click(await screen.findByText('$25.00'));
  fireEvent.click(await screen.findByRole('switch'));
  await act(app.rest);
  expect(numbersOnCart()).toEqual([]);
  expect(screen.getByText('Add')).toBeTruthy();
});

test('shows the form again while it isn’t known whether a card pays for the cart', async () => {
  await checkOut();
  open(CheckoutStackScreens.APPLY_GIFT_CARD);
  // A gateway timeout doesn't tell whether the cart was changed. `payAtOnce` hands `allowRetry` to
  // `whenInDoubt` so that the busy state can end before the outcome is known.
  sandbox().trouble({ path: '/v5/cart/*/gift-cards', status: 504 });
  fill('Gift card number', WORTH_25);
  fill('PIN', '1017');
  fireEvent.click(screen.getByText('Save Card'));
  await waitFor(() => expect(selectToast(app.store.getState())).not.toBeNull());
  // The loading indicator had replaced the form, so this is a new field. Its value comes from
  // `enteredNumber` by way of `defaultCardNumber`.
  const number = await screen.findByLabelText<HTMLInputElement>('Gift card number');
  expect(number.value).toBe(WORTH_25);
});

test('saves a customer’s new card in the wallet and pays with it, but removes an empty card again', async () => {
  await checkOut(CUSTOMERS.new);
  // The scanned number arrives as a route parameter, so the first `save` enters only the PIN.
  open(CheckoutStackScreens.SCAN_SUCCESS_SCREEN, { scannedNumber: NOTHING_ON_IT });
  await save('1033');
  expect(await screen.findByText('Your current gift card balance is $0')).toBeTruthy();
  await act(app.rest);
  // The card was saved first, because its balance is known only from the answer. `saveInWallet`
  // then deletes it and returns a message, which keeps `pay` from reaching the cart.
  expect(app.store.getState().giftCards.ids).toEqual([]);
  expect(timesStarted('addGiftCardToCart')).toBe(0);

  await save('1025', WORTH_50);
  await waitFor(() => expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT));
  // `pay` returns to the checkout without waiting for `putOnCart`, so the cart may still lack the
  // card when the screen changes.
  await act(app.rest);
  expect(numbersOnCart()).toEqual([WORTH_50]);
  expect(Object.values(app.store.getState().giftCards.entities)).toMatchObject([
    { number: WORTH_50 },
  ]);
});

test('pays with a card that the service has saved without sending a body', async () => {
  await checkOut(CUSTOMERS.new);
  open(CheckoutStackScreens.APPLY_GIFT_CARD);
  // `saveInWallet` needs to find the card in the payload of `addGiftCard`, so this passes only if
  // the operation delivers the card even when the answer has no body.
  sandbox().trouble({ path: '/v5/wallet/giftCards', method: 'POST', empty: true });
  await save('1017', WORTH_25);
  await waitFor(() => expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT));
  await act(app.rest);
  expect(numbersOnCart()).toEqual([WORTH_25]);
});

test('shows an error if the response doesn’t contain the saved card', async () => {
  await checkOut(CUSTOMERS.new);
  open(CheckoutStackScreens.APPLY_GIFT_CARD);
  // The request succeeds, but `find` has nothing to match in an empty list, so `walletFailure` is
  // shown.
  sandbox().trouble({ path: '/v5/wallet/giftCards', method: 'POST', status: 200, body: [] });
  await save('1017', WORTH_25);
  expect(await screen.findByText('Error adding gift card')).toBeTruthy();
  expect(timesStarted('addGiftCardToCart')).toBe(0);
});

test('doesn’t pay with a card if the shopper leaves while it is being saved', async () => {
  await checkOut(CUSTOMERS.new);
  open(CheckoutStackScreens.APPLY_GIFT_CARD);
  sandbox().trouble({ path: '/v5/wallet/giftCards', method: 'POST', late: 60_000 });
  // Not awaited yet: the shopper has to leave between the start of the request and its answer.
  const saved = save('1017', WORTH_25);
  await waitFor(() => expect(timesStarted('addGiftCard')).toBeGreaterThan(0));
  act(() => navigation.goBack());
  sandbox().clearTrouble();
  await saved;
  expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT);
  // The form was closed for good, so the callback given to `whenBack` must not put the card on the
  // cart.
  expect(numbersOnCart()).toEqual([]);
});

test('doesn’t pay for the order of a customer who signs in while a card is being saved', async () => {
  await checkOut(CUSTOMERS.new);
  open(CheckoutStackScreens.APPLY_GIFT_CARD);
  const arrival = sandbox().trouble({
    path: '/v5/wallet/giftCards',
    method: 'POST',
    overtaken: true,
  });
  const saved = save('1017', WORTH_25);
  // The card has to be on its way for the first customer before the second one signs in.
  await arrival;
  await act(() => signIn(CUSTOMERS.cardHolder));
  sandbox().clearTrouble();
  await saved;
  await waitFor(() => expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT));
  // `pay` called `watchShopper` before saving, so it notices the change. It skips `putOnCart` but
  // still calls `onPaying`, which is why the checkout is shown again.
  expect(timesStarted('addGiftCardToCart')).toBe(0);
});

test('pays with a card that was saved while another page was open once the shopper returns', async () => {
  await checkOut(CUSTOMERS.new);
  open(CheckoutStackScreens.APPLY_GIFT_CARD);
  sandbox().trouble({ path: '/v5/wallet/giftCards', method: 'POST', late: 60_000 });
  const saved = save('1017', WORTH_25);
  await waitFor(() => expect(timesStarted('addGiftCard')).toBeGreaterThan(0));
  // The scanner opens on top of the form, which stays in the stack. `whenBack` holds the payment
  // until the form is shown again.
  open(CheckoutStackScreens.BARCODE_SCANNER);
  sandbox().clearTrouble();
  await saved;
  // One step back leads to the form; the waiting callback then pays and takes the second step to
  // the checkout itself.
  act(() => navigation.goBack());
  await waitFor(() => expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT));
  await act(app.rest);
  expect(numbersOnCart()).toEqual([WORTH_25]);
});

// The shopper's side sees a lost connection in both cases. Only the server's cart tells them
// apart, so the switch has to follow it: off if the request was lost, on if just the answer was.
test.each([
  ['before the change was made', 'request', 'false'],
  ['after the change was made', 'answer', 'true'],
] as const)(
  'when the connection fails %s, the switch shows whether the cart has the card',
  async (_, drop, isOn) => {
    await checkOut(CUSTOMERS.cardHolder);
    fireEvent.click(screen.getByText('Apply'));
    const [rewardsCard] = await screen.findAllByRole('switch');
    sandbox().trouble({ path: '/v5/cart/*/gift-cards', drop });
    if (rewardsCard) fireEvent.click(rewardsCard);
    // While the change is open, every card is locked, not just the one that was tapped.
    for (const one of screen.getAllByRole('switch'))
      expect(one.getAttribute('aria-disabled')).toBe('true');
    await act(app.rest);
    expect(screen.getAllByRole('switch')[0]?.getAttribute('aria-checked')).toBe(isOn);
  },
);

test('can’t add another card when gift cards already pay for everything', async () => {
  await checkOut(CUSTOMERS.cardHolder);
  fireEvent.click(screen.getByText('Apply'));
  const flip = async (at: number) => {
    const one = (await screen.findAllByRole('switch'))[at];
    if (one) fireEvent.click(one);
    await act(app.rest);
  };
  // One after another, since the switches are disabled while a change is pending.
  for (const at of [0, 1, 2]) await flip(at);
  expect(cart.giftCards).toHaveLength(3);
  expect(screen.getByText('$0.00')).toBeTruthy();
  // The third card is on the cart already, so this tap takes it off and leaves 2 of 3.
  await flip(2);
  expect(cart.giftCards).toHaveLength(2);
});

test('a card that was removed from the wallet can still be switched off', async () => {
  await checkOut(CUSTOMERS.cardHolder);
  cart.giftCards = [{ id: 'removed', number: WORTH_25 }];
  dispatch(deleteGiftCard(WORTH_25));
  dispatch(getCart());
  await act(app.rest);
  fireEvent.click(screen.getByText('$25.00'));
  const cards = await screen.findAllByRole('switch');
  // The card that only the cart knows comes after those of the wallet.
  fireEvent.click(cards.at(-1) as Node);
  await act(app.rest);
  expect(numbersOnCart()).toEqual([]);
  // Neither the wallet nor the cart has the card any more, so its row disappears instead of
  // showing a switch that is off.
  expect(screen.getAllByRole('switch')).toHaveLength(cards.length - 1);
});

test('if gift cards are bought, other gift cards can be switched off but not added', async () => {
  await checkOut(CUSTOMERS.cardHolder);
  const title = 'Gift & Rewards Cards';
  expect(screen.getByText(title)).toBeTruthy();
  const [line] = cart.items;
  if (!line) throw new Error('The cart is empty');
  // `giftCardInfo` turns the chair's line into a gift card that is being bought.
  cart.items = [{ ...line, giftCardInfo: { value: 25, recipientEmail: 'kim@quorvel.example' } }];
  cart.giftCards = [{ id: 'refused', number: WORTH_25 }];
  dispatch(getCart());
  await act(app.rest);
  fireEvent.click(screen.getByText('$25.00'));
  // `findByRole` fails if there are several switches, so this also checks that the wallet's other
  // cards aren't offered.
  const paying = await screen.findByRole('switch');
  expect(screen.queryByText('Add a new gift card')).toBeNull();
  fireEvent.click(paying);
  await act(app.rest);
  expect(numbersOnCart()).toEqual([]);
  expect(screen.queryByText(title)).toBeNull();
});

test('offers no gift cards until the shipping address is known', async () => {
  await checkOut();
  cart.shippingAddress = undefined;
  dispatch(getCart());
  await act(app.rest);
  expect(screen.getByText('Available after a shipping address is set')).toBeTruthy();
  fireEvent.click(screen.getByText('Add'));
  // The tap must have no effect while the block waits for an address.
  expect(screenName()).toBe(CheckoutStackScreens.CHECKOUT);

  // The address of a registry's owner stays hidden.
  for (const line of cart.items) line.registryId = 'registry-hart';
  // `shippingAddress` is still undefined here. The block opens all the same, because an address
  // that is hidden on purpose doesn't count as missing.
  cart.registryShippedTo = 'registry-hart';
  dispatch(getCart());
  await act(app.rest);
  fireEvent.click(screen.getByText('Add'));
  expect(screenName()).toBe(CheckoutStackScreens.APPLY_GIFT_CARD);
});
