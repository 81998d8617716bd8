/*
 * Checks that a customer number set through the financing context is dropped once the shopper is
 * replaced, while the provider itself stays mounted.
 */
import { act, render, screen } from '@testing-library/react';
import { use } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { shopperForgotten } from '@/core/store/shopper';
import { testStore } from '@/testing/store';
import { SkepsFinancingContext, SkepsFinancingProvider } from './SkepsFinancingProvider';

function Offers() {
  // The default makes a missing number visible as "none", and the button's click stores one.
  const { cin = 'none', setCIN } = use(SkepsFinancingContext);
  return (
    <button onClick={() => setCIN('4711')} type="button">
      {cin}
    </button>
  );
}

test('clears the financing service’s customer number when the shopper changes', () => {
  const { store } = testStore();
  render(
    <Provider store={store}>
      <SkepsFinancingProvider>
        <Offers />
      </SkepsFinancingProvider>
    </Provider>,
  );
  const offers = screen.getByRole('button');
  act(() => offers.click());
  expect(offers.textContent).toBe('4711');
  // `void` discards the result of the dispatch, so `act` gets a plain synchronous callback and has
  // applied the update before the next line.
  act(() => void store.dispatch(shopperForgotten('drafts')));
  expect(offers.textContent).toBe('none');
});
