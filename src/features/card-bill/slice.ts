/*
 * Keeps the store's record of card payments, AutoPay settings and funding accounts, and updates it
 * as the imported operations start, succeed or fail. Loaded data replaces the stored entry. A
 * change that succeeds is written into the same entry at once by storePayment or storeAutoPay, so
 * screens don't have to wait for a reload. An AutoPay change comes in two steps: the verification
 * stores the texts to be read, and only the submission alters the settings. Pending flags are
 * shared by all cards, whereas most errors are stored by card id.
 */
import { createSlice, type Draft } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { AutoPayRequest, CardPayment } from './api';
import {
  cancelAutoPaySubmit,
  cancelAutoPayVerify,
  cardOf,
  getAutomaticPaymentConfig,
  getAutomaticPaymentConfigNew,
  manageAutoPaySubmit,
  manageAutoPayVerify,
  putAutoPayOnHoldSubmit,
  putAutoPayOnHoldVerify,
  setUpAutoPaySubmit,
  setUpAutoPayVerify,
} from './autoPayOperations';
import {
  AutoPayStatus,
  CardAutoPaymentConfigModel,
  type CardAutoPaymentConfigNewModel,
  type CardFundingAccountModel,
  CardPendingPaymentModel,
  ManageAutoPayResponseMessageModel,
} from './models';
import {
  cancelPendingPayment,
  changePayment,
  deleteFundingAccount,
  getFundingAccounts,
  getPendingPayments,
  makePayment,
  saveFundingAccount,
} from './operations';

/**
 * Null stands for an attempt that is running or hasn't failed.
 */
type Failure = HttpErrorResponseModel | null;

interface BankPaymentsState {
  // By card id
  automaticPaymentConfig: Record<string, CardAutoPaymentConfigModel>;
  /**
   * The helpers that store a change don't touch this record. Only its own request fills it.
   */
  automaticPaymentConfigNew: Record<string, CardAutoPaymentConfigNewModel>;
  /**
   * A loaded list is stored as it comes, but storePayment always leaves exactly one entry.
   */
  pendingPayments: Record<string, CardPendingPaymentModel[]>;

  /**
   * Shared by all cards. storeAutoPay also looks here for the description and type of the chosen
   * account.
   */
  fundingAccounts: CardFundingAccountModel[];
  /** The texts that the customer must read before the current change of AutoPay. */
  messages: ManageAutoPayResponseMessageModel;

  // From the last attempt, by card id
  autoPayError: Record<string, Failure>;
  cancelPendingPaymentError: Record<string, Failure>;
  changeAPaymentError: Record<string, Failure>;
  makeAPaymentError: Record<string, Failure>;

  /** From the last attempt. */
  saveFundingAccountError: Failure;

  /**
   * None of these flags says which card it is about. A screen for one card also sees an operation
   * on another as pending.
   */
  isPendingAutoPaymentConfig: boolean;
  isPendingAutoPaymentConfigNew: boolean;
  isPendingCancelAutoPay: boolean;
  isPendingCancelPendingPayment: boolean;
  isPendingChangingPayment: boolean;
  /**
   * Set while the list is loading and while an account is being deleted.
   */
  isPendingFundingAccounts: boolean;
  isPendingHoldingAutoPay: boolean;
  isPendingMakingPayment: boolean;
  isPendingManageAutoPay: boolean;
  isPendingPendingPayments: boolean;
  isPendingSavingFundingAccount: boolean;
  isPendingSettingUpAutoPay: boolean;
}

/**
 * Used both for the initial state and for clearing, so an error field that is added here is reset
 * in both places. Sharing the empty records does no harm, because reducers write to Immer drafts
 * and not to these objects.
 */
const NO_ERRORS = {
  autoPayError: {},
  cancelPendingPaymentError: {},
  changeAPaymentError: {},
  makeAPaymentError: {},
  saveFundingAccountError: null,
};

const initialState: BankPaymentsState = {
  automaticPaymentConfig: {},
  automaticPaymentConfigNew: {},
  pendingPayments: {},
  fundingAccounts: [],
  messages: ManageAutoPayResponseMessageModel(),
  ...NO_ERRORS,
  isPendingAutoPaymentConfig: false,
  isPendingAutoPaymentConfigNew: false,
  isPendingCancelAutoPay: false,
  isPendingCancelPendingPayment: false,
  isPendingChangingPayment: false,
  isPendingFundingAccounts: false,
  isPendingHoldingAutoPay: false,
  isPendingMakingPayment: false,
  isPendingManageAutoPay: false,
  isPendingPendingPayments: false,
  isPendingSavingFundingAccount: false,
  isPendingSettingUpAutoPay: false,
};

