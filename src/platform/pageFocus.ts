import { AccessibilityInfo, type HostInstance } from 'react-native';

/** What a screen reader pressed last on each page, by the keys of their routes. */
const places = new Map<string, WeakRef<HostInstance>>();
const titles = new Map<string, HostInstance>();
let page = '';
/** Set by a press on a tab, which stays in sight and keeps the reader. */
let isOnTab = false;
/** How long a page that opens may draw its title late, in milliseconds. After that it would interrupt. */
const SOON = 2000;
let titleIsDueUntil = 0;

/** Has a screen reader go to a view and read it. */
const readFrom = (view: HostInstance): void =>
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');

/** Takes a screen reader to the title of a page that opens, and back to its place when it closes. */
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

/** Gives the title of a page, as a `ref`. */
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

/** Notes what a screen reader has pressed. Fingers press in another way, and need no way back. */
export function rememberPress(pressed: unknown, isTab: boolean): void {
  isOnTab = isTab;
  if (!isTab) places.set(page, new WeakRef(pressed as HostInstance));
}

/** Phones need nothing more. */
export const installPageFocus = (): void => {};
