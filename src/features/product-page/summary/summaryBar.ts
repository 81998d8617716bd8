/** The maximum height of the summary bar. */
export const PRODUCT_SUMMARY_HEIGHT = 130;
/** Beyond this scroll position, the product's name and price are out of view. */
export const PRODUCT_SUMMARY_SCROLL_POSITION = 400;

export const ScrollDirections = { DOWN: 'Down', UP: 'Up' } as const;

/** The scroll position of the page, and whether the summary bar is shown. */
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
 * Shows the bar when the shopper scrolls down past the top of the page. Hides it when they scroll
 * back up near the top; further down, it stays.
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
