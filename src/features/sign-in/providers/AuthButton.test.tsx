/*
 * Checks two known providers, and that `toString`, a name that plain objects inherit, gets the
 * default label.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthButton } from './AuthButton';

test.each([
  ['google', 'Continue with Google'],
  ['facebook', 'Continue with Facebook'],
  ['toString', 'Sign Up'],
])('shows the provider "%s" as "%s"', (provider, label) => {
  render(<AuthButton onPress={() => {}} provider={provider} />);
  expect(screen.getByRole('button', { name: label }).textContent).toBe(label);
});
