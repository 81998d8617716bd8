import { filled } from '@/ui/inputs/textRules';

const SHORTEST = 10;
const ASKS = /[^.!?]\?/;

/** Reasons why an editor would reject a question. The first one that applies is shown. */
export const questionRules = {
  isLongEnough: (text: string) =>
    text === '' || text.length >= SHORTEST || 'Must be at least 10 characters in length',
  asks: (text: string) => text === '' || ASKS.test(text) || 'Questions must end in a question mark',
  isFilled: filled('Text is required'),
};

export const answerError = (text: string): string =>
  text.trim().length < SHORTEST ? 'Response must be at least 10 characters in length' : '';

export const LONGEST_TEXT = 500;

export const REMINDER = 'Please do not include HTML, pricing or competitors.';
