import { accountOf } from '../accounts';
import { bodyOf, text } from '../http/body';
import { routes } from '../http/routes';

/** The bank behind the retailer's card. It refuses with an answer, not with a status. */
export const cardRoutes = routes()
  .put('/quorvel-cards/rewards/giftcards/preferences', async (c) => {
    const { hasLinkedAccount } = accountOf(c).record;
    const { issuanceType } = await bodyOf(c, { issuanceType: text });
    return c.json(
      hasLinkedAccount
        ? { status: 'SUCCESS', currentIssuanceType: issuanceType }
        : { status: 'FAILURE', reasonDescription: 'Please link your card first.' },
    );
  })
  .delete('/quorvel-cards/customer/unlink', (c) => {
    accountOf(c).record.hasLinkedAccount = false;
    return c.body(null, 204);
  });
