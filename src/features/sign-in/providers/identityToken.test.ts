import { expect, test, vi } from 'vitest';
import { identityToken } from '../../../../sandbox/google';
import { parseJwt } from './identityToken';

// Encoded, it holds both letters in which the web's alphabet differs.
const OWNER = { given_name: 'José~~~', family_name: 'Ćwikła???', email: 'j+1@quorvel.example' };

test('reads a token in the alphabet of web addresses, with the accents of a name', () => {
  const token = identityToken(OWNER);
  expect(token).toMatch(/-.*_|_.*-/);
  expect(parseJwt(token)).toEqual(OWNER);
});

test.each(['', 'secret', 'a.%secret%.c', `a.${btoa('[secret')}.c`])(
  'a token that cannot be read (%s) tells nothing, and is not logged',
  (token) => {
    const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
    expect(parseJwt(token)).toBeNull();
    expect(JSON.stringify(logged.mock.calls)).not.toContain('secret');
  },
);
