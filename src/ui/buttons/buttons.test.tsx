/*
 * Renders the buttons into a DOM, clicks them, and checks the calls of `onPress` and the computed
 * styles. Time is faked in all tests, so a delayed call comes only when a test advances the clock.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalButton } from './GlobalButton';
import { PressableWrapper } from './PressableWrapper';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test.each([
  ['idle', 1, {}],
  ['hidden', 1, { isHidden: true }],
  ['loading', 0, { isLoading: true }],
  ['disabled', 0, { disabled: true }],
])('a tap on a button that is %s calls `onPress` %i times', (_state, taps, props) => {
  const onPress = vi.fn();
  render(<GlobalButton {...props} highlightTitle="now" onPress={onPress} title="Order" />);
  // The exact name means that `highlightTitle` must not become part of what screen readers
  // announce. Looking up by role also requires the hidden button to remain in the accessibility
  // tree.
  fireEvent.click(screen.getByRole('button', { name: 'Order' }));
  expect(onPress).toHaveBeenCalledTimes(taps);
});

test('a disabled button is visible and has its full height, even if it is hidden or small', () => {
  render(<GlobalButton disabled isHidden onPress={() => {}} title="Order" variant="small" />);
  const { opacity, minHeight } = getComputedStyle(screen.getByRole('button'));
  expect(opacity).not.toBe('0');
  expect(minHeight).toBe('48px');
});

// With a padding of 30, the expected offset is 12 − 30 = −18. The disabled button is expected to
// have 12, without the padding taken off.
test.each([
  ['a', false, '-18px'],
  ['a disabled', true, '12px'],
])('the end icon of %s button stays near the edge despite the padding', (_, disabled, right) => {
  const icon = () => <span title="icon" />;
  render(<GlobalButton disabled={disabled} onPress={() => {}} padding={30} renderEndIcon={icon} />);
  expect(getComputedStyle(screen.getByTitle('icon').parentElement as Element).right).toBe(right);
});

test('a delayed row calls `onPress` for every tap, each after its own delay', () => {
  const onPress = vi.fn();
  render(
    <PressableWrapper accessibilityLabel="Row" delayBeforePress={200} onPress={onPress}>
      <span />
    </PressableWrapper>,
  );
  fireEvent.click(screen.getByLabelText('Row'));
  vi.advanceTimersByTime(100);
  fireEvent.click(screen.getByLabelText('Row'));
  vi.advanceTimersByTime(100);
  // 200 ms after the first tap but only 100 ms after the second. A single timer restarted by the
  // second tap would have made no call yet.
  expect(onPress).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(100);
  expect(onPress).toHaveBeenCalledTimes(2);
});
