/*
 * Runs the item grid, with its sorting and filtering, against a sandbox server and checks both
 * what is drawn and what the server holds afterwards. The setup signs a shopper in on a new app
 * before each test. A test then calls open, which loads a registry into the store and draws Items,
 * the screen that joins the hook, the header and the grid. The helpers below find cards by item
 * name and read the shared app and sandbox, so they work only after the setup has run.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { useParametricSelector } from '@/core/store/hooks';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { cartOf, carts } from '../../../../sandbox/cart/cart';
import { registries } from '../../../../sandbox/registries/registries';
import { RegistryApi } from '../api';
import { getRegistryById } from '../loading';
import { RegistryItemsGrid } from './grid/RegistryItemsGrid';
import { RegistrySortValue, selectFormattedRegistryItems } from './selectors';
import { RegistryFilter } from './sorting/RegistryFilter';
import { RegistrySort } from './sorting/RegistrySort';
import { useRegistryItemSortAndFilter } from './sorting/useRegistryItemSortAndFilter';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  await AuthService.deleteAuth();
  // The gift test expects exactly one line in the cart, so nothing may be left from an earlier
  // test.
  carts(sandbox().world).clear();
  app = testApp();
  await signIn('riley.rowan@quorvel.example');
  await app.rest();
});

interface Viewed {
  registryId: string;
  isOwner?: boolean;
  hideDetails?: boolean;
}

/**
 * Takes its input from the route parameters that open passes to drawScreens. The items selected
 * here have the most wanted first, and the hook shows them in that order until a sort is chosen.
 */
function Items() {
  const { params } = useRoute<RouteProp<Record<string, Viewed>>>();
  const { registryId, isOwner = false, hideDetails } = params;
  const items = useParametricSelector(selectFormattedRegistryItems, registryId);
  // What remains in display is the pair of lists, displayItems and groupedDisplayItems, under the
  // names that the grid expects.
  const { currentSort, currentFilter, handleSortChange, handleFilterChange, ...display } =
    useRegistryItemSortAndFilter({ registryId, items });
  return (
    <RegistryItemsGrid
      {...display}
      header={
        <>
          <RegistryFilter
            currentFilter={currentFilter}
            hideDetails={hideDetails}
            onFilterChange={handleFilterChange}
          />
          <RegistrySort currentSort={currentSort} onSortChange={handleSortChange} />
        </>
      }
      hideDetails={hideDetails}
      isCategorySort={currentSort === RegistrySortValue.CATEGORY}
      isOwner={isOwner}
      registryId={registryId}
    />
  );
}

async function open(viewed: Viewed) {
  // The registry has to be in the store before the screen is drawn, because Items only selects and
  // loads nothing itself.
  await app.store.dispatch(getRegistryById(viewed.registryId));
  drawScreens(app.store, { Items }, viewed);
}

const TENT = 'Tarnfell Ridgeline Tent';
const COOLER = 'Emberkettle Tundra Box 45 Cooler';
const CHAIR = 'Oakhollow Fireside Chair';
const LANTERN = 'Emberkettle Hearth Lantern';
const SNEAKERS = 'Quillfoot Gable Sneakers';
const LESSON = 'Quorvel First Kayak Lesson';
const CLUBS = 'Marrowby Back Nine Club Set';
const GOODS = [TENT, COOLER, CHAIR, LANTERN, SNEAKERS, LESSON, CLUBS];

/**
 * The tests open the first of these as its owner and the second as a guest.
 */
const WEDDING = 'rowan-wedding';
const FOREIGN = 'registry-hart';

/**
 * Places count from 1, so place 3 is lines[2]. The result is undefined if the registry or the line
 * does not exist.
 */
const lineOf = (registryId: string, place: number) =>
  registries(sandbox().world).get(registryId)?.lines[place - 1];
const toast = () => selectToast(app.store.getState())?.message;

/** The card of an item, including its buttons. */
const cardOf = (name: string) =>
  screen.getByText(name).closest('[role=button]')?.parentElement as HTMLElement;
const card = (name: string) => within(cardOf(name));
const textOf = (name: string) => cardOf(name).textContent ?? '';
/**
 * Gives the known names in the order in which they are drawn, so it can check sorting. Items
 * outside GOODS are ignored, and the query throws if no name is found.
 */
const names = () =>
  screen.getAllByText((text) => GOODS.includes(text)).map(({ textContent }) => textContent);
const headings = () => screen.queryAllByRole('heading').map(({ textContent }) => textContent);
const press = (label: string) => fireEvent.click(screen.getByLabelText(label));
/** Simulates a double tap. */
const pressTwice = (button: HTMLElement) => {
  // Nothing is awaited between the clicks, so the second one comes before the work started by the
  // first can finish.
  for (const _ of [1, 2]) fireEvent.click(button);
};

