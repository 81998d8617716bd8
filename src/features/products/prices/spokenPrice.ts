import { FormatUtility } from '@/core/format/money';
import type { PriceSummaryInfo } from '../record/prices';
import { hiddenPriceText, isPriceHidden } from './priceNotices';

/** The price on a card for screen readers, which otherwise only read the title. */
export function spokenPrice({ minSale, maxSale, ...info }: PriceSummaryInfo): string {
  if (isPriceHidden(info)) return hiddenPriceText(info);
  return [...new Set([minSale, maxSale])]
    .map((price) => FormatUtility.toCurrency(price))
    .join(' - ');
}
