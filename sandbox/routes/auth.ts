/*
 * Opens, renews and ends sessions for guests, customers with a password and customers of a
 * third-party provider. Each successful sign-in ends in answerSession, which opens a session and
 * adds a refresh token that carries the shopper's identity. The refresh route trades that token
 * for a new session and a new token, and logout revokes the refresh token and, if there is one,
 * the session's access token. Times are measured on the world's clock.
 */
import { randomUUID } from 'node:crypto';
import { type Account, accounts, findByEmail, makeAccount } from '../accounts';
import { emailOf } from '../google';
import { bodyOf, nullable, optional, text } from '../http/body';
import { type RequestContext, refuse, routes } from '../http/routes';
import { formerSession, openSession, type Shopper } from '../http/sessions';
import { makeToken, readToken, revokeToken } from '../http/tokens';
import type { World } from '../world';

/** The content of a refresh token. Each token can be used once. */
export interface Renewal extends Shopper {
  /**
   * Kept in the token so that a renewed session can name the same provider. Guests have none.
   */
  authProvider?: string;
  /**
   * In milliseconds, like getTime().
   */
  endsAt: number;
}

const THIRTY_DAYS = 30 * 24 * 60 * 60 * 1000;

/**
 * The session's own endsAt is left out of the answer. The one in the renewal belongs to the
 * refresh token and lies 30 days ahead, counted anew at each refresh.
 */
function answerSession(world: World, shopper: Shopper, authProvider?: string) {
  const { endsAt: _, ...session } = openSession(world, shopper);
  const renewal: Renewal = {
    ...shopper,
    authProvider,
    endsAt: world.now().getTime() + THIRTY_DAYS,
  };
  return {
    ...session,
    refreshToken: makeToken('refresh', renewal),
    authProvider: authProvider ?? null,
  };
}

const signIn = (c: RequestContext, { record, customerKey }: Account, authProvider: string) =>
  answerSession(
    c.var.world,
    { userType: 'Customer', customerId: record.customerId, customerKey },
    authProvider,
  );

/** Both ways to decode the credentials: older apps send Latin-1, and newer ones UTF-8. */
function credentials(c: RequestContext): string[] {
  // A missing header and another scheme both give undefined here, and so the same refusal.
  const encoded = c.req.header('Authorization')?.match(/^Basic (.+)$/)?.[1];
  if (!encoded) refuse(400, 'The sign-in needs an Authorization header of the Basic scheme');
  const bytes = Buffer.from(encoded, 'base64');
  return [bytes.toString('latin1'), bytes.toString('utf8')];
}

/**
 * What the answer to a refused login holds besides the state. Two of the states pass on the email
 * token.
 */
const REFUSED = {
  Unverified: ({ emailToken }: Account) => ({ unverified: { emailToken } }),
  Locked: () => ({}),
  PasswordResetRequired: ({ emailToken }: Account) => ({ passwordReset: { emailToken } }),
};

export const authRoutes = routes()
  .post('/auth/guest', (c) =>
    c.json(
      answerSession(c.var.world, {
        userType: 'Guest',
        customerId: randomUUID(),
        customerKey: randomUUID(),
      }),
    ),
  )

  .post('/auth/login', (c) => {
    const given = credentials(c);
    // An account matches if either decoding fits. For a password in plain ASCII both are equal,
    // and they differ only with other characters, such as ü.
    const account = [...accounts(c.var.world).values()].find(({ record, password }) =>
      given.some((one) => {
        // Only the first colon separates, so a password may contain colons: 'name:a:b' gives
        // 'name' and 'a:b'. The email address is compared without regard to case, the password
        // exactly.
        const end = one.indexOf(':');
        return (
          one.slice(0, end).toLowerCase() === record.email.toLowerCase() &&
          one.slice(end + 1) === password
        );
      }),
    );
    if (!account) return c.body(null, 401);
    // This comes after the password check, so the state of an account shows only to someone who
    // gave its password.
    if (account.refusal) {
      // Some refusals have the status 200.
      const status = account.refusal === 'Unverified' ? 200 : 403;
      return c.json({ state: account.refusal, ...REFUSED[account.refusal](account) }, status);
    }
    return c.json({ state: 'Registered', registered: signIn(c, account, 'CommerceTools') });
  })

  .post('/auth/refresh', async (c) => {
    const { refreshToken } = await bodyOf(c, { refreshToken: text });
    const { world } = c.var;
    const renewal = readToken<Renewal>(world, 'refresh', refreshToken);
    // The token is used up even if one of the checks below refuses it. Its content has to be read
    // first, since it is needed after the token is revoked.
    revokeToken(world, refreshToken);
    if (!renewal) refuse(401, 'The refresh token is unknown or was used before');
    const { authProvider, endsAt, userType, customerId, customerKey } = renewal;
    // The end itself counts as expired.
    if (endsAt <= world.now().getTime()) refuse(401, 'The refresh token has expired');
    // Guests have no account, so only customers are looked up.
    if (userType === 'Customer' && !accounts(world).has(customerId)) {
      refuse(401, 'The account of this refresh token is gone');
    }
    return c.json(answerSession(world, { userType, customerId, customerKey }, authProvider));
  })

  .post('/auth/logout', async (c) => {
    const { refreshToken } = await bodyOf(c, { refreshToken: text });
    const { world } = c.var;
    if (!readToken(world, 'refresh', refreshToken)) refuse(401, 'The refresh token is unknown');
    revokeToken(world, refreshToken);
    // A request without a session can still log out. Then only the refresh token is revoked.
    const session = formerSession(c);
    if (session) revokeToken(world, session.accessToken);
    return c.body(null, 204);
  })

  .get('/auth/third-party', (c) =>
    c.json({ authenticationUri: `${c.var.world.origin}/google/sign-in` }),
  )

  .post('/auth/third-party', async (c) => {
    const { idToken, provider, email, firstName, lastName } = await bodyOf(c, {
      idToken: text,
      provider: text,
      email: text,
      firstName: optional(nullable(text)),
      lastName: optional(nullable(text)),
    });
    // Only Google's tokens are checked. Apple's come from real phones, and may be missing.
    if (provider === 'Google' && emailOf(idToken) !== email) {
      refuse(403, 'The token is not for this email address');
    }

    const known = findByEmail(c, email);
    // A new account lists the provider from the start and so passes the check below. Its password
    // is random, because the customer signs in through the provider.
    const account =
      known ??
      makeAccount(
        {
          firstName: firstName ?? '',
          lastName: lastName ?? '',
          email,
          creationDate: c.var.world.now().toISOString(),
        },
        randomUUID(),
        undefined,
        [provider],
      );
    accounts(c.var.world).set(account.record.customerId, account);

    // A customer who is signed in with a password may link a provider to the account.
    if (formerSession(c)?.customerId === account.record.customerId) {
      account.providers.push(provider);
    }
    // An existing account must list the provider already or have been linked just above. A
    // customer who has only used a password gets the 409 on a first try with Google, but signs in
    // if the request also carries a session of that same account.
    if (!account.providers.includes(provider)) refuse(409, 'Merge authorization required');
    return c.json({ ...signIn(c, account, provider), authType: known ? 'login' : 'register' });
  });
