/*
 * Guards the route tables against accidental edits: adding or removing a route changes the totals,
 * so update them together.
 */
import { expect, test } from 'vitest';
import * as tables from './routes';

test('has all 199 routes, with eight names shared by two navigators', () => {
  const names = Object.values(tables).flatMap((table) => Object.values(table));
  expect(Object.keys(tables)).toHaveLength(40);
  expect(names).toHaveLength(199);
  expect(new Set(names).size).toBe(191);
  expect(tables.ExploreStackScreens.DRAWER_PRODUCT_LIST).toBe('  Drawer Product List');
});
