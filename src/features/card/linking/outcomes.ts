// A link may be made or undone though its answer is lost: then the bank is asked for the cards.

import { askAgain, uncertainChange } from '@/api/http/lostAnswer';
import { CardAccountsApi } from '../accounts/api';
import { CardCustomerLinkApi } from './api';
import type { LinkForm } from './linkForm';

/** Unknown when nobody can tell. */
async function hasCards(): Promise<boolean | undefined> {
  const { data } = await askAgain(CardAccountsApi.getCardAccountsForCustomer);
  return data && data.cardIds.length > 0;
}

async function hasNoCards(): Promise<boolean | undefined> {
  const isLinked = await hasCards();
  return isLinked === undefined ? undefined : !isLinked;
}

const linking = uncertainChange('We could not confirm that your card is linked.');
const unlinking = uncertainChange('We could not confirm that your card is unlinked.');

export const linkOnce = (form: LinkForm, overwriteAllowed: boolean) =>
  linking(CardCustomerLinkApi.linkCustomerWithCardAccount({ ...form, overwriteAllowed }), hasCards);

export const unlinkOnce = () =>
  unlinking(CardCustomerLinkApi.unlinkCustomerWithCardAccount(), hasNoCards);
