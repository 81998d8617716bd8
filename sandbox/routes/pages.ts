import { html } from 'hono/html';
import { own } from '@/core/records/own';
import { routes } from '../http/routes';
import { sitePage } from '../http/webPage';
import { scene } from '../pictures/scenes';
import { box, shape } from '../pictures/svg';

const TEXTS: Partial<Record<string, string>> = {
  'privacy-policy': 'We keep what we need to bring you your order, and tell nobody else.',
  'terms-and-conditions': 'You buy, we deliver. If we get it wrong, we put it right.',
  'shipping-policy': 'Most orders leave within a day. Large ones come by truck.',
  returns: 'Bring it back within sixty days, clean and with its label.',
  'contact-us': 'Call 800-555-0100, or ask in any store.',
  'credit-terms': 'Yearly rate: 24.99%. No yearly fee.',
};

/**
 * Ignores empty segments, so "/site/privacy-policy/" gives the key "privacy-policy" and the title
 * "Privacy Policy". The key stays unchanged because TEXTS is looked up with it.
 */
const titleOf = (path: string) => {
  const last = path.split('/').filter(Boolean).at(-1) ?? 'Quorvel';
  return {
    last,
    title: last.replaceAll('-', ' ').replace(/\b[a-z]/g, (letter) => letter.toUpperCase()),
  };
};

const PLAY_SIGN = shape('M260 150 L360 200 L260 250 Z', '#ffffff');
/**
 * The view box starts 20 units down and has nearly the same ratio as 640 by 360, so the scene
 * fills the frame with hardly any margin.
 */
const VIDEO_PICTURE = `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="360" viewBox="0 20 600 338"><g>${scene('lake')}${PLAY_SIGN}</g></svg>`;

/** The bank's page. The app shows its text on a screen of its own. */
const AUTOPAY_TERMS = `<!DOCTYPE html><html><body>
<p>With AutoPay you authorize the bank to take the chosen amount from your bank account on each due date. </p>
<p>AutoPay begins with the billing cycle after the one in which you enroll. Until then, please pay manually. </p>
<p>You can change or cancel AutoPay at any time, up to three days before a payment. </p>
<p>Questions? Call 800-555-0100 or see <a href="https://bank.example/autopay">our pages on AutoPay</a>.</p>
</body></html>`;

/** Web pages that the app opens, on the sites of the shop, the bank and the video service. */
export const pageRoutes = routes()
  .get('/youtube/vi/:id/:size', (c) => {
    c.header('Content-Type', 'image/svg+xml');
    return c.body(VIDEO_PICTURE);
  })
  .get('/placeholder/:size/*', (c) => {
    // "300x200" gives both sides, and "300" gives a square. The defaults only replace missing
    // parts. A part that isn't a number becomes NaN, which the "|| 500" below catches.
    const [width = 500, height = width] = c.req.param('size').split('x').map(Number);
    c.header('Content-Type', 'image/svg+xml');
    return c.body(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width || 500}" height="${height || 500}">${box(0, 0, 4000, 4000, 0, '#e5e8e7')}</svg>`,
    );
  })
  .get('/bank/autopay', (c) => c.html(AUTOPAY_TERMS))
  .on('GET', ['/site/*', '/bank/*', '/route/*', '/skeps/*'], (c) => {
    const { last, title } = titleOf(c.req.path);
    const text = own(TEXTS, last) ?? 'This page is part of the web site.';
    return c.html(sitePage(title, html`<p>${text}</p>`));
  });
