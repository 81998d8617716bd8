import { FormatUtility } from '@/core/format/money';
import type { PriceSummaryInfo } from '../record/prices';
import { hiddenPriceText, isPriceHidden } from './priceNotices';

/** The price on a card, for who can't see it: a card is read out by its title alone. */
export function spokenPrice({ minSale, maxSale, ...info }: PriceSummaryInfo): string {
  if (isPriceHidden(info)) return hiddenPriceText(info);
  return [...new Set([minSale, maxSale])]
    .map((price) => FormatUtility.toCurrency(price))
    .join(' - ');
}
