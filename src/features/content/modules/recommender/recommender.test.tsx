/*
 * Renders recommender rows for different customers and checks their heading, their products and
 * the requests they cause. The customers differ in what their account holds: nothing, an employee
 * number, or favorite brands and teams with good or broken names. The last group checks the filter
 * strings directly, without rendering.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { describe, expect, test } from 'vitest';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { AlgoliaRecommenderModule } from './AlgoliaRecommenderModule';
import { createBrandAffinityFilterString, createTeamAffinityFilterString } from './favorites';
import { AlgoliaRecommenderModel } from './model';

testSandbox();

const newcomer = {};
const employee = { employeeNumber: '7', employeeStore: '098' };
/**
 * Mud is in double quotes on purpose: the name breaks the filter unless they are escaped.
 */
const fan = {
  brandAffinity: ['Tarnfell', 'Quillfoot'],
  teamAffinity: { nfl: ['Ridgeport Otters'], mlb: ['Millbrook "Mud" Hens'] },
};

/**
 * Broken account data: missing and empty brand names, a league with a null name and one with a
 * text instead of a list. No brand remains, so the brand row falls back to tents, while the teams
 * of the fan are still found.
 */
const fanOfNameless = {
  brandAffinity: [null, ''],
  teamAffinity: { ...fan.teamAffinity, nba: [null], nhl: 'none' },
};

/**
 * The model fills in what a test leaves out, so each document lists only the settings that matter
 * to it.
 */
const show = (document: object, customer: object = newcomer) => {
  const module = AlgoliaRecommenderModel({ _meta: { deliveryId: 'row' }, ...document });
  return drawFor(customer, <AlgoliaRecommenderModule module={module} />);
};

/**
 * Returns an empty list instead of throwing, because some tests expect no cards.
 */
const cards = () => screen.queryAllByRole('button').map((card) => card.getAttribute('aria-label'));

/**
 * Its filter is also what personal rows fall back to, which is why tents appear for customers
 * without favorites.
 */
const tents = { recommenderType: 'search', title: 'Tents', filterString: 'productType:Tents' };
const brands = { recommenderType: 'brand affinity', title: 'Your brands' };
const teams = { recommenderType: 'team affinity', title: 'Your teams' };

// A row with a fallback keeps the personal heading, Your brands, even when its products are tents.
test.each<[string, object, object, heading: string, RegExp]>([
  ['a filter', tents, newcomer, 'Tents', /Tent/],
  ['related products', { recommenderType: 'alternative', title: 'Like it' }, fan, 'Like it', /./],
  ['favorite brands', { ...tents, account: brands }, fan, 'Your brands', /^(Tarnfell|Quillfoot)/],
  [
    'favorite brands, if their names are missing',
    { ...tents, account: brands },
    fanOfNameless,
    'Your brands',
    /Tent/,
  ],
  [
    'favorite brands, for a customer without any',
    { ...tents, account: brands },
    newcomer,
    'Your brands',
    /Tent/,
  ],
  ['favorite teams', { ...tents, account: teams }, fan, 'Your teams', /Jersey/],
  [
    'favorite teams, if some names are missing',
    { ...tents, account: teams },
    fanOfNameless,
    'Your teams',
    /Jersey/,
  ],
])(
  'shows the right heading and products for %s',
  async (_, document, customer, heading, expected) => {
    await show(document, customer);
    expect(screen.getByText(heading)).toBeTruthy();
    // Without this check, the loop below would pass for a row with no cards.
    expect(cards()).not.toEqual([]);
    for (const title of cards()) expect(title).toMatch(expected);
  },
);

test('hides a row without products', async () => {
  const { asked } = await show({ ...tents, filterString: 'brand:Nobody' });
  // One request is expected, as the row can't know that it is empty before the answer arrives.
  expect(asked()).toHaveLength(1);
  expect(screen.queryByText('Tents')).toBeNull();
});

const noFallback = true;
// The league NBA is looked up as nba, which the fan doesn't have, so no filter results and
// noFallback hides the row. The type constructor is a property that plain objects inherit, so a
// careless lookup by name would find something for it.
test.each<[string, object, object]>([
  [
    'favorite brands without a fallback, for a customer without any',
    { ...tents, account: { ...brands, noFallback } },
    newcomer,
  ],
  [
    'favorite teams of another league',
    { ...tents, account: { ...teams, noFallback, teamAffinities: ['NBA'] } },
    fan,
  ],
  ['related products for employees', { recommenderType: 'complementary' }, employee],
  ['an unknown type', { recommenderType: 'constructor' }, newcomer],
])('neither loads nor shows %s', async (_, document, customer) => {
  // Hidden cards alone wouldn't be enough: the empty list of requests proves that the row was
  // ruled out before loading.
  const { asked } = await show(document, customer);
  expect(asked()).toEqual([]);
  expect(cards()).toEqual([]);
});

test('opens only one product after two quick taps', async () => {
  const { asked, rest } = await show(tents);
  // The taps hit two different cards without a pause, so the second comes while the first product
  // is still opening.
  for (const card of screen.getAllByRole('button').slice(0, 2)) fireEvent.click(card);
  expect(screen.getAllByText(/^Page of {"id":"\w+"}$/)).toHaveLength(1);
  expect(asked().filter((name) => name === 'products')).toHaveLength(1);
  await act(rest);
});

describe('filters', () => {
  // Élan needs no quotes, since letters beyond ASCII count as part of a word. Spaces, & and quotes
  // each make them necessary, and quotes within a name get a backslash.
  test.each([
    [['Tarnfell', 'Élan'], 'brand:Tarnfell OR brand:Élan'],
    [['Pebble & Pine', 'The "Big" One'], 'brand:"Pebble & Pine" OR brand:"The \\"Big\\" One"'],
  ])('quotes the brands %j if necessary', (names, expected) => {
    expect(createBrandAffinityFilterString(names)).toBe(
      `categoryHierarchy.categories1:All AND ${expected}`,
    );
  });

  // Unlike a brand, a team of a single word such as Otters is quoted too.
  test('quotes all teams', () => {
    expect(createTeamAffinityFilterString(['Otters', 'Millbrook "Mud" Hens'])).toBe(
      'categoryHierarchy.categories1:All AND (attributes.team:"Otters" OR attributes.team:"Millbrook \\"Mud\\" Hens")',
    );
  });
});
