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
  ['at rest', {}, 1],
  ['hidden', { isHidden: true }, 1],
  ['loading', { isLoading: true }, 0],
  ['disabled', { disabled: true }, 0],
])('a button %s', (_state, props, taps) => {
  const onPress = vi.fn();
  render(<GlobalButton {...props} highlightTitle="now" onPress={onPress} title="Order" />);
  fireEvent.click(screen.getByRole('button', { name: 'Order' }));
  expect(onPress).toHaveBeenCalledTimes(taps);
});

test('a disabled button is seen, whatever else it is', () => {
  render(<GlobalButton disabled isHidden onPress={() => {}} title="Order" variant="small" />);
  const { opacity, minHeight } = getComputedStyle(screen.getByRole('button'));
  expect(opacity).not.toBe('0');
  expect(minHeight).toBe('48px');
});

test.each([
  ['a', false, '-18px'],
  ['a disabled', true, '12px'],
])('%s button with padding keeps its end icon beside its edge', (_, disabled, right) => {
  const icon = () => <span title="icon" />;
  render(<GlobalButton disabled={disabled} onPress={() => {}} padding={30} renderEndIcon={icon} />);
  expect(getComputedStyle(screen.getByTitle('icon').parentElement as Element).right).toBe(right);
});

test('every tap on a delayed row counts, each after its own delay', () => {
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
  expect(onPress).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(100);
  expect(onPress).toHaveBeenCalledTimes(2);
});
