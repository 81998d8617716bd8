import { change } from '@/api/http/change';
import { notify, operation, type Request } from '@/core/store/operation';
import { CardAccountsApi, type CardLock, type CardUser } from './api';
import { walletGetStatementErrorEvent } from './events';
import type { AuthorizedUserModel, CardAuthorizedUsersModel } from './models';

export const getCardAccountDetails = operation('getCardAccountDetails', (cardId: string) =>
  CardAccountsApi.getCardAccountDetails(cardId),
);

/**
 * Loads the list of cards, and then the details of each one. `onFirstCard` is called as soon as the
 * list has loaded.
 */
export const getCardAccountsForCustomer = operation(
  'getCardAccountsForCustomer',
  // biome-ignore lint/suspicious/noConfusingVoidType: the argument is optional
  async (onFirstCard: ((cardId: string) => void) | void, { dispatch, getState, hasLeft }) => {
    const result = await CardAccountsApi.getCardAccountsForCustomer();
    if (hasLeft()) return result;
    const { cardAccounts, cardAccountDetailsIsPending: underWay } = getState().bankAccounts;
    const cardIds = (result.isUnchanged ? cardAccounts : result.data?.cardIds) ?? [];
    if (onFirstCard && cardIds[0]) notify(onFirstCard, cardIds[0]);
    for (const cardId of cardIds) {
      if (!underWay.includes(cardId)) dispatch(getCardAccountDetails(cardId));
    }
    return result;
  },
  { resource: 'cardAccounts' },
);

const lockOf = (cardId: string) => `cardLockStatus ${cardId}`;

export const getCardLockStatus = operation(
  'getCardLockStatus',
  (cardId: string) => CardAccountsApi.getCardLockStatus(cardId),
  { resource: lockOf },
);

export const updateCardLockStatus = operation(
  'updateCardLockStatus',
  async ({ payload, onSuccess, onError }: Request<CardLock>, tools) => {
    const { cardId, status } = payload;
    const result = await change(tools, {
      what: ['card lock', cardId],
      value: status,
      send: () => CardAccountsApi.updateCardLockStatus(payload),
      read: (options) => CardAccountsApi.getCardLockStatus(cardId, options),
      find: (present) => present.status === status && present,
    });
    notify(result.error ? onError : onSuccess);
    return result;
  },
  { resource: ({ payload }) => lockOf(payload.cardId) },
);

export const getCardStatementsList = operation('getCardStatementsList', (cardId: string) =>
  CardAccountsApi.getCardStatementsList(cardId),
);

interface StatementRequest {
  cardId: string;
  statementDate: string;
}

/** Passes the statement only to the caller. It isn't stored. */
export const getCardStatement = operation(
  'getCardStatement',
  async (
    { payload, onSuccess, onError }: Request<StatementRequest, [string, string]>,
    { hasLeft },
  ) => {
    const { cardId, statementDate } = payload;
    const { data, error, status } = await CardAccountsApi.getCardStatement(cardId, statementDate);
    if (hasLeft()) return { error, status };
    if (error) {
      walletGetStatementErrorEvent(error);
      notify(onError);
      return { error, status };
    }
    notify(onSuccess, statementDate, data?.statement ?? '');
    return { status };
  },
);

const usersOf = (cardId: string) => `cardUsers ${cardId}`;

export const getCardAuthUsers = operation(
  'getCardAuthorizedUsers',
  async ({ payload, onSuccess, onError }: Request<string>) => {
    const result = await CardAccountsApi.getCardAuthorizedUsers(payload);
    notify(result.error ? onError : onSuccess);
    return result;
  },
  { resource: ({ payload }) => usersOf(payload) },
);

const isSameUser = (first: AuthorizedUserModel, second: AuthorizedUserModel) =>
  first.firstName === second.firstName &&
  first.lastName === second.lastName &&
  first.dateOfBirth === second.dateOfBirth;

const hasUser = ({ users }: CardAuthorizedUsersModel, user: AuthorizedUserModel) =>
  users.some((one) => isSameUser(one, user));

export const deleteAuthorizedUser = operation(
  'deleteAuthorizedUser',
  async ({ payload, onSuccess, onError }: Request<CardUser>, tools) => {
    const { cardId, authorizedUser } = payload;
    const { error } = await change<true, CardAuthorizedUsersModel>(tools, {
      what: ['remove card user', payload],
      send: () => CardAccountsApi.deleteAuthorizedUser(payload),
      read: (options) => CardAccountsApi.getCardAuthorizedUsers(cardId, options),
      find: (present) => !hasUser(present, authorizedUser),
    });
    if (error) {
      notify(onError);
      return { error };
    }
    await tools.dispatch(getCardAuthUsers({ payload: cardId }));
    notify(onSuccess);
    return {};
  },
  { resource: ({ payload }) => usersOf(payload.cardId), isPart: true },
);

/** The bank would add the same person twice, so the card's users are read first. */
export const addAuthorizedUser = operation(
  'addAuthorizedUser',
  async ({ payload, onSuccess, onError }: Request<CardUser>, tools) => {
    const { cardId, authorizedUser } = payload;
    const result = await change<true, CardAuthorizedUsersModel>(tools, {
      what: ['add card user', payload],
      send: async (_, before) =>
        before && hasUser(before, authorizedUser)
          ? { data: true }
          : CardAccountsApi.addAuthorizedUser(payload),
      read: (options) => CardAccountsApi.getCardAuthorizedUsers(cardId, options),
      find: (present) => hasUser(present, authorizedUser),
      readsFirst: true,
      waitsForLast: true,
    });
    if (result.error) {
      notify(onError);
      return result;
    }
    notify(onSuccess);
    await tools.dispatch(getCardAuthUsers({ payload: cardId }));
    return result;
  },
  { resource: ({ payload }) => usersOf(payload.cardId), isPart: true },
);
