/*
 * Runs the shipping and billing forms from filled fields to the updated cart, with a real store
 * against the sandbox. Each row switches off some of the form's options, saves, and then compares
 * the streets on the cart and the number of newly saved addresses.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { getCart } from '@/features/cart/operations';
import { newGuest } from '@/testing/guest';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation, ParamsPage } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { CheckoutBillingAddressFormScreen } from './CheckoutBillingAddressFormScreen';
import { CheckoutShippingAddressFormScreen } from './CheckoutShippingAddressFormScreen';

const sandbox = testSandbox();

/**
 * The street expected wherever the new address must not replace the one on the cart.
 */
const FORMER = '418 Larkspur Lane';
const NEW = '5 Mill Way';
/**
 * The keys are the accessibility labels by which the test finds the inputs.
 */
const FIELDS = {
  'Phone Number': '6125550123',
  'Street address': NEW,
  City: 'Ames',
  'Zip Code input': '50010',
};
const SAVE = /^Save address/;
const BILL = /^Use this for my billing/;

// `used` lists where the order is shipped, where it is billed, and how many addresses were saved.
test.each([
  ['shipping', 'on', CheckoutShippingAddressFormScreen, [], [NEW, NEW, 1]],
  ['shipping', 'off', CheckoutShippingAddressFormScreen, [SAVE, BILL], [NEW, FORMER, 0]],
  ['billing', 'off', CheckoutBillingAddressFormScreen, [SAVE], [FORMER, NEW, 0]],
])(
  'uses a new %s address as the shopper wants, with all options %s',
  async (_, __, Form, turnedOff, used) => {
    // The order matters: the cart is filled for the signed-in customer's id, which is read only
    // after signing in, and getCart then brings that cart into the store.
    const { store, rest } = await newGuest(sandbox().world);
    await signIn(CUSTOMERS.new);
    await rest();
    fillReadyCart(sandbox().world, AuthService.customerId ?? '');
    await store.dispatch(getCart());
    // Comparing counts before and after leaves out addresses that the customer already had.
    const countSaved = () => store.getState().addresses.ids.length;
    const before = countSaved();
    // Checkout is a simple page here that gives the forms a screen to return to.
    drawScreens(store, { Checkout: ParamsPage, Form });
    act(() => navigation.navigate('Form'));

    for (const [label, value] of Object.entries(FIELDS)) {
      fireEvent.change(screen.getByLabelText(label), { target: { value } });
    }
    fireEvent.click(screen.getByRole('button', { name: /^State/ }));
    fireEvent.click(screen.getByLabelText('Iowa option is not selected'));
    // The options start switched on, so one click turns each off and an empty list leaves them all
    // on.
    for (const option of turnedOff) fireEvent.click(screen.getByLabelText(option));
    await act(async () => screen.getByRole('button', { name: 'Save' }).click());
    // Lets the remaining requests finish, since the address book is updated separately from the
    // cart.
    await act(rest);

    const { shippingAddress, billingAddress } = store.getState().cart.cartDetails ?? {};
    const streets = [shippingAddress?.address1, billingAddress?.address1];
    expect([...streets, countSaved() - before]).toEqual(used);
  },
);
