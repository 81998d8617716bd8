/*
 * Opens and closes sheets and alerts under fake timers, so that a test can act in the middle of an
 * animation. Tests render a panel, let time pass with `settle`, close it in some way and then
 * count the calls of the shared mocks. The `ResizeObserver` stub has to be in place before the
 * first render, because a sheet waits for its layout.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AlertModal } from './AlertModal';
import { BottomSheet } from './BottomSheet';

// Without this, animations end the moment they start.
vi.hoisted(() => vi.stubEnv('NODE_ENV', 'development'));

const onClose = vi.fn();
const onDismiss = vi.fn();

const Stack = createStackNavigator();
const app = createNavigationContainerRef<ParamListBase>();
const Another = () => null;

function PageWithSheet() {
  // Closes and navigates in the same press, so the page is covered while the sheet is still
  // closing.
  const follow = (close: () => void) => {
    close();
    app.navigate('Another');
  };
  return (
    <BottomSheet
      onClose={onClose}
      renderComponent={(close) => <Text onPress={() => follow(close)}>Content</Text>}
    />
  );
}

/** Reports the first layout, as a browser does. A sheet slides up only once its height is known. */
class LaidOut {
  constructor(private report: (entries: Partial<ResizeObserverEntry>[]) => void) {}
  observe(target: Element) {
    const contentRect = target.getBoundingClientRect();
    // Under the fake timers, the report arrives only when a test advances the time.
    setTimeout(() => this.report([{ target, contentRect }]));
  }
  unobserve() {}
  disconnect() {}
}
vi.stubGlobal('ResizeObserver', LaidOut);

// The fake timers must be on before a sheet renders, since its animation depends on them. Clearing
// the mocks keeps the counts of one test out of the next.
beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});
afterEach(() => vi.useRealTimers());

function settle() {
  // Passes 2 seconds in 20 steps of 100 ms. Each step has its own `act`, so React can render and
  // run effects in between, and an animation started by one step can go on in the next.
  for (let step = 0; step < 20; step += 1) act(() => vi.advanceTimersByTime(100));
}
/**
 * In the browser version of React Native, `Modal` treats Escape as the back key and calls
 * `onRequestClose`.
 */
const pressBack = () => fireEvent.keyUp(document, { key: 'Escape' });
const backdrop = () => screen.queryByLabelText('close modal');
const isOpen = () => screen.queryByText('Content') !== null;

function drawSheet(dismissable = true) {
  render(
    <BottomSheet
      dismissable={dismissable}
      onClose={onClose}
      onDismiss={onDismiss}
      renderComponent={(close) => <Text onPress={close}>Content</Text>}
    />,
  );
  settle();
}

// Each row holds a name, a way to close the sheet and whether that counts as a dismissal. The
// backdrop is drawn only while the sheet is open, so the `&&` lets the second attempt pass without
// a click.
test.each([
  ['the backdrop', () => backdrop() && fireEvent.click(backdrop() as HTMLElement), true],
  ['the back key', pressBack, false],
  ['its content', () => fireEvent.click(screen.getByText('Content')), false],
])('a sheet that is closed twice by %s calls `onClose` once', (_, close, isDismissal) => {
  drawSheet();
  close();
  // `onClose` waits until the sheet has disappeared, so the first attempt alone must not have
  // called it yet.
  expect(onClose).not.toHaveBeenCalled();
  close();
  settle();
  // The sheet is still mounted here, so this also covers a back key after it has disappeared.
  pressBack();
  settle();
  expect(isOpen()).toBe(false);
  expect(onClose).toHaveBeenCalledOnce();
  expect(onDismiss).toHaveBeenCalledTimes(isDismissal ? 1 : 0);
});

test('a tap cannot close a sheet while it slides up', () => {
  render(<BottomSheet onClose={onClose} renderComponent={() => <Text>Content</Text>} />);
  // Long enough for the content to appear, but too short for the slide to finish.
  act(() => vi.advanceTimersByTime(100));
  expect(isOpen()).toBe(true);
  expect(backdrop()).toBeNull();
  settle();
  expect(backdrop()).not.toBeNull();
});

test('a sheet that is closed just as it finishes sliding up stays closed', () => {
  let close = () => {};
  const renderComponent = (closeSheet: () => void) => {
    // Hands the sheet's `close` to the test, which can then call it without a tap.
    close = closeSheet;
    return <Text>Content</Text>;
  };
  render(<BottomSheet onClose={onClose} renderComponent={renderComponent} />);
  act(() => vi.advanceTimersByTime(100));
  // Both happen before React renders again.
  act(() => {
    // The slide up ends while the close has not been rendered yet. That late end must not turn the
    // sheet back to open.
    close();
    vi.advanceTimersByTime(2_000);
  });
  settle();
  expect(isOpen()).toBe(false);
  expect(onClose).toHaveBeenCalledOnce();
});

test('a sheet that is not dismissable has no backdrop, but the back key closes it', () => {
  drawSheet(false);
  expect(backdrop()).toBeNull();
  // `dismissable` affects only the backdrop, while the back key goes straight to `close`.
  pressBack();
  settle();
  expect(onClose).toHaveBeenCalledOnce();
});

test('a sheet that closes as its link opens a page is still closed when the shopper returns', () => {
  render(
    <NavigationContainer ref={app}>
      <Stack.Navigator>
        <Stack.Screen component={PageWithSheet} name="Page" />
        <Stack.Screen component={Another} name="Another" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  settle();
  fireEvent.click(screen.getByText('Content'));
  settle();
  // The first page stayed mounted under the other one, so a sheet that had not finished closing
  // would show up again here.
  act(() => app.goBack());
  settle();
  expect(isOpen()).toBe(false);
  expect(onClose).toHaveBeenCalledOnce();
});

test('an alert that renders again while it closes stays closed', () => {
  // Each render passes a new `onClose` that reports its own number, which tells later whose
  // callback ran.
  const alert = (draws: number) => (
    <AlertModal
      title="Timeout"
      onClose={() => onClose(draws)}
      renderBody={() => <Text>Content</Text>}
      renderFooter={() => null}
    />
  );
  const { rerender } = render(alert(1));
  settle();
  pressBack();
  rerender(alert(2));
  settle();
  expect(isOpen()).toBe(false);
  // One call with 2 means that the alert closed once and used the callback of the latest render,
  // not the one it had when closing began.
  expect(onClose.mock.calls).toEqual([[2]]);
});
