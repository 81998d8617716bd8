/*
 * Serves the details of a product, with prices for the customer who asks, and accepts the form for
 * notifications. Both the detail route here and other route modules find products through
 * productOf, which ends the request with a 404 for an unknown code.
 */
import { priceFor } from '../cart/newLine';
import { catalogue } from '../catalogue/catalogue';
import { productDetails } from '../catalogue/details';
import type { Product, Variant } from '../catalogue/product';
import { bodyOf, flag, text } from '../http/body';
import { withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';
import { formerSession } from '../http/sessions';

/** Finds a product by its id, or by the SKU or barcode of a variant. */
export const productOf = (c: RequestContext, code: string): Product =>
  catalogue(c.var.world).find(code)?.product ?? refuse(404, 'This product is no longer available.');

export const productRoutes = routes()
  .get('/products/:id/detail', (c) => {
    const { world } = c.var;
    const { products } = catalogue(world);
    const product = productOf(c, c.req.param('id'));
    // A session isn't required here. Without one, prices are worked out for an empty customer id.
    const { customerId = '' } = formerSession(c) ?? {};
    // Binds the world and the customer, so productDetails can price a variant without knowing who
    // asks.
    const priceOf = (variant: Variant) => priceFor(world, customerId, variant);
    return c.json(withMedia(c, productDetails(product, products, world.now(), priceOf)));
  })
  .post('/products/notification-form/:id', async (c) => {
    const form = await bodyOf(c, {
      firstName: text,
      lastName: text,
      email: text,
      productCode: text,
      optIn: flag,
      location: text,
    });
    // The form is only checked. Nothing from it is stored.
    if (!form.email.includes('@')) refuse(400, 'Please enter a valid email address.');
    return c.json({ subscribed: true });
  });
