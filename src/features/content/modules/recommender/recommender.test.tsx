import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { describe, expect, test } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { updateAuth } from '@/api/auth/slice';
import { ExploreStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { AlgoliaRecommenderModule } from './AlgoliaRecommenderModule';
import { createBrandAffinityFilterString, createTeamAffinityFilterString } from './favourites';
import { AlgoliaRecommenderModel } from './model';

testSandbox();

const Stack = createStackNavigator();
const ProductPage = () => <Text>{`Page of ${JSON.stringify(useRoute().params)}`}</Text>;

const newcomer = {};
const employee = { employeeNumber: '7', employeeStore: '098' };
const fan = {
  brandAffinity: ['Tarnfell', 'Quillfoot'],
  teamAffinity: { nfl: ['Ridgeport Otters'], mlb: ['Millbrook "Mud" Hens'] },
};

/** Draws the module with all that it asks for; `asked` names the operations. */
async function show(document: object, customer: object = newcomer) {
  const { store, started, rest } = testApp();
  store.dispatch(updateAuth({ accessToken: 'token', userType: 'Customer' }));
  store.dispatch(getAccountInfo.pending('', undefined));
  store.dispatch(getAccountInfo.fulfilled(AccountModel(customer), '', undefined, {}));
  const before = started.length;
  const module = AlgoliaRecommenderModel({ _meta: { deliveryId: 'row' }, ...document });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Home">
            {() => <AlgoliaRecommenderModule module={module} />}
          </Stack.Screen>
          <Stack.Screen component={ProductPage} name={ExploreStackScreens.PRODUCT} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(rest);
  return { asked: () => started.slice(before), rest };
}

const cards = () => screen.queryAllByRole('button').map((card) => card.getAttribute('aria-label'));

const tents = { recommenderType: 'search', title: 'Tents', filterString: 'productType:Tents' };
const brands = { recommenderType: 'brand affinity', title: 'Your brands' };
const teams = { recommenderType: 'team affinity', title: 'Your teams' };

test.each<[string, object, object, heading: string, RegExp]>([
  ['a filter', tents, newcomer, 'Tents', /Tent/],
  ['related products', { recommenderType: 'alternative', title: 'Like it' }, fan, 'Like it', /./],
  ['favourite brands', { ...tents, account: brands }, fan, 'Your brands', /^(Tarnfell|Quillfoot)/],
  ['no favourite brands', { ...tents, account: brands }, newcomer, 'Your brands', /Tent/],
  ['favourite teams', { ...tents, account: teams }, fan, 'Your teams', /Jersey/],
])('a row of products for %s', async (_, document, customer, heading, expected) => {
  await show(document, customer);
  expect(screen.getByText(heading)).toBeTruthy();
  expect(cards()).not.toEqual([]);
  for (const title of cards()) expect(title).toMatch(expected);
});

test('a row without products closes', async () => {
  const { asked } = await show({ ...tents, filterString: 'brand:Nobody' });
  expect(asked()).toHaveLength(1);
  expect(screen.queryByText('Tents')).toBeNull();
});

const noFallback = true;
test.each<[string, object, object]>([
  ['favourite brands without any', { ...tents, account: { ...brands, noFallback } }, newcomer],
  [
    'favourite teams of another league',
    { ...tents, account: { ...teams, noFallback, teamAffinities: ['NBA'] } },
    fan,
  ],
  ['related products for employees', { recommenderType: 'complementary' }, employee],
  ['a kind that nobody knows', { recommenderType: 'constructor' }, newcomer],
])('%s are neither asked for nor shown', async (_, document, customer) => {
  const { asked } = await show(document, customer);
  expect(asked()).toEqual([]);
  expect(cards()).toEqual([]);
});

test('two quick taps open one product', async () => {
  const { asked, rest } = await show(tents);
  for (const card of screen.getAllByRole('button').slice(0, 2)) fireEvent.click(card);
  expect(screen.getAllByText(/^Page of {"id":"\w+"}$/)).toHaveLength(1);
  expect(asked().filter((name) => name === 'products')).toHaveLength(1);
  await act(rest);
});

describe('filters', () => {
  test.each([
    [['Tarnfell', 'Élan'], 'brand:Tarnfell OR brand:Élan'],
    [['Pebble & Pine', 'The "Big" One'], 'brand:"Pebble & Pine" OR brand:"The \\"Big\\" One"'],
  ])('brands %j', (names, expected) => {
    expect(createBrandAffinityFilterString(names)).toBe(
      `categoryHierarchy.categories1:All AND ${expected}`,
    );
  });

  test('teams', () => {
    expect(createTeamAffinityFilterString(['Otters', 'Millbrook "Mud" Hens'])).toBe(
      'categoryHierarchy.categories1:All AND (attributes.team:"Otters" OR attributes.team:"Millbrook \\"Mud\\" Hens")',
    );
  });
});
