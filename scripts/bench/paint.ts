/** The XPath of the element with this text. */
export const textOf = (text: string): string => `//*[text()="${text}"]`;

/**
 * Marks the elements at these XPaths as they appear, so that the browser records when it paints
 * them. Runs in the page before the app's scripts.
 */
export function watchFor(paths: string[]): void {
  localStorage.setItem('onboardingComplete', 'true');
  const missing = new Set(paths);
  new MutationObserver((changes, observer) => {
    const app = document.getElementById('root');
    // Searches only what has changed, because searching the whole page would slow the app down.
    const places = new Set(
      changes.map(({ target }) => target).filter((node) => app?.contains(node)),
    );
    for (const place of places) {
      for (const path of missing) {
        const type = XPathResult.FIRST_ORDERED_NODE_TYPE;
        const found = document.evaluate(`.${path}`, place, null, type).singleNodeValue;
        if (!(found instanceof HTMLElement)) continue;
        found.setAttribute('elementtiming', path);
        missing.delete(path);
      }
    }
    if (missing.size === 0) observer.disconnect();
  }).observe(document, { childList: true, subtree: true });
}

/** When the last of these elements was painted, in milliseconds. Runs in the page. */
export const painted = (paths: string[]) =>
  new Promise<number>((resolve) => {
    const missing = new Set(paths);
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) {
        missing.delete((entry as PerformanceEntry & { identifier: string }).identifier);
        if (missing.size === 0) resolve(entry.startTime);
      }
    }).observe({ type: 'element', buffered: true });
  });