test('shows a guest what is wanted, the price and how many are still needed', async () => {
  await open({ registryId: FOREIGN });
  expect(textOf(TENT)).toMatch(/^Most Wanted.*\$.*0 \/ 1 purchased1 needed/);
  // Screen readers announce the same.
  screen.getByRole('button', { name: /^Most Wanted.*Tent.*\$.*1 needed$/ });
  expect(textOf(COOLER)).toMatch(/^Purchased.*1 \/ 1 purchased0 needed/);
  expect(textOf(CHAIR)).toMatch(/^Partially Purchased.*1 \/ 4 purchased3 needed/);
  // The number of needed items is never negative.
  expect(textOf(LANTERN)).toMatch(/^Purchased.*3 \/ 2 purchased0 needed/);
  expect(textOf(SNEAKERS)).toMatch(/^Out of Stock/);

  // Tells three cases apart: null is a button without the disabled attribute, 'true' is a disabled
  // button, and undefined means that the card has no such button.
  const canAdd = (name: string) =>
    card(name)
      .queryByLabelText(/^Add to Cart/)
      ?.getAttribute('aria-disabled');
  expect([TENT, COOLER, SNEAKERS, LESSON].map(canAdd)).toEqual([null, 'true', 'true', undefined]);
  expect(card(COOLER).queryByText('Mark Purchased')).toBeNull();
  card(LESSON).getByText('Mark Purchased');
});

test('adds a gift to the cart once, even after two taps and a lost response', async () => {
  await open({ registryId: FOREIGN });
  sandbox().trouble({ path: '/v5/cart/*/registry-item', drop: 'answer' });
  pressTwice(card(CHAIR).getByLabelText(/^Add to Cart/));
  await act(app.rest);
  expect(toast()).toBe(`${CHAIR} added to cart`);
  // toMatchObject also compares the length of an array, so a second line in the cart would fail
  // here, just as a quantity of 2 would.
  expect(cartOf(sandbox().world, AuthService.customerId ?? '').items).toMatchObject([
    { name: CHAIR, quantity: 1, registryId: FOREIGN },
  ]);
});

test('offers the web site for a gift that the app may not sell', async () => {
  await open({ registryId: FOREIGN });
  fireEvent.click(card('Farholm Clay Day 20 Gauge Target Loads').getByLabelText(/^Add to Cart/));
  screen.getByText('Continue');
  fireEvent.click(screen.getByText('Cancel'));
  expect(app.started).not.toContain('addRegistryItemToCart');
});

test('marks a gift as bought elsewhere once, with the guest’s name, and no more than are needed', async () => {
  // The line is taken before the purchase and read again after it, so the last checks rely on the
  // sandbox changing this object in place.
  const line = lineOf(FOREIGN, 3);
  await open({ registryId: FOREIGN });
  fireEvent.click(card(CHAIR).getByText('Mark Purchased'));
  await screen.findByText('3 still needed');
  // The third tap has no effect.
  for (const _ of [1, 2, 3]) press('increase quantity by one');
  // The quantity starts at 1, two taps reach the 3 still needed, and this step back leaves 2. With
  // the 1 bought before, that makes the 3 purchased expected at the end.
  press('reduce quantity by one');

  const [first, last] = ['First Name', 'Last Name'].map((name) => screen.getByLabelText(name));
  expect(first).toHaveProperty('value', 'Riley');
  const submit = screen.getByRole('button', { name: 'Mark as Purchased' });
  // Spaces alone do not count as a name, so the button has to be disabled until a real one is
  // entered.
  fireEvent.change(last as Node, { target: { value: '  ' } });
  expect(submit.getAttribute('aria-disabled')).toBe('true');
  fireEvent.change(last as Node, { target: { value: ' Rowan ' } });
  // If both taps counted, more than 3 would be purchased.
  pressTwice(submit);
  await waitFor(() => expect(screen.queryByLabelText('Last Name')).toBeNull());
  await act(app.rest);
  expect(line?.purchasedQuantity).toBe(3);
  expect(textOf(CHAIR)).toContain('3 / 4 purchased');
});

