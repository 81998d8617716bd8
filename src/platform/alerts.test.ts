/*
 * Drives the browser's alert through real clicks and keys, and judges it by its roles in the page
 * and by which callbacks have run.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { SystemAlert } from './alerts';

// An alert that isn't cancelable stays in the body, where the next test would find it.
afterEach(() => document.body.replaceChildren());

it('calls only the pressed button and closes', async () => {
  const [later, cancel, remove] = [vi.fn(), vi.fn(), vi.fn()];
  SystemAlert.show('Remove it?', 'It is gone then', [
    { text: 'Later', onPress: later },
    { text: 'Cancel', onPress: cancel },
    { text: 'Remove', onPress: remove },
  ]);
  await userEvent.click(screen.getByRole('button', { name: 'Cancel' }));
  expect([later, cancel, remove].map((press) => press.mock.calls.length)).toEqual([0, 1, 0]);
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

it.each([
  [true, 0],
  [false, 1],
])('with cancelable %s, Escape leaves %i alerts open', async (cancelable, left) => {
  const onDismiss = vi.fn();
  SystemAlert.show('Note', undefined, undefined, { cancelable, onDismiss });
  // The dialog hears Escape only while the focus is inside it.
  screen.getByRole('button', { name: 'OK' }).focus();
  await userEvent.keyboard('{Escape}');
  expect(screen.queryAllByRole('alertdialog')).toHaveLength(left);
  // An alert that closed (0 left) has called onDismiss once, and one that stayed (1 left) not at
  // all.
  expect(onDismiss).toHaveBeenCalledTimes(1 - left);
});
