/** Finds what can get the keyboard's focus in a browser, and moves the focus. */

import { usesKeyboard } from './keyboardUse';

const CONTROL = 'a[href], button:enabled, input, textarea, [tabindex="0"]';
const TEXT_FIELD = 'input, textarea';
/** A sheet or an alert. */
export const WINDOW = '[aria-modal="true"], dialog[open]';
/** Pages have their title at level 1, sheets at level 2. */
const TITLE = `h1, :is(${WINDOW}) h2`;

/** The window in front, or the whole document if no window is open. */
function frontOfAll(): ParentNode {
  // Windows open next to the root of the pages. This is called for each control, and searching all
  // open pages would take too long.
  const windows = [...document.body.children]
    .filter(({ id }) => id !== 'root')
    .map((place) => (place.matches(WINDOW) ? place : place.querySelector(WINDOW)));
  return windows.findLast(Boolean) ?? document;
}

/** Whether something is visible, on the page or in the window that is in front. */
export const isInFront = (node: unknown): boolean =>
  node instanceof Element &&
  frontOfAll().contains(node) &&
  node.closest('[aria-hidden="true"]') === null &&
  node.checkVisibility({ visibilityProperty: true });

const findInFront = (selector: string, place: ParentNode = frontOfAll()): HTMLElement[] =>
  [...place.querySelectorAll<HTMLElement>(selector)].filter(isInFront);

export const controlsInFront = () => findInFront(CONTROL);

export const headingIn = (step: HTMLElement) => findInFront('h1, h2, h3', step)[0];

export const titleInFront = () => findInFront(TITLE).find((title) => title.textContent);

/** The title, or else the first control that can be seen without scrolling. */
export const startOfPage = () =>
  titleInFront() ??
  controlsInFront().find((control) => {
    const { top, bottom } = control.getBoundingClientRect();
    return top >= 0 && bottom <= window.innerHeight;
  });

/** Doesn't scroll the page, and doesn't open the on-screen keyboard for shoppers who tap. */
export function focusOn(element: HTMLElement): void {
  if (element.matches(TEXT_FIELD) && !usesKeyboard()) return;
  if (element.hasAttribute('disabled')) {
    // A busy button can keep the focus only like this. `aria-disabled` still says that it is busy.
    element.removeAttribute('disabled');
    element.tabIndex = 0;
  }
  if (element.tabIndex < 0) {
    // This isn't a control, so make it focusable and draw no outline.
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}

/** Scrolls as little as possible until all of an element is visible. */
export const showWhole = (element: Element | null): void =>
  element?.scrollIntoView({ block: 'nearest' });
