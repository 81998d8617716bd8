import { FormatUtility } from '@/core/format/money';

const { toCurrency } = FormatUtility;

interface PricedLine {
  /** Of the whole line. */
  price?: number | null;
  unitPrice?: number | null;
  unitListPrice?: number | null;
  quantity?: number;
  isGiftCard?: boolean;
  /** Says when a price is that of one piece. */
  showPerItemString?: boolean;
}

/** What a line has cost, and what it would have cost before its markdown. */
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
