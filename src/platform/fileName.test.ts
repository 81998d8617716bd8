import { expect, it } from 'vitest';
import { fileNameOf } from './fileName';

it.each([
  ['statement_2024-03-01.pdf', 'statement_2024-03-01.pdf'],
  ['statement_../../databases/a.pdf', 'statement_.._.._databases_a.pdf'],
  ['..', '_'],
  ['/etc/hosts', '_etc_hosts'],
  ['', '_'],
])('turns "%s" into the file name "%s"', (text, name) => {
  expect(fileNameOf(text)).toBe(name);
});
