/*
 * Checks the price rules, the rendered order rows and summary, and the claim links. The price
 * cases call the function directly. The others render components, and where a store is needed they
 * fill it by dispatching actions and read it back through selectors, so models, reducer and
 * selectors are covered along the way.
 */
import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { testApp } from '@/testing/app';
import { selectOrderRouteClaimUrl } from '../claims';
import { OrderDetailsModel } from '../models';
import { getOrder } from '../operations';
import { OrderConfirmationModel } from '../placing/confirmation';
import { selectOrderConfirmation } from '../placing/selectors';
import { setPayPalOrderConfirmation } from '../slice';
import { AccountOrderCustomProduct } from './AccountOrderCustomProduct';
import { AccountOrderProduct } from './AccountOrderProduct';
import { AccountOrderSummary } from './AccountOrderSummary';
import { linePrice } from './linePrice';

// The rows follow the branches of linePrice. A price of 0 is free even with a unit price of 20. A
// line of 60 with units at 20 shows the unit price and "/ea", as the quantity is 3. When both are
// 20, the line price is used without a suffix. A price of 80 against a list price of 100 shows
// both, but a gift card at 50 never shows its list price of 100.
test.each([
  [{ price: 0, unitPrice: 20 }, 'FREE', undefined],
  [{ price: 60, unitPrice: 20, quantity: 3 }, '$20.00/ea', undefined],
  [{ price: 20, unitPrice: 20, quantity: 1 }, '$20.00', undefined],
  [{ price: 80, unitPrice: 80, unitListPrice: 100, quantity: 1 }, '$80.00', '$100.00'],
  [{ price: 50, unitPrice: 50, unitListPrice: 100, isGiftCard: true }, '$50.00', undefined],
])('shows the price of %j as %s', (line, paid, before) => {
  // toEqual ignores undefined properties, so a result without "before" matches the rows that
  // expect undefined.
  expect(linePrice({ ...line, showPerItemString: true })).toEqual({ paid, before });
});

test('shows the products, address and payments of an order', () => {
  const { store } = testApp();
  // Dispatching the confirmation directly puts an order into the store without a payment or a
  // request.
  store.dispatch(
    setPayPalOrderConfirmation(
      OrderConfirmationModel({
        number: 'Q1',
        items: [
          {
            name: 'Gift Card',
            price: '50.00',
            quantity: 1,
            variationValues: { 'Gift Card Image': 'https://pictures.test/lake', color: 'blue' },
          },
        ],
        shippedToRegistrant: 'Hollis Hart',
        shippingAddress: { address1: 'Known to the registry', fullName: 'Somebody' },
        taxTotal: 0,
        paymentMethods: [
          { type: 'GIFT_CERTIFICATE', amount: 20 },
          { type: 'store credit', amount: 5 },
          {
            type: 'ADYEN_GOOGLEPAY',
            amount: 30,
            cardData: { expirationMonth: 4, expirationYear: 2027 },
          },
          { type: 'GOOGLEPAY', amount: 2 },
          { type: 'PAYPAL', amount: 1 },
        ],
      }) as never,
    ),
  );
  // The selector returns display values: the tax of 0 becomes "$0.00", and the shipping total,
  // which the order lacks, becomes "Free".
  const order = selectOrderConfirmation(store.getState());
  expect(order.paymentTotal).toMatchObject({ taxTotal: '$0.00', shippingTotal: 'Free' });
  const [item] = order.items;
  // Narrows the type for the spread below and stops with a clear message if the list is empty.
  if (!item) throw new Error('The order has no items');
  const { container } = render(
    <Provider store={store}>
      <AccountOrderProduct {...item} showBuyAgain={false} />
      <AccountOrderSummary {...order} hasShipment registryShippedTo={order.shippedToRegistrant} />
    </Provider>,
  );
  // textContent joins neighboring texts without spaces, which is why the expected strings run
  // together.
  const text = container.textContent;
  // The color follows the name directly, so this also proves that the gift card's picture isn't
  // listed as an attribute.
  expect(text).toContain('Gift Cardcolor: blueQuantity: 1$50.00');
  expect(text).toContain('Recipient ShippingShipping directly toHollis Hart');
  // The shopper must not see the address of the person who owns the registry.
  expect(text).not.toContain('Known to the registry');
  // Only the payment of $30.00 has card data, so it alone gets an expiry line. The second Google
  // Pay entry goes straight from its name to its amount.
  expect(text).toContain(
    'Gift CardAmount: $20.00Store CreditAmount: $5.00Google PayExp. 4.2027Amount: $30.00' +
      'Google PayAmount: $2.00PayPalAmount: $1.00',
  );
});

