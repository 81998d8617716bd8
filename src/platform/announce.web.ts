/** Long enough for a screen reader to notice the text, in milliseconds. */
const NOTICED = 1000;

let region: HTMLElement | undefined;

/** A screen reader only says what is added to a region that it knows already. */
function liveRegion(): HTMLElement {
  if (region?.isConnected) return region;
  region = document.createElement('div');
  region.setAttribute('role', 'status');
  region.style.cssText = 'position: fixed; width: 1px; height: 1px; clip-path: inset(50%)';
  region.style.overflow = 'hidden';
  document.body.append(region);
  return region;
}

/** Has a screen reader say something that the screen doesn't show in words. */
export function announce(text: string): void {
  const words = document.createElement('p');
  words.textContent = text;
  liveRegion().append(words);
  setTimeout(() => words.remove(), NOTICED);
}

/** Browsers read the name of a dialog that has the focus. */
export const announceWindow = (): void => {};
