/*
 * Plays the part of Google's sign-in: a page with one link per test account, and an endpoint that
 * trades a code for a token. No state is kept between the two, because the code itself carries the
 * account's name and the challenge. The token request splits the code again and compares the
 * challenge with a hash of the verifier.
 */
import { createHash } from 'node:crypto';
import { html } from 'hono/html';
import { own } from '@/core/records/own';
import { findByEmail } from '../accounts';
import { GOOGLE_ACCOUNTS, identityToken } from '../google';
import { refuse, routes } from '../http/routes';
import { webPage } from '../http/webPage';

/** In a browser, the app shows this page in a frame. The page sends it the link that is clicked. */
const TELL_APP = html`<script>
  if (parent !== window) {
    addEventListener('click', (event) => {
      const link = event.target.closest('a');
      if (!link) return;
      event.preventDefault();
      parent.postMessage(link.href, new URL(link.href).origin);
    });
    addEventListener('keyup', ({ key }) => {
      if (key === 'Escape') document.querySelector('a:last-of-type').click();
    });
  }
</script>`;

/** Google's page for choosing an account, and the request that exchanges its code for a token. */
export const googleRoutes = routes()
  .get('/google/sign-in', (c) => {
    const { redirect_uri = '', state = '', code_challenge = '' } = c.req.query();
    // Checked before the page is built, since the script on the page also parses each link as an
    // absolute URL.
    if (!URL.canParse(redirect_uri)) refuse(400, 'The redirect_uri is missing or invalid');
    // Each link returns the caller's state unchanged beside its own answer, so that the app can
    // match the reply to its request.
    const backWith = (answer: Record<string, string>) =>
      `${redirect_uri}?${new URLSearchParams({ state, ...answer })}`;

    const choices = Object.entries(GOOGLE_ACCOUNTS).map(
      ([name, person]) =>
        html`<a href="${backWith({ code: `${name}.${code_challenge}`, id_token: identityToken(person) })}">
          <b>${person.given_name} ${person.family_name}</b>
          <span>${person.email}</span>
          <small>${findByEmail(c, person.email) ? 'Has a QUORVEL account' : 'New to QUORVEL'}</small>
        </a>`,
    );
    // Cancel has to stay the last link in main, because the script's Escape key clicks the last
    // one.
    return c.html(
      webPage(
        'Google',
        html`<style>
            h1 { margin-bottom: 0; font-size: 24px; font-weight: 400; }
            a { display: grid; padding: 12px 0; border-bottom: 1px solid #dadce0; color: inherit; text-decoration: none; }
            small { color: #5f6368; }
          </style>
          <main>
            <h1>Choose an account</h1>
            <p>to continue to QUORVEL</p>
            ${choices}
            <a href="${backWith({ error: 'access_denied' })}">Cancel</a>
          </main>
          ${TELL_APP}`,
      ),
    );
  })
  .post('/google/token', async (c) => {
    const { code, code_verifier } = await c.req.parseBody();
    // For "ann.abc" the name is "ann" and the challenge "abc". Account names must not contain a
    // dot, or the split would cut them short.
    const [name = '', challenge] = String(code).split('.');
    const person = own(GOOGLE_ACCOUNTS, name);
    // Only the app that opened the page can exchange its code.
    const proof = createHash('sha256').update(String(code_verifier)).digest('base64url');
    // An unknown name and a wrong verifier get the same answer.
    if (!person || (challenge && challenge !== proof)) {
      return c.json({ error: 'invalid_grant' }, 400);
    }
    return c.json({ access_token: 'google', id_token: identityToken(person) });
  });
