import type { ProductCardRecord } from '@/features/search/state/cards';

/** The product data that a card needs. */
export type CardProduct = Pick<ProductCardRecord, 'id' | 'title' | 'image'>;

/** Returns the pinned products followed by the others, without duplicates and up to the limit. */
export function withPinned(
  pinned: CardProduct[],
  others: CardProduct[],
  limit: number,
): CardProduct[] {
  const pinnedIds = new Set(pinned.map(({ id }) => id));
  return [...pinned, ...others.filter(({ id }) => !pinnedIds.has(id))].slice(0, limit);
}
