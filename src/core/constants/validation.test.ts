/*
 * Tests each pattern through `search`, which finds a match anywhere in the text, so refusal
 * depends on the pattern's own anchors. A second table checks the id that the video pattern
 * captures.
 */
import { expect, test } from 'vitest';
import { ValidationRegex } from './validation';

type Case = [keyof typeof ValidationRegex, accepted: string[], refused: string[]];

// Ten equal digits fail `phoneNumberMatch` through its lookahead. "1.5" fails `currency` because
// cents need two digits, and the unanchored `emailMatch` accepts text around an address.
test.each<Case>([
  ['alphabeticOnly', ['Ann'], ['', 'Ann2']],
  ['currency', ['5', '1,250.00', '-1250'], ['1.5', '12,50', '']],
  ['phoneNumberMatch', ['(614) 555-0100', '6145550100'], ['5555555555', '614555010']],
  ['emailMatch', ['mail ann@quorvel.test'], ['ann@quorvel']],
  ['postalCodeMatch', ['43215', '43215-1234', '432151234'], ['43215 1234', '4321']],
  ['numericOnly', ['', '12'], ['1a']],
  ['POBoxMatch', ['PO Box 12', 'p.o. box 3', 'Post Office Box'], ['12 Poplar Street']],
  ['blockRepeatedDigits', ['(555) 555-5555'], ['(555) 555-5550']],
  ['addressWithSpace', ['12 Main St', 'A-1 Rd', '5 Élysée', '12 #4'], ['Main', ' 12 Main']],
])('%s accepts valid text and refuses invalid text', (name, accepted, refused) => {
  // The text is part of both arrays, so a failure shows which entry broke.
  for (const text of accepted)
    expect([text, text.search(ValidationRegex[name]) >= 0]).toEqual([text, true]);
  for (const text of refused)
    expect([text, text.search(ValidationRegex[name]) >= 0]).toEqual([text, false]);
});

test.each([
  ['https://www.youtube.com/watch?v=a_B-1', 'a_B-1'],
  ['m.youtube.com/embed/a1', 'a1'],
  ['https://youtu.be/a1?t=3', 'a1'],
  ['https://youtube.com/watch?list=x&v=a1', 'a1'],
  ['https://youtubeXcom/watch?v=a1', undefined],
  ['https://videos.test/watch?v=a1', undefined],
])('youTubeLink finds the video id in %s', (link, id) => {
  // Without a match `exec` returns null, which the optional chaining turns into the expected
  // undefined.
  expect(ValidationRegex.youTubeLink.exec(link)?.[1]).toBe(id);
});
