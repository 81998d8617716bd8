import { HttpStatusCodes, isRefusal } from '@/api/http/status';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { watchShopper } from '@/core/store/session';
import { StringUtility } from '@/core/text/StringUtility';
import { CartApi } from '../api';
import type { CartModel } from '../models';
import type { AddToCartPayload } from '../requests';

type CartResult = ServiceResult<CartModel>;

const countOf = ({ items }: CartModel, sku: string) =>
  items.reduce((sum, line) => (line.sku === sku ? sum + line.quantity : sum), 0);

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
  hash: number;
  /** How many the cart held before. */
  before: number;
  hasLeft: () => boolean;
}

/** The last addition that got no clear answer. */
let unclear: Unclear | undefined;

/**
 * Adds a product to the cart. When the answer is lost or says nothing, the cart itself tells whether
 * the product has arrived, at once or when the shopper tries again: a lost answer must not make two
 * of one, and an empty one must not make one of none.
 */
export async function addOnce(payload: AddToCartPayload, cart: CartModel): Promise<CartResult> {
  const { itemId, quantity = 1 } = payload;
  const hash = hashOf(payload);
  const hasLeft = watchShopper();
  const lastTry = unclear?.hash === hash && !unclear.hasLeft() ? unclear : undefined;
  const before = lastTry?.before ?? countOf(cart, itemId);
  const missingIn = ({ data = cart }: CartResult) => before + quantity - countOf(data, itemId);

  const arrive = (result: CartResult) => {
    if (unclear?.hash === hash) unclear = undefined;
    return result;
  };

  let missing = quantity;
  if (lastTry) {
    const present = await CartApi.getCart();
    if (present.error) return present;
    missing = Math.min(missingIn(present), quantity);
    if (missing <= 0) return arrive(present);
  }
  const result = await CartApi.addToCart({ ...payload, quantity: missing });
  // A refusal tells nothing of the try before.
  if (!isUnclear(result)) return result.error ? result : arrive(result);
  const present = await CartApi.getCart();
  if (missingIn(present) <= 0) return arrive(present);
  unclear = { hash, before, hasLeft };
  return { error: result.error ?? present.error ?? HttpErrorResponseModel() };
}
