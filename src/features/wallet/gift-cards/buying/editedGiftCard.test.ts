/*
 * Checks both directions of an edit: cart line attributes into form values, and form values into
 * the card that replaces the line.
 */
import { expect, test } from 'vitest';
import { editedGiftCard, selectGiftCardValuesToEdit } from './editedGiftCard';

const written = (id: string, value: string) => ({ id, label: id, value });

test('keeps the amount of an edited gift card, and sends it on the chosen day', () => {
  const variantAttributes = [
    written("Recipient's Email", 'nora@quorvel.example'),
    written('Gift Card Message', 'Happy trails'),
  ];
  // There is no attribute for the delivery date, so it is an empty text. The ids match despite
  // their capitals.
  expect(selectGiftCardValuesToEdit(variantAttributes)).toEqual({
    recipientEmail: 'nora@quorvel.example',
    deliveryDate: '',
    message: 'Happy trails',
  });
  // The quantity of 0 becomes 1, and the price text becomes the number 1000.
  const line = { itemId: 'line-1', quantity: 0, unitPrice: '$1,000.00', variantAttributes };
  const recipient = { recipientEmail: 'kim@quorvel.example', message: '' };
  expect(editedGiftCard(line, recipient, new Date('2026-03-01T12:00:00Z'))).toMatchObject({
    cartItemId: 'line-1',
    quantity: 1,
    giftCardInfo: { ...recipient, emailDeliveryDate: '2026-03-01T12:00:00.000Z', value: 1000 },
  });
});
