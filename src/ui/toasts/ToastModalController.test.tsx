/*
 * Runs the toast queue against a store and a fake clock: tests queue toasts, let time pass and
 * look for their texts. A usual toast lasts 3500 ms (200 to fade in, 3000 to read, 300 to fade
 * out) and a long one 6500, so the checks fall shortly before and after these limits. Each test
 * gets a new store and a rendered controller. Tests that need something inside the controller
 * remove that one first and render their own.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { addToast, clearAllToasts, failureToast, successToast } from '@/core/messages/toasts';
import { setScreen } from '@/core/screen/slices';
import { shopperForgotten } from '@/core/store/shopper';
import { testStore } from '@/testing/store';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { FrontWindow } from '@/ui/sheets/FrontWindow';
import { ToastModalController } from './ToastModalController';

// Without this, animations end the moment they start.
vi.hoisted(() => vi.stubEnv('NODE_ENV', 'development'));

/**
 * 40 characters, over the limit of 30 in `useToastTiming`.
 */
const LONG = 'A message of more than thirty characters';

let store: ReturnType<typeof testStore>['store'];
/**
 * Adds all toasts within one `act`, so React has caught up with the whole queue before a test goes
 * on.
 */
const queue = (...toasts: Parameters<typeof addToast>[0][]) =>
  act(() => {
    for (const toast of toasts) store.dispatch(addToast(toast));
  });
/**
 * The fake clock also moves `Date.now()`, from which `useToastTiming` works out how much time is
 * left.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTime(time));
/**
 * Ignores opacity: a toast counts as shown until it is removed, also while it fades.
 */
const shown = (text: string) => screen.queryByText(text) !== null;

beforeEach(() => {
  vi.useFakeTimers();
  store = testStore().store;
  render(
    <Provider store={store}>
      <ToastModalController />
    </Provider>,
  );
});
afterEach(() => vi.useRealTimers());

test('toasts show in turn, long messages for longer, even when another screen opens', () => {
  queue({ message: 'First' }, { message: LONG }, { message: 'Third' });
  pass(2000);
  const bottom = () =>
    Number.parseFloat(
      screen.getByText('First').closest<HTMLElement>('[style*="bottom"]')?.style.bottom ?? '',
    );
  const usual = bottom();
  // The distance grows from a tenth to a fifth of the window's height. The clock must run on:
  // `First` is still there at 3400 ms and gone at 3650.
  act(() => void store.dispatch(setScreen('Cart')));
  expect(bottom()).toBeCloseTo(2 * usual);
  pass(1400);
  expect(shown('First')).toBe(true);
  pass(250);
  expect(shown('First')).toBe(false);
  // `LONG` follows at about 3500 ms and lasts until about 10000. The checks are at 9950 and 10350.
  pass(6300);
  expect(shown(LONG)).toBe(true);
  pass(400);
  expect(shown('Third')).toBe(true);
  pass(3800);
  expect(shown('Third')).toBe(false);
});

// `Second` starts at 2000 ms, when `First` is tapped away, and so lasts until 5500. It is checked
// at 5300, and `Third` at 5700. On the clock of `First` it would have ended at 3500.
test('dismissing a toast does not shorten the next one', () => {
  queue({ message: 'First' }, { message: 'Second' }, { message: 'Third' });
  pass(2000);
  fireEvent.click(screen.getByText('First'));
  pass(3300);
  expect(shown('Second')).toBe(true);
  pass(400);
  expect(shown('Third')).toBe(true);
});

test('a double tap runs the action of a toast once', () => {
  const undo = vi.fn(() => store.dispatch(addToast({ message: 'Undone' })));
  queue({ message: 'Removed', actionLabel: 'Undo', actionCallback: undo });
  const link = screen.getByText('Undo');
  // Both taps fall into one `act`, on the link that was found before. The second must neither run
  // `undo` again nor remove the toast that `undo` has queued.
  act(() => {
    link.click();
    link.click();
  });
  expect(undo).toHaveBeenCalledOnce();
  expect(shown('Undone')).toBe(true);
});

test('a toast with an action disappears when the shopper changes', () => {
  const undo = () => {};
  queue(
    { message: 'Removed', actionLabel: 'Undo', actionCallback: undo },
    { message: 'Signed out' },
  );
  // Only the toast with an action goes. The plain one behind it moves up.
  act(() => void store.dispatch(shopperForgotten('customer')));
  expect(shown('Undo')).toBe(false);
  expect(shown('Signed out')).toBe(true);
});

test('a toast with an id is queued only once at a time', () => {
  const failure = { id: 'refreshError', message: 'Signed out' };
  queue(failure, failure, { id: '', message: 'Other' }, { id: '', message: 'Other' });
  // The repeated `refreshError` counts once and both `Other` toasts stay, which makes three. After
  // the queue is cleared, the same id can be queued again.
  expect(store.getState().toasts.toasts).toHaveLength(3);
  act(() => void store.dispatch(clearAllToasts()));
  queue(failure);
  expect(shown('Signed out')).toBe(true);
});

