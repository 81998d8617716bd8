/** How the keyboard's focus is moved in a browser. */

export const HEADING = 'h1, h2, h3, h4, h5, h6, [role="heading"]';
const TEXT_FIELD = 'input, textarea';

let usesKeys = false;
if (typeof window !== 'undefined') {
  window.addEventListener('keydown', () => (usesKeys = true), true);
  window.addEventListener('pointerdown', () => (usesKeys = false), true);
}

/** Whether an element is on the open page, and not on one that lies beneath. */
export const isReachable = (element: Element): boolean =>
  element.isConnected &&
  element.closest('[aria-hidden="true"]') === null &&
  element.checkVisibility({ visibilityProperty: true });

/** The sheet in front, or else everything. */
export const frontOfAll = (): ParentNode =>
  [...document.querySelectorAll('[aria-modal="true"]')].at(-1) ?? document;

export const titleInFront = (): HTMLElement | undefined =>
  [...frontOfAll().querySelectorAll<HTMLElement>(HEADING)].find(
    (heading) => heading.textContent && isReachable(heading),
  );

/** Neither scrolls the page nor opens the keyboard of somebody who taps. */
export function focusOn(element: HTMLElement): void {
  if (element.matches(TEXT_FIELD) && !usesKeys) return;
  if (element.tabIndex < 0) {
    // Not a control: it has the focus once, and no frame.
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}