/**
 * Declaration merging makes bankPayments part of the RootState type. It has no effect at run time
 * and doesn't register the reducer.
 */
declare module '@/core/store/state' {
  interface RootState {
    bankPayments: BankPaymentsState;
  }
}

/**
 * Serves all four verifications. Each answer replaces the former texts, so the state holds only
 * those of the change that was verified last.
 */
const storeDisclosures = (
  state: Draft<BankPaymentsState>,
  disclosures: ManageAutoPayResponseMessageModel,
) => {
  state.messages = disclosures;
};

/**
 * Stores a payment as soon as it is made, because the bank's list may be updated late. Otherwise,
 * the shopper might pay again.
 */
function storePayment(
  { pendingPayments }: Draft<BankPaymentsState>,
  { cardId, fundingAccount, ...payment }: CardPayment,
) {
  // Undefined for a card's first payment. The spread below then adds nothing and the defaults
  // stand.
  const before = own(pendingPayments, cardId)?.[0];
  // The order of the spreads decides which value wins: defaults, then the former payment, then the
  // new amount and date. If a payment of $50 with deletable false is changed to $35, the result
  // has the amount 35 and is still not deletable. The card id is taken out beforehand and serves
  // only as the key.
  pendingPayments[cardId] = [
    CardPendingPaymentModel({
      // The bank says so only in its list. If a new payment can't be changed, the bank refuses.
      deletable: true,
      updatable: true,
      ...before,
      ...payment,
      fundingAccountIdentifier: fundingAccount?.fundingAccountIdentifier,
      fundingAccountDescription:
        fundingAccount?.accountDescription || before?.fundingAccountDescription,
    }),
  ];
}

/** Stores a change of AutoPay until its settings have loaded again. */
function storeAutoPay(
  { automaticPaymentConfig, fundingAccounts }: Draft<BankPaymentsState>,
  cardId: string,
  change: Partial<AutoPayRequest> & { status?: AutoPayStatus },
) {
  // Holding or cancelling passes only a status, without an account to look for. The description
  // and type that are already stored then stay.
  const account = fundingAccounts.find(
    ({ fundingAccountIdentifier }) => fundingAccountIdentifier === change.fundingAccountIdentifier,
  );
  // Later spreads win, so a change needs to name only what differs: settings of type MINIMUM that
  // are put on hold keep their type and get the status ON_HOLD. The warning must be reset after
  // the stored settings are spread, or it would come back.
  automaticPaymentConfig[cardId] = CardAutoPaymentConfigModel({
    ...own(automaticPaymentConfig, cardId),
    // It was about the former settings.
    warningMessage: undefined,
    ...change,
    ...(account && {
      fundingAccountDescription: account.accountDescription,
      fundingAccountType: account.depositType,
    }),
  });
}

/** Where the last error of an operation is stored. */
const ERRORS = [
  ['makeAPaymentError', makePayment],
  ['changeAPaymentError', changePayment],
  ['cancelPendingPaymentError', cancelPendingPayment],
  ['autoPayError', setUpAutoPayVerify],
  ['autoPayError', setUpAutoPaySubmit],
  ['autoPayError', manageAutoPayVerify],
  ['autoPayError', manageAutoPaySubmit],
  ['autoPayError', putAutoPayOnHoldVerify],
  ['autoPayError', putAutoPayOnHoldSubmit],
  ['autoPayError', cancelAutoPayVerify],
  ['autoPayError', cancelAutoPaySubmit],
] as const;

