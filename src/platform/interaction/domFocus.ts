/** Moves the keyboard's focus in a browser. */

import { usesKeyboard } from './keyboardUse';

export const HEADING = 'h1, h2, h3';
/** A sheet or an alert. */
export const WINDOW = '[aria-modal="true"], dialog[open]';
/** Pages have their title at level 1, sheets at level 2. */
const TITLE = `h1, :is(${WINDOW}) h2`;
const TEXT_FIELD = 'input, textarea';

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

/** The window in front, or the whole document if no window is open. */
export const frontOfAll = (): ParentNode =>
  [...document.querySelectorAll(WINDOW)].at(-1) ?? document;

export const titleInFront = (): HTMLElement | undefined =>
  [...frontOfAll().querySelectorAll<HTMLElement>(TITLE)].find(
    (heading) => heading.textContent && isReachable(heading),
  );

/** Doesn't scroll the page, and doesn't open the on-screen keyboard for shoppers who tap. */
export function focusOn(element: HTMLElement): void {
  if (element.matches(TEXT_FIELD) && !usesKeyboard()) return;
  if (element.tabIndex < 0) {
    // This isn't a control, so make it focusable and draw no outline.
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}

/** Scrolls as little as possible until all of an element is visible. */
export const showWhole = (element: Element): void => element.scrollIntoView({ block: 'nearest' });
