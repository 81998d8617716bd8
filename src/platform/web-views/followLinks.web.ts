/** Calls `follow` for each link that is pressed in an embedded page. The page itself stays open. */
export function followLinks(page: Document, follow: (url: string) => void): void {
  page.addEventListener('click', (event) => {
    const link = (event.target as Element | null)?.closest?.('a[href]');
    if (!link || link.getAttribute('href')?.startsWith('#')) return;
    event.preventDefault();
    follow((link as HTMLAnchorElement).href);
  });
}
