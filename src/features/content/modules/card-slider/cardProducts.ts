import type { ProductCardRecord } from '@/features/search/state/cards';

/** As much of a product as its picture on a card needs. */
export type CardProduct = Pick<ProductCardRecord, 'id' | 'title' | 'image'>;

/** The chosen products and then the others, each once, up to the limit. */
export function withPinned(
  pinned: CardProduct[],
  others: CardProduct[],
  limit: number,
): CardProduct[] {
  const pinnedIds = new Set(pinned.map(({ id }) => id));
  return [...pinned, ...others.filter(({ id }) => !pinnedIds.has(id))].slice(0, limit);
}
