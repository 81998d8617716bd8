import { type NavigationAction, StackActions } from '@react-navigation/native';
import { BottomTabs, MainStackScreens, RootStackScreens } from '@/core/routes';

interface NavigatorState {
  index?: number;
  routeNames?: string[];
  routes: { key?: string; name: string }[];
}

/** What `useNavigation` gives, inside and outside of screens. */
export interface Navigation {
  dispatch: (action: NavigationAction) => void;
  getParent: () => Navigation | undefined;
  getState: () => NavigatorState | undefined;
  goBack: () => void;
  navigate: (screen: string, params?: object, options?: { merge: boolean; pop: boolean }) => void;
}

/** Where a stack was led before. With new parameters it would go there once more. */
const NOWHERE_WITHIN = { screen: undefined, params: undefined, state: undefined };

/**
 * Leads back to a screen that is open, which keeps what it was opened with, or else opens it.
 * `navigate` alone puts a second copy on top.
 */
export function returnTo(
  navigation: Pick<Navigation, 'navigate'>,
  screen: string,
  params?: object,
): void {
  navigation.navigate(screen, { ...NOWHERE_WITHIN, ...params }, { merge: true, pop: true });
}

/** The navigator around a screen that has a route of this name. */
function navigatorWith(navigation: Navigation, route: string): Navigation | undefined {
  let around: Navigation | undefined = navigation;
  while (around && !around.getState()?.routeNames?.includes(route)) around = around.getParent();
  return around;
}

/** Leads to a tab. Pages that stand over the tabs close. */
function openTab(navigation: Navigation, tab: string, inTab: object): void {
  if (navigatorWith(navigation, tab)) {
    navigation.navigate(tab, inTab);
  } else {
    const home = { screen: MainStackScreens.HOME, params: { screen: tab, params: inTab } };
    returnTo(navigation, RootStackScreens.MAIN, home);
  }
}

/** Opens a screen of a tab, with the tab's first page to go back to. */
export function openOnTab(
  navigation: Navigation,
  tab: string,
  screen: string,
  params?: object,
  { pop = false } = {},
): void {
  openTab(navigation, tab, { screen, initial: false, params, ...(pop && { pop }) });
}

/** Leaves only these pages open in a tab, the last one on top. */
export function restartTab(navigation: Navigation, tab: string, pages: string[]): void {
  openTab(navigation, tab, { state: { routes: pages.map((name) => ({ name })) } });
}

/** As `openOnTab`, but leads back to the screen where the tab has it open. */
export const returnOnTab = (navigation: Navigation, tab: string, screen: string): void =>
  openOnTab(navigation, tab, screen, undefined, { pop: true });

/** For a page on another tab: its header and the back key lead back to the one the shopper is on. */
export function wayBack(navigation: Navigation) {
  const tabs = navigatorWith(navigation, BottomTabs.EXPLORE)?.getState();
  const returnScreen = tabs?.routes[tabs.index ?? 0]?.name;
  return returnScreen ? { returnScreen, returnScreenParams: {} } : {};
}

interface HomeOfPage {
  /** Where the page opens when no stack around has it. */
  tab?: string;
  /** The cart may have it under a name of its own. */
  nameInCart?: string;
}

/**
 * Opens a page on the shopper's way, so that back leads to where they were; only where no stack has
 * it, on its own tab. Gives a way to close the page while it is on top, which tells whether it did.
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
