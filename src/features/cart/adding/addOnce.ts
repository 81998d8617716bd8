import { HttpStatusCodes, isRefusal } from '@/api/http/status';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { watchShopper } from '@/core/store/shopperChange';
import { StringUtility } from '@/core/text/StringUtility';
import { addToPresentCart, CartApi, type CartResult } from '../api';
import type { CartModel } from '../models';
import type { AddToCartPayload } from '../requests';

/**
 * The quantity of a product in the cart. Only counts lines with a store if the payload has one, and
 * only lines without a store otherwise.
 */
const countOf = ({ items }: CartModel, { itemId, pickUpFromStoreId }: AddToCartPayload) =>
  items
    .filter(({ sku }) => sku === itemId)
    .filter((line) => Boolean(line.pickUpFromStoreId) === Boolean(pickUpFromStoreId))
    .reduce((sum, { quantity }) => sum + quantity, 0);

/**
 * Identifies repeated additions of the same thing. It is a hash because the payload can contain a
 * personal message. For a gift card that is sent at once, the delivery time differs with each
 * attempt, so only the day counts.
 */
function hashOf({ quantity: _, giftCardInfo, ...wanted }: AddToCartPayload): number {
  const day = giftCardInfo?.emailDeliveryDate?.split('T', 1);
  return StringUtility.hashCode(
    JSON.stringify([wanted, { ...giftCardInfo, emailDeliveryDate: day }]),
  );
}

/** Whether the product may or may not have been added. A 304 response counts as success. */
const isUnclear = ({ data, error, status }: CartResult) =>
  error ? !isRefusal(status) : !data && status !== HttpStatusCodes.NOT_MODIFIED;

interface Unclear {
  /** The quantity that the cart would have without this addition. */
  before: () => number;
  hasLeft: () => boolean;
}

/** Additions that may or may not have reached the server, by their hash. */
const unclear = new Map<number, Unclear>();

interface Tally {
  /** The confirmed quantity in the cart. */
  count: number;
  /** The number of additions in flight. */
  running: number;
  hasLeft: () => boolean;
}

const tallies = new Map<string, Tally>();

/**
 * Simultaneous additions of a product share a tally. Otherwise, one could mistake the other's items
 * for its own.
 */
function tallyOf(payload: AddToCartPayload, cart: CartModel): Tally {
  const kind = `${payload.itemId} ${Boolean(payload.pickUpFromStoreId)}`;
  const shared = tallies.get(kind);
  if (shared?.running && !shared.hasLeft()) return shared;
  const tally = { count: countOf(cart, payload), running: 0, hasLeft: watchShopper() };
  tallies.set(kind, tally);
  return tally;
}

type Send<Addition> = (addition: Addition) => Promise<CartResult>;

async function tryToAdd<Addition extends AddToCartPayload>(
  payload: Addition,
  cart: CartModel,
  tally: Tally,
  send: Send<Addition>,
): Promise<CartResult> {
  const { quantity = 1 } = payload;
  const { hasLeft } = tally;
  const hash = hashOf(payload);
  const noted = unclear.get(hash);
  const lastTry = noted?.hasLeft() ? undefined : noted;
  // Only one further addition counts as the retry.
  unclear.delete(hash);
  // Items that the last attempt did add count toward the quantity that is wanted now.
  const offset = lastTry ? lastTry.before() - tally.count : 0;
  const before = () => tally.count + offset;
  const missingIn = (present: CartModel) => before() + quantity - countOf(present, payload);

  const succeed = (result: CartResult) => {
    tally.count = before() + quantity;
    return result;
  };

  const stayUnclear = (result: CartResult) => {
    unclear.set(hash, { before, hasLeft });
    return result;
  };

  let missing = quantity;
  if (lastTry) {
    const present = await CartApi.getCartInTurn();
    if (present.error) return stayUnclear(present);
    missing = Math.min(missingIn(present.data ?? cart), quantity);
    if (missing <= 0) return succeed(present);
  }
  const result = await send({ ...payload, quantity: missing });
  // A refusal doesn't tell whether the previous attempt succeeded.
  if (!isUnclear(result)) {
    if (!result.error) return succeed(result);
    return lastTry ? stayUnclear(result) : result;
  }
  const present = await CartApi.getCartInTurn();
  if (present.data && missingIn(present.data) <= 0) return succeed(present);
  const failure = { error: result.error ?? present.error ?? HttpErrorResponseModel() };
  return present.data ? failure : stayUnclear(failure);
}

/**
 * Adds a product to the cart exactly once. If the response is lost or empty, loads the cart to
 * check whether the product was added. If that fails too, checks when the shopper tries again.
 */
export async function addOnce<Addition extends AddToCartPayload>(
  payload: Addition,
  held: CartModel | null,
  send: Send<Addition> = CartApi.addToCart,
): Promise<CartResult> {
  const { data: cart, error } = held ? { data: held } : await CartApi.getCart();
  if (!cart) {
    return { error: error ?? HttpErrorResponseModel({ message: 'There is no cart to add to' }) };
  }
  return addToPresentCart(async (present = cart) => {
    const tally = tallyOf(payload, present);
    tally.running += 1;
    const result = await tryToAdd(payload, present, tally, send);
    tally.running -= 1;
    return result;
  });
}
