/*
 * Runs the field readers first on single values, then inside a product record that mixes plain
 * defaults with nested, optional, nullable, list and dictionary fields. EMPTY is what that record
 * gives when nothing usable is sent. The fallback test takes its field names and its expected
 * values from EMPTY, so a field added to the product has to be added there too.
 */
import { expect, test } from 'vitest';
import {
  anything,
  createModels,
  dictionary,
  flag,
  list,
  nested,
  nullable,
  number,
  oneOf,
  optional,
  type RecordOf,
  record,
  text,
} from './record';

const Picture = record({ url: '', width: 0 });
const Product = record({
  id: '',
  price: 0,
  isNew: false,
  cover: nested(Picture),
  thumbnail: optional(Picture),
  brand: nullable(text),
  rating: optional(number),
  pictures: list(Picture),
  tags: list(text),
  bySize: dictionary(Picture),
  stock: dictionary(list(number)),
});

/**
 * Typed through RecordOf, so the type check also covers what is inferred from the declaration. The
 * undefined entries are written out because Object.keys must list those fields as well.
 */
const EMPTY: RecordOf<typeof Product> = {
  id: '',
  price: 0,
  isNew: false,
  cover: { url: '', width: 0 },
  thumbnail: undefined,
  brand: null,
  rating: undefined,
  pictures: [],
  tags: [],
  bySize: {},
  stock: {},
};

// A reader gives undefined for a value it can't use; defaults are applied later, by the record.
// "1e999" has a valid form but becomes Infinity, so it is dropped. "12,5" fails because a comma
// must be followed by three digits. The date must not be coerced to 0. oneOf compares as text but
// returns the listed value, so "2" gives the number 2.
test.each([
  ['text', '007', '007', text],
  ['text', 9, '9', text],
  ['text', '', '', text],
  ['text', true, undefined, text],
  ['text', {}, undefined, text],
  ['text', ['a'], undefined, text],
  ['number', 0, 0, number],
  ['number', '10.50', 10.5, number],
  ['number', '0.00', 0, number],
  ['number', ' -.5 ', -0.5, number],
  ['number', '1,234,567.80', 1234567.8, number],
  ['number', '1E+3', 1000, number],
  ['number', '1e999', undefined, number],
  ['number', '12,5', undefined, number],
  ['number', '1.234,50', undefined, number],
  ['number', '', undefined, number],
  ['number', ' ', undefined, number],
  ['number', '.', undefined, number],
  ['number', '0x1F', undefined, number],
  ['number', 'Infinity', undefined, number],
  ['number', Number.NaN, undefined, number],
  ['number', '3 pieces', undefined, number],
  ['number', true, undefined, number],
  ['number', [5], undefined, number],
  ['number', new Date(0), undefined, number],
  ['flag', false, false, flag],
  ['flag', 'true', true, flag],
  ['flag', 'false', false, flag],
  ['flag', 'yes', undefined, flag],
  ['flag', 1, undefined, flag],
  ['known status', 'OFF', 'OFF', oneOf(['ON', 'OFF'])],
  ['known status', 'constructor', undefined, oneOf(['ON', 'OFF'])],
  ['known status', '2', 2, oneOf([1, 2])],
  ['thing at all', [{ a: 1 }], [{ a: 1 }], anything],
])('reads a %s from %j as %j', (_, sent, expected, kind) => {
  expect(kind.read(sent)).toEqual(expected);
});

test.each([undefined, null, 5, 'odd', true, [], ['odd'], {}, { odd: 'x' }])(
  'a record falls back to its defaults when every field is sent as %j',
  (odd) => {
    const fields = Object.keys(EMPTY);
    // These four are checked apart because they can read some of the odd values: 5 becomes "5" as
    // text and 5 as a number, and "odd" is valid text.
    const { id, brand, price, rating, ...rest } = Product(
      Object.fromEntries(fields.map((name) => [name, odd])),
    );
    const asText = ['string', 'number'].includes(typeof odd) ? String(odd) : undefined;
    expect([id, brand]).toEqual([asText ?? '', asText ?? null]);
    expect([price, rating]).toEqual(odd === 5 ? [5, 5] : [0, undefined]);
    expect(rest).toMatchObject({
      isNew: odd === true,
      cover: EMPTY.cover,
      tags: Array.isArray(odd) ? odd : [],
    });
    // Here the odd value is the whole source. Anything but a plain object is read as an empty one,
    // and the key `odd` isn't declared.
    expect(Product(odd)).toEqual(EMPTY);
  },
);

test('leaves out entries of the wrong type', () => {
  // A list reader turns "none" into an empty list, which is a value, so M stays in `stock`. L is
  // null and is dropped before its reader runs. An array doesn't count as an object, so it makes
  // no picture.
  const built = Product({
    pictures: [null, 'a', { url: 'a' }, []],
    tags: ['new', {}, 5, null],
    bySize: { S: 3, M: null, L: { width: 3 } },
    stock: { S: ['1', 'two'], M: 'none', L: null },
  });
  expect(built).toMatchObject({
    pictures: [{ url: 'a', width: 0 }],
    tags: ['new', '5'],
    bySize: { L: { url: '', width: 3 } },
    stock: { S: [1], M: [] },
  });
});

test('keeps declared fields at every depth, even falsy ones, and drops all others', () => {
  const built = Product({
    id: 'p1',
    price: 0,
    secret: 'x',
    thumbnail: { url: 'b', secret: 'y' },
  });
  expect(built).not.toHaveProperty('secret');
  expect(built.thumbnail).toEqual({ url: 'b', width: 0 });
});

test('creates one record for each element of a list', () => {
  expect(createModels(Picture, [{ width: 1 }, {}])).toEqual([
    { url: '', width: 1 },
    { url: '', width: 0 },
  ]);
});
