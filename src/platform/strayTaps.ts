/**
 * Something to press. The same view with other words is another control, because it does another thing.
 * One that turns something on and off has no words here: people press it twice on purpose.
 */
export interface Control {
  view: object;
  words?: string;
}

interface Touch {
  x: number;
  y: number;
  /** In milliseconds, from any moment on. */
  time: number;
  /** Missing where there is nothing to press. */
  control?: Control;
  /** Set if the touch can't be the second half of a double tap. */
  isAimed?: boolean;
}

/** How far apart two taps at one spot may land, in points. */
const SPOT = 24;
/** How long a second tap counts as meant for the first control, in milliseconds. */
const MOMENT = 1000;
/** Taps that follow each other faster than this are one burst, and none of them is aimed anew. */
const BURST = 400;

let last: Touch | undefined;
let endsAt = 0;

const isSame = (one: Control, other: Control) =>
  one.view === other.view && one.words === other.words;

/**
 * Tells whether a touch was meant for the control that lay at this spot a moment ago. Between two taps
 * a new page, a sheet or the next row of a list can come beneath the finger. The second tap must not
 * press it.
 */
export function isStrayTap(touch: Touch): boolean {
  const isSecond =
    last !== undefined &&
    !touch.isAimed &&
    touch.time < endsAt &&
    Math.hypot(touch.x - last.x, touch.y - last.y) <= SPOT;

  if (isSecond && last?.control && touch.control && !isSame(last.control, touch.control)) {
    endsAt = Math.max(endsAt, touch.time + BURST);
    return true;
  }
  // A tap on the spinner that replaces a button is still meant for the button.
  const control = touch.control ?? (isSecond ? last?.control : undefined);
  last = { ...touch, control };
  endsAt = touch.time + MOMENT;
  return false;
}

/** Forgets the last tap: the finger has scrolled, so that the shopper has looked at the page since. */
export function forgetLastTap(): void {
  last = undefined;
}

/** The next control at this spot can be pressed sooner, as "Back" is to leave several pages. */
export function allowNextTapSoon(): void {
  if (last) endsAt = Math.min(endsAt, last.time + BURST);
}
