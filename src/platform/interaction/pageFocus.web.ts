import {
  focusOn,
  frontOfAll,
  HEADING,
  isOnScreen,
  isReachable,
  showWhole,
  titleInFront,
  WINDOW,
} from './domFocus';
import { usesKeyboard, watchKeyboard } from './keyboardUse';

const HIDDEN = '[aria-hidden="true"]';
const CONTROL = 'a[href], button:enabled, input, textarea, [tabindex="0"]';
const FOCUSABLE = `${CONTROL}, [tabindex]`;

interface Place {
  control: HTMLElement;
  /** The change that removed the control, if there was one. */
  removal?: MutationRecord;
}

let focused: HTMLElement | undefined;
/** What had the focus last on the page and in each open window. */
const places = new Map<ParentNode, Place>();
/** What had the focus on each covered page. The page that was covered last is at the end. */
let covered: HTMLElement[] = [];
/** Set while a new page has no title yet. */
let isTitleMissing = false;
/** The control that has the focus until the title appears. Some pages never have one. */
let standIn: HTMLElement | undefined;
/** The step that has replaced another on the same page, until its heading has the focus. */
let newStep: HTMLElement | undefined;
/** Where a control was removed and there is nothing else to focus yet. */
let gap: HTMLElement | undefined;

const nameOf = (control: Element) => control.getAttribute('aria-label') ?? control.textContent;

const controlsIn = (place: Node) =>
  [...frontOfAll().querySelectorAll<HTMLElement>(CONTROL)].filter(
    (control) => place.contains(control) && isReachable(control),
  );

const removalOf = (lost: Node, changes: MutationRecord[]): MutationRecord | undefined =>
  changes.find(({ removedNodes }) => [...removedNodes].some((node) => node.contains(lost)));

const hadTitle = ({ removedNodes }: MutationRecord): boolean =>
  [...removedNodes].some((node) => node instanceof Element && node.querySelector('h1') !== null);

/** What screen readers skip, the tab key must skip too: other tabs and covered pages. */
function skipHidden({ target, addedNodes }: MutationRecord): void {
  if (target instanceof HTMLElement) target.inert = target.matches(HIDDEN);
  for (const node of addedNodes) {
    if (!(node instanceof HTMLElement)) continue;
    for (const hidden of node.querySelectorAll<HTMLElement>(HIDDEN)) hidden.inert = true;
  }
}

/** Whether a page or a panel has come to the front again, not just a text. */
const isUncovered = ({ attributeName, target }: MutationRecord): boolean =>
  attributeName === 'aria-hidden' &&
  target instanceof HTMLElement &&
  !target.matches(HIDDEN) &&
  target.querySelector(CONTROL) !== null;

const isInFront = (step: HTMLElement) => isReachable(step) && frontOfAll().contains(step);

const headingOf = (step: HTMLElement) =>
  [...step.querySelectorAll<HTMLElement>(HEADING)].find(isReachable);

/**
 * Focuses the heading of a new step. On a new page, focuses what had the focus there before, or else
 * the title. If the heading or title is missing, focuses the first control until it appears.
 */
function focusPage(): void {
  if (newStep && !isInFront(newStep)) newStep = undefined;
  const place = newStep ? undefined : covered.findLast(isReachable);
  if (place) covered = covered.slice(0, covered.indexOf(place));
  const target = place ?? (newStep ? headingOf(newStep) : titleInFront());
  if (target) returnTo(target);
  else if (!standIn || standIn !== document.activeElement || !isReachable(standIn)) {
    standIn =
      titleInFront() ?? [...frontOfAll().querySelectorAll<HTMLElement>(CONTROL)].find(isOnScreen);
    if (standIn) focusOn(standIn);
  }
  isTitleMissing = !target;
}

/** Focuses the control that has replaced a removed one, or else the next control. */
function focusNear(lost: HTMLElement, removal: MutationRecord): void {
  const { target, previousSibling: before, nextSibling: after } = removal;
  const controls = controlsIn(target);
  const isNext = (control: Node) =>
    !before?.isConnected ||
    before.compareDocumentPosition(control) === Node.DOCUMENT_POSITION_FOLLOWING;
  const isInPlace = (control: Node) =>
    isNext(control) &&
    (!after?.isConnected ||
      after.compareDocumentPosition(control) === Node.DOCUMENT_POSITION_PRECEDING);
  const next =
    controls.find((control) => isInPlace(control) && nameOf(control) === nameOf(lost)) ??
    controls.find(isNext) ??
    controls.at(-1);
  const title = titleInFront();
  if (next) {
    focusOn(next);
    if (usesKeyboard()) showWhole(next);
  } else if (
    target instanceof HTMLElement &&
    target.isConnected &&
    title &&
    !target.contains(title)
  ) {
    focusOn(target);
    gap = target;
  } else focusPage();
}

