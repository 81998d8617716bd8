/** Where a text stands in the app, as an XPath. */
export const textOf = (text: string): string => `//*[text()="${text}"]`;

/** Lets the browser note when it paints what is at these XPaths; runs in the page before anything else. */
export function watchFor(paths: string[]): void {
  localStorage.setItem('onboardingComplete', 'true');
  const missing = new Set(paths);
  new MutationObserver((changes, observer) => {
    const app = document.getElementById('root');
    // Only where something is new: a search of the whole page would count as the app's work.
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

/** When all of it had been painted, by the browser's own clock; runs in the page. */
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
