import { randomUUID } from 'node:crypto';
import { html } from 'hono/html';
import { type Account, accounts, findByEmail } from '../accounts';
import { type RequestContext, refuse, routes } from '../http/routes';
import { sitePage } from '../http/webPage';
import { confirmationMail } from '../orders/confirmationMail';
import { orders } from '../orders/orders';
import { perWorld } from '../world';

interface Mail {
  subject: string;
  text: string;
  /** The page of the web site that the link opens. */
  page: 'verify' | 'reset-password';
}

const VERIFY: Mail = {
  subject: 'Verify your account',
  text: 'Welcome to QUORVEL. Please confirm that this is your e-mail address.',
  page: 'verify',
};
const RESET: Mail = {
  subject: 'Reset your password',
  text: 'Use this link to choose a new password. If you did not ask for one, you can ignore this mail.',
  page: 'reset-password',
};

/** The ids of the customers who have asked for a new password. */
const resetRequests = perWorld(() => new Set<string>());

function mailsTo(c: RequestContext, { record, refusal }: Account): Mail[] {
  const wantsReset =
    refusal === 'PasswordResetRequired' || resetRequests(c.var.world).has(record.customerId);
  return [refusal === 'Unverified' && VERIFY, wantsReset && RESET].filter((mail) => mail !== false);
}

/**
 * The addresses that the app had links mailed to, by the token in the link. Phones don't report them:
 * their mails go to the account's own address.
 */
const mailedTo = perWorld(() => new Map<string, Set<string>>());

const TOKEN = /\?token=([\w-]+)/;

/** The account that a mailed link belongs to. */
function accountOfLink(c: RequestContext): Account {
  const token = c.req.query('token');
  const account = [...accounts(c.var.world).values()].find((one) => one.emailToken === token);
  return account ?? refuse(404, 'This link is not valid');
}

const SHORTEST_PASSWORD = 8;

/** The mails that shoppers would get, and the pages of the web site that send and answer them. */
export const mailRoutes = routes()
  /** Events that the app sends to the marketing service, which mails the links in them. */
  .post('/marketing/events', async (c) => {
    const { email = 'nobody', properties } = await c.req.json();
    const [, token = ''] = JSON.stringify(properties).match(TOKEN) ?? [];
    const addresses = mailedTo(c.var.world);
    addresses.set(token, new Set([...(addresses.get(token) ?? []), email]));
    return c.body(null, 204);
  })

  .get('/mail', (c) => {
    const mails = [...accounts(c.var.world).values()].flatMap((account) => {
      const { record, emailToken } = account;
      const addresses = [...(mailedTo(c.var.world).get(emailToken) ?? [record.email])];
      return mailsTo(c, account).flatMap(({ subject, text, page }) =>
        addresses.map(
          (address) =>
            html`<details>
              <summary>${subject} – to ${address}</summary>
              <p>Hello ${record.firstName},</p>
              <p>${text}</p>
              <p><a href="/site/${page}?token=${emailToken}">${subject}</a></p>
            </details>`,
        ),
      );
    });
    const confirmations = orders(c.var.world)
      .filter(({ cart }) => cart.customerInformation.email)
      .map(confirmationMail)
      .reverse();
    return c.html(sitePage('Mail', html`${mails}${confirmations}`));
  })

  .get('/site/verify', (c) => {
    const account = accountOfLink(c);
    if (account.refusal === 'Unverified') account.refusal = undefined;
    return c.html(
      sitePage('Thank you', html`<p>Your account is verified. You can sign in now.</p>`),
    );
  })

  .get('/site/reset-password', (c) => {
    accountOfLink(c);
    return c.html(
      sitePage(
        'Choose a new password',
        html`<form method="post">
          <label>
            New password
            <input
              autocomplete="new-password"
              minlength="${SHORTEST_PASSWORD}"
              name="password"
              required
              type="password"
            />
          </label>
          <button>Save</button>
        </form>`,
      ),
    );
  })
  .post('/site/reset-password', async (c) => {
    const account = accountOfLink(c);
    const { password } = await c.req.parseBody();
    if (typeof password !== 'string' || password.length < SHORTEST_PASSWORD) {
      refuse(400, `A password has at least ${SHORTEST_PASSWORD} characters`);
    }
    Object.assign(account, { password, emailToken: randomUUID() });
    // The link also verifies the email address, but doesn't unlock a locked account.
    if (account.refusal !== 'Locked') account.refusal = undefined;
    resetRequests(c.var.world).delete(account.record.customerId);
    return c.html(sitePage('Thank you', html`<p>You can sign in with your new password now.</p>`));
  })

  .get('/site/login/', (c, next) => {
    if (c.req.query('form') !== 'reset') return next();
    return c.html(
      sitePage(
        'Forgot your password?',
        html`<p>Enter your e-mail address, and we will send you a link to choose a new one.</p>
          <form method="post">
            <label>
              E-mail
              <input autocomplete="email" name="email" required type="email" />
            </label>
            <button>Send</button>
          </form>`,
      ),
    );
  })
  .post('/site/login/', async (c) => {
    const { email } = await c.req.parseBody();
    const account = findByEmail(c, String(email));
    if (account) resetRequests(c.var.world).add(account.record.customerId);
    // The same for every address, so that it doesn't reveal who has an account.
    return c.html(
      sitePage(
        'Check your mail',
        html`<p>
          If this address has an account, we have sent it a link. The sandbox shows all mails at
          <a href="/mail">/mail</a>.
        </p>`,
      ),
    );
  });
