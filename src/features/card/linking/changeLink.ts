// A link is stored in two places: first at the bank, then in the shop's account. The start is noted
// on the phone. If the app is closed in between, `resumeLinking` finishes it on the next visit.

import { AccountApi } from '@/api/account/api';
import type { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { selectHasQuorvelPremiereVisa } from '@/api/account/selectors';
import { type Change, change } from '@/api/http/change';
import { doneOf } from '@/api/http/service';
import { withRetries } from '@/api/http/withRetries';
import { findUnfinished, finish, finishIfFailed, noteUnfinished } from '@/api/session/unfinished';
import type { ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import { CardCustomerLinkApi } from './api';

type Task = 'link card' | 'unlink card';

/** For all operations that link or unlink the card, so that `resumeLinking` doesn't interfere. */
export const UPDATES_LINK = { resource: 'card link' };

/** Changes the link at the bank. The account has to follow. */
export async function changeAtBank(
  task: Task,
  tools: OperationTools,
  details: Pick<Change<true, { isLinked: boolean }>, 'send' | 'value' | 'doubt'>,
): Promise<ServiceResult<true>> {
  const note = await noteUnfinished(task);
  const result = await change(tools, {
    what: [task],
    read: CardCustomerLinkApi.getLink,
    find: ({ isLinked }) => isLinked === (task === 'link card'),
    isUnique: true,
    ...details,
  });
  await finishIfFailed(note, result, tools.hasLeft);
  return result;
}

const changeFlag = (
  flag: 'hasQuorvelVisa' | 'hasLinkedAccount',
  value: boolean,
  tools: OperationTools,
  send: () => Promise<ServiceResult<AccountModel>>,
): Promise<ServiceResult> =>
  change<true, AccountModel>(tools, {
    what: [flag],
    value,
    // Retried after errors, because the bank has already changed the link.
    send: () => doneOf(withRetries(send)),
    read: AccountApi.getAccountInfo,
    find: (account) => account[flag] === value,
  });

/** Stores in the account what the bank has changed. */
export async function updateAccount(task: Task, tools: OperationTools): Promise<ServiceResult> {
  const { dispatch, getState, hasLeft } = tools;
  const isLinked = task === 'link card';
  if (isLinked) {
    const hasQuorvelPremiereVisa = selectHasQuorvelPremiereVisa(getState());
    const flags = { hasQuorvelVisa: true, hasQuorvelPremiereVisa };
    const holder = await changeFlag('hasQuorvelVisa', true, tools, () =>
      AccountApi.setAccountHasQuorvelVisa(flags),
    );
    if (holder.error) return holder;
  }
  const result = await changeFlag('hasLinkedAccount', isLinked, tools, () =>
    AccountApi.setAccountHasLinkedAccount(isLinked),
  );
  if (result.error || hasLeft()) return result;
  await finish(findUnfinished(task));
  dispatch(getAccountInfo());
  return result;
}
