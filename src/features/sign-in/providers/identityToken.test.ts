/*
 * Checks that parseJwt restores accented user data from a Base64url token, and that unreadable
 * tokens give null without their content reaching console.error.
 */
import { expect, test, vi } from 'vitest';
import { identityToken } from '../../../../sandbox/google';
import { parseJwt } from './identityToken';

// The encoded name contains both characters that differ between Base64url and Base64.
const OWNER = { given_name: 'José~~~', family_name: 'Ćwikła???', email: 'j+1@quorvel.example' };

test('decodes Base64url and keeps the accents of a name', () => {
  const token = identityToken(OWNER);
  // Without both characters in the token, a missing replacement in parseJwt could go unnoticed.
  expect(token).toMatch(/-.*_|_.*-/);
  expect(parseJwt(token)).toEqual(OWNER);
});

// The first two have no second part, the third isn't Base64, and the last decodes to broken JSON.
test.each(['', 'secret', 'a.%secret%.c', `a.${btoa('[secret')}.c`])(
  'returns null for an invalid token (%s) and doesn’t log it',
  (token) => {
    const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
    expect(parseJwt(token)).toBeNull();
    expect(JSON.stringify(logged.mock.calls)).not.toContain('secret');
  },
);
