import { type NavigationAction, StackActions } from '@react-navigation/native';
import { BottomTabs, MainStackScreens, RootStackScreens } from '@/core/routes';

interface NavigatorState {
  index?: number;
  routeNames?: string[];
  routes: { key?: string; name: string }[];
}

/** What navigation objects have in common inside and outside of screens. */
export interface Navigation {
  dispatch: (action: NavigationAction) => void;
  getParent: () => Navigation | undefined;
  getState: () => NavigatorState | undefined;
  goBack: () => void;
  navigate: (screen: string, params?: object, options?: { merge: boolean; pop: boolean }) => void;
}

/** Clears where a stack was sent before. Otherwise it would go there again. */
const NO_NESTED_ROUTE = { screen: undefined, params: undefined, state: undefined };

/**
 * Goes back to a screen that is already open, which keeps its parameters, or else opens it.
 * `navigate` alone would open a second copy on top.
 */
export function returnTo(
  navigation: Pick<Navigation, 'navigate'>,
  screen: string,
  params?: object,
): void {
  navigation.navigate(screen, { ...NO_NESTED_ROUTE, ...params }, { merge: true, pop: true });
}

/** The nearest navigator around a screen that has a route of this name. */
function navigatorWith(navigation: Navigation, route: string): Navigation | undefined {
  let around: Navigation | undefined = navigation;
  while (around && !around.getState()?.routeNames?.includes(route)) around = around.getParent();
  return around;
}

/** Opens a tab and closes the pages on top of the tabs. */
function openTab(navigation: Navigation, tab: string, inTab: object): void {
  if (navigatorWith(navigation, tab)) {
    navigation.navigate(tab, inTab);
  } else {
    const home = { screen: MainStackScreens.HOME, params: { screen: tab, params: inTab } };
    returnTo(navigation, RootStackScreens.MAIN, home);
  }
}

/** Opens a screen in a tab, on top of the tab's first page. */
export function openOnTab(
  navigation: Navigation,
  tab: string,
  screen: string,
  params?: object,
  { pop = false } = {},
): void {
  openTab(navigation, tab, { screen, initial: false, params, ...(pop && { pop }) });
}

/** Replaces all pages of a tab. The last one is on top. */
export function restartTab(navigation: Navigation, tab: string, pages: string[]): void {
  openTab(navigation, tab, { state: { routes: pages.map((name) => ({ name })) } });
}

/** Like `openOnTab`, but goes back to the screen if it is already open in the tab. */
export const returnOnTab = (navigation: Navigation, tab: string, screen: string): void =>
  openOnTab(navigation, tab, screen, undefined, { pop: true });

/**
 * A page above the tabs. It closes when it opens a page on a tab, so the way back opens it again.
 */
export interface ReturnPage {
  name: string;
  params?: object;
}

/** Parameters that make the header and back key of a page on another tab return to this tab. */
export function wayBack(navigation: Navigation) {
  const tabs = navigatorWith(navigation, BottomTabs.EXPLORE)?.getState();
  const returnScreen = tabs?.routes[tabs.index ?? 0]?.name;
  return returnScreen ? { returnScreen, returnScreenParams: {} } : {};
}

interface HomeOfPage {
  /** Where the page opens if no surrounding stack has it. */
  tab?: string;
  /** The name of the page's route in the cart, if it differs. */
  nameInCart?: string;
}

/**
 * Opens a page in the shopper's current stack, so that they can go back to where they were. If no
 * surrounding stack has the page, it opens on its own tab. Returns a function that closes the page if
 * it is still on top, and says whether it did.
 */
export function openPage(
  navigation: Navigation,
  page: string,
  params: object,
  { tab = BottomTabs.EXPLORE, nameInCart = page }: HomeOfPage = {},
): () => boolean {
  const name = navigatorWith(navigation, page) ? page : nameInCart;
  const stack = navigatorWith(navigation, name);
  if (!stack) {
    openOnTab(navigation, tab, page, { ...params, ...wayBack(navigation) });
    return () => false;
  }
  const topPage = () => stack.getState()?.routes.at(-1)?.key;
  stack.dispatch(StackActions.push(name, params));
  const opened = topPage();
  return () => {
    const isOnTop = topPage() === opened;
    if (isOnTop) stack.goBack();
    return isOnTop;
  };
}
