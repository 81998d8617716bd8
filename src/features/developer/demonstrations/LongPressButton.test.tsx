/*
 * Checks with fake timers that the button acts only after the full hold time, which is 2000 ms by
 * default.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LongPressButton } from './LongPressButton';

// In a test environment, animations would end immediately.
vi.hoisted(() => vi.stubEnv('NODE_ENV', 'development'));

const onPressComplete = vi.fn();
const button = () => screen.getByRole('button');
/**
 * `act` makes React apply the state changes that the animation's callbacks cause.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTime(time));

beforeEach(() => {
  vi.useFakeTimers();
  onPressComplete.mockClear();
  render(
    <LongPressButton
      completeLabel="Redeemed!"
      defaultLabel="Hold to Redeem"
      heldLabel="Redeeming..."
      onPressComplete={onPressComplete}
    />,
  );
});
afterEach(() => vi.useRealTimers());

test('does nothing when released too early', () => {
  fireEvent.mouseDown(button());
  // 100 ms short of the hold time.
  pass(1900);
  expect(button().textContent).toBe('Redeeming...');
  fireEvent.mouseUp(button());
  pass(3000);
  expect(button().textContent).toBe('Hold to Redeem');
  expect(onPressComplete).not.toHaveBeenCalled();
});

test('acts once when held long enough', () => {
  fireEvent.mouseDown(button());
  pass(2200);
  fireEvent.mouseUp(button());
  // Longer than the 100 ms that the fill needs to run back.
  pass(200);
  expect(button().textContent).toBe('Redeemed!');
  // A completed button is disabled, so this second hold must not count.
  fireEvent.mouseDown(button());
  pass(2200);
  expect(onPressComplete).toHaveBeenCalledOnce();
});
