import { type LaidOut, layOut, sizeOf } from './layOut';

/** In points. The two layout engines round differently, by too little to see. */
const TOLERANCE = 2.5;

const nameOf = (element: HTMLElement) =>
  `${element.role ?? element.tagName.toLowerCase()} "${(element.ariaLabel ?? element.textContent ?? '').slice(0, 60)}"`;

const isHidden = (element: HTMLElement) =>
  !element.checkVisibility({ visibilityProperty: true }) || element.ariaHidden === 'true';

/** Where the browser drew an element: its size, and its place inside its parent. */
function drawnBox(element: HTMLElement) {
  const { left, top } = element.getBoundingClientRect();
  const parent = element.parentElement;
  const from = parent?.getBoundingClientRect();
  return {
    left: left - (from?.left ?? 0) + (parent?.scrollLeft ?? 0),
    top: top - (from?.top ?? 0) + (parent?.scrollTop ?? 0),
    ...sizeOf(element),
  };
}

/** Lists only the innermost elements that differ, because they also change their parents. */
function differences({ element, isText, box, children }: LaidOut): string[] {
  if (isHidden(element)) return [];
  const inside = children.flatMap(differences);
  if (inside.length > 0 && !isText) return inside;

  const isMoved = [element, element.parentElement].some(
    (one) => one && getComputedStyle(one).transform !== 'none',
  );
  const drawn = drawnBox(element);
  const sides = isMoved
    ? (['width', 'height'] as const)
    : (['left', 'top', 'width', 'height'] as const);
  const found = sides
    .filter((side) => Math.abs(drawn[side] - box[side]) > TOLERANCE)
    .map((side) => `${side} ${drawn[side].toFixed(1)}, on a phone ${box[side].toFixed(1)}`);
  return found.length > 0 ? [`${nameOf(element)}: ${found.join('; ')}`] : [];
}

declare global {
  interface Window {
    phoneDifferences: () => string[];
  }
}

window.phoneDifferences = () => {
  const root = document.getElementById('root');
  return root ? differences(layOut(root)) : ['no app'];
};
