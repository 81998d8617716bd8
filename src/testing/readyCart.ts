import { type Cart, cartOf, carts } from '../../sandbox/cart/cart';
import { addProduct } from '../../sandbox/cart/changes';
import { catalogue } from '../../sandbox/catalogue/catalogue';
import type { World } from '../../sandbox/world';

const HOME = {
  address1: '418 Larkspur Lane',
  city: 'Asheville',
  firstName: 'Kim',
  lastName: 'Kestrel',
  phone: '8285550143',
  stateCode: 'NC',
  zip: '28801',
};

/**
 * Gives a shopper in the sandbox a new cart with two chairs, one of them for pickup. Only the
 * payment is missing.
 */
export function fillReadyCart(world: World, customerId: string): Cart {
  carts(world).delete(customerId);
  const cart = cartOf(world, customerId);
  const email = 'kim.kestrel@quorvel.example';
  Object.assign(cart, { email, shippingAddress: HOME, billingAddress: HOME });
  const { id: sku, variants } = catalogue(world).named('Oakhollow Rocker Chair');
  for (const { stock } of variants) Object.assign(stock, { online: 50, '098': 50 });
  addProduct(world, customerId, { sku, quantity: 1 });
  addProduct(world, customerId, { sku, quantity: 1, pickUpFromStoreId: '098' });
  return cart;
}
