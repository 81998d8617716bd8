import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { CART_ANSWERS, QUIET_CHANGES } from './cartAnswers';
import { refreshCart } from './operations';

const FEATURES = join(import.meta.dirname, '..');

/**
 * The type strings of all operations made with `cartOperation` or `cartChange`, or with a function
 * that calls them, such as `discountChange`.
 */
const typesInCode = readdirSync(FEATURES, { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test)\.ts$/.test(file))
  .map((file) => readFileSync(join(FEATURES, file), 'utf8'))
  .filter((code) => /cart(?:Change|Operation)\b/.test(code))
  .flatMap((code) => [...code.matchAll(/= \w+(?:Change|Operation)\(\s*'(\w+)'/g)])
  .map(([, type]) => type);

test('the slice reacts to every operation that returns the cart', () => {
  const known = [...CART_ANSWERS, ...QUIET_CHANGES, refreshCart].map(
    ({ typePrefix }) => typePrefix,
  );
  expect(typesInCode.sort()).toEqual(known.sort());
});
