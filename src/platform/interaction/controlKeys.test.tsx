/*
 * Sends key events to rendered controls and checks what the window listener of
 * `installControlKeys` makes of them: clicks for the space bar and enter, focus moves for the
 * arrows. The dispatched events are synthetic, so a press has to come from a handler in the code.
 * Each test installs the listener again, which is harmless: it is the same function with the same
 * capture flag, so the window keeps it once.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Pressable, Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { installControlKeys } from './controlKeys';

test('the space bar presses the focused control once, unless it is disabled', () => {
  installControlKeys();
  const pressed = vi.fn();
  const roles = ['button', 'checkbox', 'radio', 'switch'] as const;
  render(
    <>
      {roles.map((role) => (
        <Pressable key={role} onPress={() => pressed(role)} role={role} />
      ))}
      <Pressable aria-label="off" disabled onPress={() => pressed('disabled')} role="switch" />
    </>,
  );
  // Two controls have the role "switch". Index 0 is the enabled one, because it is rendered first.
  for (const control of [
    ...roles.map((role) => screen.getAllByRole(role)[0]),
    screen.getByLabelText('off'),
  ]) {
    if (!control) continue;
    fireEvent.keyDown(control, { key: ' ' });
    // A held key repeats `keydown`. Only the first may press, or a checkbox would flip back and
    // forth.
    fireEvent.keyDown(control, { key: ' ', repeat: true });
    fireEvent.keyUp(control, { key: ' ' });
  }
  // "button" is absent because `PRESSED_BY` doesn't list it for the space bar.
  expect(pressed.mock.calls.flat()).toEqual(['checkbox', 'radio', 'switch']);
});

test('the enter key opens a link within a text once', () => {
  installControlKeys();
  const followed = vi.fn();
  render(
    <Text>
      {'See our '}
      <Text onPress={followed} role="link">
        policy
      </Text>
    </Text>,
  );
  const link = screen.getByRole('link');
  fireEvent.keyDown(link, { key: 'Enter' });
  fireEvent.keyDown(link, { key: 'Enter', repeat: true });
  fireEvent.keyUp(link, { key: 'Enter' });
  expect(followed).toHaveBeenCalledOnce();
});

test('the arrow keys move through a group of radio buttons without pressing them', () => {
  installControlKeys();
  const pressed = vi.fn();
  render(
    <View role="radiogroup">
      {['1 star', '2 stars', '3 stars'].map((label) => (
        <Pressable aria-label={label} key={label} onPress={pressed} role="radio" />
      ))}
    </View>,
  );
  screen.getByLabelText('1 star').focus();
  // Places run 0, 1, 2, 0, 2, 1. At the end (2 + 1) % 3 is 0, and at the start (0 - 1) % 3 is -1,
  // which `at` reads as the last.
  const reached = ['ArrowRight', 'ArrowDown', 'ArrowDown', 'ArrowLeft', 'ArrowUp'].map((key) => {
    fireEvent.keyDown(document.activeElement as Element, { key });
    return document.activeElement?.getAttribute('aria-label');
  });
  expect(reached).toEqual(['2 stars', '3 stars', '1 star', '3 stars', '2 stars']);
  expect(pressed).not.toHaveBeenCalled();
});
