/** In pixels. A press that moves less than this is a click. */
const SLOP = 6;

const isRow = (element: Element) =>
  element.scrollWidth > element.clientWidth &&
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowX);

function rowAround(target: EventTarget | null): HTMLElement | undefined {
  let element = target instanceof HTMLElement ? target : null;
  while (element && !isRow(element)) element = element.parentElement;
  return element ?? undefined;
}

/** Lets a row scroll on a little, to a position where it can stop. */
function scrollOn(row: HTMLElement, push: number) {
  const from = row.scrollLeft;
  const restoreSnapping = () => {
    row.style.scrollSnapType = '';
  };
  restoreSnapping();
  row.scrollLeft = from + push;
  const to = row.scrollLeft;
  row.style.scrollSnapType = 'none';
  row.scrollLeft = from;
  row.scrollBy({ left: to - from, behavior: 'smooth' });
  // The changes above cause a `scrollend` event before the next frame, which must be ignored.
  requestAnimationFrame(() => {
    if (row.scrollLeft === to) restoreSnapping();
    else row.addEventListener('scrollend', restoreSnapping, { once: true });
  });
}

const stop = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** Ignores the click that follows when a mouse is released after a drag. */
export function pressNothing(): void {
  window.addEventListener('click', stop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', stop, true));
}

/** Lets a mouse swipe through rows, as a finger does. */
export function installMouseSwipe(): void {
  window.addEventListener('pointerdown', ({ pointerType, button, target, clientX }) => {
    const row = pointerType === 'mouse' && button === 0 ? rowAround(target) : undefined;
    if (!row) return;
    const start = row.scrollLeft;
    const press = new AbortController();
    const during = { capture: true, signal: press.signal };
    let distance = 0;
    let isSwipe = false;

    const move = (event: PointerEvent) => {
      if (event.buttons === 0) {
        // The release was not reported to the page.
        end();
        return;
      }
      distance = clientX - event.clientX;
      isSwipe ||= Math.abs(distance) > SLOP;
      if (!isSwipe) return;
      row.style.scrollSnapType = 'none';
      row.scrollLeft = start + distance;
    };
    const end = () => {
      press.abort();
      if (!isSwipe) return;
      scrollOn(row, (Math.sign(distance) * row.clientWidth) / 4);
      pressNothing();
    };
    window.addEventListener('pointermove', move, during);
    window.addEventListener('pointerup', end, during);
    for (const other of ['dragstart', 'selectstart']) {
      window.addEventListener(other, stop, during);
    }
  });
}
