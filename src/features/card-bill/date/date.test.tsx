/*
 * Draws the two payment date carousels for one card with a pinned clock and checks which day
 * strings they hand to `onSubmit`. Both carousels share that mock, so its calls come back in the
 * order of the clicks, and it has to be reset after each test.
 */
import { fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CardAccountDetailsModel } from '@/features/card/accounts/models';
import { getCardAccountDetails } from '@/features/card/accounts/operations';
import { drawFor } from '@/testing/customer';
import { SelectCustomPaymentDateCarouselView } from './SelectCustomPaymentDateCarouselView';
import { SelectPaymentDateCarouselView } from './SelectPaymentDateCarouselView';

const CARD = 'card';
const onSubmit = vi.fn();

beforeEach(() => {
  // Only `Date` is faked. Real timers keep running, so awaited rendering can still finish.
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => {
  vi.unstubAllEnvs();
  vi.useRealTimers();
  onSubmit.mockReset();
});

const press = (name: string) => fireEvent.click(screen.getByText(name));

// The hours make the local day differ from the UTC day in four of the rows. In Honolulu, July 14
// at 20:30 is already July 15 at 06:30 in UTC; in Tokyo, July 14 at 01:30 is still July 13 at
// 16:30. Formatting through UTC would therefore send the wrong day.
test.each([
  ['Pacific/Honolulu', 20],
  ['America/New_York', 23],
  ['UTC', 12],
  ['Asia/Tokyo', 1],
  ['Pacific/Kiritimati', 6],
])('in %s at %i o’clock, sends the date that was chosen', async (zone, hour) => {
  // The zone has to be set before the next line, because `new Date` with separate parts reads them
  // as local time. Months count from 0, so 6 is July.
  vi.stubEnv('TZ', zone);
  vi.setSystemTime(new Date(2027, 6, 14, hour, 30));
  await drawFor(
    {},
    <>
      <SelectPaymentDateCarouselView cardId={CARD} onCustom={vi.fn()} onSubmit={onSubmit} />
      <SelectCustomPaymentDateCarouselView cardId={CARD} onSubmit={onSubmit} />
    </>,
    async (store) => {
      const details = CardAccountDetailsModel({ paymentDueDate: '2027-07-30' });
      store.dispatch(getCardAccountDetails.fulfilled(details, '', CARD, {}));
    },
  );
  screen.getByText('Today, Jul 14, 2027');
  press('Today');
  press('Continue');
  screen.getByText('Friday, Jul 30, 2027');
  press('Due Date');
  press('Continue');
  fireEvent.click(screen.getByLabelText('Thursday, July 15, 2027'));
  screen.getByText('Thursday, July 15');
  press('Select Date');
  // Flattening the calls also shows that each one passed the day string as its only argument.
  expect(onSubmit.mock.calls.flat()).toEqual(['2027-07-14', '2027-07-30', '2027-07-15']);
});

test('offers and names no due date for a card without a statement', async () => {
  await drawFor(
    {},
    <>
      <SelectPaymentDateCarouselView cardId={CARD} onCustom={vi.fn()} onSubmit={onSubmit} />
      <SelectCustomPaymentDateCarouselView cardId={CARD} onSubmit={onSubmit} />
    </>,
    async (store) => {
      // `paymentDueDate` is left out, so the model's default stands in for a card without a
      // statement.
      const details = CardAccountDetailsModel({ currentBalance: 80 });
      store.dispatch(getCardAccountDetails.fulfilled(details, '', CARD, {}));
    },
  );
  const dueDate = screen.getByRole('radio', { name: /^Due Date/ });
  expect(dueDate.getAttribute('aria-disabled')).toBe('true');
  expect(screen.queryByText(/^Your next payment is due/)).toBeNull();
});
