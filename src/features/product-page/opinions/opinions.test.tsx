/*
 * Tests the questions preview and the comments block by dispatching the fulfilled actions of their
 * loads straight into the store. Each test draws first and fills the store afterwards, so it also
 * checks that the block redraws when its data arrives.
 */
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ProductQuestionsModel } from '@/features/questions/models';
import { getProductQuestions } from '@/features/questions/operations';
import { getComments } from '@/features/reviews/comments/operations';
import { drawBlock } from '@/testing/productPage';
import { product, variant } from '@/testing/products';
import { ProductComments } from './ProductComments';
import { ProductQuestionsPreviewBlock } from './ProductQuestionsPreviewBlock';

const best = { bestAnswer: true };

test('shows three questions, each with the last answer marked as best, or else the first answer', () => {
  const { store, text } = drawBlock(product({}, [variant('a')]), <ProductQuestionsPreviewBlock />);
  // The `$` makes sure that no count follows the title before the questions are loaded.
  expect(text()).toMatch(/Customer Questions$/);
  const page = ProductQuestionsModel({
    total: 12,
    questions: [
      { id: 1, text: 'Warm?', answers: [{ text: 'Yes' }, { text: 'Very', ...best }] },
      { id: 2, text: 'Dry?', answers: [{ text: 'Always' }, { text: 'No' }] },
      { id: 3, text: 'Light?' },
      { id: 4, text: 'Red?' },
    ],
  });
  const asked = { id: 'P1', limit: 25, offset: 0, sort: '' };
  act(() => {
    store.dispatch(getProductQuestions.fulfilled(page, '', asked, {}));
  });
  // The 12 is the total of the page data and not the number of questions in it, which is four.
  expect(text()).toContain(
    'Customer Questions (12)Q: Warm?A: VeryQ: Dry?A: AlwaysQ: Light?No answer yet',
  );
  // The fourth question is in the store but beyond the three that are drawn.
  expect(screen.queryByText('Q: Red?')).toBeNull();
});

// One review is the smallest count that hides the comments.
test.each([
  [0, true],
  [1, false],
])('with %s reviews, shows comments: %s', (reviewCount, isShown) => {
  const { store, text } = drawBlock(
    product({}, [variant('a')], { reviewCount }),
    <ProductComments />,
  );
  const remark = { id: 1, text: 'Nice', nickName: 'Ana', dateCreated: '' };
  act(() => {
    store.dispatch(getComments.fulfilled([remark], '', 'P1', {}));
  });
  expect(text().includes('“Nice”Ana')).toBe(isShown);
});
