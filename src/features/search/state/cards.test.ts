/*
 * Checks how a search record becomes a card: which picture it gets, how its badge is written and
 * what happens when data is missing.
 */
import { expect, test } from 'vitest';
import { ProductSearchRecord } from '../query/models';
import { formatAlgoliaSearchResultCard } from './cards';

test('shows the picture of the variant that a card represents', () => {
  // The primary variant is the second one, so wrongly taking the first would show "one.png". Its
  // SKU differs from the object id, which makes the card a variant.
  const record = {
    objectID: 'P1',
    primarySKU: 'v2',
    variants: [
      { sku: 'v1', images: ['one.png'] },
      { sku: 'v2', images: ['two.png'] },
    ],
    attributes: { productBadge: ['best-seller'] },
  };
  const card = (changes: object) =>
    formatAlgoliaSearchResultCard(
      ProductSearchRecord({ ...record, ...changes }),
      'default',
      'https://pictures/',
    );
  expect(card({})).toMatchObject({
    image: { uri: expect.stringContaining('https://pictures/two.png?') },
    isVariant: true,
    productBadge: 'best seller',
    isEvent: false,
    hasSwatches: false,
  });
  // The record's own picture wins over those of its variants.
  expect(card({ image: 'own.png' }).image).toMatchObject({
    uri: expect.stringContaining('own.png'),
  });
  // Without any picture, the address is just the prefix followed by the query.
  expect(card({ variants: undefined, attributes: undefined }).image).toMatchObject({
    uri: expect.stringMatching(/^https:\/\/pictures\/\?/),
  });
});
