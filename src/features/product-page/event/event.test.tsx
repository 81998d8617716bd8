/*
 * Checks the event block by what a shopper can see and press, on a product with a single variant
 * that carries the event's attributes.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Linking } from '@/platform/linking';
import { drawBlock } from '@/testing/productPage';
import { product, variant } from '@/testing/products';
import { ProductEventDetailsBlock } from './ProductEventDetailsBlock';

const draw = (attributes: Record<string, unknown>) =>
  drawBlock(product({}, [variant('a', attributes)]), <ProductEventDetailsBlock />);

test('links to the location and phone number of an event', () => {
  // Records the addresses instead of opening them.
  const open = vi.spyOn(Linking, 'open').mockResolvedValue();
  const { text } = draw({
    isEvent: true,
    eventDate: 'Saturday, 10:00 AM',
    eventLocation: '12 Harbor Dr #4',
    eventPhone: '1-920-555-0198',
  });
  fireEvent.click(screen.getByRole('link', { name: '12 Harbor Dr #4' }));
  fireEvent.click(screen.getByRole('link', { name: '(920) 555-0198' }));
  // The '#' must become %23, or it would start a URL fragment and cut the address short. The phone
  // link keeps only the digits.
  expect(open.mock.calls).toEqual([['geo:0,0?q= 12 Harbor Dr %234'], ['tel:19205550198']]);

  // The box starts open, so the first press hides the date and the second brings it back.
  const toggle = screen.getByRole('button', { name: 'Event Details' });
  fireEvent.click(toggle);
  expect(text()).not.toContain('Saturday');
  fireEvent.click(toggle);
  expect(text()).toContain('Saturday');
});

test('shows no event details for other products', () => {
  // A date alone doesn't make a product an event; `isEvent` is absent here.
  expect(draw({ eventDate: 'Saturday' }).text()).not.toContain('Event Details');
});
