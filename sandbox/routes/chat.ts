/*
 * Serves a support chat as one self-contained page, with its styles and script inline. The
 * conversation runs wholly in the browser: the script shows the message, takes the first pattern
 * that matches and answers after 400 ms, without a request to the server. Order counts, so 'return
 * my order' gets the answer about orders. The close button just dispatches `sidekick:closed` on
 * the document, and the page doesn't close itself.
 */
import { html, raw } from 'hono/html';
import { accountOf } from '../accounts';
import { type RequestContext, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { webPage } from '../http/webPage';

/**
 * The body is a column as high as the window and the talk takes the free space, so the messages
 * scroll while the header and the form stay in view.
 */
const STYLES = `
  body { display: flex; flex-direction: column; height: 100vh; background: #f6f6f4; }
  header { display: flex; justify-content: space-between; }
  button { border: 0; background: none; color: inherit; font: inherit; cursor: pointer; }
  #talk { flex: 1; overflow: auto; padding: 16px; }
  #talk p { width: fit-content; max-width: 75%; margin: 0 0 12px; padding: 10px 14px; border-radius: 16px; background: #fff; }
  #talk p.own { margin-left: auto; background: #2b2e33; color: #fff; }
  form { display: flex; gap: 8px; padding: 12px 16px; background: #fff; }
  input { flex: 1; min-width: 0; padding: 10px 14px; border: 1px solid #ccc; border-radius: 20px; font: inherit; }
`;

/** A simple bot, which answers by keyword. */
const SCRIPT = `
  const ANSWERS = [
    [/order|deliver|package/i, 'Most orders leave within a day. Which order is it?'],
    [/return|exchange/i, 'Bring it back within sixty days, clean and with its label.'],
    [/size|fit/i, 'Measure yourself first: the size chart is on every product page.'],
    [/thank/i, 'You are welcome. Enjoy the outdoors!'],
  ];
  const say = (text, className = '') => {
    const line = Object.assign(document.createElement('p'), { textContent: text, className });
    talk.append(line);
    line.scrollIntoView();
  };
  document.querySelector('form').addEventListener('submit', (event) => {
    event.preventDefault();
    const text = event.target.message.value.trim();
    if (!text) return;
    event.target.reset();
    say(text, 'own');
    const answer = ANSWERS.find(([about]) => about.test(text));
    setTimeout(say, 400, answer ? answer[1] : 'Let me ask a colleague. Can you tell me more?');
  });
  document.querySelector('[aria-label=close]').addEventListener('click', () => {
    document.dispatchEvent(new Event('sidekick:closed'));
  });
`;

/**
 * The styles and script go in with `raw`, because `html` would escape their quotes and arrows and
 * break the script. The name is left to `html`, which escapes it, so a name with markup shows as
 * plain text.
 */
const chat = (c: RequestContext, name: string) =>
  c.html(
    webPage(
      'Chat',
      html`<style>
          ${raw(STYLES)}
        </style>
        <header>
          Quorvel Support
          <button aria-label="close" role="button">✕</button>
        </header>
        <div aria-live="polite" id="talk"><p>Hi ${name}, this is Robin. How can I help?</p></div>
        <form>
          <input aria-label="Message" autocomplete="off" name="message" placeholder="Type a message" />
          <button>Send</button>
        </form>
        <script>
          ${raw(SCRIPT)}
        </script>`,
    ),
  );

/** The chat service's page. To test the app with a broken one, use a `trouble` with a `body`. */
export const chatRoutes = routes()
  .get('/chat', (c) => {
    // The result isn't used, since this greeting needs no name. The route for users takes the
    // first name from the account instead.
    sessionOf(c);
    return chat(c, 'there');
  })
  .get('/chat/for-user', (c) => chat(c, accountOf(c).record.firstName));
