import { FormatUtility } from '@/core/format/money';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { FREE_ADMISSION, hiddenPriceText, isPriceHidden } from './priceNotices';

/** The price on a card for screen readers, which otherwise only read the title. */
export function spokenPrice({ isEvent, priceInfo }: ProductCardRecord): string {
  const { minSale, maxSale } = priceInfo;
  if (isEvent && minSale === 0) return FREE_ADMISSION;
  if (isPriceHidden(priceInfo)) return hiddenPriceText(priceInfo);
  return [...new Set([minSale, maxSale])]
    .map((price) => FormatUtility.toCurrency(price))
    .join(' - ');
}
