import { html } from 'hono/html';
import { accounts } from '../accounts';
import { refuse, routes } from '../http/routes';

const SUBJECTS = {
  Unverified: { subject: 'Verify your account', path: 'verify' },
  PasswordResetRequired: { subject: 'Reset your password', path: 'reset-password' },
};

/** The mails that the marketing service would send, and the pages that their links open. */
export const mailRoutes = routes()
  .get('/mail', (c) => {
    const mails = [...accounts(c.var.world).values()].flatMap(({ record, refusal, emailToken }) => {
      if (!refusal || refusal === 'Locked') return [];
      const { subject, path } = SUBJECTS[refusal];
      return html`<li>${record.email}: <a href="/site/${path}?token=${emailToken}">${subject}</a></li>`;
    });
    return c.html(html`<!doctype html><title>Mail</title><h1>Mail</h1><ul>${mails}</ul>`);
  })
  .on('GET', ['/site/verify', '/site/reset-password'], (c) => {
    const token = c.req.query('token');
    const account = [...accounts(c.var.world).values()].find((one) => one.emailToken === token);
    if (!account) refuse(404, 'This link is not valid');
    account.refusal = undefined;
    return c.html(html`<!doctype html><title>Done</title><p>Thank you. You can sign in now.</p>`);
  });
