import { askAgain } from '@/api/http/lostAnswer';
import { isRefusal } from '@/api/http/status';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { watchShopper } from '@/core/store/session';
import { StringUtility } from '@/core/text/StringUtility';
import { type BankAccountForm, CardPaymentsApi } from '../api';
import type { CardFundingAccountModel } from '../models';

const DOUBT = 'We could not confirm that your bank account was saved. Please try again.';

/** The last account that was sent without an answer. The bank may have saved it, or still do so. */
interface Unanswered {
  /** A hash: the numbers themselves don't stay in memory. */
  form: number;
  /** The accounts that the bank listed before. Another one is the new one. */
  before: CardFundingAccountModel[];
  hasLeft: () => boolean;
}

let unanswered: Unanswered | undefined;

const addedTo = (before: CardFundingAccountModel[], present: CardFundingAccountModel[]) =>
  present.find(
    ({ fundingAccountIdentifier: id }) =>
      !before.some(({ fundingAccountIdentifier }) => fundingAccountIdentifier === id),
  );

/**
 * Saves a bank account. The bank would save the same one twice: after a lost answer its list tells
 * whether the account is there, at once and again before the next try.
 */
export async function saveFundingAccountOnce(
  form: BankAccountForm,
): Promise<ServiceResult<CardFundingAccountModel>> {
  const { data: present = [], error } = await CardPaymentsApi.getFundingAccounts();
  if (error) return { error };

  const key = StringUtility.hashCode(JSON.stringify(form));
  const earlier = unanswered?.form === key && !unanswered.hasLeft() ? unanswered : undefined;
  const before = earlier?.before ?? present;
  const arrived = addedTo(before, present);
  unanswered = undefined;
  if (arrived) return { data: arrived };

  const result = await CardPaymentsApi.saveFundingAccount(form);
  if (!result.error || isRefusal(result.error.status)) return result;
  const { data: accounts } = await askAgain(CardPaymentsApi.getFundingAccounts);
  const saved = accounts && addedTo(before, accounts);
  if (saved) return { data: saved };
  unanswered = { form: key, before, hasLeft: watchShopper() };
  return accounts
    ? result
    : { error: HttpErrorResponseModel({ raw: { data: { message: DOUBT } } }) };
}
