/*
 * Renders complete HTML pages with their styles inside, so that a page needs no separate
 * stylesheet. `sitePage` wraps its body in the shop's header and a main heading, then hands it to
 * `webPage`, which adds the document around it.
 */
import { html } from 'hono/html';
import { COLORS } from '../pictures/paint';

/**
 * `html` escapes a plain string but inserts the result of another `html` as markup, so a body with
 * tags has to be built with `html`.
 */
type Content = string | ReturnType<typeof html>;

/** A web page for phones. */
export const webPage = (title: string, body: Content) => html`<!doctype html>
  <html lang="en">
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width,initial-scale=1" />
    <title>${title}</title>
    <style>
      body { margin: 0; font: 16px/1.6 Roboto, sans-serif; color: #1d1d1d; }
      header { background: ${COLORS.Crimson}; color: #fff; padding: 20px 24px; font-weight: 700; }
      main { padding: 8px 24px; max-width: 40em; }
      svg { display: block; width: 100%; }
      details { border-bottom: 1px solid #ddd; padding: 12px 0; }
      summary { cursor: pointer; }
      main input, main button { box-sizing: border-box; width: 100%; padding: 12px; font: inherit; }
      main button { margin: 16px 0; border: 0; background: #1d1d1d; color: #fff; }
    </style>
    ${body}
  </html>`;

/** A page of the shop's own site. */
export const sitePage = (title: string, body: Content) =>
  webPage(
    title,
    html`<header>QUORVEL</header>
      <main>
        <h1>${title}</h1>
        ${body}
      </main>`,
  );
