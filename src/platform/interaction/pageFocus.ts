import { AccessibilityInfo, type HostInstance } from 'react-native';

/** What a screen reader pressed last on each page, by the key of the page's route. */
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

/** Moves a screen reader to a view and reads it. */
const readFrom = (view: HostInstance): void =>
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');

/** Moves a screen reader to the title of a page that opens, and back when the page closes. */
export function followPage(key: string): void {
  if (key === page) return;
  const staysPut = page === '' || isOnTab;
  page = key;
  isOnTab = false;
  if (staysPut) return;
  const place = places.get(key)?.deref();
  places.delete(key);
  due.until = 0;
  if (place) readFrom(place);
  else readTitle(key);
}

/** Moves a screen reader to the first heading of a step that has replaced another on the same page. */
export const followStep = (id: string): void => readTitle(id);

function readTitle(key: string): void {
  const title = titles.get(key);
  due = { key, until: title ? 0 : Date.now() + SOON };
  if (title) readFrom(title);
}

/** The `ref` for the title of a page, by the key of its route, or for the headings of a step. */
export const titleRef = (key: string) => (title: HostInstance | null) => {
  if (!title || titles.has(key)) return;
  titles.set(key, title);
  if (key === due.key && Date.now() < due.until) readTitle(key);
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
