/*
 * Ranks the products that `select` finds, either by closeness to a given product or, without one,
 * in the order that `select` returns them.
 */
import { catalogue } from '../catalogue/catalogue';
import { chance } from '../catalogue/chance';
import { type BodyOf, number, optional, shape, text } from '../http/body';
import type { World } from '../world';
import { searchParameters, select } from './search';

export const recommendRequest = {
  indexName: text,
  model: text,
  objectID: optional(text),
  maxRecommendations: optional(number),
  queryParameters: optional(shape(searchParameters)),
};

/**
 * Recommends popular products or, with an `objectID`, products of the same kind and department.
 * The filters also influence the selection, so that two rows on a page differ.
 */
export function recommend(world: World, request: BodyOf<typeof recommendRequest>) {
  const { indexName, objectID = '', maxRecommendations = 30 } = request;
  const about = catalogue(world).find(objectID)?.product;
  // Gives 0 to 2 points: one for the same type, one for the same department.
  const closeness = (read: (attribute: string) => unknown[]) =>
    Number(read('productType').includes(about?.type)) +
    Number(read('shop').includes(about?.department));
  const taste = (id: string) => 2 * chance(`${request.queryParameters?.filters} ${id}`);
  // Products with no points are dropped before `taste` is added, or else an unrelated product
  // could get in through its `taste` alone. Without a given product all score 1, and the stable
  // sort keeps their order.
  const wanted = select(world, { ...request.queryParameters, indexName })
    .filter(({ record }) => record.objectID !== about?.id)
    .map((entry) => ({ entry, score: about ? closeness(entry.read) : 1 }))
    .filter(({ score }) => score > 0)
    .map(({ entry, score }) => ({
      entry,
      score: about ? score + taste(entry.record.objectID) : score,
    }))
    .sort((a, b) => b.score - a.score);
  const hits = wanted
    .slice(0, maxRecommendations)
    .map(({ entry, score }) => ({ ...entry.record, _score: score * 50 }));
  // `nbHits` counts the returned products, after the cut to `maxRecommendations`.
  return { hits, nbHits: hits.length, processingTimeMS: 1 };
}
