import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';

type StackRouter<Action extends NavigationAction> = Router<
  StackNavigationState<ParamListBase>,
  Action
>;

interface State {
  routes: readonly { key?: string; state?: State }[];
}

/**
 * The key of the first tab, which changes when the shopper changes. The first route is always
 * "Main", which contains "Home", which contains the tabs.
 */
const firstTabOf = (root?: State) => root?.routes[0]?.state?.routes[0]?.state?.routes[0]?.key;

/**
 * The `UNSTABLE_router` of the root stack. The back and forward buttons of a browser restore
 * earlier navigation states. This ignores states of a previous shopper, because they contain the
 * parameters of that shopper's pages.
 */
export const ownHistory = <Action extends NavigationAction>(
  original: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction(state, action, options) {
    const firstTab = action.type === 'RESET' && firstTabOf(action.payload as State | undefined);
    return firstTab && firstTab !== firstTabOf(state)
      ? state
      : original.getStateForAction(state, action, options);
  },
});
