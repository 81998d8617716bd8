import { accountOf } from '../accounts';
import { daysAfter } from '../days';
import { routes } from '../http/routes';
import type { World } from '../world';

const pickup = (status: string | null, ...productNames: string[]) => ({
  isPickup: true,
  isSameDayDelivery: false,
  destination: 'Ridgeport',
  productNames,
  status,
});
const delivery = (status: string, ...productNames: string[]) => ({
  ...pickup(status, ...productNames),
  isPickup: false,
  destination: 'Home',
});

/** What the card holder has bought lately: some of it is to be collected. */
const bought = (world: World, email: string) =>
  [
    { number: 'Q1000241', days: 0, shipmentSummaries: [pickup(null, 'Lantern')] },
    {
      number: 'Q1000234',
      days: 2,
      shipmentSummaries: [pickup('Ready for Pickup', 'Tent'), delivery('Shipped', 'Stove')],
    },
    {
      number: 'Q1000229',
      days: 3,
      shipmentSummaries: [pickup('Ready for Pickup', 'Kayak')],
      pickupInformation: { customerStatus: 1, type: 2 },
    },
    { number: 'Q1000187', days: 40, shipmentSummaries: [delivery('Delivered', 'Boots')] },
  ].map(({ days, ...order }) => ({
    ...order,
    email,
    billingZip: '54901',
    dateOrdered: daysAfter(world.now(), -days).toISOString(),
  }));

export const orderRoutes = routes().get('/orders', (c) => {
  const { email, hasQuorvelVisa } = accountOf(c).record;
  const orders = hasQuorvelVisa ? bought(c.var.world, email) : [];
  return c.json({ page: 1, pageCount: 1, total: orders.length, orders });
});
