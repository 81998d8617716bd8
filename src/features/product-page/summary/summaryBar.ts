/** How much room the summary bar takes at most. */
export const PRODUCT_SUMMARY_HEIGHT = 130;
/** Past this offset the product's name and price are out of sight. */
export const PRODUCT_SUMMARY_SCROLL_POSITION = 400;

export const ScrollDirections = { DOWN: 'Down', UP: 'Up' } as const;

/** Where the page is scrolled to, and whether it shows the summary bar there. */
interface PageScroll {
  offset: number;
  direction: (typeof ScrollDirections)[keyof typeof ScrollDirections];
  isSummaryShown: boolean;
}

export const PAGE_AT_TOP: PageScroll = {
  offset: 0,
  direction: ScrollDirections.DOWN,
  isSummaryShown: false,
};

/**
 * The bar comes when the shopper has scrolled past the top of the page, and goes when they turn back
 * near it; further down it stays.
 */
export function scrolledTo(offset: number, last: PageScroll, windowHeight: number): PageScroll {
  const { DOWN, UP } = ScrollDirections;
  const turn = offset > last.offset ? DOWN : UP;
  const direction = offset === last.offset ? last.direction : turn;
  const isPast = offset > PRODUCT_SUMMARY_SCROLL_POSITION;
  const isBefore = offset < PRODUCT_SUMMARY_SCROLL_POSITION;
  const isLeaving = (isBefore || direction === UP) && offset < windowHeight - 100;
  const isSummaryShown = last.isSummaryShown ? !isLeaving : isPast && direction === DOWN;
  return { offset, direction, isSummaryShown };
}
