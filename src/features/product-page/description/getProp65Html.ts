/**
 * Builds the warning as an HTML fragment with an inline symbol, which needs no image request. The
 * arguments are inserted unchanged, so they must already be valid HTML.
 */
const WARNING_SYMBOL = `<svg width="24" height="24" viewBox="0 0 24 24" role="img" aria-label="Warning">
  <path d="M12 2 23 21H1Z" fill="#000"/>
  <path d="M12 5.5 20 19.3H4Z" fill="#FF0"/>
  <path d="M11 9.5h2l-.4 5h-1.2ZM11 15.8h2v2h-2Z" fill="#000"/>
</svg>`;

/** The warning that California requires. */
export const getProp65Html = (title: string, header: string, link: string): string => `<div>
  <p><u>${title}</u></p>
  ${WARNING_SYMBOL}
  <p><b>WARNING:</b> ${header} - <a href="${link}" target="_blank">${link}</a></p>
</div>`;
