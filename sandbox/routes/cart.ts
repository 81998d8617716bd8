import { cartOf, carts } from '../cart/cart';
import { cartRecord } from '../cart/cartRecord';
import { addProduct, addService, changeLine } from '../cart/changes';
import { bodyOf, flag, nullable, number, optional, shape, text } from '../http/body';
import { withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';

function ownCart(c: RequestContext) {
  const { customerId } = sessionOf(c);
  const cart = cartOf(c.var.world, customerId);
  const { cartId } = c.req.param() as { cartId?: string };
  if (cartId && cartId !== cart.cartId) refuse(404, 'The cart was not found');
  return { customerId, cart };
}

const answer = (c: RequestContext) =>
  c.json(withMedia(c, cartRecord(c.var.world, ownCart(c).cart)));

/** Who changes nothing gets no cart back. */
const answerIf = (c: RequestContext, hasChanged: boolean) =>
  hasChanged ? answer(c) : c.body(null, 304);

const giftCard = shape({
  value: number,
  recipientEmail: optional(text),
  emailDeliveryDate: optional(nullable(text)),
  message: optional(text),
});

export const cartRoutes = routes()
  .get('/cart', answer)
  .post('/cart/takeover', async (c) => {
    const { customerId, cartId } = await bodyOf(c, { customerId: text, cartId: text });
    const { cart } = ownCart(c);
    const former = carts(c.var.world).get(customerId);
    if (former?.cartId !== cartId) refuse(404, 'The shopper has no such cart');
    if (former !== cart) cart.items.push(...former.items.splice(0));
    return answer(c);
  })
  .post('/cart/:cartId/items', async (c) => {
    const addition = await bodyOf(c, {
      sku: text,
      quantity: number,
      useSameDayDelivery: flag,
      pickUpFromStoreId: optional(nullable(text)),
      giftCardInfo: optional(nullable(giftCard)),
    });
    if (addition.useSameDayDelivery)
      refuse(400, 'The pickUpFromStoreId of the delivery is missing');
    addProduct(c.var.world, ownCart(c).customerId, addition);
    return answer(c);
  })
  .post('/cart/:cartId/service-items', async (c) => {
    const service = await bodyOf(c, {
      serviceSku: text,
      parentLineItemId: text,
      pickUpFromStoreKey: optional(nullable(text)),
    });
    return answerIf(c, addService(c.var.world, ownCart(c).customerId, service));
  })
  .post('/cart/:cartId/items/:itemId', async (c) => {
    const change = await bodyOf(c, {
      quantity: optional(number),
      pickUpFromStoreId: optional(nullable(text)),
    });
    const itemId = c.req.param('itemId');
    return answerIf(c, changeLine(c.var.world, ownCart(c).customerId, itemId, change));
  })
  .put('/cart/:cartId/shipping-address', answer)
  .put('/cart/:cartId/billing-address', answer)
  .delete('/cart/:cartId/shipping-method', answer);
