/**
 * Something to press. If the text of a view changes, the view counts as another control, because it
 * now does something else. Toggles have no `words`, because people press them twice on purpose.
 */
export interface Control {
  view: object;
  words?: string;
}

interface Touch {
  x: number;
  y: number;
  /** In milliseconds since any fixed moment. */
  time: number;
  /** Undefined if there is nothing to press. */
  control?: Control;
  /** True if the touch can't be the second half of a double tap. */
  isAimed?: boolean;
}

/** How far apart two taps at the same spot can be, in points. */
const SPOT = 24;
/** How long a second tap at the same spot is meant for the first control, in milliseconds. */
const MOMENT = 1000;
/** In milliseconds. Taps that follow each other faster than this are all meant for one control. */
const BURST = 400;

let last: Touch | undefined;
let endsAt = 0;

const isSame = (one: Control, other: Control) =>
  one.view === other.view && one.words === other.words;

/**
 * Whether a tap was meant for the control that was at this spot a moment ago. Between two taps, a
 * new page, a sheet or the next row of a list may appear under the finger. The second tap must not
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
  // A tap on the spinner that has replaced a button is still meant for the button.
  const control = touch.control ?? (isSecond ? last?.control : undefined);
  last = { ...touch, control };
  endsAt = touch.time + MOMENT;
  return false;
}

/** Called when the shopper scrolls: they have looked at the page since the last tap. */
export function forgetLastTap(): void {
  last = undefined;
}

/** Lets the shopper press the next control at this spot sooner, as for "Back" on several pages. */
export function allowNextTapSoon(): void {
  if (last) endsAt = Math.min(endsAt, last.time + BURST);
}
