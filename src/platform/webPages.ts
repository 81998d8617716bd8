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
  `<!DOCTYPE html><meta http-equiv="Content-Security-Policy" content="${QUIET}">${html}`;
