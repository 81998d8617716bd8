const CHOICES = '[role=checkbox], [role=radio], [role=switch]';

/** Pressables in a browser take the space bar for buttons alone; it ticks and switches too. */
export function installSpaceKey(): void {
  window.addEventListener('keydown', (event) => {
    const { key, target } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(CHOICES)) return;
    event.preventDefault();
    if (!event.repeat) target.click();
  });
}
