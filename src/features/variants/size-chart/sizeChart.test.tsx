/*
 * Draws the size chart's stack over a test store and checks what it shows when requests overlap,
 * fail, are repeated or return unusual content. Each test starts with a new store and a drawn
 * screen, and dispatches `getSizeChart` itself instead of pressing a button.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { getSizeChart } from './operations';
import { SizeChartStack } from './SizeChartStack';
import { sizeChartReducer } from './slice';

const sandbox = testSandbox();
const pathOf = (key: string) => `/amplience/content/key/${key}`;

let app: ReturnType<typeof testStore>;
beforeEach(() => {
  app = testStore({ sizeChart: sizeChartReducer });
  render(
    <Provider store={app.store}>
      <NavigationContainer>
        <SizeChartStack />
      </NavigationContainer>
    </Provider>,
  );
});

/**
 * Starts a request without waiting for it, so that a test can overlap two of them. `load` waits
 * for the result.
 */
const ask = (key: string) => app.store.dispatch(getSizeChart(key));
const load = (key: string) => act(() => ask(key));
const title = () => screen.queryAllByRole('heading')[0]?.textContent;

// Delaying each chart in turn covers both orders of arrival: the unwanted answer comes last if
// footwear is slow, and first if apparel is.
test.each(['size-chart-footwear', 'size-chart-apparel'])(
  'shows the chart that was requested last, even if %s is slow to load',
  async (slow) => {
    sandbox().trouble({ path: pathOf(slow), delay: 200 });
    const former = ask('size-chart-footwear');
    const wanted = ask('size-chart-apparel');
    await act(() => former);
    // The key in the store is already that of the second request, so the first answer must be
    // ignored whenever it arrives.
    expect(title()).not.toBe('Footwear Sizes');
    await act(() => wanted);
    expect(title()).toBe('Clothing Sizes');
    expect(screen.getByRole('columnheader', { name: 'Chest' })).toBeTruthy();
  },
);

test('shows an error, not the previous chart, when loading fails, and offers another try', async () => {
  await load('size-chart-footwear');
  sandbox().trouble({ path: pathOf('size-chart-apparel'), status: 500 });
  await load('size-chart-apparel');
  screen.getByText('Something went wrong');
  expect(screen.queryByRole('table')).toBeNull();
  fireEvent.click(screen.getByText('Try Again'));
  await screen.findByRole('table');
  expect(title()).toBe('Clothing Sizes');
});

test('shows the chart after two quick taps, even if the first request fails', async () => {
  sandbox().trouble({ path: pathOf('size-chart-footwear'), status: 500 });
  // Both requests have the same key, so a success of either passes the check in the slice.
  await act(() => Promise.all([ask('size-chart-footwear'), ask('size-chart-footwear')]));
  expect(title()).toBe('Footwear Sizes');
});

test('only shows the first text of a chart, without its span tags', async () => {
  const data = '**Wide** <span>feet</span>';
  const content = { title: '', sizeChartContent: [{ data }, { data: 'Another' }] };
  sandbox().trouble({ path: pathOf('odd'), status: 200, body: { content } });
  await load('odd');
  // The bold word is an element of its own, so the whole sentence is read from its parent.
  expect(screen.getByText('Wide').parentElement?.textContent).toBe('Wide feet');
  expect(screen.queryByText('Another')).toBeNull();
});
