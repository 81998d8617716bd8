/*
 * Renders `Pressable` once for each row of a table and compares the HTML attributes that come out
 * with the expected ones. A row holds a name for the test title, the props and the attributes.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Pressable, type PressableProps } from './Pressable';

test.each<[string, PressableProps, Record<string, string | null>]>([
  ['a selected tab', { role: 'tab', 'aria-selected': true }, { 'aria-selected': 'true' }],
  [
    'a selected button',
    { role: 'button', 'aria-selected': true },
    { 'aria-pressed': 'true', 'aria-selected': null },
  ],
  ['a toggle that is off', { role: 'button', 'aria-pressed': false }, { 'aria-pressed': 'false' }],
  [
    'a button with a value and a hint',
    {
      role: 'button',
      accessibilityLabel: 'State',
      'aria-valuetext': 'Ohio',
      accessibilityHint: 'We don’t ship there',
    },
    { 'aria-label': 'State, Ohio, We don’t ship there', 'aria-valuetext': null },
  ],
  ['a text that can be pressed', { accessibilityRole: 'text' }, { role: 'button' }],
])('describes %s to browsers', (_, props, attributes) => {
  render(<Pressable {...props} testID="control" />);
  const control = screen.getByTestId('control');
  for (const [name, value] of Object.entries(attributes)) {
    // An expected null means that the attribute must be absent, as `getAttribute` returns null
    // then. States are compared as text, such as 'true'.
    expect(control.getAttribute(name)).toBe(value);
  }
});
