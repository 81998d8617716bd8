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

/** "Main", "Home" and the first tab are always the first routes. The tab is another for each shopper. */
const firstTabOf = (root?: State) => root?.routes[0]?.state?.routes[0]?.state?.routes[0]?.key;

/**
 * For the `UNSTABLE_router` of the root stack. In a browser, "back" and "forward" put former states
 * back as they were. Those of another shopper stay closed, since their pages keep parameters.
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
