/** A view and its distance from the top of the app, without any scrolling or sliding. */
export type Place = [view: HTMLElement, top: number];

/**
 * The places of a view and of those around it, the inner ones first. React Native measures views as
 * browsers do, but the offset of a page's content changes as it scrolls, so it is left out.
 */
export function placesAround(view: HTMLElement, page: HTMLElement): Place[] {
  const parent = view.offsetParent as HTMLElement | null;
  const around = parent ? placesAround(parent, page) : [];
  const top = (around[0]?.[1] ?? 0) + (parent === page ? 0 : view.offsetTop);
  return [[view, top], ...around];
}

/**
 * The parts of a drawing in a browser, and those of a text on a phone, have no place of their own. For
 * those, returns the view around them.
 */
export const laidOut = (view: HTMLElement): HTMLElement =>
  view.offsetParent || !view.parentElement ? view : laidOut(view.parentElement);

/**
 * The scroll offset of a page. `reported` may be outdated while the page is being scrolled. But if the
 * page has just become too short, it is the offset from before.
 */
export function offsetOf({ scrollTop, scrollHeight, clientHeight }: HTMLElement, reported: number) {
  const isAtEnd = scrollTop >= scrollHeight - clientHeight - 1;
  return isAtEnd ? Math.max(reported, scrollTop) : scrollTop;
}
