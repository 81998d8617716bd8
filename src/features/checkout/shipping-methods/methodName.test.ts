/*
 * Pins down how method names are displayed, including that only the first hyphen becomes a space.
 */
import { expect, test } from 'vitest';
import { shippingMethodName } from './methodName';

test.each([
  ['two-day', 'Two Day'],
  ['next-day-air', 'Next Day-air'],
  ['GROUND shipping', 'Ground Shipping'],
  ['home  delivery', 'Home  Delivery'],
  [undefined, ''],
])('shows the method "%s" as "%s"', (name, text) => {
  expect(shippingMethodName(name)).toBe(text);
});
