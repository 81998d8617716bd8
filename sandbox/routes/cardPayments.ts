/*
 * Handles single payments, AutoPay and the bank accounts that both draw on. Bank accounts belong
 * to the holder, while each card has at most one scheduled payment and one AutoPay setting, and
 * both refer to a bank account by its id. So an id is checked before it is stored, and an account
 * can't be removed while a card refers to it. The verify routes change nothing: they check the
 * request and return the texts to read before the actual change.
 */
import {
  type AutoPay,
  type BankCard,
  cardIn,
  type FundingAccount,
  type Holder,
  holderOf,
  NO_AUTO_PAY,
} from '../bank/bank';
import { refusal } from '../bank/refusal';
import { daysAfter } from '../days';
import { bodyOf, flag, nullable, number, optional, text } from '../http/body';
import { type RequestContext, refuse, routes } from '../http/routes';

/**
 * For routes that make no sense without a linked card. The list of bank accounts uses holderOf
 * directly and is empty in that case.
 */
const theHolder = (c: RequestContext): Holder =>
  holderOf(c) ?? refuse(404, 'No card is linked to this account.');

/**
 * Gives undefined for an unknown id, so that each caller can choose between a refusal and an empty
 * description.
 */
const accountNamed = (holder: Holder, id: string): FundingAccount | undefined =>
  holder.fundingAccounts.find(({ fundingAccountIdentifier }) => fundingAccountIdentifier === id);

const refuseAccount = (c: RequestContext) => refusal(c, 400, 'Please choose a bank account.');

/**
 * The answer is a list of one payment or none. The account's description is looked up at each
 * request, since the payment stores only the id.
 */
const paymentOf = (holder: Holder, { payment }: BankCard) =>
  payment
    ? [
        {
          ...payment,
          fundingAccountDescription:
            accountNamed(holder, payment.fundingAccountIdentifier)?.accountDescription ?? '',
          updatable: true,
          deletable: true,
        },
      ]
    : [];

/** Schedules the payment of a card, or refuses it with a reason. */
async function schedulePayment(c: RequestContext) {
  // POST and PUT share this function. Before they call it, POST makes sure that no payment is
  // scheduled, and PUT that there is one to replace.
  const holder = theHolder(c);
  const card = cardIn(c);
  const payment = await bodyOf(c, {
    amount: number,
    effectiveDate: text,
    fundingAccountIdentifier: text,
  });
  // The checks run before the card is touched, so a refused change leaves the former payment in
  // place.
  if (!accountNamed(holder, payment.fundingAccountIdentifier)) return refuseAccount(c);
  // In the phone's time zone it may still be yesterday.
  const firstDay = daysAfter(c.var.world.now(), -1).toISOString().slice(0, 10);
  // The form of the date has to be checked first, because the comparison is one of texts and works
  // only for year, month and day with all their digits. At 02:00 UTC on the 5th, the 4th is still
  // accepted and the 3rd is refused.
  if (!/^\d{4}-\d\d-\d\d$/.test(payment.effectiveDate) || payment.effectiveDate < firstDay) {
    return refusal(c, 400, 'This day has passed.');
  }
  if (payment.amount <= 0) return refusal(c, 400, 'Please enter an amount.');
  // The whole balance may be paid but no more: with a balance of 35, an amount of 35 passes and
  // 35.01 doesn't.
  if (payment.amount > card.balance) return refusal(c, 400, 'This is more than you owe.');
  // This replaces an earlier payment as a whole.
  card.payment = payment;
  return c.json({
    paymentIdentifier: `p-${c.var.world.now().getTime()}`,
    effectiveDate: payment.effectiveDate,
    postDate: payment.effectiveDate,
  });
}

/**
 * Used by the check and by the change itself, so both read the same form. The payment type may be
 * null but not left out, and the amount may be either.
 */
const AUTO_PAY_FORM = {
  fundingAccountIdentifier: text,
  paymentType: nullable(text),
  amount: optional(nullable(number)),
  acceptedTerms: flag,
};

