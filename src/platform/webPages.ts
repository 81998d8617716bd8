/** Other apps may get these; nothing else that a page names is opened at all. */
const HANDED_ON = ['http:', 'https:', 'mailto:', 'tel:'];

/**
 * Where a link in a web view leads: to a page that may load "inside" it, "elsewhere" to another app,
 * or "nowhere".
 */
export function destinationOf(
  address: string,
  origins: readonly string[],
): 'inside' | 'elsewhere' | 'nowhere' {
  if (!URL.canParse(address)) return 'nowhere';
  const { origin, protocol } = new URL(address);
  if (origins.includes(origin)) return 'inside';
  return HANDED_ON.includes(protocol) ? 'elsewhere' : 'nowhere';
}

/** A script that does nothing on a page from another origin. */
export const onlyOn = (origins: readonly string[], script: string): string =>
  `if (${JSON.stringify(origins)}.includes(self.origin)) { ${script}\n }\ntrue;`;

const QUIET = "script-src 'none'; object-src 'none'; frame-src 'none'; form-action 'none'";

/** The same document with its scripts, frames and forms switched off. */
export const withoutScripts = (html: string): string =>
  `<!DOCTYPE html><meta http-equiv="Content-Security-Policy" content="${QUIET}">
  <style>iframe, object, embed { display: none }</style>${html}`;

/**
 * Tells the app how high a text is, and which link was pressed. Whatever else asks for another page,
 * such as a "refresh" in the text's head, was not the shopper.
 */
export const TELL_HEIGHT_AND_LINKS = `
  const page = document.documentElement;
  const tell = (message) => ReactNativeWebView.postMessage(JSON.stringify(message));
  new ResizeObserver(() => tell({ height: page.offsetHeight })).observe(page);
  page.addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    if (!link || link.getAttribute('href').startsWith('#')) return;
    event.preventDefault();
    tell({ link: link.href });
  });
  true;`;
