import { catalogue } from '../catalogue/catalogue';
import { productDetails } from '../catalogue/details';
import { bodyOf, flag, text } from '../http/body';
import { refuse, routes } from '../http/routes';

export const productRoutes = routes()
  .get('/products/:id/detail', (c) => {
    const { world } = c.var;
    const { find, products } = catalogue(world);
    const found = find(c.req.param('id')) ?? refuse(404, 'This product is no longer available.');
    return c.json(productDetails(found.product, products, world.now()));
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
    if (!form.email.includes('@')) refuse(400, 'Please enter a valid email address.');
    return c.json({ subscribed: true });
  });
