import { accountOf } from '../accounts';
import { type RequestContext, routes } from '../http/routes';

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

export const walletRoutes = routes().get('/wallet/giftCards', forCustomers(GIFT_CARDS));