const slice = createSlice({
  name: 'bankPayments',
  initialState,
  reducers: {
    // Returns a new state instead of altering the draft. Payments, settings and pending flags are
    // kept.
    clearBankPaymentErrors: (state) => ({ ...state, ...NO_ERRORS }),
  },
  extraReducers: reactions((on, builder) => {
    // The whole slice is given as user state, because payments, accounts, texts and errors all
    // belong to one shopper.
    onShopperForgotten(builder, { userState: () => initialState });

    on(getAutomaticPaymentConfig, { pending: 'isPendingAutoPaymentConfig' }).fulfilled(
      (state, config, { payload }) => {
        state.automaticPaymentConfig[payload] = config;
      },
    );
    on(getAutomaticPaymentConfigNew, { pending: 'isPendingAutoPaymentConfigNew' }).fulfilled(
      (state, config, { payload }) => {
        state.automaticPaymentConfigNew[payload] = config;
      },
    );
    on(getPendingPayments, { pending: 'isPendingPendingPayments' }).fulfilled(
      (state, payments, { payload }) => {
        // Replaces the entry as a whole, so a payment that storePayment has added remains only if
        // the loaded list contains it.
        state.pendingPayments[payload] = payments;
      },
    );
    on(getFundingAccounts, { pending: 'isPendingFundingAccounts' }).fulfilled((state, accounts) => {
      state.fundingAccounts = accounts;
    });

    on(makePayment, { pending: 'isPendingMakingPayment' }).fulfilled((state, made, { payload }) => {
      // The date in the bank's answer wins over the requested one. An empty date counts as none.
      const effectiveDate = made.effectiveDate || payload.effectiveDate;
      storePayment(state, { ...payload, effectiveDate });
    });
    // The answer isn't used. What was sent is laid over the stored payment, which supplies the
    // rest.
    on(changePayment, { pending: 'isPendingChangingPayment' }).fulfilled((state, _, { payload }) =>
      storePayment(state, payload),
    );
    on(cancelPendingPayment, { pending: 'isPendingCancelPendingPayment' }).fulfilled(
      (state, left, { payload }) => {
        // The operation itself returns the payments that are left, so nothing has to be searched
        // for and removed here.
        state.pendingPayments[payload] = left;
      },
    );
    // This error goes into a single field and not through ERRORS, whose entries are all stored by
    // card id.
    on(saveFundingAccount, {
      pending: 'isPendingSavingFundingAccount',
      error: 'saveFundingAccountError',
    });
    // Remove the account here too. If reloading the list fails, the shopper could otherwise choose
    // a deleted account for a payment.
    on(deleteFundingAccount, { pending: 'isPendingFundingAccounts' }).fulfilled((state, id) => {
      state.fundingAccounts = state.fundingAccounts.filter(
        ({ fundingAccountIdentifier }) => fundingAccountIdentifier !== id,
      );
    });

    // Shared by both steps of the change, so either one sets the same flag. The const assertion
    // keeps the name a literal type that can be checked against the state's keys.
    const settingUp = { pending: 'isPendingSettingUpAutoPay' } as const;
    on(setUpAutoPayVerify, settingUp).fulfilled(storeDisclosures);
    // The new status makes selectHasAutoPay true right away. With no other payment, the count of
    // scheduled payments goes from 0 to 1 before the bank reports the enrollment.
    on(setUpAutoPaySubmit, settingUp).fulfilled((state, _, { payload }) =>
      storeAutoPay(state, payload.cardId, { ...payload, status: AutoPayStatus.PENDING_ENROLLMENT }),
    );
    const managing = { pending: 'isPendingManageAutoPay' } as const;
    on(manageAutoPayVerify, managing).fulfilled(storeDisclosures);
    // Adds no status of its own, so editing the settings of an AutoPay that is on hold doesn't by
    // itself resume it.
    on(manageAutoPaySubmit, managing).fulfilled((state, _, { payload }) =>
      storeAutoPay(state, payload.cardId, payload),
    );
    const holding = { pending: 'isPendingHoldingAutoPay' } as const;
    on(putAutoPayOnHoldVerify, holding).fulfilled(storeDisclosures);
    // The payload is the card id itself here, not an object that contains it.
    on(putAutoPayOnHoldSubmit, holding).fulfilled((state, _, { payload }) =>
      storeAutoPay(state, payload, { status: AutoPayStatus.ON_HOLD }),
    );
    const cancelling = { pending: 'isPendingCancelAutoPay' } as const;
    on(cancelAutoPayVerify, cancelling).fulfilled(storeDisclosures);
    // The entry is kept with a new status instead of being deleted. Otherwise selectAutoPayIsOff
    // would be false, as it is for unknown settings.
    on(cancelAutoPaySubmit, cancelling).fulfilled((state, _, { payload }) =>
      storeAutoPay(state, payload, { status: AutoPayStatus.NOT_ENROLLED }),
    );

    // Adds error handling to operations that mostly have reactions above already. As the AutoPay
    // operations share a field, starting any of them for a card clears what another left: a failed
    // submission's error disappears when the next verification begins.
    for (const [name, operation] of ERRORS) {
      on(operation)
        .pending((state, { payload }) => {
          // Some payloads are a card id and others an object with one. cardOf gives the key for
          // both.
          state[name][cardOf(payload)] = null;
        })
        .rejected((state, error, { payload }) => {
          // A rejection that carries no error is stored as null, which the selectors show as no
          // error.
          state[name][cardOf(payload)] = error ?? null;
        });
    }
  }),
});

export const { clearBankPaymentErrors } = slice.actions;
export const bankPaymentsReducer = slice.reducer;
