import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { AS_SENT, doneOf, modelOf } from '@/api/http/service';
import { HttpStatusCodes } from '@/api/http/status';
import { API_PATHS } from '@/api/paths';
import type { ServiceResult } from '@/core/errors/requestError';
import { fromAnyObject } from '@/core/records/record';
import {
  type AuthorizedUserModel,
  CardAccountDetailsModel,
  CardAccountStatementModel,
  CardAccountStatementsListModel,
  CardAccountsForCustomerModel,
  CardAuthorizedUsersModel,
  CardLockStatusModel,
  type CardLockStatusOptions,
} from './models';

export interface CardLock {
  cardId: string;
  status: CardLockStatusOptions;
}

export interface CardUser {
  cardId: string;
  /** The date of birth as "YYYY-MM-DD". */
  authorizedUser: AuthorizedUserModel;
}

const cards = queuedApi();

/** Reads and changes the customer's cards at the bank. */
export const CardAccountsApi = {
  getCardAccountsForCustomer: (options?: Options) =>
    modelOf(
      cards.get(API_PATHS.cardAccounts, undefined, options),
      fromAnyObject(CardAccountsForCustomerModel),
      AS_SENT,
    ),

  getCardAccountDetails: (cardId: string) =>
    modelOf(cards.get(API_PATHS.cardAccountDetails(cardId)), CardAccountDetailsModel, AS_SENT),

  getCardLockStatus: (cardId: string, options?: Options) =>
    modelOf(
      cards.get(API_PATHS.lockStatus(cardId), undefined, options),
      CardLockStatusModel,
      AS_SENT,
    ),

  updateCardLockStatus: async ({ cardId, status }: CardLock) => {
    const path = API_PATHS.lockStatus(cardId);
    const result = await modelOf(cards.put(path, { lockStatus: status }), CardLockStatusModel);
    if (result.error) return result;
    // The bank may accept the change without returning the new status.
    const data = CardLockStatusModel({ status: result.data?.status ?? status });
    return { data, asOf: result.asOf };
  },

  getCardStatementsList: (cardId: string) =>
    modelOf(
      cards.get(API_PATHS.cardAccountStatements(cardId)),
      CardAccountStatementsListModel,
      AS_SENT,
    ),

  getCardStatement: (cardId: string, statementDate: string) =>
    modelOf(
      cards.get(API_PATHS.cardAccountStatement(cardId, statementDate)),
      CardAccountStatementModel,
      AS_SENT,
    ),

  async getCardAuthorizedUsers(
    cardId: string,
    options?: Options,
  ): Promise<ServiceResult<CardAuthorizedUsersModel>> {
    const request = cards.get(API_PATHS.authorizedUsers(cardId), undefined, options);
    const result = await modelOf(request, CardAuthorizedUsersModel, AS_SENT);
    // The bank may send no body if there are no users.
    const isEmpty = result.status === HttpStatusCodes.SUCCESS_NO_CONTENT;
    return isEmpty ? { data: CardAuthorizedUsersModel(), asOf: result.asOf } : result;
  },

  /** The bank may accept the user without a body, and list them later. */
  addAuthorizedUser: ({ cardId, authorizedUser }: CardUser) => {
    const { firstName, lastName, dateOfBirth } = authorizedUser;
    // The bank ignores the middle name and suffix, but requires both fields.
    const body = { firstName, middleName: null, lastName, suffix: null, dateOfBirth };
    return doneOf(cards.post(API_PATHS.authorizedUsers(cardId), body));
  },

  deleteAuthorizedUser: ({ cardId, authorizedUser }: CardUser) => {
    const { firstName, lastName, dateOfBirth } = authorizedUser;
    const path = API_PATHS.deleteAuthorizedUser(cardId, firstName, lastName, dateOfBirth);
    return doneOf(cards.delete(path));
  },
};
