import { accountOf } from '../accounts';
import { type RequestContext, routes } from '../http/routes';

const OFFERS = [
  {
    id: 'o1',
    key: 'offer-camp-20',
    status: 'Available',
    maxUsages: 1,
    usages: 0,
    barcodeId: '9900112233',
  },
  {
    id: 'o2',
    key: 'offer-bike-tune',
    status: 'Active',
    maxUsages: 2,
    usages: 1,
    barcodeId: '9900112244',
  },
];

const GIFT_CARDS = [
  {
    id: 'g1',
    isPrimary: false,
    balance: 25,
    number: '6006490000000000017',
    isDigitalRewardsCard: false,
  },
  {
    id: 'g2',
    isPrimary: true,
    balance: 50.5,
    number: '6006490000000000025',
    isDigitalRewardsCard: false,
  },
];

/** Every customer has the same. */
const forCustomers = (list: object[]) => (c: RequestContext) => {
  accountOf(c);
  return c.json(list);
};

export const walletRoutes = routes()
  .get('/offers', forCustomers(OFFERS))
  .get('/wallet/giftCards', forCustomers(GIFT_CARDS));
