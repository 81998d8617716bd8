import { HttpStatusCodes } from '@/api/http/status';
import type { ServiceResult } from '@/core/errors/requestError';
import { StringUtility } from '@/core/text/StringUtility';
import { type AddToCartPayload, CartApi } from '../api';
import type { CartModel } from '../models';

type CartResult = ServiceResult<CartModel>;

const countOf = (cart: CartModel | undefined, sku: string) =>
  (cart?.items ?? []).reduce((sum, line) => (line.sku === sku ? sum + line.quantity : sum), 0);

/** Names what goes onto one line. A gift card's message is nobody's business. */
const hashOf = ({ cartId: _, quantity: __, ...wanted }: AddToCartPayload) =>
  StringUtility.hashCode(JSON.stringify(wanted));

const isUnanswered = ({ error, status = 0 }: CartResult) =>
  error !== undefined && (status === 0 || status >= HttpStatusCodes.SERVER_ERROR);

/** The last addition that got no answer, and how many the cart held before it. */
let unanswered: { hash: number; before: number } | undefined;

/**
 * Adds a product to the cart. When the answer is lost, the cart itself tells whether the product has
 * arrived, at once or when the shopper tries again: a lost answer must not make two of one.
 */
export async function addOnce(payload: AddToCartPayload, cart: CartModel): Promise<CartResult> {
  const before = countOf(cart, payload.itemId);
  const hash = hashOf(payload);
  const hasArrived = ({ data }: CartResult) => countOf(data, payload.itemId) > before;

  if (unanswered?.hash === hash && unanswered.before === before) {
    const present = await CartApi.getCart();
    if (present.error || hasArrived(present)) return present;
  }
  const result = await CartApi.addToCart(payload);
  unanswered = isUnanswered(result) ? { hash, before } : undefined;
  if (!unanswered) return result;
  const present = await CartApi.getCart();
  return hasArrived(present) ? present : result;
}
