export const DotTypes = {
  ACTIVE: { diameter: 8, opacity: 1 },
  INACTIVE: { diameter: 8, opacity: 0.2 },
  MEDIUM: { diameter: 5, opacity: 0.2 },
  SMALL: { diameter: 3, opacity: 0.2 },
  /** Keeps its place in the strip. */
  EMPTY: { diameter: 3, opacity: 0 },
};
export type DotStyle = (typeof DotTypes)[keyof typeof DotTypes];

const MOST_IN_FULL = 4;

/** From so many pages on, only those around the current one have a dot to be seen. */
export const isStrip = (maxPage: number): boolean => maxPage > MOST_IN_FULL;

interface DotPlace {
  /** The page that the dot stands for, counted from 0 as the current one. */
  idx: number;
  curPage: number;
  maxPage: number;
}

/** Three dots have their full size, the current page as the last of them; the others shrink away. */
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

/** How far the strip has moved to the left, so that the current page's dot is in sight. */
export const stripOffset = (curPage: number): number => Math.max(0, 18 + (curPage - 4) * 9);
