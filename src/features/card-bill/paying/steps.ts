/** The steps to make a payment or set up AutoPay, in order. */
export enum PaymentFlowScreens {
  /**
   * Numbering starts at 1 because usePaymentFlow opens step 1 when it gets no `firstStep`, so the
   * step that a flow normally opens with must stay at the top.
   */
  SELECT_AMOUNT = 1,
  SELECT_CUSTOM_AMOUNT,
  SELECT_DATE,
  SELECT_CUSTOM_DATE,
  SELECT_PAYMENT_SOURCE,
  ADD_PAYMENT_METHOD,
  REVIEW_INFO,
  AUTOPAY_VERIFICATION,
  PAYMENT_CONFIRMATION,
}

/** The steps to change AutoPay. */
export enum EditAutoPayFlowScreens {
  /**
   * MY_AUTOPAY takes number 1 here, so the same number means different steps in the two enums: 3
   * is SELECT_CUSTOM_AMOUNT here, but SELECT_DATE in PaymentFlowScreens. Compare a step number
   * only with the enum of its own route.
   */
  MY_AUTOPAY = 1,
  SELECT_AMOUNT,
  SELECT_CUSTOM_AMOUNT,
  SELECT_PAYMENT_SOURCE,
  ADD_PAYMENT_METHOD,
  REVIEW_INFO,
  VERIFY_AUTOPAY,
}

interface Route {
  /**
   * The enum object itself, so that shared code can look up a step by name. `finishStep` reads
   * `steps.REVIEW_INFO`, which is 7 in one enum and 6 in the other, so both need that member.
   */
  steps: typeof PaymentFlowScreens | typeof EditAutoPayFlowScreens;
  afterAmount: number;
  afterSource: number;
  afterReview: number;
  /** The step that "Cancel" leads to, for each step that has this button. */
  cancelled: Partial<Record<number, number>>;
}

/**
 * Both flows that spread this get the same `cancelled` object, not a copy.
 */
const sharedRoute = {
  steps: PaymentFlowScreens,
  afterSource: PaymentFlowScreens.REVIEW_INFO,
  cancelled: {
    [PaymentFlowScreens.SELECT_CUSTOM_AMOUNT]: PaymentFlowScreens.SELECT_AMOUNT,
    [PaymentFlowScreens.SELECT_CUSTOM_DATE]: PaymentFlowScreens.SELECT_DATE,
    [PaymentFlowScreens.ADD_PAYMENT_METHOD]: PaymentFlowScreens.SELECT_PAYMENT_SOURCE,
  },
};

/** The order of the shared steps in each flow. */
export const ROUTES: Record<'payment' | 'newAutoPay' | 'changedAutoPay', Route> = {
  payment: {
    ...sharedRoute,
    afterAmount: PaymentFlowScreens.SELECT_DATE,
    afterReview: PaymentFlowScreens.PAYMENT_CONFIRMATION,
  },
  newAutoPay: {
    ...sharedRoute,
    afterAmount: PaymentFlowScreens.SELECT_PAYMENT_SOURCE,
    afterReview: PaymentFlowScreens.AUTOPAY_VERIFICATION,
  },
  changedAutoPay: {
    steps: EditAutoPayFlowScreens,
    afterAmount: EditAutoPayFlowScreens.MY_AUTOPAY,
    afterSource: EditAutoPayFlowScreens.MY_AUTOPAY,
    afterReview: EditAutoPayFlowScreens.VERIFY_AUTOPAY,
    cancelled: {
      [EditAutoPayFlowScreens.SELECT_AMOUNT]: EditAutoPayFlowScreens.MY_AUTOPAY,
      [EditAutoPayFlowScreens.SELECT_CUSTOM_AMOUNT]: EditAutoPayFlowScreens.SELECT_AMOUNT,
      [EditAutoPayFlowScreens.SELECT_PAYMENT_SOURCE]: EditAutoPayFlowScreens.MY_AUTOPAY,
      [EditAutoPayFlowScreens.ADD_PAYMENT_METHOD]: EditAutoPayFlowScreens.SELECT_PAYMENT_SOURCE,
    },
  },
};