test('a toast whose id was shown before gets its full time and is read out again', () => {
  const failure = { id: 'no size', message: 'Choose a size' };
  queue(failure);
  pass(3600);
  expect(shown('Choose a size')).toBe(false);
  queue(failure);
  pass(3300);
  const before = screen.getByText('Choose a size');
  // Clearing and adding in one `act` leaves React no render without the toast. Only the new
  // `shownSince` tells the two apart: it replaces the text element and restarts the time. On the
  // old clock the toast would end 200 ms later.
  act(() => {
    store.dispatch(clearAllToasts());
    store.dispatch(addToast(failure));
  });
  expect(screen.getByText('Choose a size')).not.toBe(before);
  pass(3300);
  expect(shown('Choose a size')).toBe(true);
});

test.each([
  [
    'removes the failure that was seen, and no other toast',
    600,
    ['Not saved', 'Signed out', 'Sent'],
  ],
  [
    'leaves a failure that has only just appeared',
    300,
    ['Not sent', 'Not saved', 'Not sent', 'Signed out', 'Sent'],
  ],
])('pressing a main button %s', (_, wait, expected) => {
  // A second controller on the same store would draw each toast twice.
  cleanup();
  render(
    <Provider store={store}>
      <ToastModalController>
        <GlobalButton onPress={() => store.dispatch(successToast('Sent'))} title="Send" />
      </ToastModalController>
    </Provider>,
  );
  const offer = { message: 'Signed out', actionLabel: 'Login', actionCallback: () => {} };
  act(() => {
    // `Not sent` is queued twice. Once the first has been seen, both copies go, while `Not saved`
    // stays because it hasn't had its turn.
    for (const message of ['Not sent', 'Not saved', 'Not sent']) {
      store.dispatch(failureToast(message));
    }
    // Has the icon of an alert but isn't a failure, so it has to survive the press in both cases.
    store.dispatch(addToast({ ...offer, icon: 'alert' }));
  });
  pass(wait);
  fireEvent.click(screen.getByText('Send'));
  const messages = store.getState().toasts.toasts.map(({ message }) => message);
  expect(messages).toEqual(expected);
});

describe('with a window', () => {
  // Rendering the same tree again with another `isVisible` keeps the controller mounted, as when a
  // window opens or closes in the app.
  const draw = (isVisible: boolean) => (
    <Provider store={store}>
      <ToastModalController>
        <FrontWindow title="Window" isVisible={isVisible} onBack={() => {}}>
          {null}
        </FrontWindow>
      </ToastModalController>
    </Provider>
  );
  /** Whether the toast shows in the window or on the page. */
  const place = (text: string) =>
    screen.getByText(text).closest('[role="dialog"]') ? 'window' : 'page';

  beforeEach(cleanup);

  test('a toast moves from the window to the page when the window closes', () => {
    const { rerender } = render(draw(true));
    queue({ message: 'Saved' });
    expect(place('Saved')).toBe('window');
    pass(2000);
    // The page draws the toast with a new `Toast`. As 2000 ms have passed, its opacity starts at 1
    // instead of fading in again, and its delay is the remaining 1000 ms. It still ends at 3500.
    rerender(draw(false));
    expect(place('Saved')).toBe('page');
    expect(
      screen.getByText('Saved').closest<HTMLElement>('[style*="opacity"]')?.style.opacity,
    ).toBe('1');
    pass(1400);
    expect(shown('Saved')).toBe(true);
    pass(200);
    expect(shown('Saved')).toBe(false);
  });

  test('a queued toast shows in a window that has opened in the meantime', () => {
    const { rerender } = render(draw(false));
    queue({ message: 'Not saved' }, { message: 'Not sent' });
    pass(1000);
    rerender(draw(true));
    expect(place('Not saved')).toBe('page');
    // At 3600 ms `Not sent` has just taken its turn. The window was open by then, so it belongs
    // there, unlike `Not saved`, which came before the window.
    pass(2600);
    expect(place('Not sent')).toBe('window');
  });

  test.each([
    ['stays on the page when a window opens later', 1000, 'page'],
    ['moves to a window that opens right after it', 100, 'window'],
  ])('a toast %s', (_, wait, expected) => {
    const { rerender } = render(draw(false));
    queue({ message: 'Renamed' });
    pass(wait);
    rerender(draw(true));
    expect(place('Renamed')).toBe(expected);
    // Brings both cases to 3400 ms after the toast appeared. Moving to the window must not give it
    // more time.
    pass(3400 - wait);
    expect(shown('Renamed')).toBe(true);
    pass(200);
    expect(shown('Renamed')).toBe(false);
  });
});
