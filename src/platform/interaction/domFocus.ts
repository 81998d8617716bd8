/** Moves the keyboard's focus in a browser. */

export const HEADING = 'h1, h2, h3';
export const SHEET = '[aria-modal="true"]';
/** Pages have their title at level 1, sheets at level 2. */
const TITLE = `h1, ${SHEET} h2`;
const TEXT_FIELD = 'input, textarea';

let usesKeys = false;
if (typeof window !== 'undefined') {
  window.addEventListener('keydown', () => (usesKeys = true), true);
  window.addEventListener('pointerdown', () => (usesKeys = false), true);
}

/** Whether an element is visible, on the page that is in front. */
export const isReachable = (element: Element): boolean =>
  element.isConnected &&
  element.closest('[aria-hidden="true"]') === null &&
  element.checkVisibility({ visibilityProperty: true });

/** Whether an element can be seen without scrolling. */
export function isOnScreen(element: Element): boolean {
  if (!isReachable(element)) return false;
  const { top, bottom } = element.getBoundingClientRect();
  return top >= 0 && bottom <= window.innerHeight;
}

/** The sheet in front, or the whole document if no sheet is open. */
export const frontOfAll = (): ParentNode =>
  [...document.querySelectorAll(SHEET)].at(-1) ?? document;

export const titleInFront = (): HTMLElement | undefined =>
  [...frontOfAll().querySelectorAll<HTMLElement>(TITLE)].find(
    (heading) => heading.textContent && isReachable(heading),
  );

/** Doesn't scroll the page, and doesn't open the on-screen keyboard for shoppers who tap. */
export function focusOn(element: HTMLElement): void {
  if (element.matches(TEXT_FIELD) && !usesKeys) return;
  if (element.tabIndex < 0) {
    // This isn't a control, so make it focusable and draw no outline.
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}
