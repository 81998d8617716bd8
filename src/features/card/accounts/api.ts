import { outcomeOf } from '@/api/http/lostAnswer';
import { queuedApi } from '@/api/http/queuedApi';
import { AS_SENT, answerOf, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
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

const isSameUser = (first: AuthorizedUserModel, second: AuthorizedUserModel) =>
  first.firstName === second.firstName &&
  first.lastName === second.lastName &&
  first.dateOfBirth === second.dateOfBirth;

const hasUser = ({ users }: CardAuthorizedUsersModel, user: AuthorizedUserModel) =>
  users.some((one) => isSameUser(one, user));

/** Reads and changes the customer's cards at the bank. */
export const CardAccountsApi = {
  getCardAccountsForCustomer: () =>
    modelOf(
      cards.get(API_PATHS.cardAccounts),
      fromAnyObject(CardAccountsForCustomerModel),
      AS_SENT,
    ),

  getCardAccountDetails: (cardId: string) =>
    modelOf(cards.get(API_PATHS.cardAccountDetails(cardId)), CardAccountDetailsModel, AS_SENT),

  getCardLockStatus: (cardId: string) =>
    modelOf(cards.get(API_PATHS.lockStatus(cardId)), CardLockStatusModel, AS_SENT),

  updateCardLockStatus: async ({ cardId, status }: CardLock) => {
    const { data, error, asOf } = await outcomeOf(
      modelOf(cards.put(API_PATHS.lockStatus(cardId), { lockStatus: status }), CardLockStatusModel),
      () => CardAccountsApi.getCardLockStatus(cardId),
      (present) => (present.status === status ? present : undefined),
    );
    if (error) return { error };
    // The bank may accept the change without returning the new status.
    return { data: CardLockStatusModel({ status: data?.status ?? status }), asOf };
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

  getCardAuthorizedUsers: (cardId: string) =>
    modelOf(cards.get(API_PATHS.authorizedUsers(cardId)), CardAuthorizedUsersModel, AS_SENT),

  /**
   * Checks first whether an earlier attempt already added the user, because the bank would add the
   * same person twice.
   */
  addAuthorizedUser: async ({ cardId, authorizedUser }: CardUser) => {
    const before = await CardAccountsApi.getCardAuthorizedUsers(cardId);
    if (before.error || (before.data && hasUser(before.data, authorizedUser))) return before;
    const { firstName, lastName, dateOfBirth } = authorizedUser;
    // The bank ignores the middle name and suffix, but requires both fields.
    const body = { firstName, middleName: null, lastName, suffix: null, dateOfBirth };
    return outcomeOf(
      modelOf(cards.post(API_PATHS.authorizedUsers(cardId), body), CardAuthorizedUsersModel),
      () => CardAccountsApi.getCardAuthorizedUsers(cardId),
      (present) => (hasUser(present, authorizedUser) ? present : undefined),
    );
  },

  deleteAuthorizedUser: ({ cardId, authorizedUser }: CardUser) => {
    const { firstName, lastName, dateOfBirth } = authorizedUser;
    const path = API_PATHS.deleteAuthorizedUser(cardId, firstName, lastName, dateOfBirth);
    return outcomeOf<unknown, CardAuthorizedUsersModel>(
      answerOf(cards.delete(path)),
      () => CardAccountsApi.getCardAuthorizedUsers(cardId),
      (present) => (hasUser(present, authorizedUser) ? undefined : present),
    );
  },
};
