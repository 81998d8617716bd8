/*
 * Plays the bank for the retailer's card: linking a card holder to a customer, card details,
 * rewards, the lock, authorized users, transactions and statements. Linking compares the form with
 * the bank's holders and notes the customer id on the match. After that, handlers reach their data
 * through holderOf or cardIn, and change the bank's objects in place. Dates of statements and
 * payments are computed from the world's clock at each request.
 */
import { accountOf } from '../accounts';
import { bank, cardIn, dueDay, holderOf, statementDays } from '../bank/bank';
import { refusal } from '../bank/refusal';
import { statementFile } from '../bank/statement';
import { dayOf } from '../bank/transactions';
import { bodyOf, flag, optional, text } from '../http/body';
import { refuse, routes } from '../http/routes';

/**
 * Both the page size when none is asked for and the largest one allowed.
 */
const PAGE = 1000;

/** The bank's services for the retailer's card, except for payments. */
export const cardRoutes = routes()
  .get('/wallet/quorvel-visa/apply-redirect-url', (c) =>
    // The app only accepts addresses with https.
    c.json({ redirectUrl: `https://${c.req.header('Host')}/bank/apply` }),
  )
  .get('/quorvel-cards', (c) => c.json({ cardIds: holderOf(c)?.cards.map(({ id }) => id) ?? [] }))
  .put('/quorvel-cards/rewards/giftcards/preferences', async (c) => {
    // The type is only repeated in the answer and not stored. Without a linked card, the failure
    // is told in the body, not by the status.
    const { issuanceType } = await bodyOf(c, { issuanceType: text });
    return c.json(
      holderOf(c)
        ? { status: 'SUCCESS', currentIssuanceType: issuanceType }
        : { status: 'FAILURE', reasonDescription: 'Please link your card first.' },
    );
  })
  .post('/quorvel-cards/customer/link', async (c) => {
    const { customerId } = accountOf(c).record;
    const form = await bodyOf(c, {
      date: text,
      firstName: text,
      lastFourOfCard: text,
      lastFourOfSSN: text,
      lastName: text,
      middleInitial: optional(text),
      overwriteAllowed: flag,
    });
    // All details have to fit one holder, while the four digits may belong to any of the holder's
    // cards. Names are compared without regard to case or to spaces around the input.
    const holder = bank(c.var.world).find(
      (one) =>
        one.firstName.toLowerCase() === form.firstName.trim().toLowerCase() &&
        one.lastName.toLowerCase() === form.lastName.trim().toLowerCase() &&
        one.dateOfBirth === form.date &&
        one.lastFourOfSSN === form.lastFourOfSSN &&
        one.cards.some(({ lastFour }) => lastFour === form.lastFourOfCard),
    );
    if (!holder) return refusal(c, 404, 'Not Found', 'Customer match not found');
    // This also applies if the holder is linked to the same customer already.
    if (holder.linkedTo && !form.overwriteAllowed) {
      return refusal(c, 409, 'Conflict', 'Customer already linked');
    }
    holder.linkedTo = customerId;
    return c.json({ linked: true });
  })
  .delete('/quorvel-cards/customer/unlink', (c) => {
    const holder = holderOf(c);
    if (!holder) return refusal(c, 404, 'Not Found', 'No card is linked to this account');
    // Without this mark, the holder can be linked again without overwriteAllowed.
    holder.linkedTo = undefined;
    return c.body(null, 204);
  })
  .get('/quorvel-cards/:cardId/details', (c) => {
    const card = cardIn(c);
    const now = c.var.world.now();
    // The available credit is rounded to cents, because subtracting decimals leaves tiny
    // remainders: 1000 - 999.9 gives 0.10000000000002274, which becomes 0.1.
    return c.json({
      lastFourOfAccountNumbers: card.lastFour,
      currentBalance: card.balance,
      availableCredit: Math.round(100 * (card.limit - card.balance)) / 100,
      totalCreditLimit: card.limit,
      paymentDueAmount: card.minimumDue,
      paymentDueDate: dueDay(now),
      balanceLastStatement: card.balanceLastStatement,
      lastStatementDate: statementDays(now)[0],
      lastPaymentAmount: 50,
      lastPaymentDate: statementDays(now)[1],
      availableRewardsPoints: card.points,
      cashAdvanceLimit: 500,
      availableCash: 500,
    });
  })
  .get('/quorvel-cards/:cardId/rewards', (c) => {
    const card = cardIn(c);
    return c.json({
      currentRewardsBalance: card.points,
      pendingRewardsBalance: card.pendingPoints,
      rewardsAccumulatedLastCycle: 25,
      yearToDateSpend: card.yearToDateSpend,
    });
  })
  .get('/quorvel-cards/:cardId/lock-status', (c) =>
    c.json({ status: cardIn(c).isLocked ? 'LOCKED' : 'UNLOCKED' }),
  )
  .put('/quorvel-cards/:cardId/lock-status', async (c) => {
    const card = cardIn(c);
    const { lockStatus } = await bodyOf(c, { lockStatus: text });
    // Any text other than 'LOCKED' unlocks the card.
    card.isLocked = lockStatus === 'LOCKED';
    return c.json({ status: card.isLocked ? 'LOCKED' : 'UNLOCKED' });
  })
  .get('/quorvel-cards/:cardId/authorized-users', (c) => c.json({ users: cardIn(c).users }))
  .post('/quorvel-cards/:cardId/authorized-users', async (c) => {
    const card = cardIn(c);
    const user = await bodyOf(c, { firstName: text, lastName: text, dateOfBirth: text });
    // Just these three fields are stored, whatever else the body's object may hold.
    const { firstName, lastName, dateOfBirth } = user;
    card.users.push({ firstName, lastName, dateOfBirth });
    return c.json({ users: card.users });
  })
  .delete('/quorvel-cards/:cardId/authorized-users', (c) => {
    const card = cardIn(c);
    const { firstName, lastName, dateOfBirth } = c.req.query();
    // A user stays if at least one field differs, so all three have to match for a removal. A
    // parameter that is missing in the query matches nobody.
    const others = card.users.filter(
      (user) =>
        user.firstName !== firstName ||
        user.lastName !== lastName ||
        user.dateOfBirth !== dateOfBirth,
    );
    // An unchanged length means that nobody matched.
    if (others.length === card.users.length) refuse(404, 'No authorized user has this name.');
    card.users = others;
    return c.body(null, 204);
  })
  .get('/quorvel-cards/:cardId/transactions', (c) => {
    // The defaults apply only to missing parameters. An empty start date therefore gets past them
    // and is refused in the next line.
    const { limit = String(PAGE), offset = '', startDate = '0000-01-01' } = c.req.query();
    if (!startDate) refuse(400, 'The start date is empty.');
    // Days written as year, month and day sort correctly as text, and the default start date comes
    // before them all. The start day itself is included.
    const found = cardIn(c).transactions.filter((one) => dayOf(one) >= startDate);
    const start = Number(offset);
    // With 2500 transactions found, offset 1000 and limit 5000, the page ends at 2000, which is
    // also the next offset. The page from 2000 would end at 3000, beyond the last one, so its next
    // offset is null. An empty offset counts as 0.
    const end = start + Math.min(Number(limit), PAGE);
    return c.json({
      transactions: found.slice(start, end),
      pagination: {
        limit: Number(limit),
        offset: start,
        nextOffset: end < found.length ? end : null,
        totalRecords: found.length,
      },
    });
  })
  .get('/quorvel-cards/:cardId/statements', (c) => {
    // The card isn't used. The call is there so that a request for a card that can't be found
    // fails here too.
    cardIn(c);
    const days = statementDays(c.var.world.now());
    return c.json({ statementDate: days.map((statementDate) => ({ statementDate })) });
  })
  .get('/quorvel-cards/:cardId/statements/:day', (c) => {
    const card = cardIn(c);
    const day = c.req.param('day');
    // Only the days that the list of statements offers have a file.
    if (!statementDays(c.var.world.now()).includes(day)) refuse(404, 'There is no such statement.');
    const lines = [
      'QUORVEL VISA',
      `Statement of ${day}`,
      `Card ending in ${card.lastFour}`,
      `Balance: $${card.balanceLastStatement.toFixed(2)}`,
      `Minimum payment due: $${card.minimumDue.toFixed(2)}`,
    ];
    return c.json({ statement: statementFile(lines) });
  });
