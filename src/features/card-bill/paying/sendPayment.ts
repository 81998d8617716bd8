import { dayAsSent, getFormattedDate } from '@/core/dates/format';
import { FormatUtility } from '@/core/format/money';
import type { RootState } from '@/core/store/state';
import { getState } from '@/core/store/store';
import { selectCardAccountPaymentAmounts, selectCardAccountPaymentConfigAmounts } from '../amounts';
import type { CardPayment } from '../api';
import { type CheckedRequest, sendAsSeen } from '../asSeen';
import { type PaymentFlowFormState, paymentOf } from './form';

export const NOT_SCHEDULED = 'This payment is no longer scheduled.';

export const describePayment = ({ amount, effectiveDate, fundingAccount }: CardPayment) =>
  [
    FormatUtility.toCurrency(amount),
    `on ${getFormattedDate(effectiveDate, 'MMMM D')}`,
    fundingAccount?.accountDescription && `from ${fundingAccount.accountDescription}`,
  ]
    .filter(Boolean)
    .join(' ');

/**
 * The amount that the customer has chosen, as it is now. The total balance, for example, may have
 * changed since it was offered. No chosen amount can exceed the balance.
 */
function presentAmount(
  state: RootState,
  cardId: string,
  { amount = 0, offer }: PaymentFlowFormState,
): number {
  if (!offer) return amount;
  const offers = selectCardAccountPaymentConfigAmounts(state, { cardId, isAutoPay: false });
  const offered = offers.find(({ key }) => key === offer)?.option;
  const { currentBalance = Infinity } = selectCardAccountPaymentAmounts(state, cardId);
  return Math.min(typeof offered === 'number' ? offered : amount, currentBalance);
}

/** Why a payment can't be sent as the shopper has seen it. `now` describes what would be sent. */
function reasonToAsk(seen: CardPayment, now: string): string {
  const isOnly = (change: Partial<CardPayment>) => describePayment({ ...seen, ...change }) === now;
  const today = dayAsSent(new Date());
  const { currentBalance = Infinity } = selectCardAccountPaymentAmounts(getState(), seen.cardId);
  if (seen.effectiveDate < today && isOnly({ effectiveDate: today })) {
    return 'The day you chose has passed.';
  }
  // The minimum payment can exceed the balance from the start.
  if (seen.amount > currentBalance && isOnly({ amount: currentBalance })) {
    return 'The amount you chose is more than the card’s balance.';
  }
  return 'Something has changed.';
}

interface PaymentSource {
  /** Loads what the payment depends on. Rejects if that fails. */
  load: () => Promise<unknown>;
  /** The customer's choices. Undefined if the payment to change is no longer scheduled. */
  formIn: (state: RootState) => PaymentFlowFormState | undefined;
}

/**
 * Sends a payment as the shopper has seen it. If the balance or the scheduled payment has changed
 * since, or the chosen day has passed, the shopper first sees what would be paid now.
 */
export function sendPayment(
  payment: CardPayment,
  { load, formIn }: PaymentSource,
  send: (request: CheckedRequest<CardPayment>) => void,
): void {
  const { cardId } = payment;
  function current(state: RootState) {
    const form = formIn(state);
    if (!form) return NOT_SCHEDULED;
    const { effectiveDate = '' } = form;
    const today = dayAsSent(new Date());
    const hasPassed = effectiveDate < today;
    const present = {
      ...form,
      amount: presentAmount(state, cardId, form),
      effectiveDate: hasPassed ? today : effectiveDate,
    };
    return (
      paymentOf(cardId, present) ?? 'Your balance has changed. Please choose the amount again.'
    );
  }
  sendAsSeen(
    payment,
    {
      load,
      current,
      describe: describePayment,
      title: 'Please check your payment',
      question: (now) => `${reasonToAsk(payment, now)} You would now pay ${now}.`,
      yes: 'Submit',
    },
    (payload, check) => send({ payload, check }),
  );
}
