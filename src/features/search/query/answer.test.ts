/*
 * Checks that damaged parts of a search response are dropped or replaced, while a response without
 * a list of product hits is rejected. The records that remain also go through the card formatter,
 * which has to cope with their gaps.
 */
import { expect, test } from 'vitest';
import { formatAlgoliaSearchResultCard } from '../state/cards';
import { readSearchAnswer } from './answer';

test('an invalid record doesn’t affect the others', () => {
  const hits = [
    null,
    { objectID: 'P1', title: 'Tent', variants: null, swatchImages: [null], pricing: 'none' },
    { objectID: 'P2', title: 'Hat', attributes: { isNew: true, productBadge: [7] }, image: {} },
  ];
  const answer = readSearchAnswer([
    { hits },
    { hits: [null, { query: 'tents' }] },
    { hits: [null, { attributeName: 'brand', attributeValue: 'Quillfoot' }] },
    null,
    'nothing',
  ]);
  const cards = answer?.products.hits.map((hit) => formatAlgoliaSearchResultCard(hit, 'x', ''));
  // The null hit is gone, and the numeric badge 7 has become the text '7'.
  expect(cards?.map(({ title, productBadge }) => [title, productBadge])).toEqual([
    ['Tent', undefined],
    ['Hat', '7'],
  ]);
  expect(answer).toMatchObject({
    suggestedTerms: ['tents'],
    popularFilters: [{ attributeValue: 'Quillfoot' }],
    allBrandsFacet: undefined,
  });
});

// Each case is wrapped in an array of arguments, so [[null]] passes the list [null].
test.each([[undefined], ['text'], [[]], [[null]], [[{}]], [[{ hits: {} }]], [{ results: [] }]])(
  'rejects %j as a response',
  (results) => {
    expect(readSearchAnswer(results)).toBeUndefined();
  },
);
