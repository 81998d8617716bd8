import { change } from '@/api/http/change';
import { HttpStatusCodes } from '@/api/http/status';
import { API_PATHS } from '@/api/paths';
import { errorWithMessage, type ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import { noteChange } from '@/features/orders/placing/ordersInDoubt';
import {
  type Addition,
  missingIn,
  nameOf,
  noteAdded,
  noteEdited,
  type SeenCart,
  see,
} from './adding/missingPieces';
import type { CartItemsModel, CartModel } from './models';
import { type CartResult, cart, cartOf, ownCart, watchOwner, withCart } from './ownCart';

interface CartChange {
  /** Names what is set, and its new value. A newer value replaces one that is in doubt. */
  sets: [what: unknown, value?: unknown];
  /** The products that are added. `missing` has the quantities that the cart still lacks. */
  adds?: Addition[];
  send: (cartId: string, missing: number[]) => Promise<ServiceResult>;
  isMade: (cart: CartModel, missing: number[]) => boolean;
  /** The line that is changed. */
  lineId?: string;
  /** If another device has ordered the cart, the change is made to the new one. */
  isForAnyCart?: boolean;
}

function notFound(message: string): ServiceResult<never> {
  const status = HttpStatusCodes.NOT_FOUND;
  return { status, error: errorWithMessage(message, { status }) };
}

/** The line was removed or ordered on another device. */
export const lineIsGone = () => notFound('This item is no longer in your cart.');

/** Changes the session's cart (see `change`). */
export const changeCart = (tools: OperationTools, details: CartChange): Promise<CartResult> =>
  withCart(async (cartId) => {
    const { sets, adds = [], send, isMade, lineId, isForAnyCart } = details;
    const [what, value] = sets;
    let wasInDoubt = false;
    function tellDoubt(message: string) {
      wasInDoubt = true;
      tools.tellDoubt(message);
    }
    /** Without a line that was just removed, such as a gift card that is being replaced. */
    function shownCart() {
      const { cartDetails } = tools.getState().cart;
      const isPresent = ({ itemId }: CartItemsModel) =>
        ownCart()?.items.some((line) => line.itemId === itemId);
      return cartDetails && { ...cartDetails, items: cartDetails.items.filter(isPresent) };
    }
    const result = await change<CartModel, SeenCart>(
      { ...tools, tellDoubt },
      {
        what: ['cart', cartId, what],
        value,
        send: (now, before) => cartOf(send(cartId, missingIn(adds, now, before)), cartId),
        async read(options) {
          const path = API_PATHS.cart;
          const { data, ...rest } = await cartOf(cart.getQueued(path, undefined, options));
          return { ...rest, data: see(data) };
        },
        find(now, before) {
          const isSameCart = now.cart.cartId === cartId;
          // Lines keep their ids, so a line that was ordered on another device counts as removed.
          const canTell = isSameCart || lineId !== undefined;
          return canTell && isMade(now.cart, missingIn(adds, now, before)) && now.cart;
        },
        ...(adds.length > 0 && { shown: () => see(shownCart()), newest: () => see(ownCart()) }),
      },
    );
    const shown = tools.getState().cart.cartDetails;
    // The shopper has ordered or reset the cart since, so the outcome no longer matters.
    if (wasInDoubt && result.error && shown?.cartId !== cartId) return tools.handOver();

    const present = ownCart();
    if (result.status !== HttpStatusCodes.NOT_FOUND || !present || tools.hasLeft()) return result;

    const isNewCart = present.cartId !== cartId;
    if (isNewCart && isForAnyCart) return changeCart(tools, details);
    if (lineId && !present.items.some(({ itemId }) => itemId === lineId)) {
      return lineIsGone();
    }
    return isNewCart ? notFound('Your cart has changed. Please look at it once more.') : result;
  });

export async function changeLine(
  tools: OperationTools,
  details: CartChange & { lineId: string },
): Promise<CartResult> {
  noteChange();
  let former: CartModel | undefined;
  const result = await changeCart(tools, {
    ...details,
    async send(...args) {
      const response = await details.send(...args);
      former = ownCart();
      return response;
    },
  });
  const lineIn = (cart?: CartModel) => cart?.items.find(({ itemId }) => itemId === details.lineId);
  if (result.data && !tools.hasLeft()) noteEdited(lineIn(former), lineIn(result.data));
  return result;
}

/** Adds products to the cart exactly once. */
export async function addLines(
  tools: OperationTools,
  adds: Addition[],
  send: CartChange['send'],
): Promise<CartResult> {
  noteChange();
  const result = await changeCart(
    { ...tools, hasLeft: watchOwner() },
    {
      sets: [adds.map(nameOf)],
      adds,
      send,
      isMade: (_, missing) => missing.every((quantity) => quantity === 0),
      isForAnyCart: true,
    },
  );
  if (result.data && !tools.hasLeft()) noteAdded(adds);
  return result;
}
