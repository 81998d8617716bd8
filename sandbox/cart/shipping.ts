import { dayAsSent, formatToShortDate } from '@/core/dates/format';
import { sumAmounts } from '@/core/format/money';
import { attributesOf } from '../catalogue/catalogue';
import { daysAfter } from '../days';
import type { World } from '../world';
import { type Cart, type CartAddress, type CartLine, isShipped } from './cart';
import { STANDARD, type Way, waysToShip } from './waysToShip';

/** In dollars. */
export const FREE_SHIPPING_FROM = 75;

/** Whether standard shipping has a price, before any discount. */
const isCharged = (world: World, lines: CartLine[]) =>
  lines.some(
    (line) =>
      isShipped(line) &&
      !line.giftCardInfo &&
      !line.giftOf &&
      !attributesOf(world, line.sku).freeShipping,
  );

/** The surcharges for large products, which apply to every shipping method. */
const surchargesOf = (world: World, lines: CartLine[]) =>
  lines.filter(isShipped).flatMap(({ sku, productId, name, quantity }) => {
    const each = Number(attributesOf(world, sku).shippingLevel?.[0] ?? 0);
    const surcharge = {
      quantity,
      productId,
      productName: name,
      shippingUnitPrice: each,
      shippingTotalPrice: sumAmounts(each * quantity),
      shippingCostType: 'surcharge',
    };
    return each ? [surcharge] : [];
  });

interface Parcel {
  cart: Cart;
  address?: CartAddress;
  /** The price of the products. */
  subtotal: number;
  /** The offer that makes standard shipping free. */
  offer?: string;
}

/** The available shipping methods, the chosen one and its price. Both need an address. */
export function shippingOf(world: World, { cart, address, subtotal, offer }: Parcel) {
  const lines = cart.items;
  const basePrice = isCharged(world, lines) ? STANDARD.price : 0;
  const isFree = Boolean(offer) || subtotal >= FREE_SHIPPING_FROM;
  const isStandard = ({ key }: Way) => key === STANDARD.key;

  const methods = (address ? waysToShip(world, lines, address) : []).map((way) => {
    const before = isStandard(way) && !basePrice ? 0 : way.price;
    return { ...way, basePrice: before, price: isStandard(way) && isFree ? 0 : before };
  });
  const chosen = methods.find(({ key }) => key === (cart.shippingMethod ?? methods[0]?.key));
  const surcharges = surchargesOf(world, lines);
  const waived = chosen ? chosen.basePrice - chosen.price : basePrice;
  return {
    methods,
    chosen: chosen && { ...chosen, surcharges },
    // Free shipping because of the subtotal isn't listed as a discount.
    adjustments: offer && waived ? [{ itemText: offer, price: waived }] : [],
    total: chosen
      ? sumAmounts(chosen.price, ...surcharges.map(({ shippingTotalPrice }) => shippingTotalPrice))
      : null,
  };
}

export type Shipping = ReturnType<typeof shippingOf>;

/** A method as it is offered, with dates like "Mar 5". */
export const offeredMethod = (world: World, { days, ...method }: Shipping['methods'][number]) => ({
  ...method,
  id: `method-${method.key}`,
  minDeliveryDate: formatToShortDate(daysAfter(world.now(), days[0])),
  maxDeliveryDate: formatToShortDate(daysAfter(world.now(), days[1])),
});

/** The chosen method as it is in the cart, with ISO dates. */
export const chosenMethod = (
  world: World,
  { days, surcharges, ...method }: NonNullable<Shipping['chosen']>,
) => ({
  ...method,
  id: `method-${method.key}`,
  description: '',
  minDeliveryDate: dayAsSent(daysAfter(world.now(), days[0])),
  maxDeliveryDate: dayAsSent(daysAfter(world.now(), days[1])),
  priceLineItems: surcharges,
});
