/*
 * Lists what the shopper must still change before ordering, with a type and a message for each
 * point. The caller works out shipping, coupons and payment first and passes them in as a
 * `Situation`. `requirementsOf` then joins objections to single lines, problems with the address
 * and gaps in the cart's details. The order counts, because `orderableCart` refuses with the first
 * message that remains.
 */
import { catalogue } from '../catalogue/catalogue';
import { variantDetails } from '../catalogue/details';
import type { World } from '../world';
import { type Cart, type CartAddress, type CartLine, isDelivered, isShipped } from './cart';
import { objectionTo } from './rules';
import type { Shipping } from './shipping';
import { isPostOfficeBox } from './waysToShip';

/** Something to change before a cart can be ordered. */
interface Requirement {
  type: string;
  /** Shown to the shopper. */
  message: string;
}

/**
 * Gives a list of one or none, so callers can spread it. The message is built even when it isn't
 * used, so it must not fail on missing values.
 */
const when = (isSo: unknown, type: string, message: string): Requirement[] =>
  isSo ? [{ type, message }] : [];

/** States that don't allow clothes with forever chemicals. */
const STRICT_STATES = ['CA', 'ME', 'MN'];

/** Why a line can't be shipped to this address. */
function faultsOf(world: World, { name, sku }: CartLine, address: CartAddress): Requirement[] {
  const found = catalogue(world).find(sku);
  // No restrictions can be looked up for a vanished product. Such a line is reported by
  // `objectionTo` instead.
  if (!found) return [];
  const { traits } = found.product;
  const { stateRestricted, shipDropship } = traits.attributes ?? {};
  const { containsForeverChemicals } = variantDetails(found.variant, traits, world.now());
  const state = address.stateCode;
  return [
    ...when(
      stateRestricted?.includes(state),
      'RestrictedShippingWarning',
      `${name} can't be shipped to ${state}.`,
    ),
    ...when(
      containsForeverChemicals && STRICT_STATES.includes(state),
      'invalid.foreverChemicalShipment',
      `${name} contains forever chemicals and can't be shipped to ${state}.`,
    ),
    ...when(
      shipDropship && isPostOfficeBox(address),
      'invalid.dropShipToPoBox',
      `${name} comes from its vendor, who can't ship to a PO box.`,
    ),
  ];
}

interface Situation {
  customerId: string;
  cart: Cart;
  email?: string;
  address?: CartAddress;
  shipping: Shipping;
  registryStatus: string;
  /** Coupons that don't apply to this cart. */
  unusedCoupons: string[];
  /** Whether gift cards would have to pay for gift cards. */
  paysCardsWithCards: boolean;
  /** The amount that gift cards don't cover. */
  left: number;
}

export function requirementsOf(world: World, situation: Situation): Requirement[] {
  const { customerId, cart, email, address, shipping, unusedCoupons } = situation;
  const { items, billingAddress, registryShippedTo, payment } = cart;
  // An empty cart has no requirements here; `orderableCart` refuses it separately.
  if (!items.length) return [];

  // Each line adds at most one objection, in the order of the cart.
  const objections = items.flatMap((line) => {
    const objection = objectionTo(world, customerId, items, line);
    // Shoppers don't know a product by its id, so replace the id with the name.
    const message = objection?.message.replace(line.productId, line.name) ?? '';
    return objection ? [{ ...objection, message }] : [];
  });
  const needsAddress = items.some(isDelivered);
  // Without an address there is nothing to compare, and the shopper is asked for one instead.
  // Lines that aren't shipped are left out, so a restricted product can still be picked up.
  const faults = address
    ? items.filter(isShipped).flatMap((line) => faultsOf(world, line, address))
    : [];
  // A phone number is checked only if the address has one, which a registry's address doesn't. Ten
  // digits must remain once other characters are removed, so an empty number is reported. A
  // shipping method is asked for only when there are methods to choose from. Payment comes last
  // and isn't needed when gift cards cover the total.
  return [
    ...objections,
    ...when(needsAddress && !address, 'ShippingAddressRequired', 'Please add a shipping address.'),
    ...faults,
    ...when(
      address?.phone !== undefined && address.phone.replace(/\D/g, '').length !== 10,
      'invalid.shippingPhone',
      'Please check the phone number of the shipping address.',
    ),
    ...when(
      shipping.methods.length > 0 && !shipping.chosen,
      'missing.shipping',
      'Please choose how your order is shipped.',
    ),
    ...when(
      registryShippedTo && situation.registryStatus !== 'fullRegistrySingle',
      'invalid.registryShipping',
      'Only gifts from one registry can be shipped to its owner.',
    ),
    ...when(!billingAddress, 'BillingAddressRequired', 'Please add a billing address.'),
    ...when(!email, 'CustomerEmailRequired', 'Please add your email address.'),
    ...when(
      unusedCoupons.length,
      'unused.coupons',
      `The discount code ${unusedCoupons[0]} doesn't apply to this order.`,
    ),
    ...when(
      situation.paysCardsWithCards,
      'invalid.giftCardPurchase',
      "Gift cards can't be bought with gift cards.",
    ),
    ...when(situation.left > 0 && !payment, 'missing.payment', 'Please choose how to pay.'),
  ];
}
