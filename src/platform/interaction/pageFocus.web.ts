import {
  controlsInFront,
  focusOn,
  headingIn,
  isInFront,
  showWhole,
  startOfPage,
  titleInFront,
  WINDOW,
} from './domFocus';
import { usesKeyboard, watchKeyboard } from './keyboardUse';

const HIDDEN = '[aria-hidden="true"]';

/** Something that has or had the focus. */
interface Place {
  control: HTMLElement;
  /** Surrounds the control. When the control is removed, browsers keep this where it was. */
  spot: Range;
  /** Removed when the page closes, or when it has loaded and replaces all that it showed before. */
  start?: HTMLElement;
}

/** The last place on each covered page and behind each open window, and at the end the latest. */
let places: Place[] = [];
/** Set while the focus waits on a control until the title appears. Some pages never have one. */
let isWaiting = false;
/** Set while a new page has nothing that can get the focus. */
let isNowhere = false;
/** The step that has replaced another on the same page, until its heading has the focus. */
let newStep: HTMLElement | undefined;

const isGone = ({ control, start }: Place) => !control.isConnected && !start?.isConnected;

const isOpen = (place: Place) =>
  !isGone(place) &&
  isInFront(place.control.isConnected ? place.control : place.spot.startContainer);

const nameOf = (control: Element) => control.getAttribute('aria-label') ?? control.textContent;

/** The control that has replaced a removed one, or else the next one. */
function controlNear({ control: lost, spot }: Place): HTMLElement | undefined {
  const controls = controlsInFront().filter((control) => spot.startContainer.contains(control));
  const next = controls.filter((control) => spot.comparePoint(control, 0) > 0);
  return next.find((control) => nameOf(control) === nameOf(lost)) ?? next[0] ?? controls.at(-1);
}

/**
 * Makes the tab key skip the same as screen readers: other tabs and covered pages. Only looks at what
 * has changed, because many pages can be open.
 */
function skipHidden({ target, addedNodes }: MutationRecord): void {
  const added = [...addedNodes].filter((node) => node instanceof Element);
  const hidden = added.flatMap((view) => [...view.querySelectorAll(HIDDEN)]);
  for (const view of [target, ...added, ...hidden]) {
    if (view instanceof Element) view.toggleAttribute('inert', view.matches(HIDDEN));
  }
}

const findHeading = () => (newStep && isInFront(newStep) ? headingIn(newStep) : titleInFront());

/** Focuses the heading of a new page or step, or something else until the heading appears. */
function focusHeading(): void {
  const step = newStep;
  const heading = findHeading();
  const target = heading ?? startOfPage();
  if (target) focusOn(target);
  // `noteFocus` has just reset these.
  isWaiting = !heading;
  isNowhere = !target;
  newStep = heading ? undefined : step;
}

/**
 * Called when what had the focus is hidden or removed. If a page or window has closed, this returns
 * to what had the focus before it opened.
 */
function recoverFocus(): void {
  const place = newStep && isInFront(newStep) ? undefined : places.find(isOpen);
  if (place?.control.isConnected) {
    focusOn(place.control);
    return;
  }
  const next = place && controlNear(place);
  if (next) {
    focusOn(next);
    if (usesKeyboard()) showWhole(next);
  } else if (!place || !titleInFront()) focusHeading();
  // Otherwise a part of the page is still empty, and the next change calls this again.
}

function followChanges(changes: MutationRecord[] = []): void {
  changes.forEach(skipHidden);
  const control = places.at(-1)?.control;
  const { activeElement } = document;
  // No event tells that the focus is inside a web page, such as the chat.
  const isInWebPage = activeElement instanceof HTMLIFrameElement && isInFront(activeElement);
  if (!control || isInWebPage) return;
  if (!control.isConnected || control.closest(HIDDEN)) recoverFocus();
  // The new page has closed before it showed anything.
  else if (isNowhere) focusOn(control);
  else if (isWaiting && findHeading()) focusHeading();
  else if (control.hasAttribute('disabled')) focusOn(control);
}

/**
 * Moves the focus to the heading of a step that has replaced another on the same page, unless the
 * step has focused a field.
 */
export function followStep(id: string): void {
  const step = document.getElementById(id);
  if (!step || step.contains(document.activeElement) || !isInFront(step)) return;
  // Wait for the pending changes: until then, the step is inert.
  newStep = step;
  isWaiting = true;
}

function noteFocus({ target }: FocusEvent): void {
  if (!(target instanceof HTMLElement)) return;
  if (target !== places.at(-1)?.control) newStep = undefined;
  // A sheet that opens can focus its scroll area, which has no name.
  isWaiting = target.tabIndex < 0 && target.closest(WINDOW) !== null && !places.some(isOpen);
  isNowhere = false;
  const spot = new Range();
  spot.selectNode(target);
  const others = places.filter((place) => !isGone(place) && !isOpen(place));
  places = [...others, { control: target, spot, start: startOfPage() }];
  // A closing sheet gives the focus back to its page, but another page may cover that page by now.
  queueMicrotask(followChanges);
}

/**
 * Keeps the focus where the shopper is when a page opens or closes, and when a control is disabled
 * or removed. Otherwise browsers would start again at the top.
 */
export function installPageFocus(): void {
  watchKeyboard();
  window.addEventListener('focusin', noteFocus);
  window.addEventListener('focusout', ({ target, relatedTarget }) => {
    // `focusOn` enables a busy button, so that it can keep the focus.
    if (target instanceof HTMLButtonElement && relatedTarget) {
      target.disabled = target.getAttribute('aria-disabled') === 'true';
    }
  });
  // Browsers move the focus after this event, and can leave most of the control out of view. If
  // another key follows at once, it may scroll elsewhere.
  let showing: ReturnType<typeof setTimeout>;
  window.addEventListener('keydown', ({ key }) => {
    clearTimeout(showing);
    if (key === 'Tab') showing = setTimeout(() => showWhole(document.activeElement));
  });
  new MutationObserver(followChanges).observe(document, {
    attributeFilter: ['aria-hidden', 'disabled'],
    childList: true,
    subtree: true,
  });
}

/** Not needed in browsers, where the title is found in the document. */
export const followPage = (): void => {};
export const titleRef = (): undefined => undefined;
