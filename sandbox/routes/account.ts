/*
 * Signs up customers and lets them read, change and delete their account. Most handlers take the
 * same path: accountOf finds the account behind the request, bodyOf reads the listed fields, and
 * Object.assign writes them into the stored record, which often is the answer too. Sign-up opens
 * no session. It stores an unverified account and answers with its email token.
 */
import { accountOf, accounts, findByEmail, makeAccount } from '../accounts';
import { bodyOf, flag, nullable, number, optional, text } from '../http/body';
import { refuse, routes } from '../http/routes';
import { readToken, revokeToken } from '../http/tokens';
import { beginBook } from './addresses';
import type { Renewal } from './auth';

const registration = {
  firstName: text,
  lastName: text,
  email: text,
  password: text,
  addToEmailList: flag,
  birthdayMonth: optional(number),
  birthdayDay: optional(number),
  address1: optional(text),
  address2: optional(text),
  city: optional(text),
  stateCode: optional(text),
  zip: optional(text),
  phone: optional(text),
};

export const accountRoutes = routes()
  .on('POST', ['/account/enroll', '/account/register'], async (c) => {
    // Password and address are split off here, so that only the remaining details go into the
    // account's record.
    const {
      password,
      address1,
      address2,
      city,
      stateCode,
      zip,
      phone = '',
      ...details
    } = await bodyOf(c, registration);
    // This has to come before the new account is stored, or two accounts could share one login.
    if (findByEmail(c, details.email)) {
      refuse(409, 'This login is already in use.');
    }
    // An account in the state 'Unverified' gets no session from the login route, which answers
    // with the email token instead.
    const account = makeAccount(
      { ...details, creationDate: c.var.world.now().toISOString() },
      password,
      'Unverified',
    );
    accounts(c.var.world).set(account.record.customerId, account);
    // The address book is started only with a complete address. The second address line and the
    // phone may be missing, and a missing phone becomes an empty string.
    if (address1 && city && stateCode && zip) {
      const place = { address1, address2, city, stateCode, zip, phone };
      beginBook(c.var.world, account.record, place);
    }
    return c.json({ emailToken: account.emailToken });
  })

  .get('/account', (c) => c.json(accountOf(c).record))

  .post('/account', async (c) => {
    const { record } = accountOf(c);
    const profile = await bodyOf(c, {
      firstName: text,
      lastName: text,
      birthdayMonth: number,
      birthdayDay: number,
    });
    // Object.assign returns the record it has changed, so the answer holds the whole record and
    // not just the four fields.
    return c.json(Object.assign(record, profile));
  })

  .put('/account/password', async (c) => {
    const account = accountOf(c);
    const change = await bodyOf(c, { currentPassword: text, newPassword: text });
    if (change.currentPassword !== account.password) refuse(400, 'Current password is incorrect.');
    account.password = change.newPassword;
    return c.body(null, 204);
  })

  .post('/account/delete-account', async (c) => {
    const { record } = accountOf(c);
    const { world } = c.var;
    const { refreshToken } = await bodyOf(c, { refreshToken: text });
    const renewal = readToken<Renewal>(world, 'refresh', refreshToken);
    // An unknown token has no renewal, so its customer id is undefined and it is refused here as
    // well. Nothing has been deleted at this point.
    if (renewal?.customerId !== record.customerId) {
      refuse(401, 'The refresh token belongs to another session');
    }
    // From here on, the refresh route refuses this customer's tokens, because it looks for the
    // account.
    accounts(world).delete(record.customerId);
    revokeToken(world, record.customerId);
    return c.body(null, 204);
  })

  .put('/account/curbside-vehicle', async (c) => {
    const { record } = accountOf(c);
    // The type may be null but not left out. The vehicle is replaced as a whole, so nothing of the
    // former one remains.
    const curbsideVehicle = await bodyOf(c, { color: text, type: nullable(text) });
    return c.json(Object.assign(record, { curbsideVehicle }));
  })

  .put('/account/update-gift-card-rewards', async (c) => {
    const { record } = accountOf(c);
    return c.json(Object.assign(record, await bodyOf(c, { eGiftCardRewardsEnabled: flag })));
  })

  .put('/account/update-reze', async (c) => {
    const { record } = accountOf(c);
    return c.json(Object.assign(record, await bodyOf(c, { hasLinkedAccount: flag })));
  })

  .put('/account/update-quorvel-visa', async (c) => {
    const { record } = accountOf(c);
    const flags = await bodyOf(c, { hasQuorvelVisa: flag, hasQuorvelPremiereVisa: flag });
    return c.json(Object.assign(record, flags));
  })

  .put('/account/update-review-date', async (c) => {
    const { record } = accountOf(c);
    Object.assign(record, await bodyOf(c, { appReviewPromptDate: text }));
    return c.body(null, 204);
  })

  .put('/account/enhanced-security', async (c) => {
    const { record } = accountOf(c);
    const { enhancedSecurityStatus } = await bodyOf(c, { enhancedSecurityStatus: number });
    // The check comes before the write, so a status such as 0 or 3 leaves the record as it was.
    if (![1, 2].includes(enhancedSecurityStatus)) refuse(400, 'The status is 1 (on) or 2 (off)');
    record.enhancedSecurityStatus = enhancedSecurityStatus;
    return c.body(null, 204);
  });
