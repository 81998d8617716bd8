import { sumAmounts } from '@/core/format/money';
import { catalogue } from '../catalogue/catalogue';
import type { World } from '../world';
import type { CartLine } from './cart';

/** The price of a line. Each piece of some products makes one piece of another one cheaper. */
export function priceOfLine(world: World, lines: CartLine[], line: CartLine): number {
  if (line.giftOf) return 0;
  let price = sumAmounts(line.unitPrice * line.quantity);
  let left = line.quantity;
  for (const { sku, quantity } of lines) {
    const { companion } = catalogue(world).find(sku)?.product.traits ?? {};
    if (companion?.title !== line.name || !companion.price) continue;
    const reduced = Math.min(left, quantity);
    price = sumAmounts(price, -reduced * Math.max(0, line.unitPrice - companion.price));
    left -= reduced;
  }
  return price;
}
