/** The controls on which browsers ignore these keys. */
const PRESSED_BY: Record<string, string | undefined> = {
  Enter: '[role=link]:not([href])',
  ' ': '[role=checkbox], [role=radio], [role=switch]',
};

const ARROWS: Record<string, number | undefined> = {
  ArrowDown: 1,
  ArrowRight: 1,
  ArrowLeft: -1,
  ArrowUp: -1,
};

/**
 * Lets the enter key open links, and the space bar press checkboxes, radio buttons and switches. The
 * arrow keys move through a group of radio buttons.
 */
export function installControlKeys(): void {
  // Capture the event, because a Pressable with the role "link" stops it but doesn't open the link.
  window.addEventListener('keydown', followKey, true);
}

function followKey(event: KeyboardEvent): void {
  const { key, repeat, target } = event;
  if (!(target instanceof HTMLElement)) return;
  const step = ARROWS[key];
  if (step) moveInGroup(event, target, step);
  const controls = PRESSED_BY[key];
  if (!controls || !target.matches(controls)) return;
  event.preventDefault();
  if (!repeat) target.click();
}

/** Only moves the focus, because pressing a radio button can ask for a confirmation. */
function moveInGroup(event: KeyboardEvent, radio: HTMLElement, step: number): void {
  const group = radio.closest('[role=radiogroup]');
  const radios = [...(group?.querySelectorAll<HTMLElement>('[role=radio]') ?? [])];
  const place = radios.indexOf(radio);
  if (place < 0) return;
  event.preventDefault();
  radios.at((place + step) % radios.length)?.focus();
}
