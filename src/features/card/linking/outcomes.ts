import { uncertainChange, withRetries } from '@/api/http/lostAnswer';
import { HttpStatusCodes } from '@/api/http/status';
import { CardAccountsApi } from '../accounts/api';
import type { LinkForm } from './api';
import { CardCustomerLinkApi } from './api';

/** Whether the bank has any cards for this customer. Undefined if it doesn't respond. */
export async function hasCards(): Promise<boolean | undefined> {
  const { data, status } = await withRetries(CardAccountsApi.getCardAccountsForCustomer);
  return status === HttpStatusCodes.NOT_FOUND ? false : data?.cardIds && data.cardIds.length > 0;
}

const linking = uncertainChange('We could not confirm that your card is linked.');

/** If the response is lost, the list of cards shows whether the link was made. */
export const linkOnce = (form: LinkForm, overwriteAllowed: boolean) =>
  linking(CardCustomerLinkApi.linkCustomerWithCardAccount({ ...form, overwriteAllowed }), hasCards);
