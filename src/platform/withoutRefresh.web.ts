/** Takes out a page's "refresh", by which a frame goes anywhere and asks nobody. */
export function withoutRefresh(page: Document): Document {
  for (const meta of page.querySelectorAll('meta')) {
    if (meta.httpEquiv.toLowerCase() === 'refresh') meta.remove();
  }
  return page;
}