const AGREEMENT =
  'I authorize my bank to pay the chosen amount on each due date until I cancel AutoPay.';

/** The texts to read before a change of AutoPay. Those that don't apply are null. */
const disclosures = (messages: Record<string, string | null>) => ({ messages });

const TAKES_EFFECT = 'Your change takes effect on the next due date.';

/** Payments for the retailer's card: single ones, AutoPay, and the bank accounts for them. */
export const cardPaymentRoutes = routes()
  .get('/quorvel-cards/funding-accounts', (c) => c.json(holderOf(c)?.fundingAccounts ?? []))
  .post('/quorvel-cards/funding-accounts', async (c) => {
    const { fundingAccounts } = theHolder(c);
    const form = await bodyOf(c, { routingNumber: text, accountNumber: text, depositType: text });
    // Only the last four digits of the account number are kept, as part of the description.
    const account: FundingAccount = {
      fundingAccountIdentifier: `fa-${c.var.world.now().getTime()}`,
      accountDescription: `Bank account ••${form.accountNumber.slice(-4)}`,
      depositType: form.depositType,
    };
    // This is the holder's own array, so the account is stored with the push.
    fundingAccounts.push(account);
    return c.json(account);
  })
  .delete('/quorvel-cards/funding-accounts/:id', (c) => {
    const holder = theHolder(c);
    const account = accountNamed(holder, c.req.param('id'));
    if (!account) return refusal(c, 404, 'This bank account was not found.');
    const { fundingAccountIdentifier: id } = account;
    // All cards of the holder are searched, since they share the bank accounts. Without the two
    // checks, a card could refer to an account that no longer exists.
    if (holder.cards.some(({ autoPay }) => autoPay.fundingAccountIdentifier === id)) {
      return refusal(c, 409, 'AutoPay uses this bank account.');
    }
    if (holder.cards.some(({ payment }) => payment?.fundingAccountIdentifier === id)) {
      return refusal(c, 409, 'A payment from this bank account is scheduled.');
    }
    holder.fundingAccounts = holder.fundingAccounts.filter((one) => one !== account);
    return c.body(null, 204);
  })
  .get('/quorvel-cards/:cardId/payments', (c) => c.json(paymentOf(theHolder(c), cardIn(c))))
  .post('/quorvel-cards/:cardId/payments', (c) =>
    cardIn(c).payment ? refusal(c, 409, 'A payment is scheduled already.') : schedulePayment(c),
  )
  .put('/quorvel-cards/:cardId/payments', (c) =>
    cardIn(c).payment ? schedulePayment(c) : refusal(c, 404, 'No payment is scheduled.'),
  )
  .delete('/quorvel-cards/:cardId/payments', (c) => {
    const card = cardIn(c);
    if (!card.payment) return refusal(c, 404, 'No payment is scheduled.');
    card.payment = undefined;
    return c.body(null, 204);
  })
  .get('/quorvel-cards/:cardId/automatic-payment-configuration', (c) => {
    const { autoPay } = cardIn(c);
    const account = accountNamed(theHolder(c), autoPay.fundingAccountIdentifier);
    // If no bank account has the stored id, the description is empty and the type is given as
    // 'CHECKING'.
    return c.json({
      ...autoPay,
      fundingAccountDescription: account?.accountDescription ?? '',
      fundingAccountType: account?.depositType ?? 'CHECKING',
      warningMessage:
        autoPay.status === 'PENDING_ENROLLMENT'
          ? 'AutoPay begins with the next billing cycle. Until then, please pay manually.'
          : null,
    });
  })
  .get('/quorvel-cards/:cardId/autopay/new', (c) => {
    // Called only so that an unknown card is refused. The answer depends on the holder alone.
    cardIn(c);
    return c.json({
      fundingAccounts: theHolder(c).fundingAccounts,
      termsUrl: `${c.var.world.origin}/bank/autopay`,
      messages: {
        minimum: 'Pays the minimum amount due each month.',
        fullBalance: 'Pays the whole balance of your last statement.',
        setAmount: 'Pays the same amount each month.',
      },
    });
  })
  .post('/quorvel-cards/:cardId/autopay/verify', async (c) => {
    const { autoPay } = cardIn(c);
    const form = await bodyOf(c, AUTO_PAY_FORM);
    if (!accountNamed(theHolder(c), form.fundingAccountIdentifier)) return refuseAccount(c);
    // A set amount of 0 is refused like a missing one or null.
    if (form.paymentType === 'SET_AMOUNT' && !form.amount) {
      return refusal(c, 400, 'Amount Required for AutoPay Type');
    }
    // A new enrollment gets the text about its start, and a change to an existing one gets the
    // text about the next due date. The other of the two is null.
    const isNew = autoPay.status === 'NOT_ENROLLED';
    return c.json(
      disclosures({
        disclosureAgreement: AGREEMENT,
        enrollmentTiming: isNew ? 'AutoPay begins with the next billing cycle.' : null,
        changeAmount: isNew ? null : TAKES_EFFECT,
      }),
    );
  })
  .put('/quorvel-cards/:cardId/autopay', async (c) => {
    const card = cardIn(c);
    // The consent is split off, as it is a condition for the change and not part of the stored
    // setting.
    const { acceptedTerms, ...form } = await bodyOf(c, AUTO_PAY_FORM);
    if (!acceptedTerms) return refusal(c, 400, 'AutoPay Terms Acceptance Required');
    if (!accountNamed(theHolder(c), form.fundingAccountIdentifier)) return refuseAccount(c);
    // Only a card without AutoPay starts as pending. Saving the form in any other state gives
    // 'ENROLLED', which also ends a hold.
    const isNew = card.autoPay.status === 'NOT_ENROLLED';
    // A payment type of null keeps the current one. The amount is kept only if the form asks for
    // 'SET_AMOUNT', so an amount of 40 sent with another type is stored as null.
    const autoPay: AutoPay = {
      status: isNew ? 'PENDING_ENROLLMENT' : 'ENROLLED',
      paymentType: form.paymentType ?? card.autoPay.paymentType,
      amount: form.paymentType === 'SET_AMOUNT' ? (form.amount ?? null) : null,
      fundingAccountIdentifier: form.fundingAccountIdentifier,
    };
    card.autoPay = autoPay;
    return c.json(autoPay);
  })
  .post('/quorvel-cards/:cardId/autopay/verify/hold', (c) => {
    // Pending and active enrollments can be put on hold, and the other two states each have their
    // own refusal.
    const { status } = cardIn(c).autoPay;
    if (status === 'ON_HOLD') return refusal(c, 409, 'AutoPay Already On Hold');
    if (status === 'NOT_ENROLLED') return refusal(c, 409, 'AutoPay Not Currently Enrolled');
    return c.json(disclosures({ normalTimingHold: 'Only the next payment will be skipped.' }));
  })
  .post('/quorvel-cards/:cardId/autopay/hold', (c) => {
    const card = cardIn(c);
    // The setting is copied and not changed in place, because the object may be NO_AUTO_PAY, which
    // several cards can share.
    card.autoPay = { ...card.autoPay, status: 'ON_HOLD' };
    return c.json(card.autoPay);
  })
  .delete('/quorvel-cards/:cardId/autopay/verify', (c) =>
    cardIn(c).autoPay.status === 'NOT_ENROLLED'
      ? refusal(c, 409, 'AutoPay Not Currently Enrolled')
      : c.json(disclosures({ normalTimingCancel: TAKES_EFFECT, disclosureCancel: null })),
  )
  .delete('/quorvel-cards/:cardId/autopay', (c) => {
    // The card gets the shared constant itself, so code that changes AutoPay has to assign a new
    // object, as the routes above do.
    cardIn(c).autoPay = NO_AUTO_PAY;
    return c.body(null, 204);
  });
