let isKeyLast = false;

/** In browsers, a control that was pressed with a finger or the mouse has the focus too. */
export const usesKeyboard = (): boolean => isKeyLast;

/** Call this at start-up, so that it notices the first key. */
export function watchKeyboard(): void {
  window.addEventListener('keydown', () => (isKeyLast = true), true);
  window.addEventListener('pointerdown', () => (isKeyLast = false), true);
}
