/*
 * Drives the writing and contact info screens through navigation, a store and a sandbox server,
 * and checks what is posted, what is shown and which route is current. Before each test, the list
 * of posts is emptied, a new app is created and signed in, and one known question is looked up. A
 * test then calls `open` for its first screen, fills in fields by label and presses buttons by
 * text. `settle` has to follow a submit before the result of the request can be checked.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { httpClient } from '@/api/http/client';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation, ParamsPage } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { questions } from '../../../../sandbox/catalogue/questions';
import { ProductQuestionInputScreen } from '../writing/ProductQuestionInputScreen';
import { ProductQuestionSubmitQuestionScreen } from '../writing/ProductQuestionSubmitQuestionScreen';
import { ProductQuestionContactInfoScreen } from './ProductQuestionContactInfoScreen';

const sandbox = testSandbox();
const { PRODUCT_QUESTION_CONTACT_INFO, PRODUCT_QUESTION_INPUT, PRODUCT_QUESTION_SUBMIT_QUESTION } =
  ProductQuestionsStackScreens;

/**
 * Bodies of the posts to product paths, in the order they were sent. The tests share this array,
 * so it is emptied in place before each one.
 */
const posted: unknown[] = [];
// Registered once for all tests. It runs before a request leaves, so a post that the server
// refuses is recorded too. The check of the path keeps out others, such as `/v5/auth/refresh`.
httpClient.interceptors.request.use((request) => {
  if (request.method === 'post' && request.url?.includes('/products/')) posted.push(request.data);
  return request;
});

let app: ReturnType<typeof testApp>;
/** A question that has an answer with a reply. */
let asked: ReturnType<ReturnType<typeof questions>>[number];
let productId: string;
// The app exists before the sign-in, and `rest` lets the requests that follow finish, so a test
// starts with a loaded account. The question is taken from the current sandbox's world, so its ids
// match what the server knows.
beforeEach(async () => {
  posted.length = 0;
  app = testApp();
  await signIn();
  await app.rest();
  const product = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
  productId = product.id;
  const found = questions(sandbox().world)(product).find(({ text }) => /heavy rain/.test(text));
  if (!found) throw new Error('The question about heavy rain is missing');
  asked = found;
});

/**
 * `Start` lies below the opened screen, so finding it as the current route proves that the form
 * was closed. `productId` is added for every screen, and an entry in `params` would override it.
 */
async function open(screenName: string, params: object) {
  drawScreens(app.store, {
    Start: ParamsPage,
    [PRODUCT_QUESTION_SUBMIT_QUESTION]: ProductQuestionSubmitQuestionScreen,
    [PRODUCT_QUESTION_INPUT]: ProductQuestionInputScreen,
    [PRODUCT_QUESTION_CONTACT_INFO]: ProductQuestionContactInfoScreen,
  });
  act(() => navigation.navigate(screenName, { productId, ...params }));
  await act(app.rest);
}
const route = () => navigation.getCurrentRoute()?.name;
const write = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const press = (name: string) => fireEvent.click(screen.getByText(name));

/** Waits for the form's validation, then for all requests. */
const settle = async () => {
  // An empty async `act` lets the promises of the validation finish. Without it, `rest` could be
  // called before the request has begun.
  await act(async () => {});
  await act(app.rest);
};

/**
 * The author that a post should contain. Names and address are those of the signed-in account, and
 * an untouched nickname is sent as an empty string, not as null.
 */
const user = {
  firstName: 'Casey',
  lastName: 'Cardwell',
  emailAddress: 'casey.cardwell@quorvel.example',
  nickName: '',
  externalId: null,
};

test('sends a question once after two quick taps, and returns to the first page', async () => {
  await open(PRODUCT_QUESTION_SUBMIT_QUESTION, {});
  press('Continue');
  expect(await screen.findByText('Text is required')).toBeDefined();
  // The spaces at both ends are deliberate: the post below must contain the text exactly as it was
  // typed.
  write('Type your question here...', ' Does it keep out zebras? ');
  press('Continue');
  await settle();
  const submit = screen.getByText('Submit');
  // Both clicks share one `act`, so the second one comes before the screen has been drawn again
  // with a pending button.
  act(() => {
    submit.click();
    submit.click();
  });
  await settle();
  expect(posted).toEqual([{ productId, text: ' Does it keep out zebras? ', user }]);
  expect(screen.getByText('Question Submitted')).toBeDefined();
  // The sheet is drawn after the page, so its close button is the last match.
  fireEvent.click(screen.getAllByLabelText('Close').at(-1) as HTMLElement);
  expect(route()).toBe('Start');
});

test('closes the form of a question that arrives while the session ends, so that it isn’t sent twice', async () => {
  await open(PRODUCT_QUESTION_CONTACT_INFO, { text: 'Is it dry?', isQuestion: true });
  sandbox().trouble({ path: '/v5/products/*/questions', method: 'POST', overtaken: true });
  // With the refresh failing, `authenticateUser` below ends in a guest session while the question
  // is still on its way.
  sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  press('Submit');
  await waitFor(() => expect(posted).toHaveLength(1));
  await act(authenticateUser);
  expect(AuthService.isGuest).toBe(true);
  sandbox().clearTrouble();
  // Only this form lies above `Start`, so `pop(2)` has a single screen to remove and stops at the
  // first one.
  await waitFor(() => expect(route()).toBe('Start'));
});

