import { type Screen, type View, wordsOf } from './screen';

const PATIENCE = 60_000;

const isHidden = ({ props }: View) =>
  props.display === 'none' ||
  props.activityState === 0 ||
  props.importantForAccessibility === 'no-hide-descendants';

function seenIn(view: View, seen: View[] = []): View[] {
  if (isHidden(view)) return seen;
  seen.push(view);
  for (const child of view.children) seenIn(child, seen);
  return seen;
}

const tidy = (text: string) => text.replace(/\s+/g, ' ').trim();

const textsOf = (views: View[]) =>
  views
    .filter(({ name }) => name === 'RCTText' || name === 'AndroidTextInput')
    .map((view) => tidy(wordsOf(view)))
    .filter(Boolean);

const nameOf = (view: View) =>
  tidy(String(view.props.accessibilityLabel ?? textsOf(seenIn(view)).join(' ')));

const canBePressed = ({ props }: View) =>
  props.accessible === true && !(props.accessibilityState as { disabled?: boolean })?.disabled;

const canBeFilled = ({ name }: View) => name === 'AndroidTextInput';

type Name = string | RegExp;

const isCalled = (name: Name, text: string) =>
  typeof name === 'string' ? text === name : name.test(text);

/** Reads the screen, and presses and fills what is on it. Waits for all of it, as a shopper does. */
export function makeShopper({ views, wait, send, readFrom }: Screen) {
  /** The views that the shopper can see. A window in front of the screen takes all touches. */
  function seen(): View[] {
    const all = views().flatMap((view) => seenIn(view));
    const front = all.findLast(({ name }) => name === 'RCTModalHostView');
    return front ? seenIn(front) : all;
  }
  const texts = () => textsOf(seen());
  let presses = 0;
  let lastTouchAt = 0;

  function touch(view: View, timestamp: number) {
    lastTouchAt = timestamp;
    const place = { pageX: 1, pageY: 100 * (presses % 8), locationX: 1, locationY: 1 };
    const { tag: target } = view.identity;
    const one = { identifier: 0, target, timestamp, ...place };
    send(view, 'topTouchStart', { ...one, touches: [one], changedTouches: [one] });
    send(view, 'topTouchEnd', { ...one, touches: [], changedTouches: [one] });
  }

  async function find(name: Name, fits: (view: View) => boolean): Promise<View> {
    const candidates = () => seen().filter(fits);
    const found = await wait(
      () => candidates().findLast((view) => isCalled(name, nameOf(view))),
      PATIENCE,
    );
    if (found) return found;
    throw new Error(`"${name}" isn't there, only ${candidates().map(nameOf).join(' | ')}`);
  }

  return {
    texts,
    /** Waits for a text, a label, or a kind of view that Android fills by itself. */
    async see(text: Name) {
      const isThere = () => {
        const all = seen();
        const others = all.flatMap(({ name, props }) => [name, String(props.accessibilityLabel)]);
        return [...textsOf(all), ...others].some((one) => isCalled(text, one)) || undefined;
      };
      if (await wait(isThere, PATIENCE)) return;
      throw new Error(`"${text}" isn't there, only ${texts().join(' | ')}`);
    },
    async press(name: Name) {
      const view = await find(name, canBePressed);
      // Each thing lies elsewhere: the app passes over a second tap at the same point.
      presses += 1;
      touch(view, performance.now());
    },
    /** Screen readers press without a touch. */
    async pressWithReader(name: Name) {
      send(await find(name, canBePressed), 'topClick');
    },
    /** What the app had a screen reader go to last. */
    lastRead: () => readFrom.at(-1) && nameOf(readFrom.at(-1) as View),
    /** The second half of a double tap, which lands on what has come to that point. */
    async pressAgain(name: Name) {
      touch(await find(name, canBePressed), lastTouchAt + 500);
    },
    async fill(name: Name, text: string) {
      const view = await find(name, canBeFilled);
      const eventCount = Number(view.props.mostRecentEventCount) + 1;
      send(view, 'topFocus');
      send(view, 'topChange', { text, eventCount });
      send(view, 'topEndEditing', { text });
      send(view, 'topBlur');
    },
  };
}
