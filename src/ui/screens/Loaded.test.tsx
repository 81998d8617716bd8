/*
 * Checks when `Loaded` starts a read by itself and when it leaves that to the shopper. The tests
 * queue answers for a fake operation, which takes one per call and fails when the queue is empty.
 * So an answer has to be queued before the action that should load it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { operation } from '@/core/store/operation';
import { shopperForgotten } from '@/core/store/shopper';
import { useRead } from '@/core/store/useRead';
import { drawScreens, navigation } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { Loaded } from './Loaded';

const failure = { error: HttpErrorResponseModel({ status: 500 }), status: 500 };
const answers: ServiceResult<string>[] = [];
/**
 * Counts over the whole file, so only the first test can compare it with fixed numbers.
 */
let asked = 0;
const getOrders = operation('getOrders', async () => {
  asked += 1;
  return answers.shift() ?? failure;
});

/** Unmounts `Loaded` while loading, as pages with a loading indicator of their own do. */
function Page() {
  const orders = useRead(getOrders, undefined);
  if (orders.isPending) return <Text>Loading</Text>;
  return (
    <Loaded failure="Your orders didn’t load." reads={[orders]}>
      <Text>No orders</Text>
    </Loaded>
  );
}

test('a page loads once by itself, and again only when the shopper asks for it', async () => {
  const { store } = testStore();
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  // `Loaded` has mounted a second time by now, since `Page` removed it while loading. A repeated
  // request would raise the count above 1.
  await screen.findByText('Your orders didn’t load.');
  await act(async () => {});
  expect(asked).toBe(1);
  expect(screen.queryByText('No orders')).toBeNull();

  answers.push({ data: 'none', status: 200 });
  fireEvent.click(screen.getByText('Try Again'));
  await screen.findByText('No orders');
  expect(asked).toBe(2);
});

// The first read finds no answer and fails, which is why "Try Again" appears.
test('loads again when the shopper returns after the data was forgotten', async () => {
  const { store } = testStore();
  drawScreens(store, { Page, Other: () => null });
  answers.push({ data: 'none', status: 200 });
  fireEvent.click(await screen.findByText('Try Again'));
  await screen.findByText('No orders');

  // The data is forgotten while another page covers this one. The answer is queued before going
  // back, because the return alone, without a tap, has to start the read.
  act(() => navigation.navigate('Other'));
  act(() => void store.dispatch(shopperForgotten('customer')));
  answers.push({ data: 'none', status: 200 });
  act(() => navigation.goBack());
  await screen.findByText('No orders');
});
