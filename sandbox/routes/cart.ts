/*
 * Handles reading, deleting, taking over and filling a cart, and mounts the delivery and payment
 * routes beside these. A handler with a body checks it first, then finds the caller's cart with
 * `ownCart`, lets a function of the cart modules change it, and answers with the cart as it stands
 * afterwards. Where a request may turn out to change nothing, `answerIf` takes the result of the
 * change and can give 304.
 */
import { carts } from '../cart/cart';
import { answer, answerIf, ownCart } from '../cart/cartAnswers';
import { addProduct, addService, changeLine, removeLine } from '../cart/changes';
import { takeOver } from '../cart/takeover';
import { bodyOf, flag, listBodyOf, nullable, number, optional, shape, text } from '../http/body';
import { refuse, routes } from '../http/routes';
import { registries } from '../registries/registries';
import { cartDeliveryRoutes } from './cartDelivery';
import { cartPaymentRoutes } from './cartPayment';

/**
 * Only the value is required. The delivery date may also be null, unlike the other optional
 * fields.
 */
const giftCard = shape({
  value: number,
  giftCardOptionId: optional(text),
  recipientEmail: optional(text),
  emailDeliveryDate: optional(nullable(text)),
  message: optional(text),
});

/** The cart and its lines. */
export const cartRoutes = routes()
  .get('/cart', (c) => answer(c))
  .delete('/cart', (c) => {
    // No new cart is made here. The next read does that, under a new id.
    carts(c.var.world).delete(ownCart(c).customerId);
    return c.body(null, 204);
  })
  .post('/cart/takeover', async (c) => {
    const { customerId, cartId } = await bodyOf(c, { customerId: text, cartId: text });
    const former = carts(c.var.world).get(customerId);
    // A shopper without a cart and one with another cart id get the same refusal. After this line
    // `former` is known to exist.
    if (former?.cartId !== cartId) refuse(404, 'The shopper has no such cart');
    takeOver(c.var.world, ownCart(c).customerId, former);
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
    // `ownCart` runs before `addProduct`, so a request with an outdated cart id is refused before
    // a line is added.
    addProduct(c.var.world, ownCart(c).customerId, addition);
    return answer(c);
  })
  .post('/cart/:cartId/multiple-items', async (c) => {
    const additions = await listBodyOf(c, {
      productId: text,
      quantity: number,
      giftCardInfo: optional(nullable(giftCard)),
    });
    const { customerId } = ownCart(c);
    // This request calls the sku `productId`, so it is renamed to suit `addProduct`. The other
    // fields pass through unchanged.
    for (const { productId: sku, ...addition } of additions) {
      addProduct(c.var.world, customerId, { sku, ...addition });
    }
    return answer(c);
  })
  .post('/cart/:cartId/registry-item', async (c) => {
    const addition = await bodyOf(c, { sku: text, quantity: number, registryId: text });
    // Checked before the product is added, so an unknown registry leaves the cart as it was.
    if (!registries(c.var.world).has(addition.registryId)) refuse(404, 'There is no such registry');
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
    // Each field may be left out, so a request can send just the quantity, for example.
    const change = await bodyOf(c, {
      quantity: optional(number),
      pickUpFromStoreId: optional(nullable(text)),
      useSameDayDelivery: optional(flag),
    });
    const itemId = c.req.param('itemId');
    return answerIf(c, changeLine(c.var.world, ownCart(c).customerId, itemId, change));
  })
  .delete('/cart/:cartId/items/:itemId', (c) => {
    removeLine(c.var.world, ownCart(c).customerId, c.req.param('itemId'));
    return answer(c);
  })
  .route('/', cartDeliveryRoutes)
  .route('/', cartPaymentRoutes);
