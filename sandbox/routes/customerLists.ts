/*
 * Answers account lists with fixed data that is the same for every customer. One wrapper turns a
 * list into a route handler and checks the session's user type on each request before it answers.
 */
import { type RequestContext, refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';

/** What a signed-in customer finds in the account; guests are refused. */
const forCustomers = (answer: object) => (c: RequestContext) => {
  // The check runs per request, not when the routes are built, and it relies on refuse to end the
  // request.
  if (sessionOf(c).userType !== 'Customer') refuse(403, 'Please sign in first');
  return c.json(answer);
};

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

/**
 * A new list for customers should go through forCustomers too, because the check for guests is
 * nowhere else.
 */
export const customerListsRoutes = routes()
  .get('/offers', forCustomers(OFFERS))
  .get('/wallet/giftCards', forCustomers(GIFT_CARDS))
  .get('/registry', forCustomers([]));
