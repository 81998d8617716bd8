/*
 * Runs `openCampaign` in a real navigator and store, with a test sandbox answering the requests.
 * The home screen hands its dispatch, lock and navigation to `tap`, through which the tests act as
 * the shopper. What counts is the list of route names, read from the container.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { ExploreStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { ampReducer } from '../documents/slice';
import { type ExploreNavigation, openCampaign } from './openCampaign';

const sandbox = testSandbox();
const Stack = createStackNavigator();
const container = createNavigationContainerRef<ParamListBase>();
const routes = () => container.getRootState()?.routes.map(({ name }) => name);
let app: ReturnType<typeof testStore>;
/**
 * Set by the home screen when it renders, so it can be called only after `beforeEach` has rendered
 * the app.
 */
let tap: (campaignId: string) => void;

const Page = () => null;
/**
 * Stays mounted beneath the pages that are pushed on it, so a second tap can still come from here.
 */
function Home() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ExploreNavigation>();
  const navigateLock = useNavigateLock();
  tap = (campaignId) => act(() => openCampaign(dispatch, navigateLock, navigation, { campaignId }));
  return null;
}

beforeEach(() => {
  // The page operation reads `adminTools` from the state, so the store needs that part even if it
  // is empty.
  app = testStore({ amp: ampReducer, adminTools: () => ({}) });
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen component={Home} name="Home" />
          <Stack.Screen component={Page} name={ExploreStackScreens.CAMPAIGN} />
          <Stack.Screen component={Page} name="Other" />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
});

test('two taps open one page, and the next visit opens it again', () => {
  tap('lake-season');
  tap('lake-season');
  // The second tap came while the first page was opening, so the lock kept it from pushing
  // another.
  expect(routes()).toEqual(['Home', 'Explore Campaign']);

  // Coming back home has to free the lock, or the next tap would open nothing.
  act(() => container.goBack());
  tap('lake-season');
  expect(routes()).toEqual(['Home', 'Explore Campaign']);
});

// Each row gives what the shopper does before the failure arrives, and the routes that must
// remain.
test.each([
  ['is left again', () => {}, ['Home']],
  [
    'closes no other page that the shopper has gone on to',
    () => {
      // The failed page is already closed here, so another step back would wrongly close 'Other'.
      act(() => container.goBack());
      act(() => container.navigate('Other'));
    },
    ['Home', 'Other'],
  ],
])('a page that does not load %s', async (_, goOn, left) => {
  for (const level of ['error', 'warn'] as const) {
    vi.spyOn(console, level).mockImplementation(() => {});
  }
  sandbox().trouble({ path: '/amplience/content/key/gone', status: 500, times: 2 });
  tap('gone');
  tap('gone');
  goOn();
  // Two taps on the same failing page must leave one message, not two.
  await waitFor(() => expect(app.store.getState().toasts.toasts).toHaveLength(1));
  // Routes are compared only after no request is pending, so a late error can't change them
  // unnoticed.
  await waitFor(() => expect(app.store.getState().amp.isPending).toEqual([]));
  expect(routes()).toEqual(left);
});
