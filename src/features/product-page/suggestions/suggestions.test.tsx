/*
 * Draws both suggestion rows for one tent and checks which recommendation requests they make.
 * Shoppers trigger two, employees none.
 */
import { act } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { FrequentlyBoughtWithModule } from './FrequentlyBoughtWithModule';
import { YouMayAlsoLikeModule } from './YouMayAlsoLikeModule';

const sandbox = testSandbox();

// The last column is the expected list of requests, in order. Its length also serves as the
// expected number of visible titles.
test.each([
  ['shoppers', {}, ['getAlgoliaComplementaryRecommender', 'getAlgoliaAlternativeRecommender']],
  ['employees', { employeeNumber: '7', employeeStore: '098' }, []],
])('loads recommendations for %s', async (_, customer, asked) => {
  const { id } = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent');
  const page = await drawFor(
    customer,
    <>
      <FrequentlyBoughtWithModule productId={id} />
      <YouMayAlsoLikeModule productId={id} />
    </>,
  );
  await act(page.rest);
  expect(page.asked()).toEqual(asked);
  // `match` gives null when no title is found, so the employees' case counts as 0.
  const titles = document.body.textContent?.match(/Frequently Bought With|You May Also Like/g);
  expect(titles?.length ?? 0).toBe(asked.length);
});
