/*
 * Tests the warning with a store, both during checkout and for a placed order. The cart's
 * destination changes by dispatching the fulfilled action of getCart, without running getCart
 * itself, and the context's flag is drawn as text so that it can be read from the screen.
 */
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { testApp } from '@/testing/app';
import { drawScreens } from '@/testing/screens';
import { CheckoutContextProvider, useCheckout } from '../page/CheckoutContext';
import { Prop65CalloutText } from './Prop65CalloutText';

const WARNING = 'California Residents';

const Order = () => <Text>{`warned: ${useCheckout().showedProp65Warning}`}</Text>;

const Checkout = () => (
  <CheckoutContextProvider>
    <Prop65CalloutText />
    <Order />
  </CheckoutContextProvider>
);

const OldOrder = () => <Prop65CalloutText shippingAddress={{ stateCode: 'CA' }} />;

test('warns about products shipped to California, and records that the warning was shown', () => {
  const { store } = testApp();
  // act lets the redraw and the effect that sets the flag finish before the next expectation.
  const shipTo = (stateCode: string) =>
    act(() => {
      const cart = CartModel({ shippingAddress: { stateCode } });
      store.dispatch(getCart.fulfilled(cart, '', undefined, {}));
    });
  drawScreens(store, { Checkout });
  expect(screen.queryByText(WARNING)).toBeNull();
  expect(screen.getByText('warned: false')).toBeTruthy();

  // A lower-case code counts as California for the cart. The line about cancelling is absent
  // because no address was passed.
  shipTo('ca');
  expect(screen.getByText(WARNING)).toBeTruthy();
  expect(screen.queryByText(/cancel your order/)).toBeNull();

  // The warning goes, but the flag stays true.
  shipTo('CO');
  expect(screen.queryByText(WARNING)).toBeNull();
  expect(screen.getByText('warned: true')).toBeTruthy();
});

test('shows the warning for a placed order too, and says how to cancel it', () => {
  drawScreens(testApp().store, { OldOrder });
  expect(screen.getByText(WARNING)).toBeTruthy();
  expect(screen.getByText(/cancel your order/)).toBeTruthy();
});
