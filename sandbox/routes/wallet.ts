import { accountOf } from '../accounts';
import { giftCards } from '../giftCards';
import { routes } from '../http/routes';

/** Every customer has the same. */
const IN_WALLETS = [
  { id: 'g1', isPrimary: false, number: '6006490000000000017', isDigitalRewardsCard: false },
  { id: 'g2', isPrimary: true, number: '6006490000000000025', isDigitalRewardsCard: false },
];

export const walletRoutes = routes().get('/wallet/giftCards', (c) => {
  accountOf(c);
  const cards = giftCards(c.var.world);
  return c.json(
    IN_WALLETS.map((card) => ({ ...card, balance: cards.get(card.number)?.balance ?? 0 })),
  );
});
