/** How long a screen reader needs to notice the text, in milliseconds. */
const NOTICED = 1000;

let region: HTMLElement | undefined;

/** Screen readers only announce text that is added to an existing region. */
function liveRegion(): HTMLElement {
  if (region?.isConnected) return region;
  region = document.createElement('div');
  region.setAttribute('role', 'status');
  region.style.cssText = 'position: fixed; width: 1px; height: 1px; clip-path: inset(50%)';
  region.style.overflow = 'hidden';
  document.body.append(region);
  return region;
}

/** Makes a screen reader say something that isn't written on the screen. */
export function announce(text: string): void {
  const words = document.createElement('p');
  words.textContent = text;
  liveRegion().append(words);
  setTimeout(() => words.remove(), NOTICED);
}

/** Not needed in browsers: they read dialogs when they get the focus, and the role "alert" at once. */
export const announceOnPhones = (): void => {};
