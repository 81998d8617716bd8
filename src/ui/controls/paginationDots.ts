export const DotTypes = {
  ACTIVE: { diameter: 8, opacity: 1 },
  INACTIVE: { diameter: 8, opacity: 0.2 },
  MEDIUM: { diameter: 5, opacity: 0.2 },
  SMALL: { diameter: 3, opacity: 0.2 },
  /** Invisible, but takes up space in the strip. */
  EMPTY: { diameter: 3, opacity: 0 },
};
export type DotStyle = (typeof DotTypes)[keyof typeof DotTypes];

const MOST_IN_FULL = 4;

/** With more than four pages, only the dots near the current page are visible. */
export const isStrip = (maxPage: number): boolean => maxPage > MOST_IN_FULL;

interface DotPlace {
  /** The page of the dot, counted from 0 like `curPage`. */
  idx: number;
  curPage: number;
  maxPage: number;
}

/** The dots of the current page and the two before it are large. Dots further away are smaller. */
export function getDotStyle({ idx, curPage, maxPage }: DotPlace): DotStyle {
  if (idx === curPage) return DotTypes.ACTIVE;
  if (!isStrip(maxPage)) return DotTypes.INACTIVE;
  const last = Math.max(curPage, 2);
  const first = last - 2;
  const beyond = Math.max(first - idx, idx - last);
  if (beyond <= 0) return DotTypes.INACTIVE;
  if (beyond === 1) return DotTypes.MEDIUM;
  return curPage <= 3 && idx > last + 2 ? DotTypes.EMPTY : DotTypes.SMALL;
}

/** How far to move the strip to the left, so that the dot of the current page is visible. */
export const stripOffset = (curPage: number): number => Math.max(0, 18 + (curPage - 4) * 9);
