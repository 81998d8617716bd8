import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { type Control, forgetLastTap, isStrayTap } from './strayTaps';

/** An id marks a toggle that shows its state only in its label. `Pressable` sets `data-choice`. */
const TOGGLE = '[aria-checked], [aria-expanded], [aria-pressed]:not([data-choice]), [id]';

function controlOf(target: EventTarget | null): Control | undefined {
  const view =
    target instanceof Element && target.closest('[tabindex], a, button, input, textarea');
  if (!view) return undefined;
  if (view.matches(TOGGLE)) return { view };
  return { view, words: view.getAttribute('aria-label') ?? view.textContent ?? '' };
}

/** Blocks stray taps on the whole page. Returns a function that stops this. */
function catchStrayTaps(): () => void {
  const watching = new AbortController();
  let pointer = '';
  let isStray = false;

  const judge = (event: MouseEvent, isAimed = false) => {
    const { clientX: x, clientY: y, timeStamp: time, target } = event;
    isStray = isStrayTap({ x, y, time, control: controlOf(target), isAimed });
  };
  const stop = (event: Event) => {
    event.stopPropagation();
    // The touch may still become a scroll.
    if (event.type !== 'touchstart') event.preventDefault();
  };
  const listen = <Type extends keyof WindowEventMap>(
    type: Type,
    listener: (event: WindowEventMap[Type]) => void,
  ) => window.addEventListener(type, listener, { capture: true, signal: watching.signal });

  listen('pointerdown', (event) => {
    pointer = event.pointerType;
    if (pointer !== 'mouse') judge(event);
  });
  // Sent when the browser begins to scroll.
  listen('pointercancel', forgetLastTap);
  listen('touchstart', (event) => isStray && stop(event));
  listen('mousedown', (event) => {
    // The browser counts the clicks of a mouse itself, in `detail`.
    if (pointer === 'mouse') judge(event, event.detail < 2);
    if (isStray) stop(event);
  });
  // Keys cause clicks on the focused control too, with a `detail` of 0.
  listen('click', (event) => isStray && event.detail > 0 && stop(event));
  return () => watching.abort();
}

/** In browsers, the navigators have no gestures. */
export function GestureRoot(props: ViewProps) {
  useEffect(catchStrayTaps, []);
  return <View {...props} />;
}
