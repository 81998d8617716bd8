import { AccessibilityInfo, type HostInstance, TextInput } from 'react-native';

/**
 * Where a screen reader continues on each page, by the key of the page's route: at what it pressed
 * last, or at a step that has appeared since.
 */
const places = new Map<string, WeakRef<HostInstance>>();
/** The titles of pages, and the first headings of steps. */
const titles = new Map<string, HostInstance>();
let page = '';
/** Set when a tab was pressed. The tab stays visible, so the screen reader can stay on it. */
let isOnTab = false;
/**
 * How long a new page or step has to draw its title, in milliseconds. Reading it later would
 * interrupt.
 */
const SOON = 2000;
let due = { key: '', until: 0 };
/**
 * How long a page needs to appear after it has opened or returned, in milliseconds. Android can't move
 * a screen reader to a view that isn't on the screen yet.
 */
const APPEARING = 200;

/**
 * Moves a screen reader to a place on a page and reads it. Without a place, or if it no longer exists,
 * this reads the title of the page or step.
 */
function read(key: string, place?: HostInstance): void {
  due = { key, until: Date.now() + SOON };
  setTimeout(() => {
    const view = place?.isConnected ? place : titles.get(key);
    if (!view || key !== due.key || due.until === 0) return;
    due.until = 0;
    // The page or step has focused a field, which moved the screen reader there.
    if (TextInput.State.currentlyFocusedInput()?.isConnected) return;
    AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  }, APPEARING);
}

/** Moves a screen reader to the title of a page that opens, and back when the page closes. */
export function followPage(key: string): void {
  if (key === page) return;
  const staysPut = page === '' || isOnTab;
  page = key;
  isOnTab = false;
  if (staysPut) return;
  const place = places.get(key)?.deref();
  places.delete(key);
  read(key, place);
}

/**
 * Moves a screen reader to the first heading of a step that has replaced another on the same page. If
 * the shopper is on another page, this waits until they return.
 */
export function followStep(id: string, key = page): void {
  const heading = titles.get(id);
  if (key === page) read(id);
  else if (heading) places.set(key, new WeakRef(heading));
}

/** The `ref` for the title of a page, by the key of its route, or for the headings of a step. */
export const titleRef = (key: string) => (title: HostInstance | null) => {
  if (!title || titles.has(key)) return;
  titles.set(key, title);
  if (key === due.key && Date.now() < due.until) read(key);
  return () => {
    titles.delete(key);
    places.delete(key);
  };
};

/** Remembers what a screen reader has pressed. Not called for fingers, which don't need it. */
export function rememberPress(pressed: unknown, isTab: boolean): void {
  isOnTab = isTab;
  if (!isTab) places.set(page, new WeakRef(pressed as HostInstance));
}

/** Not needed on phones. */
export const installPageFocus = (): void => {};
