/** Only links of these kinds can open another app. */
const HANDED_ON = ['http:', 'https:', 'mailto:', 'tel:'];

/**
 * Where a link in a web view leads. "inside": the page can load there. "elsewhere": another app
 * opens the link. "nowhere": the link is ignored.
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

/** Makes a script run only on pages of these origins. */
export const onlyOn = (origins: readonly string[], script: string): string =>
  `if (${JSON.stringify(origins)}.includes(self.origin)) { ${script}\n }\ntrue;`;

const QUIET = "script-src 'none'; object-src 'none'; frame-src 'none'; form-action 'none'";

/** The same document without working scripts, frames and forms. */
export const withoutScripts = (html: string): string =>
  `<!DOCTYPE html><meta http-equiv="Content-Security-Policy" content="${QUIET}">
  <style>iframe, object, embed { display: none }</style>${html}`;

/**
 * Tells the app how high a text is, and which link was pressed. Doesn't report anything else that
 * opens a page, such as a redirect, because the shopper didn't ask for it.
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
