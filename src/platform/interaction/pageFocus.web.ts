import {
  focusOn,
  frontOfAll,
  HEADING,
  isOnScreen,
  isReachable,
  SHEET,
  titleInFront,
} from './domFocus';

const HIDDEN = '[aria-hidden="true"]';
const CONTROL = 'a[href], button:enabled, input, textarea, [tabindex="0"]';
const FOCUSABLE = `${CONTROL}, [tabindex]`;

let focused: HTMLElement | undefined;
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
/** What had the focus last outside of sheets. It usually opened the sheet in front. */
let opener: HTMLElement | undefined;
/** The change of the page that removed the opener while its sheet was open, if there was one. */
let openerRemoval: MutationRecord | undefined;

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
  // The button that opened a page can be disabled by what was done there.
  if (target?.hasAttribute('disabled')) keepFocus(target);
  if (target) focusOn(target);
  else if (!standIn || standIn !== document.activeElement || !isReachable(standIn)) {
    standIn =
      titleInFront() ?? [...frontOfAll().querySelectorAll<HTMLElement>(CONTROL)].find(isOnScreen);
    if (standIn) focusOn(standIn);
  }
  isTitleMissing = !target;
}

/** Focuses the control that has replaced a removed one, or else the next control. */
function focusNear(lost: HTMLElement, { target, previousSibling: before }: MutationRecord): void {
  const controls = controlsIn(target);
  const isNext = (control: Node) =>
    !before?.isConnected ||
    before.compareDocumentPosition(control) === Node.DOCUMENT_POSITION_FOLLOWING;
  const next =
    controls.find((control) => nameOf(control) === nameOf(lost)) ??
    controls.find(isNext) ??
    controls.at(-1);
  const title = titleInFront();
  if (next) focusOn(next);
  else if (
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

function handleChanges(changes: MutationRecord[]): void {
  changes.forEach(skipHidden);
  if (opener && !opener.isConnected) {
    openerRemoval = removalOf(opener, changes);
    opener = undefined;
  }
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
      covered = [...covered.filter((place) => place.isConnected), focused];
      focused = undefined;
      focusPage();
    }
  } else if (focused && isNowhere) {
    const lost = focused;
    focused = undefined;
    const removal = removalOf(lost, changes);
    const isSheetClosed = removal?.target === document.body;
    const isPageReplaced = !isSheetClosed && removal !== undefined && hadTitle(removal);
    const isPageClosed = isPageReplaced || covered.some(isReachable) || changes.some(isUncovered);
    // A closing sheet can't give the focus back to a busy button.
    const isOpenerBusy = opener?.hasAttribute('disabled') && isReachable(opener);
    if (opener && isOpenerBusy && lost.closest(SHEET)) keepFocus(opener);
    // When a page has loaded, it renders its title again.
    else if (isPageClosed || lost.matches(HEADING)) focusPage();
    else if (removal) focusNear(lost, (isSheetClosed && openerRemoval) || removal);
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
  window.addEventListener('focusin', ({ target }) => {
    if (!(target instanceof HTMLElement)) return;
    focused = target;
    isTitleMissing = false;
    gap = undefined;
    if (target !== standIn) newStep = undefined;
    if (!target.closest(SHEET)) {
      opener = target;
      openerRemoval = undefined;
    } else if (!target.matches(FOCUSABLE)) {
      // A sheet that opens can focus its scroll area, which has no name.
      queueMicrotask(focusPage);
    }
    // A closing sheet gives the focus back to its page, but another page may cover that page by now.
    if (!isReachable(target)) queueMicrotask(() => handleChanges([]));
  });
  window.addEventListener('focusout', ({ target, relatedTarget }) => {
    if (target instanceof HTMLButtonElement && relatedTarget) {
      target.disabled = target.getAttribute('aria-disabled') === 'true';
    }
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
