import { scrollsPage } from './layout';
import type { Screen } from './screen';
import { isHidden, type View, wordsOf } from './view';

/** In milliseconds. */
const TIMEOUT = 60_000;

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

/** Reads the screen, presses controls and fills fields. Waits for each of them to appear. */
export function makeShopper({ views, wait, send, readFrom, keyboard, scrolling, topOf }: Screen) {
  /** The visible views. If a modal window is open, only the views inside it. */
  function seen(): View[] {
    const all = views().flatMap((view) => seenIn(view));
    const front = all.findLast(({ name }) => name === 'RCTModalHostView');
    return front ? seenIn(front) : all;
  }
  const texts = () => textsOf(seen());
  let presses = 0;
  let lastTouchAt = 0;

  /** One finger that touches a view. Fingers that touch it together have different identifiers. */
  function fingerOn(view: View, timestamp: number, identifier = 0) {
    const place = { pageX: 1, pageY: 100 * (presses % 8), locationX: 1, locationY: 1 };
    return { identifier, target: view.identity.tag, timestamp, ...place };
  }

  function touch(view: View, timestamp: number) {
    lastTouchAt = timestamp;
    const one = fingerOn(view, timestamp);
    send(view, 'topTouchStart', { ...one, touches: [one], changedTouches: [one] });
    send(view, 'topTouchEnd', { ...one, touches: [], changedTouches: [one] });
  }

  async function find(name: Name, fits: (view: View) => boolean): Promise<View> {
    const candidates = () => seen().filter(fits);
    const found = await wait(
      () => candidates().findLast((view) => isCalled(name, nameOf(view))),
      TIMEOUT,
    );
    if (found) return found;
    throw new Error(`"${name}" not found, only ${candidates().map(nameOf).join(' | ')}`);
  }

  return {
    texts,
    /** Waits for a text, a label, or the name of a native view such as "RNCWebView". */
    async see(text: Name) {
      const isThere = () => {
        const all = seen();
        const others = all.flatMap(({ name, props }) => [name, String(props.accessibilityLabel)]);
        return [...textsOf(all), ...others].some((one) => isCalled(text, one)) || undefined;
      };
      if (await wait(isThere, TIMEOUT)) return;
      throw new Error(`"${text}" not found, only ${texts().join(' | ')}`);
    },
    async press(name: Name) {
      const view = await find(name, canBePressed);
      // Each press gets a new position, because the app ignores a second tap at the same point.
      presses += 1;
      touch(view, performance.now());
    },
    /** Presses as a screen reader does: with a click event, but no touch. */
    async pressWithReader(name: Name) {
      send(await find(name, canBePressed), 'topClick');
    },
    /** The name of the view that the app last moved a screen reader to. */
    lastRead: () => readFrom.at(-1) && nameOf(readFrom.at(-1) as View),
    /** What Android's autofill is told about each field. */
    autofillHints: () =>
      Object.fromEntries(
        seen()
          .filter(canBeFilled)
          .map((view) => [nameOf(view), view.props.autoComplete]),
      ),
    /** Taps again at the same point half a second after the last press, now on another control. */
    async pressAgain(name: Name) {
      touch(await find(name, canBePressed), lastTouchAt + 500);
    },
    /** The field keeps the focus afterwards, and the keyboard stays open. */
    async fill(name: Name, text: string) {
      keyboard.focus(await find(name, canBeFilled));
      keyboard.type(text);
    },
    /** Puts a finger on a part of a text with its own style, and leaves it there. */
    async putFingerOn(words: string) {
      const isPart = (view: View) =>
        view.name === 'RCTVirtualText' && tidy(wordsOf(view)) === words;
      const text = await find(/(?:)/, isPart);
      const finger = fingerOn(text, performance.now());
      send(text, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
    },
    /** Puts two fingers on the first picture on the screen, one after the other. */
    putTwoFingersOnPicture() {
      const picture = seen().find(({ name }) => name === 'RCTImageView');
      if (!picture) throw new Error('There is no picture');
      const fingers = [0, 1].map((id) => fingerOn(picture, performance.now(), id));
      fingers.forEach((finger, index) => {
        const touches = fingers.slice(0, index + 1);
        send(picture, 'topTouchStart', { ...finger, touches, changedTouches: [finger] });
      });
    },
    /** Whether the first row on the screen that scrolls sideways can be swiped. */
    canSwipe: () =>
      seen().find(({ name }) => name === 'AndroidHorizontalScrollView')?.props.scrollEnabled !==
      false,
    /** Scrolls what surrounds a control to its end. */
    async scrollToEnd(name: Name) {
      const control = await find(name, canBePressed);
      const page = seen().findLast((view) => scrollsPage(view) && seenIn(view).includes(control));
      if (page) scrolling.scrollTo(page, Number.POSITIVE_INFINITY);
    },
    /** The distance from the top of the window to a control. */
    topOf: async (name: Name) => topOf(await find(name, canBePressed)),
  };
}