/** Lets a control keep the focus while it is disabled. `aria-disabled` still says that it is. */
function keepFocus(control: HTMLElement): void {
  control.removeAttribute('disabled');
  control.tabIndex = 0;
  if (document.activeElement === document.body) focusOn(control);
}

/** The button that opened a page or a sheet can be disabled by what was done there. */
function returnTo(control: HTMLElement): void {
  if (control.hasAttribute('disabled')) keepFocus(control);
  focusOn(control);
}

/** Notes what was removed, closed or covered by another page. */
function updatePlaces(changes: MutationRecord[]): void {
  for (const [layer, place] of places) {
    const { control } = place;
    if (!layer.isConnected) places.delete(layer);
    else if (!control.isConnected) place.removal ??= removalOf(control, changes);
    else if (control.closest(HIDDEN)) {
      covered = [...covered.filter((other) => other.isConnected), control];
      places.delete(layer);
    }
  }
}

/**
 * When a window has closed, focuses what had the focus before it opened. Otherwise, or if that was
 * removed too, focuses what is in its place.
 */
function recoverFocus(changes: MutationRecord[]): void {
  const { control, removal } = places.get(frontOfAll()) ?? {};
  const isPageClosed =
    (removal && hadTitle(removal)) || covered.some(isReachable) || changes.some(isUncovered);
  if (control && isReachable(control)) returnTo(control);
  // When a page has loaded, it renders its title again.
  else if (!control || !removal || isPageClosed || control.matches(HEADING)) focusPage();
  else focusNear(control, removal);
}

function handleChanges(changes: MutationRecord[]): void {
  changes.forEach(skipHidden);
  updatePlaces(changes);
  const { activeElement } = document;
  const isNowhere = activeElement === document.body;
  if (isTitleMissing && (isNowhere || activeElement === standIn)) focusPage();
  else if (gap && (isNowhere || activeElement === gap)) {
    const [control] = controlsIn(gap);
    if (control) focusOn(control);
    else if (!gap.isConnected) focusPage();
  } else if (focused?.isConnected) {
    if (focused.hasAttribute('disabled')) keepFocus(focused);
    else if (focused.closest(HIDDEN)) {
      focused = undefined;
      focusPage();
    }
  } else if (focused && isNowhere) {
    focused = undefined;
    recoverFocus(changes);
  }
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
  isTitleMissing = true;
  standIn = focused?.isConnected ? focused : undefined;
}

/**
 * Keeps the focus where the shopper is when a page opens or closes, and when a control is disabled
 * or removed. Otherwise browsers would start again at the top.
 */
export function installPageFocus(): void {
  watchKeyboard();
  window.addEventListener('focusin', ({ target }) => {
    if (!(target instanceof HTMLElement)) return;
    focused = target;
    isTitleMissing = false;
    gap = undefined;
    if (target !== standIn) newStep = undefined;
    const layer = target.closest(WINDOW) ?? document;
    // A sheet that opens can focus its scroll area, which has no name.
    const isNew = layer !== document && !places.has(layer);
    if (isNew && !target.matches(FOCUSABLE)) queueMicrotask(focusPage);
    places.set(layer, { control: target });
    // A closing sheet gives the focus back to its page, but another page may cover that page by now.
    if (!isReachable(target)) queueMicrotask(() => handleChanges([]));
  });
  window.addEventListener('focusout', ({ target, relatedTarget }) => {
    if (target instanceof HTMLButtonElement && relatedTarget) {
      target.disabled = target.getAttribute('aria-disabled') === 'true';
    }
  });
  // Browsers move the focus after this event, and can leave most of the control out of view. If
  // another key follows at once, it may scroll elsewhere.
  let showing: ReturnType<typeof setTimeout>;
  window.addEventListener('keydown', ({ key }) => {
    clearTimeout(showing);
    if (key === 'Tab') showing = setTimeout(() => focused?.isConnected && showWhole(focused));
  });
  new MutationObserver(handleChanges).observe(document, {
    attributeFilter: ['aria-hidden', 'disabled'],
    childList: true,
    subtree: true,
  });
}

/** Not needed in browsers, where the title is found in the document. */
export const followPage = (): void => {};
export const titleRef = (): undefined => undefined;
