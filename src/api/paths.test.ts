/*
 * Checks that ids and query values reach the address as data and can't alter its structure.
 */
import { describe, expect, test } from 'vitest';
import { segment } from '@/core/text/segment';
import { API_PATHS } from './paths';

const BASE = 'https://api.quorvel.test/v5/';
/**
 * The URL parser resolves dot segments, even "%2e%2e", so the result shows where a request would
 * really go.
 */
const pathOf = (path: string) => new URL(BASE + path).pathname;

test('inserts ordinary ids unchanged', () => {
  expect(API_PATHS.updateCart('3f2a-9c', 'line_1')).toBe('cart/3f2a-9c/items/line_1');
});

describe('an id can’t change the rest of the URL', () => {
  test.each(['../orders', 'a/b', '..%2Forders', 'x?admin=1', 'x#y', 'a\\..\\b', '%2e%2e', 'ä b'])(
    'encodes %s',
    (id) => {
      const path = pathOf(API_PATHS.removeCoupons('cart-1', id));
      // An unencoded slash would add an entry, and a resolved ".." would remove some.
      expect(path.split('/')).toEqual(['', 'v5', 'cart', 'cart-1', 'coupons', expect.anything()]);
      expect(decodeURIComponent(path.slice(path.lastIndexOf('/') + 1))).toBe(id);
    },
  );

  test.each(['', '.', '..'])('rejects "%s"', (id) => {
    expect(() => API_PATHS.productDetails(id)).toThrow(`"${id}" can't be part of an address`);
    expect(() => segment(id)).toThrow();
  });
});

test('encodes the details of an authorized user', () => {
  const path = API_PATHS.deleteAuthorizedUser('card-1', 'Ann & Bo', 'O=Neil+', '01/02/1990');
  // Unencoded, the "&" would end the first name early and the "+" would be read as a space.
  expect(Object.fromEntries(new URL(BASE + path).searchParams)).toEqual({
    firstName: 'Ann & Bo',
    lastName: 'O=Neil+',
    dateOfBirth: '01/02/1990',
  });
});
