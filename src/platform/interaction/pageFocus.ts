import { AccessibilityInfo, type HostInstance } from 'react-native';

/** What a screen reader pressed last on each page, by the key of the page's route. */
const places = new Map<string, WeakRef<HostInstance>>();
const titles = new Map<string, HostInstance>();
let page = '';
/** Set when a tab was pressed. The tab stays visible, so the screen reader can stay on it. */
let isOnTab = false;
/** How long a new page has to draw its title, in milliseconds. Reading it later would interrupt. */
const SOON = 2000;
let titleIsDueUntil = 0;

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
  const place = places.get(key)?.deref() ?? titles.get(key);
  places.delete(key);
  titleIsDueUntil = place ? 0 : Date.now() + SOON;
  if (place) readFrom(place);
}

/** The `ref` for the title of a page. */
export const titleRef = (key: string) => (title: HostInstance | null) => {
  if (!title) return;
  titles.set(key, title);
  if (key === page && Date.now() < titleIsDueUntil) {
    titleIsDueUntil = 0;
    readFrom(title);
  }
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
