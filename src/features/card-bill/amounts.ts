/*
 * Derives from the store what a customer can pay on a card, and whether a payment is possible at
 * all. A single payment gets its choices from the account details, and AutoPay gets them from the
 * bank's messages. Both lists have the same shape, so one view can show either, but `option` is a
 * dollar amount in the first and mostly a text in the second.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';
import { selectDetails } from '@/features/card/accounts/selectors';
import { selectAutoPayChoices, selectPendingPayments } from './selectors';

/** The amounts that the customer can choose to pay. */
export enum CardPaymentTypesEnum {
  MINIMUM = 'minimumPayment',
  BALANCE_LAST = 'balanceLastStatement',
  CURRENT_BALANCE = 'currentBalance',
  OTHER = 'other',
}

/**
 * `disabled` covers only what the selectors rule out. A view must also refuse an `option` that is
 * undefined or a number not above 0.
 */
export interface PaymentChoice {
  key: CardPaymentTypesEnum;
  /** An amount in dollars, or a description of it. */
  option?: string | number;
  description?: string;
  disabled: boolean;
}

/**
 * Null and missing details both become undefined, which means unknown. A real 0 stays 0, and the
 * choices below disable it.
 */
export const selectCardAccountPaymentAmounts = createSelector(selectDetails, (details) => ({
  paymentDueAmount: details?.paymentDueAmount ?? undefined,
  balanceLastStatement: details?.balanceLastStatement ?? undefined,
  currentBalance: details?.currentBalance ?? undefined,
}));

/** Whether a payment isn't possible, because one is already scheduled or there is no balance. */
export const selectMakeAPaymentDisabled = (state: RootState, cardId: string): boolean =>
  (selectPendingPayments(state, cardId)?.length ?? 0) > 0 ||
  (selectDetails(state, cardId)?.currentBalance ?? 0) <= 0;

/**
 * The last statement can't be chosen if it is more than what is owed now: 120 is disabled for a
 * balance of 100. With an unknown balance the limit is Infinity, so this comparison disables
 * nothing.
 */
const selectOneTimeChoices = createSelector(
  selectCardAccountPaymentAmounts,
  ({ paymentDueAmount, balanceLastStatement, currentBalance }): PaymentChoice[] => [
    {
      key: CardPaymentTypesEnum.MINIMUM,
      option: paymentDueAmount,
      description: 'Minimum payment',
      disabled: paymentDueAmount === 0,
    },
    {
      key: CardPaymentTypesEnum.BALANCE_LAST,
      option: balanceLastStatement,
      description: 'Last Statement Balance',
      disabled:
        balanceLastStatement === 0 || (balanceLastStatement ?? 0) > (currentBalance ?? Infinity),
    },
    {
      key: CardPaymentTypesEnum.CURRENT_BALANCE,
      option: currentBalance,
      description: 'Total Card Balance',
      disabled: currentBalance === 0,
    },
    {
      key: CardPaymentTypesEnum.OTHER,
      option: 'Other',
      description: 'Custom Amount',
      disabled: currentBalance === 0,
    },
  ],
);

/**
 * Full Balance reuses the BALANCE_LAST key, and there is no CURRENT_BALANCE choice. The titles are
 * fixed, so the choices appear even before the messages have loaded, just without descriptions.
 */
const selectAutoPayAmountChoices = createSelector(
  selectAutoPayChoices,
  (choices): PaymentChoice[] => [
    {
      key: CardPaymentTypesEnum.MINIMUM,
      option: 'Minimum payment',
      description: choices?.messages.minimum,
      disabled: false,
    },
    {
      key: CardPaymentTypesEnum.BALANCE_LAST,
      option: 'Full Balance',
      description: choices?.messages.fullBalance,
      disabled: false,
    },
    {
      key: CardPaymentTypesEnum.OTHER,
      option: 'Custom Amount',
      description: choices?.messages.setAmount,
      disabled: false,
    },
  ],
);

/**
 * Both selectors are memoized and return the same array while their input is unchanged. Building
 * the list here instead would give a new array at each call, and components that select it would
 * render again needlessly.
 */
export const selectCardAccountPaymentConfigAmounts = (
  state: RootState,
  { cardId, isAutoPay }: { cardId: string; isAutoPay: boolean },
): PaymentChoice[] =>
  isAutoPay ? selectAutoPayAmountChoices(state, cardId) : selectOneTimeChoices(state, cardId);
