/*
 * Holds the customer's cards and what is loaded for each: details, lock status, statement dates
 * and authorized users. The reducers react to the operations' pending, fulfilled, rejected and
 * settled steps, and take the card's id from the operation's argument, so that answers arriving in
 * any order land at the right card. `markCard` keeps the lists of busy cards, and `storeLock`
 * builds on it for the two lock operations. Clearing the slice or forgetting the shopper puts back
 * `initialState`.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { ArrayUtility } from '@/core/records/arrays';
import { own } from '@/core/records/own';
import type { Operation } from '@/core/store/operation';
import { type On, reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type {
  CardAccountDetailsModel,
  CardAccountStatementsListModel,
  CardAuthorizedUsersModel,
  CardLockStatusModel,
} from './models';
import {
  addAuthorizedUser,
  deleteAuthorizedUser,
  getCardAccountDetails,
  getCardAccountsForCustomer,
  getCardAuthUsers,
  getCardLockStatus,
  getCardStatement,
  getCardStatementsList,
  updateCardLockStatus,
} from './operations';

/** All data is stored by card id, so that it can't be mixed up. */
interface BankAccountsState {
  /** The customer's cards, in the bank's order. */
  cardAccounts: string[];
  cardAccountsIsPending: boolean;
  /**
   * A card has no entry until its details have loaded, so a missing key means "not known".
   */
  cardAccountDetails: Record<string, CardAccountDetailsModel>;
  /** The ids of cards whose details are loading. */
  cardAccountDetailsIsPending: string[];
  cardAuthorizedUsers: Record<string, CardAuthorizedUsersModel>;
  /** The ids of cards whose users are loading or being changed. */
  cardAuthUsersIsPending: string[];
  /**
   * Keeps the last known status while a new request runs and after it fails.
   */
  cardLockStatus: Record<string, CardLockStatusModel>;
  cardLockStatusIsPending: string[];
  /**
   * Holds a card's error only until its next lock operation starts.
   */
  cardLockStatusError: Record<string, HttpErrorResponseModel | undefined>;
  cardStatementDatesList: Record<string, CardAccountStatementsListModel>;
  /** The dates of the statements that are loading, by card id. */
  cardStatementRowIsPending: Record<string, string[]>;
  /** The last error while loading the list of cards. */
  error: HttpErrorResponseModel | null;
}

/**
 * Also the value that both resets return, so a new field needs its empty value here.
 */
const initialState: BankAccountsState = {
  cardAccounts: [],
  cardAccountsIsPending: false,
  cardAccountDetails: {},
  cardAccountDetailsIsPending: [],
  cardAuthorizedUsers: {},
  cardAuthUsersIsPending: [],
  cardLockStatus: {},
  cardLockStatusIsPending: [],
  cardLockStatusError: {},
  cardStatementDatesList: {},
  cardStatementRowIsPending: {},
  error: null,
};

/**
 * Adds the slice's type to `RootState` by declaration merging. It changes types only and mounts no
 * reducer.
 */
declare module '@/core/store/state' {
  interface RootState {
    bankAccounts: BankAccountsState;
  }
}

/**
 * Maps the keys of `string[]` fields to themselves and the rest to `never`, then joins them into a
 * union. This lets `markCard` write to `state[list]` for any of them. `cardAccounts` also fits the
 * type, although it isn't a list of busy cards.
 */
type CardList = {
  [Key in keyof BankAccountsState]: BankAccountsState[Key] extends string[] ? Key : never;
}[keyof BankAccountsState];

/**
 * Adds the card's id to `list` for each pending operation, so the same id can be listed several
 * times.
 */
function markCard<Result, Arg>(
  on: On<BankAccountsState>,
  operation: Operation<Result, Arg>,
  list: CardList,
  cardOf: (arg: Arg) => string,
) {
  // Both steps use the same `cardOf` on the same argument, so the id that is removed is the one
  // that was added.
  on(operation)
    .pending((state, arg) => {
      state[list].push(cardOf(arg));
    })
    .settled((state, arg) => {
      state[list] = ArrayUtility.removeElement(cardOf(arg), state[list]);
    });
}

const itself = (cardId: string) => cardId;
/**
 * For operations whose argument wraps the card's id in a payload with other values.
 */
const cardIn = ({ payload }: { payload: { cardId: string } }) => payload.cardId;

/**
 * Unlike `markCard`, this lists an element once, and returns the same array if it is already
 * there.
 */
const withElement = (element: string, list: string[]) =>
  list.includes(element) ? list : [...list, element];

const slice = createSlice({
  name: 'bankAccounts',
  initialState,
  reducers: { clearBankAccountsState: () => initialState },
  extraReducers: reactions((on, builder) => {
    // Drops everything at once, so the next shopper doesn't start with the last one's cards.
    onShopperForgotten(builder, { userState: () => initialState });
    on(getCardAccountsForCustomer, { pending: 'cardAccountsIsPending', error: 'error' }).fulfilled(
      (state, { cardIds }) => {
        // An answer without ids keeps the current list. An empty array is truthy, so it does
        // replace the list.
        if (cardIds) state.cardAccounts = cardIds;
      },
    );

    markCard(on, getCardAccountDetails, 'cardAccountDetailsIsPending', itself);
    on(getCardAccountDetails).fulfilled((state, details, cardId) => {
      state.cardAccountDetails[cardId] = details;
    });

    // Loading and changing the lock both answer with a status, so they share one set of reactions
    // and differ only in how the argument names the card.
    const storeLock = <Arg>(
      operation: Operation<CardLockStatusModel, Arg>,
      cardOf: (arg: Arg) => string,
    ) => {
      markCard(on, operation, 'cardLockStatusIsPending', cardOf);
      on(operation)
        .pending((state, arg) => {
          // Clears the old error first, so that a retry doesn't show it while it runs.
          delete state.cardLockStatusError[cardOf(arg)];
        })
        .fulfilled((state, status, arg) => {
          state.cardLockStatus[cardOf(arg)] = status;
        })
        .rejected((state, error, arg) => {
          state.cardLockStatusError[cardOf(arg)] = error;
        });
    };
    storeLock(getCardLockStatus, itself);
    storeLock(updateCardLockStatus, cardIn);

    on(getCardStatementsList).fulfilled((state, statements, cardId) => {
      state.cardStatementDatesList[cardId] = statements;
    });
    on(getCardStatement)
      .pending(({ cardStatementRowIsPending: running }, { payload }) => {
        const { cardId, statementDate } = payload;
        // One card can have several statements loading, so dates are kept per card: starting a
        // second date for 'first' gives that card a list of two.
        running[cardId] = withElement(statementDate, own(running, cardId) ?? []);
      })
      .settled(({ cardStatementRowIsPending: running }, { payload }) => {
        const { cardId, statementDate } = payload;
        // The card's key stays in the record after its last date is removed.
        running[cardId] = ArrayUtility.removeElement(statementDate, own(running, cardId));
      });

    // Here the payload is the card's id itself.
    markCard(on, getCardAuthUsers, 'cardAuthUsersIsPending', ({ payload }) => payload);
    // Deleting and adding only mark the card as busy. The stored users change when
    // `getCardAuthUsers` is fulfilled.
    markCard(on, deleteAuthorizedUser, 'cardAuthUsersIsPending', cardIn);
    markCard(on, addAuthorizedUser, 'cardAuthUsersIsPending', cardIn);
    on(getCardAuthUsers).fulfilled((state, users, { payload }) => {
      state.cardAuthorizedUsers[payload] = users;
    });
  }),
});

export const { clearBankAccountsState } = slice.actions;
export const bankAccountsReducer = slice.reducer;
