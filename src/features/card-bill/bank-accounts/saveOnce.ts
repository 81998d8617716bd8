import { withRetries } from '@/api/http/lostAnswer';
import { isRefusal } from '@/api/http/status';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { watchShopper } from '@/core/store/shopperChange';
import { StringUtility } from '@/core/text/StringUtility';
import { type BankAccountForm, CardPaymentsApi } from '../api';
import type { CardFundingAccountModel } from '../models';

const DOUBT = 'We could not confirm that your bank account was saved. Please try again.';

/** An account whose response was lost. The bank may have saved it, or may still do so. */
interface Unanswered {
  /** Accounts that are known to be other ones. Any further one in the bank's list is this one. */
  others: CardFundingAccountModel[];
  hasLeft: () => boolean;
}

/** The key is a hash of the form, so that the account number doesn't stay in memory. */
const unanswered = new Map<number, Unanswered>();

const newIn = (present: CardFundingAccountModel[], others: CardFundingAccountModel[]) =>
  present.find(
    ({ fundingAccountIdentifier: id }) =>
      !others.some(({ fundingAccountIdentifier }) => fundingAccountIdentifier === id),
  );

/**
 * Saves a bank account only once, because the bank would accept duplicates. If the response is
 * lost, checks the bank's list at once, and again before the next attempt.
 */
export async function saveFundingAccountOnce(
  form: BankAccountForm,
): Promise<ServiceResult<CardFundingAccountModel>> {
  const { data: present = [], error } = await CardPaymentsApi.getFundingAccounts();
  if (error) return { error };

  for (const [key, { hasLeft }] of unanswered) if (hasLeft()) unanswered.delete(key);
  const key = StringUtility.hashCode(JSON.stringify(form));
  const others = unanswered.get(key)?.others ?? present;
  const isSaved = (account: CardFundingAccountModel) => {
    unanswered.delete(key);
    for (const other of unanswered.values()) other.others = [...other.others, account];
    return { data: account };
  };
  const arrived = newIn(present, others);
  if (arrived) return isSaved(arrived);

  const result = await CardPaymentsApi.saveFundingAccount(form);
  if (result.data) return isSaved(result.data);
  if (!result.error || isRefusal(result.error.status)) return result;
  const { data: accounts } = await withRetries(CardPaymentsApi.getFundingAccounts);
  const saved = accounts && newIn(accounts, others);
  if (saved) return isSaved(saved);
  unanswered.set(key, { others, hasLeft: watchShopper() });
  return accounts
    ? result
    : { error: HttpErrorResponseModel({ raw: { data: { message: DOUBT } } }) };
}
