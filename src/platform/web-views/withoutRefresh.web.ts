/** Removes redirects from a page, which could load any address into its frame. */
export function withoutRefresh(page: Document): Document {
  for (const meta of page.querySelectorAll('meta')) {
    if (meta.httpEquiv.toLowerCase() === 'refresh') meta.remove();
  }
  return page;
}
