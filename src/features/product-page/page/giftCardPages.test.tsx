/*
 * Checks how long a gift card's entries stay in the store when several pages for the same card are
 * open. Each call of `open` mounts a separate tree on one shared store, so the pages can be closed
 * one by one.
 */
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { GIFT_CARD_ID } from '@/features/products/giftCards';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import { getProduct } from '@/features/products/record/operations';
import { setGiftCardSelections } from '@/features/products/state/slice';
import { GiftCardValueContextProvider } from '@/features/variants/fulfillment/buying/GiftCardValueContext';
import { testApp } from '@/testing/app';
import { product, variant } from '@/testing/products';

test('keeps the entries for a gift card until all of its open pages are closed', () => {
  const { store } = testApp();
  const card = product({}, [variant('card', { isGiftCard: true })], {
    id: GIFT_CARD_ID,
    attributes: { isGiftCard: [true] },
  });
  // Puts the card into the state as if it had just loaded, without a request.
  store.dispatch(getProduct.fulfilled(card, '', { payload: { id: GIFT_CARD_ID } }, {}));
  const open = () =>
    render(
      <Provider store={store}>
        <ProductIdContextProvider id={GIFT_CARD_ID}>
          <GiftCardValueContextProvider>{null}</GiftCardValueContextProvider>
        </ProductIdContextProvider>
      </Provider>,
    );
  const message = () => store.getState().products.giftCardSelections[GIFT_CARD_ID]?.message;

  const onExploreTab = open();
  act(() => void store.dispatch(setGiftCardSelections({ message: 'Happy trails' }, GIFT_CARD_ID)));
  const inCart = open();
  expect(message()).toBe('Happy trails');
  // Closing one of two pages must keep the message, as the other page still uses it.
  inCart.unmount();
  expect(message()).toBe('Happy trails');
  onExploreTab.unmount();
  // After the last page has closed, a newly opened one must start without the old message.
  open();
  expect(message()).toBeUndefined();
});
