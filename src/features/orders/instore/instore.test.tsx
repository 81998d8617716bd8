/*
 * Tests the receipt page, its lines and its payments as a shopper sees them. Some tests sign in
 * and load a receipt through the real operation against the sandbox, while others put a receipt
 * into the store directly or draw a component alone. Most expectations compare the text of the
 * whole page, where neighboring elements join without spaces.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { InstoreOrderDetailsModel, InstoreOrderItem } from '../instoreModels';
import { getInstoreOrderDetails } from '../operations';
import { AccountInstoreOrderDetailsScreen } from './AccountInstoreOrderDetailsScreen';
import { InstoreOrderPaymentMethod } from './InstoreOrderPaymentMethod';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
// A new app for each test, so that a receipt stored by one test can't be found by the next.
beforeEach(() => {
  app = testApp();
});

/**
 * Draws the page without loading anything, so the store has to be filled first unless the error is
 * wanted.
 */
const open = (orderNumber: string) =>
  drawScreens(app.store, { Receipt: AccountInstoreOrderDetailsScreen }, { orderNumber });

async function openReceipt(orderNumber: string) {
  await signIn();
  // Awaited so that the receipt is in the store before the page is drawn, as when a shopper opens
  // it.
  await app.store.dispatch(getInstoreOrderDetails({ payload: orderNumber }));
  open(orderNumber);
}

test('shows the products, payments and receipt picture of a purchase', async () => {
  await openReceipt('098-20418-7731');
  const text = document.body.textContent;
  expect(text).toContain('Thanks for shopping at Ridgeport Quorvel');
  expect(text).toContain('Purchased (2 Items)');
  // The button's name also covers the old price, which is read out as "was".
  screen.getByRole('button', { name: /^Quillfoot Gable Sneakers.*was \$[\d.]+$/ });
  expect(text).toContain('Gift Card ending in 0025$20.00');
  // Waits for the button, which is missing until the picture has been downloaded.
  fireEvent.click(await screen.findByText('View Order receipt'));
  expect(screen.getByRole('img', { name: 'Order Receipt' })).toBeDefined();
});

test.each([
  ['is refused', '098-20418-7731', true],
  ['doesn’t exist', '098-19870-2210', false],
])('shows no receipt button when the picture %s', async (_, number, isRefused) => {
  // Has to be set up before the page opens, because the download starts when the button's
  // component mounts.
  if (isRefused) sandbox().trouble({ path: '/amplience/receipts/*', status: 404, body: 'Gone' });
  await openReceipt(number);
  // Lets pending updates finish first. The button is also missing during a download, so checking
  // at once would prove little.
  await act(async () => sandbox().clearTrouble());
  expect(screen.getByText(/^Thanks for shopping/)).toBeDefined();
  expect(screen.queryByText('View Order receipt')).toBeNull();
});

// Nothing was requested, so the number is neither stored nor pending.
test('shows an error when the receipt didn’t load', async () => {
  open('unknown');
  expect(screen.getByText('Error')).toBeDefined();
});

// An item without a quantity gets no quantity line, as in the fourth row. In the last row the
// number 10 becomes text, the null attribute is dropped, and no price is shown.
test.each([
  [{ quantity: 2, prices: { original: 30, modified: 25 } }, 'Quantity: 2$25.00/ea$30.00/ea'],
  [{ quantity: 1, prices: { original: 30, modified: 25 } }, 'Quantity: 1$25.00$30.00'],
  [{ quantity: 1, prices: { original: 20, modified: 25 } }, 'Quantity: 1$20.00'],
  [{ prices: { original: 20 }, transactionType: 'Return' }, 'RETURN$20.00'],
  [
    { attributes: { SHOE_SIZE: 10, waist_x_length: '32', color: null } },
    'Shoe Size: 10Waist X_length: 32',
  ],
])('shows the item %j as %s', (item, text) => {
  const receipt = InstoreOrderDetailsModel({
    transactionId: 'T1',
    items: [InstoreOrderItem(item)],
  });
  app.store.dispatch(getInstoreOrderDetails.fulfilled(receipt, '', { payload: 'T1' }, {}));
  open('T1');
  // The heading before and after the expected text pins it down from both sides, so extra text
  // would fail too.
  expect(document.body.textContent).toContain(`Purchased (1 Item)${text}Details`);
});

// The digits arrive under `last` here, with `last4` empty, so the fallback is covered as well.
// VISA has no label and so is the one type that gets a logo.
test.each([
  ['CASH', 'Cash'],
  ['USD_CURRENCY', 'Cash'],
  ['CREDIT_CARD', 'Credit Card'],
  ['HOUSE_ACCOUNT', 'HOUSE ACCOUNT'],
  ['GIFT_CARD', 'Gift Card ending in 4417'],
  ['VISA', 'ending in 4417'],
  ['', ''],
])('shows a payment by "%s" as "%s"', (cardType, label) => {
  const payment = { cardType, last4: '', last: '4417', amount: 5 };
  const { container } = render(<InstoreOrderPaymentMethod paymentMethod={payment} />);
  // An empty type expects an empty container, without even the amount.
  expect(container.textContent).toBe(label && `${label}$5.00`);
  expect(screen.queryAllByRole('img', { name: 'VISA' })).toHaveLength(cardType === 'VISA' ? 1 : 0);
});
