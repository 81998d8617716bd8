/*
 * Draws StoreInfoBlock in test screens against a sandbox server and checks which hours it loads,
 * when it loads them and which action it offers. Each test first fills the list of stores by
 * dispatching the fulfilled action of getStores, so getStores itself never runs and no store is
 * selected on its own.
 */
import { fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Linking } from '@/platform/linking';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { StoreModel } from '../models';
import { getStoreHours, getStores, setSelectedStoreId } from '../operations';
import { selectStoreId } from '../selectors';
import { StoreInfoBlock } from './StoreInfoBlock';

const sandbox = testSandbox();

// At night, the stores of the sandbox are open longer.
beforeEach(() => {
  // The time has no zone, so it means noon wherever the tests run.
  sandbox().world.now = () => new Date('2027-03-05T12:00:00');
});

const RIDGEPORT = StoreModel({
  id: '098',
  name: 'Ridgeport',
  address1: '1200 Harbor View Dr',
  city: 'Ridgeport',
  stateCode: 'WI',
  zip: '54901',
});

/**
 * The third id isn't in the list, so that block draws nothing. This is why the test below expects
 * two names but just one "Change".
 */
const Blocks = () => (
  <>
    <StoreInfoBlock storeId="098" />
    <StoreInfoBlock addressOnly storeId="098" />
    <StoreInfoBlock storeId="099" />
  </>
);

const PickupStore = () => <StoreInfoBlock addressOnly storeId="098" />;

test('shows the hours of the given store, not those of the shopper’s own', async () => {
  const { store, rest } = testApp();
  store.dispatch(getStores.fulfilled([RIDGEPORT], '', undefined, {}));
  // This load also makes 034 the shopper's store, unlike the one that the block starts for 098.
  await store.dispatch(getStoreHours('034'));
  drawScreens(store, { Order: PickupStore });
  await rest();
  expect(screen.getByText('9:00 AM - 9:00 PM')).toBeTruthy();
  expect(selectStoreId(store.getState())).toBe('034');
});

test('loads the hours of the shopper’s own store again if that failed before', async () => {
  const { store, rest } = testApp();
  store.dispatch(getStores.fulfilled([RIDGEPORT], '', undefined, {}));
  store.dispatch(setSelectedStoreId('098'));
  // Five dropped requests outlast the attempts of getStoreHours below, so the block starts with a
  // failed load behind it and must begin another.
  sandbox().trouble({ path: '/amplience/content/key/098-hours', drop: 'request', times: 5 });
  await store.dispatch(getStoreHours('098'));
  drawScreens(store, { Order: PickupStore });
  expect(screen.queryByText('9:00 AM - 9:00 PM')).toBeNull();
  // The first of these requests fails too.
  await rest();
  expect(screen.getByText('9:00 AM - 9:00 PM')).toBeTruthy();
});

test('doesn’t load hours again that are already loading', async () => {
  const { store, rest, started } = testApp();
  store.dispatch(getStores.fulfilled([RIDGEPORT], '', undefined, {}));
  // Not awaited, so this load is still pending when the block appears and the condition of
  // readStoreHours holds the second one back.
  store.dispatch(getStoreHours('098'));
  drawScreens(store, { Order: PickupStore });
  await rest();
  expect(screen.getByText('9:00 AM - 9:00 PM')).toBeTruthy();
  expect(started).toEqual(['getStoreHours']);
});

test('links to directions, or lets the shopper change the store', () => {
  const open = vi.spyOn(Linking, 'open').mockResolvedValue();
  const { store } = testApp();
  store.dispatch(getStores.fulfilled([RIDGEPORT], '', undefined, {}));
  drawScreens(store, { Account: Blocks });
  expect(screen.getAllByText('Ridgeport')).toHaveLength(2);
  expect(screen.getAllByText('Change')).toHaveLength(1);
  fireEvent.click(screen.getByRole('button', { name: 'Directions to Ridgeport' }));
  // The space at the end comes from the block, which appends one to the address.
  expect(open.mock.lastCall).toEqual(['geo:0,0?q= 1200 Harbor View Dr Ridgeport, WI 54901 ']);
});
