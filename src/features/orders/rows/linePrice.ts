import { FormatUtility } from '@/core/format/money';

const { toCurrency } = FormatUtility;

interface PricedLine {
  /** The price of the whole line. */
  price?: number | null;
  unitPrice?: number | null;
  unitListPrice?: number | null;
  quantity?: number;
  isGiftCard?: boolean;
  /** Adds "/ea" to unit prices. */
  showPerItemString?: boolean;
}

/** Returns the price that was paid and, if it was reduced, the price before. */
export function linePrice({
  price,
  unitPrice,
  unitListPrice,
  quantity = 1,
  isGiftCard = false,
  showPerItemString = false,
}: PricedLine): { paid: string; before?: string } {
  if (!price) return { paid: 'FREE' };
  const perItem = quantity > 1 && showPerItemString ? '/ea' : '';
  if (unitPrice && (isGiftCard || unitPrice < price)) {
    return { paid: `${toCurrency(unitPrice)}${perItem}` };
  }
  const paid = `${toCurrency(price)}${perItem}`;
  return unitListPrice && price < unitListPrice && !isGiftCard
    ? { paid, before: `${toCurrency(unitListPrice)}${perItem}` }
    : { paid };
}
