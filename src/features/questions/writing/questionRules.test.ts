/*
 * Checks the messages for a question and the minimum length of an answer. Questions run through
 * the rules in the order in which they are declared, as the first complaint is the one shown.
 */
import { expect, test } from 'vitest';
import { answerError, questionRules } from './questionRules';

const TOO_SHORT = 'Must be at least 10 characters in length';
const ASKS_NOTHING = 'Questions must end in a question mark';

// "Is it ok?" has 9 characters and fails on length. The row of exclamation marks is long enough,
// but the question mark must follow something other than a full stop, exclamation mark or question
// mark.
test.each([
  ['', 'Text is required'],
  ['Too short', TOO_SHORT],
  ['Is it ok?', TOO_SHORT],
  ['It is a fine tent.', ASKS_NOTHING],
  ['!!!!!!!!!?', ASKS_NOTHING],
  ['          ', ASKS_NOTHING],
  ['          ?', undefined],
  ['  Is it dry? I hope so. ', undefined],
])('for the question "%s", returns: %s', (text, told) => {
  // An empty text passes the first two rules on purpose, so the first result that isn't true comes
  // from `isFilled`.
  const answers = Object.values(questionRules).map((rule) => rule(text));
  expect(answers.find((answer) => answer !== true)).toBe(told);
});

// Spaces around an answer don't count: 9 digits stay too short despite the padding, and 10 are
// enough.
test.each([
  ['  123456789  ', true],
  ['  1234567890  ', false],
])('an answer of "%s" is too short: %s', (text, isTooShort) => {
  expect(answerError(text) !== '').toBe(isTooShort);
});
