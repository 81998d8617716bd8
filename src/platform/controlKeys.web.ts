/** What browsers leave to the page: links without an address, and choices that aren't buttons. */
const PRESSED_BY: Record<string, string | undefined> = {
  Enter: '[role=link]:not([href])',
  ' ': '[role=checkbox], [role=radio], [role=switch]',
};

/** Lets the enter key follow links, also those within a text, and the space bar tick and switch. */
export function installControlKeys(): void {
  // A Pressable that is a link keeps the key from the window, but doesn't follow it.
  window.addEventListener('keydown', followKey, true);
}

function followKey(event: KeyboardEvent): void {
  const { key, repeat, target } = event;
  const controls = PRESSED_BY[key];
  if (!controls || !(target instanceof HTMLElement) || !target.matches(controls)) return;
  event.preventDefault();
  if (!repeat) target.click();
}
