import type {
  NavigationAction,
  ParamListBase,
  Router,
  TabNavigationState,
} from '@react-navigation/native';

type State = TabNavigationState<ParamListBase>;

/**
 * The `UNSTABLE_router` of the tabs. The phone's back key leads from any tab to the first one, and
 * the back button of a browser to the last visited one. A browser only gets an entry for a visit if
 * `history` grows. By default it shrinks when the first tab opens, or a page in it, and the button
 * could then leave the app.
 */
export function visitedTabs<Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  /**
   * Adds two entries for each visit: the first tab and the visited one. The back key opens the last
   * entry but one, so it leads to the first tab. A page that opens in the current tab adds none.
   */
  function withVisit<Next extends State | Partial<State> | null>(before: State, next: Next): Next {
    const [first] = before.routes;
    const current = next?.index !== undefined && before.routes[next.index];
    if (!next || next === before || !first || !current) return next;
    if (next.index === before.index) return { ...next, history: before.history };
    const visit = [first, current].map(({ key }) => ({ type: 'route' as const, key }));
    return { ...next, history: [...before.history, ...visit] };
  }
  return {
    getStateForAction(state, action, options) {
      if (action.type === 'GO_BACK' && state.index === 0) return null;
      return withVisit(state, original.getStateForAction(state, action, options) as State | null);
    },
    getStateForRouteFocus: (state, key) =>
      withVisit(state, original.getStateForRouteFocus(state, key)),
  };
}
