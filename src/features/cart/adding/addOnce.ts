import { HttpStatusCodes, isRefusal } from '@/api/http/status';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { watchShopper } from '@/core/store/session';
import { StringUtility } from '@/core/text/StringUtility';
import { CartApi } from '../api';
import type { CartModel } from '../models';
import type { AddToCartPayload } from '../requests';

type CartResult = ServiceResult<CartModel>;

/** How many go the same way: to the shopper, or to a store. */
const countOf = ({ items }: CartModel, { itemId, pickUpFromStoreId }: AddToCartPayload) =>
  items
    .filter(({ sku }) => sku === itemId)
    .filter((line) => Boolean(line.pickUpFromStoreId) === Boolean(pickUpFromStoreId))
    .reduce((sum, { quantity }) => sum + quantity, 0);

/**
 * Names what goes onto one line. A gift card's message is nobody's business, and one that is sent at
 * once has another moment with each try, but the same day.
 */
function hashOf({ quantity: _, giftCardInfo, ...wanted }: AddToCartPayload): number {
  const day = giftCardInfo?.emailDeliveryDate?.split('T', 1);
  return StringUtility.hashCode(
    JSON.stringify([wanted, { ...giftCardInfo, emailDeliveryDate: day }]),
  );
}

/** Neither a cart nor a refusal. "Not modified" stands for the cart that is held. */
const isUnclear = ({ data, error, status }: CartResult) =>
  error ? !isRefusal(status) : !data && status !== HttpStatusCodes.NOT_MODIFIED;

interface Unclear {
  /** How many the cart would hold without it. */
  before: () => number;
  hasLeft: () => boolean;
}

/** Additions of which even the cart could not tell whether they have arrived, by their hash. */
const unclear = new Map<number, Unclear>();

interface Tally {
  /** How many the cart holds for certain. */
  count: number;
  /** How many additions are under way. */
  running: number;
  hasLeft: () => boolean;
}

const tallies = new Map<string, Tally>();

/** Additions of one kind share a tally, or each would take what another has brought for its own. */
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
  // Only one more try stands for it.
  unclear.delete(hash);
  // What the last try has brought in is part of what is wanted now.
  const offset = lastTry ? lastTry.before() - tally.count : 0;
  const before = () => tally.count + offset;
  const missingIn = (present: CartModel) => before() + quantity - countOf(present, payload);

  const arrive = (result: CartResult) => {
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
    if (missing <= 0) return arrive(present);
  }
  const result = await send({ ...payload, quantity: missing });
  // A refusal tells nothing of the try before.
  if (!isUnclear(result)) {
    if (!result.error) return arrive(result);
    return lastTry ? stayUnclear(result) : result;
  }
  const present = await CartApi.getCartInTurn();
  if (present.data && missingIn(present.data) <= 0) return arrive(present);
  const failure = { error: result.error ?? present.error ?? HttpErrorResponseModel() };
  return present.data ? failure : stayUnclear(failure);
}

/**
 * Adds a product to the cart. When the answer is lost or says nothing, the cart itself tells whether
 * the product has arrived, at once or when the shopper tries again: a lost answer must not make two
 * of one, and an empty one must not make one of none.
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
  const tally = tallyOf(payload, cart);
  tally.running += 1;
  const result = await tryToAdd(payload, cart, tally, send);
  tally.running -= 1;
  return result;
}
