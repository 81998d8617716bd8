/*
 * Tests the search screen by typing into its field and reading the text that is drawn. The screen
 * is opened afresh before each test, with a simple page in place of each screen that it leads to.
 * Typing waits until a search has started, not until it is answered, so a test can look at the
 * time between, then let the responses arrive with `app.rest`. Troubles delay, reorder or fail
 * those responses.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { updateAuth } from '@/api/auth/actions';
import { ProductQuestionsStackScreens, RootStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, ParamsPage } from '@/testing/screens';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { ProductQuestionsSearchScreen } from './ProductQuestionsSearchScreen';

const sandbox = testSandbox();
const SEARCH = '/v5/products/*/search';

let app: ReturnType<typeof testApp>;
let id: string;
/**
 * A function, because the drawn text has to be read anew at each expectation.
 */
let text: () => string;
beforeEach(() => {
  app = testApp();
  ({ id } = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent'));
  // These pages write out the parameters they were opened with, which is how the tests check the
  // navigation.
  const pages = {
    [ProductQuestionsStackScreens.PRODUCT_QUESTION_ANSWER]: ParamsPage,
    [RootStackScreens.AUTHORIZE]: ParamsPage,
  };
  const { container } = drawScreens(
    app.store,
    { Search: ProductQuestionsSearchScreen, ...pages },
    { productId: id },
  );
  text = () => container.textContent ?? '';
});

/** Types a text, then pauses until the search starts. */
async function type(value: string) {
  fireEvent.change(screen.getByRole('searchbox'), { target: { value } });
  // The store takes over the text when the search starts, so this turns true while the response
  // may still be pending.
  const isSearched = () =>
    app.store.getState().productQuestions.productQuestionsSearchResults[id]?.text === value;
  // An empty text starts no search, so waiting for one would run into the timeout.
  if (value) await act(() => vi.waitFor(() => expect(isSearched()).toBe(true)));
}

test('finds questions by their text, and opens them with their answers', async () => {
  // The number of questions isn't known yet.
  expect(text()).not.toContain('No Questions');
  // `textContent` joins neighbouring texts without a space, hence "question?Ask".
  expect(text()).toContain('Have a question?Ask people who own it.');
  await type('heavy rain');
  await act(app.rest);
  expect(text()).toContain('Submit a New Question1 ResultsIs it really dry after a night of heavy');
  fireEvent.click(screen.getByText('4 Answers'));
  expect(text()).toMatch(/\{"productId":"\d+","questionId":\d+\}/);
});

test('only shows results for the current text', async () => {
  // The response to the first text arrives last.
  sandbox().trouble({ path: SEARCH, overtaken: true });
  await type('rain');
  await type('zebra');
  await act(app.rest);
  // If the late response to "rain" were accepted, this would read "1 Results".
  expect(text()).toContain('0 ResultsNot finding an answer?');

  // The last results stay until the new ones arrive.
  sandbox().trouble({ path: SEARCH, overtaken: true });
  await type('rain');
  // These are still the results for "zebra", although the field already says "rain".
  expect(text()).toContain('0 Results');
  sandbox().clearTrouble();
  await act(app.rest);
  expect(text()).toContain('1 Results');
  await type('');
  await act(app.rest);
  expect(text()).toContain('Have a question?');
  expect(text()).not.toContain('Results');
});

// A response without content counts as a failure too, so it can't be mistaken for a search that
// found nothing.
test.each([
  ['fails', { status: 500, body: { message: 'A nap' } }, 'A nap'],
  ['has an empty response', { empty: true }, 'Something went wrong'],
])('shows an error, not an empty result, when a search %s', async (_, trouble, reason) => {
  sandbox().trouble({ path: SEARCH, ...trouble });
  await type('rain');
  await act(app.rest);
  expect(text()).toContain(reason);
  expect(text()).not.toContain('Results');
  fireEvent.click(screen.getByText('Try Again'));
  await act(app.rest);
  expect(text()).toContain('1 Results');
});

test('shows the results of a repeated search that had failed at first', async () => {
  sandbox().trouble({ path: SEARCH, status: 500 });
  // With the line above, this covers all three searches: one response fails and two are 50 ms
  // late.
  sandbox().trouble({ path: SEARCH, delay: 50, times: 2 });
  // The repeated "rain" has the same text as the failed search, so the text alone can't tell their
  // outcomes apart. The old failure must not outlast the new results.
  for (const typed of ['rain', 'rainy', 'rain']) await type(typed);
  await act(app.rest);
  expect(text()).toContain('1 Results');
});

test('asks a guest to sign in before posting a question', async () => {
  // A guest has an access token as well, so the token alone doesn't count as being signed in.
  app.store.dispatch(updateAuth({ accessToken: 'token', userType: 'Guest' }));
  await type('zebra');
  await act(app.rest);
  fireEvent.click(screen.getByText('Post a Question'));
  expect(text()).toContain('"onCompleteScreen":"Product"');
});