test('screen readers can tell the price that was paid from the old one', () => {
  render(
    <AccountOrderProduct
      imageUrl=""
      name="Tent"
      price={80}
      showBuyAgain={false}
      unitListPrice={100}
      unitPrice={80}
    />,
  );
  // The paid price is read out as it stands. Only the old price gets a label, since its look alone
  // means nothing to a screen reader.
  expect(screen.getByText('$80.00').getAttribute('aria-label')).toBeNull();
  expect(screen.getByText('$100.00').getAttribute('aria-label')).toBe('was $100.00');
});

test('capitalizes the values of a product, but not the message on a gift card', () => {
  const attribute = { label: 'Message', value: 'for your new bike' };
  const line = { name: '', imageUrl: '', variantAttributes: [attribute], showBuyAgain: false };
  render(
    <>
      <AccountOrderProduct {...line} />
      <AccountOrderProduct {...line} isGiftCard />
    </>,
  );
  // The pattern matches the message in both products, in render order: first the normal one, then
  // the gift card.
  const styles = screen.getAllByText(/new bike/).map((text) => getComputedStyle(text));
  expect(styles.map(({ textTransform }) => textTransform)).toEqual(['capitalize', '']);
});

test('fills the email address and order number into the claim link, safely encoded', () => {
  const { store } = testApp();
  const routeStartAClaim = 'https://claims.test/?mail={{email}}&order={{orderNumber}}';
  store.dispatch(setConfig({ ...RemoteConfigDefaults, routeStartAClaim }));
  // Stores an order as if its request had succeeded. The payload "Q1" is the key under which the
  // reducer files it, so a second call replaces the first order.
  const hold = (order: object) =>
    store.dispatch(
      getOrder.fulfilled(OrderDetailsModel({ number: 'Q1', ...order }), '', { payload: 'Q1' }, {}),
    );
  const claimUrl = () => selectOrderRouteClaimUrl(store.getState(), 'Q1');
  // Without a stored order there is no link, even though the template is configured.
  expect(claimUrl()).toBe('');
  hold({ customerInformation: { email: 'a+$&b@x.test' } });
  // The plus, dollar and ampersand signs must be encoded, or they could change the query. The
  // sequence "$&" also has a special meaning in JavaScript replacement strings, so the address
  // covers that case too.
  expect(claimUrl()).toBe('https://claims.test/?mail=a%2B%24%26b@x.test&order=Q1');
  hold({ routeInformation: { claimURL: 'https://claims.test/Q1' } });
  // A claim URL that comes with the order takes precedence over the configured template.
  expect(claimUrl()).toBe('https://claims.test/Q1');

  // The same product is rendered twice, but only the second has an order number and asks for the
  // button, so exactly one link is expected.
  const protection = { name: 'Protection', imageUrl: '', price: 2, isRouteProtection: true };
  render(
    <Provider store={store}>
      <AccountOrderCustomProduct {...protection} />
      <AccountOrderCustomProduct {...protection} orderNumber="Q1" showStartClaimButton />
    </Provider>,
  );
  expect(screen.getAllByText('Start a Claim')).toHaveLength(1);
});