test('sends only the values that the owner has changed', async () => {
  // The spy only records the calls. The real method still runs, so the change reaches the sandbox
  // and the card can be checked afterwards.
  const sent = vi.spyOn(RegistryApi, 'updateRegistryItem');
  await open({ registryId: WEDDING, isOwner: true });
  fireEvent.click(card(CHAIR).getByText('Edit Item'));
  const save = await screen.findByLabelText('Save Changes');
  const mostWanted = screen.getByLabelText('Most Wanted Item');
  fireEvent.click(mostWanted);
  expect(save.getAttribute('aria-disabled')).toBeNull();
  // Switching back restores the stored value, which leaves nothing to save.
  fireEvent.click(mostWanted);
  expect(save.getAttribute('aria-disabled')).toBe('true');

  const lessWanted = screen.getByLabelText('reduce quantity by one, Requested Quantity');
  for (const _ of [1, 2, 3]) fireEvent.click(lessWanted);
  pressTwice(save);
  await waitFor(() => expect(screen.queryByText('Save Changes')).toBeNull());
  await act(app.rest);
  // One call shows that the double tap saved once. The most wanted flag is missing from the
  // updates because it was switched on and off again.
  expect(sent.mock.calls.map(([{ updates }]) => updates)).toEqual([{ requestedQuantity: 1 }]);
  expect(textOf(CHAIR)).toContain('1 / 1 purchased');
});

test('removes an item only after the owner has confirmed it, and keeps it when that fails', async () => {
  await open({ registryId: WEDDING, isOwner: true });
  fireEvent.click(card(CLUBS).getByText('Edit Item'));
  // Asks the sandbox instead of the screen, so a removal that is merely drawn does not pass.
  const isOnServer = () =>
    registries(sandbox().world)
      .get(WEDDING)
      ?.lines.some(({ id }) => id === `${WEDDING}-8`);
  const path = `/v5/registry/${WEDDING}/items`;
  // Makes the first attempt fail. The item must then still exist and the sheet must still be open,
  // because the second attempt presses its button without opening it again.
  sandbox().trouble({ path, method: 'DELETE', status: 500 });
  fireEvent.click(await screen.findByLabelText('Remove Item'));
  screen.getByText(`Are you sure you want to remove "${CLUBS}" from your registry?`);
  fireEvent.click(screen.getByText('Delete'));
  await act(app.rest);
  expect(toast()).toBeTruthy();
  expect(isOnServer()).toBe(true);

  press('Remove Item');
  fireEvent.click(screen.getByText('Delete'));
  await waitFor(() => expect(screen.queryByText('Save Changes')).toBeNull());
  await act(app.rest);
  expect(isOnServer()).toBe(false);
  expect(screen.queryByText(CLUBS)).toBeNull();
});

test.each([
  ['in their own view', true],
  ['in the guest preview', false],
])('hides all purchases from an owner who wants to be surprised, %s', async (_, isOwner) => {
  await open({ registryId: 'rowan-wishlist', hideDetails: true, isOwner });
  const jacket = 'Frostmere Cornice Jacket';
  // The pattern is anchored at both ends, so a badge or a purchase count anywhere between the
  // name, the price and the buttons would fail.
  expect(textOf(jacket)).toMatch(
    /^Frostmere Cornice Jacket\$[\d.]+(Edit Item|Add to CartMark Purchased)$/,
  );
  // A filter by purchases would give them away, so RegistryFilter draws an empty view instead of
  // its button.
  expect(screen.queryByLabelText('Change Filter')).toBeNull();
  fireEvent.click(card(jacket).getByText(isOwner ? 'Edit Item' : 'Mark Purchased'));
  if (isOwner) {
    await screen.findByText('Requested Quantity');
    expect(screen.getAllByLabelText(/^Add to Most Wanted, /)).toHaveLength(2);
    expect(screen.queryByText('Purchased Items')).toBeNull();
  } else await screen.findByText('1 still needed');
});

test('sorts and filters items, and hides empty categories', async () => {
  await open({ registryId: FOREIGN });
  // Remembers the order before any choice, to prove at the end that the default choices restore
  // it.
  const all = names();
  const SHEET = /^(Sort|Filter) by$/;
  async function choose(button: string, option: string) {
    press(button);
    await screen.findByText(SHEET);
    // The same text can also be on a card, as with "Purchased". The option in the sheet is the
    // last match.
    fireEvent.click(screen.getAllByText(option).at(-1) as Node);
    // The next choice must not start while this sheet is still on the screen.
    await waitFor(() => expect(screen.queryByText(SHEET)).toBeNull());
  }
  await choose('Change Sorting', 'Category');
  // Items without a category have an empty one in the data, which sorts before every name, so
  // their heading comes first.
  expect(headings()[0]).toBe('Uncategorized');
  await choose('Change Filter', 'Purchased');
  // Only 3 of 2 and 1 of 1 count as purchased, while the chair with 1 of 4 does not. Both items
  // share a category, so the cheaper lantern comes first.
  expect(names()).toEqual([LANTERN, COOLER]);
  expect(headings()).toEqual(['Camping & Hiking']);
  await choose('Change Sorting', 'All Categories');
  await choose('Change Filter', 'All Gifts');
  expect(names()).toEqual(all);
});
