/*
 * Tests the question card together with its answers, replies and buttons, against a real store and
 * a sandbox in place of the server. Each test describes a question in the server's format, draws
 * it through `draw`, and then checks the visible text, the started operations or the parameters of
 * the screen that opened.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { updateAuth } from '@/api/auth/actions';
import { selectToast } from '@/core/messages/toasts';
import { ProductQuestionsStackScreens, RootStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, ParamsPage } from '@/testing/screens';
import { QuestionsModel } from '../models';
import { ProductQuestionCard } from './ProductQuestionCard';
import type { ProductQuestionProps } from './ProductQuestionsAnswerBlock';

const sandbox = testSandbox();

let app: ReturnType<typeof testApp>;
// Votes and flags live in the store, so a new app for each test keeps one test from disabling the
// buttons of the next.
beforeEach(() => {
  app = testApp();
});

/**
 * Takes its props from the route parameters, because the card is drawn as a screen so that its
 * navigation works.
 */
const Card = () => (
  <ProductQuestionCard {...useRoute<RouteProp<Record<string, ProductQuestionProps>>>().params} />
);

/** Draws the card of a question in the server's format. Returns a function that reads its text. */
function draw(question: object, initialIsOpen = false) {
  // Going through the model fills in what a test leaves out. The spread comes last, so a test can
  // replace the default id and text.
  const record = QuestionsModel({ id: 7, text: 'Is it dry?', ...question });
  const pages = {
    [ProductQuestionsStackScreens.PRODUCT_QUESTION_INPUT]: ParamsPage,
    [RootStackScreens.AUTHORIZE]: ParamsPage,
  };
  const card = { question: record, productId: 'P1', initialIsOpen };
  const { container } = drawScreens(app.store, { Card, ...pages }, card);
  // Reads the text at the time of the call, so the same function shows the state before and after
  // a press.
  return () => container.textContent ?? '';
}
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const pressText = (text: string) => fireEvent.click(screen.getByText(text));
/**
 * Throws if no button has this name, so it also proves that the label is the expected one.
 */
const isDisabled = (name: string) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';

/**
 * Ids count up from 41: `answers('Very.', 'Quite.')` gives 41 and 42. Other tests rely on 41 for
 * the first answer.
 */
const answers = (...texts: string[]) => ({
  answerCount: texts.length,
  answers: texts.map((text, at) => ({ id: 41 + at, text })),
});

// Four answers leave three for the toggle. The pattern also checks that they keep their order.
test('only shows the first answer until the shopper expands the others', () => {
  const text = draw(answers('Very.', 'Quite.', 'No.', 'Ask my dog.'));
  expect(text()).toContain('Very.');
  expect(text()).not.toContain('Quite.');
  pressText('See 3 other answers');
  expect(text()).toMatch(/Quite\..*No\..*Ask my dog\./);
  pressText('Hide 3 other answers');
  expect(text()).not.toContain('Quite.');
});

test.each([
  ['there is no answer', {}, ['No answer yet'], []],
  ['there is one answer', answers('Very.'), ['Very.'], ['No answer yet', 'other answer']],
  ['the first answer is empty', answers('', 'Quite.'), [], ['Quite.', 'other answer']],
])('shows the right texts when %s', (_, question, told, untold) => {
  // Drawn open, so that a missing answer is really left out and not just collapsed.
  const text = draw(question, true);
  for (const part of told) expect(text()).toContain(part);
  for (const part of untold) expect(text()).not.toContain(part);
});

// 22:00 on March 5 at offset -04:00 is 02:00 on March 6 in UTC, so the expected day differs from
// the one in the input. The question has no author and shows "Anonymous"; the answer has no
// creation date and shows the name alone, with "lopez" shortened to "L.".
test('shows who wrote an answer, and the date in the server’s time zone', () => {
  const user = { firstName: 'Ana', lastName: 'lopez' };
  const text = draw({
    dateCreated: '2024-03-05T22:00:00-04:00',
    answerCount: 1,
    answers: [{ text: 'Dry', bestAnswer: true, isStaff: true, purchaseDate: '2024-01-02', user }],
  });
  expect(text()).toContain('Anonymous • Mar 6, 2024');
  // The parts run together because `textContent` puts nothing between neighbouring elements.
  expect(text()).toContain('Best Answer: DryAna L.Purchased Jan 2, 2024QUORVEL EXPERT');
  expect(text()).toContain('VERIFIED PURCHASE');
});

