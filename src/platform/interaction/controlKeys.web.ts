/** The controls on which browsers ignore these keys. */
const PRESSED_BY: Record<string, string | undefined> = {
  Enter: '[role=link]:not([href])',
  ' ': '[role=checkbox], [role=radio], [role=switch]',
};

/** Lets the enter key open links, and the space bar press checkboxes, radio buttons and switches. */
export function installControlKeys(): void {
  // Capture the event, because a Pressable with the role "link" stops it but doesn't open the link.
  window.addEventListener('keydown', followKey, true);
}

function followKey(event: KeyboardEvent): void {
  const { key, repeat, target } = event;
  const controls = PRESSED_BY[key];
  if (!controls || !(target instanceof HTMLElement) || !target.matches(controls)) return;
  event.preventDefault();
  if (!repeat) target.click();
}