test('asks for the names again if they are blank', async () => {
  await open(PRODUCT_QUESTION_CONTACT_INFO, { text: 'Is it dry?', isQuestion: true });
  // A space is not an empty string, so this checks that blank names count as missing.
  write('First name*', ' ');
  write('Last name*', ' ');
  press('Submit');
  await settle();
  expect(screen.getByText('First name is required')).toBeDefined();
  expect(screen.getByText('Last name is required')).toBeDefined();
  expect(posted).toEqual([]);
});

test('keeps an answer that was refused, so that it can be sent again', async () => {
  // `selectedId` equals `questionId` when the question itself is answered.
  await open(PRODUCT_QUESTION_INPUT, { questionId: asked.id, selectedId: asked.id });
  expect(screen.getByText(asked.text)).toBeDefined();
  // This text has 3 characters and the minimum is 10, so Continue shows the error and doesn't
  // navigate.
  write('Type here...', 'No.');
  press('Continue');
  expect(screen.getByText('Response must be at least 10 characters in length')).toBeDefined();
  // Typing clears the error, which brings back the reminder about HTML. The form itself accepts
  // the tags, and the refusal comes from the server.
  write('Type here...', 'Only if you <b>close</b> it.');
  expect(screen.getByText(/^Please do not include HTML/)).toBeDefined();
  press('Continue');
  write('Nickname', 'Case');
  press('Submit');
  await settle();
  expect(selectToast(app.store.getState())?.message).toBe(
    'Error submitting: Please leave out the HTML.',
  );
  expect(posted).toEqual([
    {
      productId,
      questionId: asked.id,
      text: 'Only if you <b>close</b> it.',
      user: { ...user, nickName: 'Case' },
    },
  ]);
  expect(route()).toBe(PRODUCT_QUESTION_CONTACT_INFO);
  // `submit` clears the toasts before it sends. The plain `act` gets past the validation without
  // waiting for the response, so the check sees the old error gone.
  press('Submit');
  await act(async () => {});
  expect(selectToast(app.store.getState())).toBeNull();
  await settle();
});

test.each(['answer', 'reply'])(
  'shows the %s that is replied to, and sends its id',
  async (what) => {
    // An answer with at least one reply serves both cases: the answer is the target in the first,
    // its first reply in the second.
    const answer = asked.answers.find(({ replies }) => replies.length > 0);
    const reply = answer?.replies[0];
    const selected = what === 'reply' ? reply : answer;
    await open(PRODUCT_QUESTION_INPUT, {
      questionId: asked.id,
      selectedId: selected?.id,
      isReply: true,
      answerId: answer?.id,
      parentReplyId: selected?.id,
    });
    expect(screen.getByText(selected?.text ?? '')).toBeDefined();
    write('Type here...', 'I could not agree more.');
    press('Continue');
    press('Submit');
    await settle();
    // If the answer has id 5 and its reply id 9, responding to the answer passes 5 as both ids and
    // null is sent. Responding to the reply passes 5 and 9, and 9 is sent.
    const parentReplyId = what === 'reply' ? reply?.id : null;
    expect(posted).toEqual([
      { answerId: answer?.id, parentReplyId, text: 'I could not agree more.', user },
    ]);
    expect(screen.getByText('Answer Submitted')).toBeDefined();
  },
);

test('confirms that a question was sent if the shopper has left the page', async () => {
  await open(PRODUCT_QUESTION_CONTACT_INFO, { text: 'Is it dry?', isQuestion: true });
  press('Submit');
  // Gets past the validation but doesn't wait for the response, so `goBack` happens during the
  // request and `onSuccess` finds the screen without focus.
  await act(async () => {});
  act(() => navigation.goBack());
  await settle();
  expect(selectToast(app.store.getState())?.message).toBe('Question Submitted');
});

test('loads the account again if it is missing', async () => {
  // Replaces the account with an empty one, so the screen finds no address and loads it on
  // opening. `open` waits for that request, so the names are filled in before Submit is pressed.
  app.store.dispatch(getAccountInfo.fulfilled(AccountModel(), '', undefined, {}));
  await open(PRODUCT_QUESTION_CONTACT_INFO, { text: 'Is it dry?', isQuestion: true });
  press('Submit');
  await settle();
  expect(posted).toEqual([{ productId, text: 'Is it dry?', user }]);
});

test('only allows an answer once the question has loaded', async () => {
  sandbox().trouble({ path: `/v5/products/questions/${asked.id}`, status: 500 });
  await open(PRODUCT_QUESTION_INPUT, { questionId: asked.id, selectedId: asked.id });
  // The form and its button aren't drawn until there is a question to answer.
  expect(screen.queryByText('Continue')).toBeNull();
  press('Try Again');
  await settle();
  expect(screen.getByText(asked.text)).toBeDefined();
});
