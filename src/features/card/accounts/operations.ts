import { notify, operation, type Request } from '@/core/store/operation';
import { CardAccountsApi, type CardLock, type CardUser } from './api';
import { walletGetStatementErrorEvent } from './events';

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
    const cardIds = result.data?.cardIds ?? [];
    if (onFirstCard && cardIds[0]) notify(onFirstCard, cardIds[0]);
    const underWay = getState().bankAccounts.cardAccountDetailsIsPending;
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
  async ({ payload, onSuccess, onError }: Request<CardLock>) => {
    const result = await CardAccountsApi.updateCardLockStatus(payload);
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
  async ({ payload, onSuccess, onError }: Request<StatementRequest, [string, string]>) => {
    const { cardId, statementDate } = payload;
    const { data, error, status } = await CardAccountsApi.getCardStatement(cardId, statementDate);
    if (error) {
      walletGetStatementErrorEvent(error);
      notify(onError);
      return { error, status };
    }
    notify(onSuccess, statementDate, data?.statement ?? '');
    return { status };
  },
);

export const getCardAuthUsers = operation(
  'getCardAuthorizedUsers',
  async ({ payload, onSuccess, onError }: Request<string>) => {
    const result = await CardAccountsApi.getCardAuthorizedUsers(payload);
    notify(result.error ? onError : onSuccess);
    return result;
  },
);

export const deleteAuthorizedUser = operation(
  'deleteAuthorizedUser',
  async ({ payload, onSuccess, onError }: Request<CardUser>, { dispatch }) => {
    const { error } = await CardAccountsApi.deleteAuthorizedUser(payload);
    if (error) {
      notify(onError);
      return { error };
    }
    await dispatch(getCardAuthUsers({ payload: payload.cardId }));
    notify(onSuccess);
    return {};
  },
);

export const addAuthorizedUser = operation(
  'addAuthorizedUser',
  async ({ payload, onSuccess, onError }: Request<CardUser>, { dispatch }) => {
    const result = await CardAccountsApi.addAuthorizedUser(payload);
    if (result.error) {
      notify(onError);
      return result;
    }
    notify(onSuccess);
    await dispatch(getCardAuthUsers({ payload: payload.cardId }));
    return result;
  },
);
