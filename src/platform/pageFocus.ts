import { AccessibilityInfo, type HostInstance } from 'react-native';

/** What a screen reader pressed last on each page, by the keys of their routes. */
const places = new Map<string, HostInstance>();
const titles = new Map<string, HostInstance>();
let page = '';
/** Set by a press on a tab, which stays in sight and keeps the reader. */
let isOnTab = false;
/** Set while a page has opened whose title isn't drawn yet. */
let isComing = false;

/** Has a screen reader go to a view and read it. */
export const readFrom = (view: HostInstance): void =>
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');

/** Takes a screen reader to the title of a page that opens, and back to its place when it closes. */
export function followPage(key: string): void {
  if (key === page) return;
  const isFirst = page === '';
  page = key;
  if (isFirst || isOnTab) return;
  const place = places.get(key) ?? titles.get(key);
  places.delete(key);
  isComing = !place;
  if (place) readFrom(place);
}

/** Gives the title of a page, as a `ref`. */
export const titleRef = (key: string) => (title: HostInstance | null) => {
  if (!title) return;
  titles.set(key, title);
  if (isComing && key === page) {
    isComing = false;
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
  if (!isTab) places.set(page, pressed as HostInstance);
}

/** Phones need nothing more. */
export const installPageFocus = (): void => {};