// The numeric nickname appears as text. The invalid dates vanish along with their separator and
// the "Purchased" label, and the missing vote count becomes 0.
test('leaves out missing or invalid values', () => {
  const user = { nickName: 2023 };
  const text = draw({
    dateCreated: 'soon',
    answerCount: 1,
    answers: [{ text: 'Dry', purchaseDate: 'once', user }],
  });
  expect(text()).toContain('Is it dry?0AnonymousAnswer');
  expect(text()).toContain('Dry2023VERIFIED PURCHASE');
});

test('counts a vote at once and only once, even if the request fails', async () => {
  draw({ upVotes: 2, answerCount: 1, answers: [{ id: 41, text: 'Very.', upVotes: 4 }] });
  sandbox().trouble({ path: '/v5/products/*', status: 500, times: 9 });
  for (const name of ['up-vote question', 'up-vote answer']) {
    const button = screen.getByRole('button', { name });
    // Both clicks happen within one `act`, so the second follows at once. The list of started
    // operations must still hold each vote once.
    act(() => {
      button.click();
      button.click();
    });
  }
  expect(app.started).toEqual(['upVoteQuestionById', 'upVoteAnswerById']);
  await act(app.rest);
  // 2 + 1 for the question and 4 + 1 for the answer: the shopper's vote stays counted after the
  // failed requests.
  expect(screen.getByText('3')).toBeDefined();
  expect(screen.getByText('5')).toBeDefined();
  expect(isDisabled('question up-voted') && isDisabled('answer up-voted')).toBe(true);
});

test('shows an error when reporting an answer fails, and keeps it marked as reported', async () => {
  draw(answers('Very.'));
  sandbox().trouble({ path: '/v5/products/answers/41/flaganswer', status: 500 });
  press('Flag');
  await act(app.rest);
  expect(selectToast(app.store.getState())?.message).toBe('Error flagging review');
  expect(isDisabled('Flag')).toBe(true);
});

/**
 * The reply isn't part of `answerCount`, so the count is 1 and no toggle appears.
 */
const withReplies = {
  answerCount: 1,
  answers: [{ id: 41, text: 'Very.', replies: [{ id: 57, parentAnswerId: 41, text: 'Really?' }] }],
};

test('offers only "Reply" for a reply', () => {
  draw(withReplies);
  expect(screen.getAllByText('Flag')).toHaveLength(1);
  expect(screen.getAllByRole('button', { name: 'up-vote answer' })).toHaveLength(1);
  expect(screen.getAllByText('Reply')).toHaveLength(2);
});

// `at` picks among buttons with the same text. The answer is drawn before its reply, so "Reply"
// number 0 belongs to 41 and number 1 to 57.
test.each([
  ['the question', 'Answer', 0, { selectedId: 7 }],
  ['an answer', 'Reply', 0, { selectedId: 41, answerId: 41, parentReplyId: 41, isReply: true }],
  ['a reply', 'Reply', 1, { selectedId: 57, answerId: 41, parentReplyId: 57, isReply: true }],
])('lets a customer answer %s', (_, button, at, params) => {
  app.store.dispatch(updateAuth({ accessToken: 'token', userType: 'Customer' }));
  const text = draw(withReplies);
  fireEvent.click(screen.getAllByText(button)[at] as HTMLElement);
  // `ParamsPage` shows its parameters as JSON, which is cut out of the page's text. If no screen
  // opened, the empty object makes the comparison fail with a readable difference.
  const opened = JSON.parse(text().match(/\{.*\}/)?.[0] ?? '{}');
  expect(opened).toEqual({ ...params, productId: 'P1', questionId: 7 });
});

// The sign-in screen opens in place of the input screen, and no operation may have started.
test.each(['Answer', 'Reply'])('asks a guest to sign in after pressing "%s"', (button) => {
  app.store.dispatch(updateAuth({ accessToken: 'token', userType: 'Guest' }));
  const text = draw(answers('Very.'));
  pressText(button);
  expect(text()).toContain('"onCompleteScreen":"Product"');
  expect(app.started).toEqual([]);
});
