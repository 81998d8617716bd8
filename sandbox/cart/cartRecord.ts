/*
 * Calculates the response for a cart from its stored state, anew on each call. The steps build on
 * each other: the lines give the price of the goods, which discounts and shipping depend on. Tax
 * and fees follow, then the total, which is handed to the gift cards that the customer pays with.
 * The requirements come last, because they need the results of nearly all the other steps.
 */
import { sumAmounts } from '@/core/format/money';
import { accounts } from '../accounts';
import type { World } from '../world';
import { cartOf } from './cart';
import { shippingAddressOf, storeAddressOf, taxedIn } from './destination';
import { baseKeyOf, discountsOf } from './discounts';
import { lineRecord } from './lineRecord';
import { payWithGiftCards } from './payment';
import { protection } from './protection';
import { registryStatus } from './registryStatus';
import { requirementsOf } from './requirements';
import { restrictionsOf } from './restrictions';
import { chosenMethod, offeredMethod, shippingOf } from './shipping';
import { feesIn, taxOn } from './taxes';

const priceOf = (parts: { price: number }[]) => sumAmounts(...parts.map(({ price }) => price));

/** A customer's cart as the mobile API sends it. State fees are only included if requested. */
export function cartRecord(world: World, customerId: string, { withFees = false } = {}) {
  const cart = cartOf(world, customerId);
  // Undefined for guests, who have no account. Their email can then only come from the cart.
  const customer = accounts(world).get(customerId)?.record;
  const email = cart.email ?? customer?.email;
  const address = shippingAddressOf(world, cart);

  const items = cart.items.map((line) => lineRecord(world, cart.items, line));
  const goods = priceOf(items);
  // Gift cards that are being bought. Those in `cart.giftCards` are for paying.
  const cards = priceOf(items.filter(({ isGiftCard }) => isGiftCard));
  const protecting = protection(cart, items);
  const { offOrder, freeShipping, earned } = discountsOf(cart, sumAmounts(goods, -cards));
  const shipping = shippingOf(world, { cart, address, subtotal: goods, offer: freeShipping });

  const state = taxedIn(world, cart);
  // Bought gift cards aren't taxed, and discounts on the order lower the taxed amount. Goods for
  // 100 with a gift card of 25 and 10 off leave 65.
  const taxed = sumAmounts(goods, -cards, -priceOf(offOrder));
  // Null means that the tax isn't known yet, which the response keeps apart from a tax of 0. The
  // total counts both as 0.
  const tax = state ? taxOn(taxed, state) : null;
  const fees = withFees && shipping.chosen && state ? feesIn(state) : [];

  const subtotal = sumAmounts(goods, priceOf(protecting.customItems));
  // Goods for 100, protection for 2, 10 off, shipping for 8 and a tax of 5 make 105.
  const total = sumAmounts(
    subtotal,
    -priceOf(offOrder),
    shipping.total ?? 0,
    tax ?? 0,
    ...fees.map(({ amount }) => amount),
  );
  const payments = payWithGiftCards(world, cart, total);
  const registry = registryStatus(world, cart);

  // `paysCardsWithCards` compares what gift cards pay with the total without bought gift cards. If
  // 25 of a total of 105 are for such cards, paying more than 80 with gift cards sets it.
  return {
    cartId: cart.cartId,
    items,
    ...protecting,
    ...registry,
    registryShippedTo: cart.registryShippedTo ?? '',
    customerInformation: { email: email ?? null, id: customerId, number: customer?.sscId ?? null },
    giftMessage: cart.giftMessage ?? null,
    // The address of a registry's owner stays hidden.
    shippingAddress: cart.registryShippedTo ? null : (address ?? null),
    bopisShippingAddress: storeAddressOf(cart) ?? null,
    billingAddress: cart.billingAddress ?? null,
    applicableShippingMethods: shipping.methods.map((method) => offeredMethod(world, method)),
    shippingMethod: shipping.chosen ? chosenMethod(world, shipping.chosen) : null,
    paymentMethod: cart.payment ?? null,

    orderSubTotal: subtotal,
    shippingTotal: shipping.total,
    taxTotal: tax,
    orderTotal: total,
    prices: {
      totals: { subtotal: goods, tax: tax === null ? null : { adjusted: tax } },
      additionalFees: fees,
    },
    ...payments,

    cartOffers: cart.offers.map(baseKeyOf),
    appliedCoupons: cart.coupons.map((code) => ({
      code,
      status: earned.includes(code) ? 'applied' : 'not-applicable',
    })),
    orderPriceAdjustments: offOrder,
    shippingPriceAdjustments: shipping.adjustments,

    cartRestrictions: restrictionsOf(world, cart),
    cartRequirements: requirementsOf(world, {
      customerId,
      cart,
      email,
      address,
      shipping,
      registryStatus: registry.registryStatus,
      unusedCoupons: cart.coupons.filter((code) => !earned.includes(code)),
      paysCardsWithCards: payments.appliedGiftCardTotal > sumAmounts(total, -cards),
      left: payments.amountToApplyToPaymentMethod,
    }),
  };
}

export type CartRecord = ReturnType<typeof cartRecord>;
