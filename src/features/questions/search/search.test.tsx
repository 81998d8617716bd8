import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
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
let text: () => string;
beforeEach(() => {
  app = testApp();
  const { id } = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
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

const type = (value: string) =>
  fireEvent.change(screen.getByRole('searchbox'), { target: { value } });

test('finds questions by their text, and opens them with their answers', async () => {
  // The number of questions isn't known yet.
  expect(text()).not.toContain('No Questions');
  expect(text()).toContain('Have a question?Ask people who own it.');
  type('heavy rain');
  await act(app.rest);
  expect(text()).toContain('Submit a New Question1 ResultsIs it really dry after a night of heavy');
  fireEvent.click(screen.getByText('4 Answers'));
  expect(text()).toMatch(/\{"productId":"\d+","questionId":\d+\}/);
});

test('only shows results for the current text', async () => {
  // The response to the first text arrives last.
  sandbox().trouble({ path: SEARCH, overtaken: true });
  type('rain');
  type('zebra');
  await act(app.rest);
  expect(text()).toContain('0 ResultsNot finding an answer?');

  type('rain');
  expect(text()).not.toContain('Results');
  type('');
  await act(app.rest);
  expect(text()).toContain('Have a question?');
  expect(text()).not.toContain('Results');
});

test.each([
  ['fails', { status: 500, body: { message: 'A nap' } }, 'A nap'],
  ['has an empty response', { empty: true }, 'Something went wrong'],
])('shows an error, not an empty result, when a search %s', async (_, trouble, reason) => {
  sandbox().trouble({ path: SEARCH, ...trouble });
  type('rain');
  await act(app.rest);
  expect(text()).toContain(reason);
  expect(text()).not.toContain('Results');
  fireEvent.click(screen.getByText('Try Again'));
  await act(app.rest);
  expect(text()).toContain('1 Results');
});

test('shows the results of a repeated search that had failed at first', async () => {
  sandbox().trouble({ path: SEARCH, status: 500 });
  sandbox().trouble({ path: SEARCH, delay: 50, times: 2 });
  for (const typed of ['rain', 'rainy', 'rain']) type(typed);
  await act(app.rest);
  expect(text()).toContain('1 Results');
});

test('asks a guest to sign in before posting a question', async () => {
  app.store.dispatch(updateAuth({ accessToken: 'token', userType: 'Guest' }));
  type('zebra');
  await act(app.rest);
  fireEvent.click(screen.getByText('Post a Question'));
  expect(text()).toContain('"onCompleteScreen":"Product"');
});
