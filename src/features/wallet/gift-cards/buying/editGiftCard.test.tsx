/*
 * Edits a gift card through the real page, store and sandbox server. The card is first added to
 * the cart, and its line is then handed to the page as the cart would do. The test tries an empty
 * address, corrects it, taps "Save" twice and finally reads the cart on the server.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { EditGiftCardStackScreens } from '@/core/routes';
import { addToCart } from '@/features/cart/adding/addToCart';
import { selectShippingProductDetails } from '@/features/cart/lines/lineDetails';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { GIFT_CARD_SKU } from '@/features/products/giftCards';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { carts } from '../../../../../sandbox/cart/cart';
import { EditGiftCardScreen } from './EditGiftCardScreen';

const sandbox = testSandbox();

test('changes the recipient of a gift card in the cart only once when "Save" is tapped twice', async () => {
  const app = testApp();
  await authenticateUser();
  const giftCardInfo = { value: 40, recipientEmail: 'kim@quorvel.example', message: 'Hi' };
  const addToCartType = AddToCartTypes.SHIP;
  const payload = { addToCartType, itemId: GIFT_CARD_SKU, quantity: 1, giftCardInfo };
  await app.store.dispatch(addToCart({ payload }));
  const state = app.store.getState();
  // The fallback only satisfies the type, because the cart holds the added card by now.
  const productDetails = selectShippingProductDetails(state, state.cart.itemIds[0] ?? '');
  // The cart route is there so that the edit page has a screen to go back to.
  drawScreens(app.store, {
    Cart: () => null,
    [EditGiftCardStackScreens.EDIT_GIFT_CARD]: EditGiftCardScreen,
  });
  act(() => navigation.navigate(EditGiftCardStackScreens.EDIT_GIFT_CARD, { productDetails }));

  const recipient = screen.getByLabelText<HTMLInputElement>('Recipient E-mail* input');
  expect(recipient.value).toBe('kim@quorvel.example');
  const save = screen.getByText('Save');
  // An empty address must be refused and leave the page open, otherwise the next steps would have
  // no field to change.
  fireEvent.change(recipient, { target: { value: '' } });
  fireEvent.click(save);
  expect(await screen.findByText('Email is required')).toBeTruthy();
  fireEvent.change(recipient, { target: { value: 'nora@quorvel.example' } });
  fireEvent.click(save);
  // Comes before the page has gone, which is when a second edit could be sent.
  fireEvent.click(save);
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Cart'));
  // Leaving the page doesn't mean that the edit has reached the server, so the requests must
  // finish first.
  await act(app.rest);
  const cart = [...carts(sandbox().world).values()].find(({ items }) => items.length > 0);
  // The array must match in length too, so a second card would fail here.
  expect(cart?.items).toMatchObject([
    {
      quantity: 1,
      giftCardInfo: { value: 40, recipientEmail: 'nora@quorvel.example', message: 'Hi' },
    },
  ]);
});
