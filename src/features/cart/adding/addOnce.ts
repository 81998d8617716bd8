import { HttpStatusCodes } from '@/api/http/status';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { StringUtility } from '@/core/text/StringUtility';
import { type AddToCartPayload, CartApi } from '../api';
import type { CartModel } from '../models';

type CartResult = ServiceResult<CartModel>;

const { NOT_MODIFIED, SERVER_ERROR } = HttpStatusCodes;

const countOf = (cart: CartModel | undefined, sku: string) =>
  (cart?.items ?? []).reduce((sum, line) => (line.sku === sku ? sum + line.quantity : sum), 0);

/** Names what goes onto one line. A gift card's message is nobody's business. */
const hashOf = ({ cartId: _, quantity: __, ...wanted }: AddToCartPayload) =>
  StringUtility.hashCode(JSON.stringify(wanted));

/** Neither a cart nor a refusal. "Not modified" stands for the cart that is held. */
const isUnclear = ({ data, error, status = 0 }: CartResult) =>
  error ? status === 0 || status >= SERVER_ERROR : !data && status !== NOT_MODIFIED;

/** The last addition that got no clear answer, and how many the cart held before it. */
let unclear: { hash: number; before: number } | undefined;

/**
 * Adds a product to the cart. When the answer is lost or says nothing, the cart itself tells whether
 * the product has arrived, at once or when the shopper tries again: a lost answer must not make two
 * of one, and an empty one must not make one of none.
 */
export async function addOnce(payload: AddToCartPayload, cart: CartModel): Promise<CartResult> {
  const before = countOf(cart, payload.itemId);
  const hash = hashOf(payload);
  const hasArrived = ({ data }: CartResult) => countOf(data, payload.itemId) > before;

  if (unclear?.hash === hash && unclear.before === before) {
    const present = await CartApi.getCart();
    if (present.error || hasArrived(present)) return present;
  }
  const result = await CartApi.addToCart(payload);
  unclear = isUnclear(result) ? { hash, before } : undefined;
  if (!unclear) return result;
  const present = await CartApi.getCart();
  if (hasArrived(present)) return present;
  return { error: result.error ?? present.error ?? HttpErrorResponseModel() };
}
