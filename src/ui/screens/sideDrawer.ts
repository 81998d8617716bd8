import type { DrawerNavigationOptions } from '@react-navigation/drawer';
import type {
  DrawerNavigationState,
  NavigationAction,
  ParamListBase,
  Router,
} from '@react-navigation/native';
import { isPhone } from '@/platform/os';

type DrawerRouter<Action extends NavigationAction> = Router<
  DrawerNavigationState<ParamListBase>,
  Action
>;

/** The `screenOptions` of a page with a drawer on the right. */
export const SideDrawerOptions = {
  drawerPosition: 'right',
  drawerStyle: { width: '80%' },
  drawerType: 'front',
  // A swipe can't open the drawer, because `sideDrawerRouter` would ignore it.
  swipeEdgeWidth: 0,
} satisfies DrawerNavigationOptions;

/** In milliseconds. After this time, the drawer can be closed even if it hasn't reported anything. */
const MAX_DELAY = 2_000;

/**
 * The `UNSTABLE_router` of a page with a drawer.
 *
 * On phones, a drawer that begins to open reports that with an action of its own, which has a `target`.
 * On a busy phone, the shopper may already have pressed the back key. The report would open the drawer
 * again, the next one would close it, and so on without end. So the report changes nothing, and the
 * drawer can't be closed before it.
 */
export function sideDrawerRouter<Action extends NavigationAction>(
  original: DrawerRouter<Action>,
): Partial<DrawerRouter<Action>> {
  if (!isPhone()) return {};
  let opensUntil = 0;
  return {
    getStateForAction(state, action, options) {
      const isOpen = state.history.some(({ type }) => type === 'drawer');
      const isOpening = action.type === 'OPEN_DRAWER';
      if (isOpening && action.target) {
        opensUntil = 0;
        return state;
      }
      if (isOpening && !isOpen) opensUntil = performance.now() + MAX_DELAY;
      const isTooEarly = isOpen && performance.now() < opensUntil;
      if (isTooEarly && ['CLOSE_DRAWER', 'GO_BACK'].includes(action.type)) return state;
      return original.getStateForAction(state, action, options);
    },
  };
}
