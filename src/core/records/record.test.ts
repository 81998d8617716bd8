import { expect, test } from 'vitest';
import {
  createModels,
  dictionary,
  list,
  nested,
  nullable,
  optional,
  type RecordOf,
  record,
} from './record';

const Picture = record({ url: '', width: 0 });
const Product = record({
  id: '',
  price: 0,
  cover: nested(Picture),
  thumbnail: optional(Picture),
  brand: nullable<string>(),
  pictures: list(Picture),
  tags: list<string>(),
  bySize: dictionary(Picture),
});

test('missing and null values become the declared defaults, never ghosts', () => {
  const empty: RecordOf<typeof Product> = {
    id: '',
    price: 0,
    cover: { url: '', width: 0 },
    thumbnail: undefined,
    brand: null,
    pictures: [],
    tags: [],
    bySize: {},
  };
  expect(Product()).toEqual(empty);
  expect(Product(null)).toEqual(empty);
  expect(Product({ id: null, cover: null, thumbnail: null, pictures: null, tags: 'x' })).toEqual(
    empty,
  );
  expect(Product({ pictures: [null, { url: 'a' }] }).pictures).toEqual([{ url: 'a', width: 0 }]);
});

test('a value of another kind is no value, but numbers and texts may stand for each other', () => {
  const Shop = record({ name: '', open: {} as object, places: [] as string[], size: 0 });
  expect(Shop({ name: {}, open: 'x', places: {}, size: [] })).toEqual(Shop());
  expect(Shop({ name: 98, size: 0.5 })).toMatchObject({ name: '98', size: 0.5 });
  expect(Shop({ size: '1.5' }).size).toBe(1.5);
  expect(Shop({ size: '007' }).size).toBe('007');
});

test('declared fields are taken at every depth, others dropped, falsy values kept', () => {
  const built = Product({
    id: 'p1',
    price: 0,
    secret: 'x',
    thumbnail: { url: 'b', secret: 'y' },
    bySize: { L: { width: 3 } },
  });
  expect(built).not.toHaveProperty('secret');
  expect(built.thumbnail).toEqual({ url: 'b', width: 0 });
  expect(built.bySize).toEqual({ L: { url: '', width: 3 } });
});

test('an answer that is a list gives one record an element', () => {
  expect(createModels(Picture, [{ width: 1 }, {}])).toEqual([
    { url: '', width: 1 },
    { url: '', width: 0 },
  ]);
});
