import { bodyOf, number, optional, text } from '../http/body';
import { type RequestContext, refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { part, type World } from '../world';

interface CartLine {
  itemId: string;
  productId: string;
  name: string;
  sku: string;
  quantity: number;
  unitPrice: number;
  pickUpFromStoreId: string | null;
  variantAttributes: Record<string, string[]>;
}

interface Cart {
  cartId: string;
  items: CartLine[];
}

/** The carts by customer id, guests included. */
export const carts = part(() => new Map<string, Cart>());

export function cartOf(world: World, customerId: string): Cart {
  const cart = carts(world).get(customerId) ?? { cartId: `cart-${customerId}`, items: [] };
  carts(world).set(customerId, cart);
  return cart;
}

function answer(c: RequestContext, cart: Cart) {
  const orderTotal = cart.items.reduce((sum, line) => sum + line.unitPrice * line.quantity, 0);
  return c.json({
    ...cart,
    orderTotal: Math.round(orderTotal * 100) / 100,
    paymentMethod: { id: '', type: '', cardData: null },
    cartRequirements: [],
  });
}

function ownCart(c: RequestContext): Cart {
  const cart = cartOf(c.var.world, sessionOf(c).customerId);
  const { cartId } = c.req.param() as { cartId?: string };
  if (cartId && cartId !== cart.cartId) refuse(404, 'The cart was not found');
  return cart;
}

export const cartRoutes = routes()
  .get('/cart', (c) => answer(c, ownCart(c)))
  .post('/cart/takeover', async (c) => {
    const { customerId, cartId } = await bodyOf(c, { customerId: text, cartId: text });
    const cart = ownCart(c);
    const former = carts(c.var.world).get(customerId);
    if (former?.cartId !== cartId) refuse(404, 'The shopper has no such cart');
    if (former !== cart) cart.items.push(...former.items.splice(0));
    return answer(c, cart);
  })
  .post('/cart/:cartId/items/:itemId', async (c) => {
    const change = await bodyOf(c, { quantity: optional(number) });
    const line = ownCart(c).items.find(({ itemId }) => itemId === c.req.param('itemId'));
    if (!line) refuse(404, 'The cart line was not found');
    Object.assign(line, change);
    return answer(c, ownCart(c));
  })
  .put('/cart/:cartId/shipping-address', (c) => answer(c, ownCart(c)))
  .put('/cart/:cartId/billing-address', (c) => answer(c, ownCart(c)))
  .delete('/cart/:cartId/shipping-method', (c) => answer(c, ownCart(c)));
