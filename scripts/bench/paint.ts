/** Lets the browser note when it paints the text; runs in the page before anything else. */
export function watchFor(text: string): void {
  localStorage.setItem('onboardingComplete', 'true');
  new MutationObserver((_, observer) => {
    const path = `//*[@id="root"]//*[text()="${text}"]`;
    const found = document.evaluate(path, document, null, XPathResult.FIRST_ORDERED_NODE_TYPE);
    if (!(found.singleNodeValue instanceof HTMLElement)) return;
    found.singleNodeValue.setAttribute('elementtiming', text);
    observer.disconnect();
  }).observe(document, { childList: true, subtree: true });
}

/** When the text was painted, by the browser's own clock; runs in the page. */
export const painted = () =>
  new Promise<number>((resolve) =>
    new PerformanceObserver((list) => resolve(list.getEntries()[0]?.startTime ?? 0)).observe({
      type: 'element',
      buffered: true,
    }),
  );
