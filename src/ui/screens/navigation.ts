import { type NavigationAction, StackActions } from '@react-navigation/native';
import type {
  AppRoutes,
  ReturnRoute,
  RouteName,
  SimpleRouteName,
  TabName,
} from '@/core/routeParams';
import { BottomTabs, MainStackScreens, RootStackScreens } from '@/core/routes';

interface NavigatorState {
  key?: string;
  index?: number;
  routeNames?: string[];
  routes: { key?: string; name: string; params?: object; state?: NavigatorState }[];
}

/** What navigation objects have in common inside and outside of screens. */
export interface Navigation {
  dispatch: (action: NavigationAction) => void;
  getParent: () => Navigation | undefined;
  getState: () => NavigatorState | undefined;
  goBack: () => void;
  navigate: (screen: string, params?: object, options?: { merge: boolean; pop: boolean }) => void;
}

/** The parameters of a route as an argument, which is optional if the page requires none. */
type Params<Name extends RouteName> = [Name] extends [SimpleRouteName]
  ? [params?: AppRoutes[Name]]
  : [params: AppRoutes[Name]];

/** The pages in the stack of a tab. */
type PageOf<Tab extends TabName> = NonNullable<NonNullable<AppRoutes[Tab]>['screen']>;

/** Clears the page at which a stack was last opened. Otherwise, the stack would open it again. */
const NO_NESTED_ROUTE = { screen: undefined, params: undefined, state: undefined };

/** `returnTo` without the check of its parameters. */
const showAgain = (
  navigation: Pick<Navigation, 'navigate'>,
  screen: RouteName,
  params?: object,
): void =>
  navigation.navigate(screen, { ...NO_NESTED_ROUTE, ...params }, { merge: true, pop: true });

/**
 * Goes back to a screen that is already open, which keeps its parameters, or else opens it.
 * `navigate` alone would open a second copy on top.
 */
export function returnTo<Name extends RouteName>(
  navigation: Pick<Navigation, 'navigate'>,
  screen: Name,
  ...[params]: Params<Name>
): void {
  showAgain(navigation, screen, params);
}

/** The nearest navigator around a screen that has a route of this name. */
function navigatorWith(navigation: Navigation, route: RouteName): Navigation | undefined {
  let around: Navigation | undefined = navigation;
  while (around && !around.getState()?.routeNames?.includes(route)) around = around.getParent();
  return around;
}

/** Opens a tab and closes the pages on top of the tabs. */
function openTab(navigation: Navigation, tab: TabName, inTab: object): void {
  if (navigatorWith(navigation, tab)) {
    navigation.navigate(tab, inTab);
  } else {
    const home = { screen: MainStackScreens.HOME, params: { screen: tab, params: inTab } };
    showAgain(navigation, RootStackScreens.MAIN, home);
  }
}

/** `openOnTab` without the check of its parameters. */
function openOn(
  navigation: Navigation,
  tab: TabName,
  screen: RouteName,
  params: ReturnRoute & { screen?: string; params?: object } = {},
): void {
  const current = returnParams(navigation);
  const back = current.returnScreen === tab ? {} : current;
  // If the screen is a stack, the way back is for the page that it opens.
  const inTab = params.screen
    ? { ...params, params: { ...back, ...params.params } }
    : { ...back, ...params };
  openTab(navigation, tab, { screen, initial: false, params: inTab });
}

/**
 * Opens a screen in a tab, on top of the tab's first page. If the shopper is on another tab, going
 * back leads there.
 */
export function openOnTab<Tab extends TabName, Page extends PageOf<Tab>>(
  navigation: Navigation,
  tab: Tab,
  screen: Page,
  ...[params]: Params<Page>
): void {
  openOn(navigation, tab, screen, params);
}

/** Like `openOnTab`, but goes back to the screen if it is already open in the tab. */
export function returnOnTab<Tab extends TabName, Page extends PageOf<Tab>>(
  navigation: Navigation,
  tab: Tab,
  screen: Page,
  ...[params]: Params<Page>
): void {
  openTab(navigation, tab, { screen, initial: false, params, pop: true });
}

/**
 * Closes the top page of a tab, such as a form that is done, and all pages on top of the tabs. Goes
 * back to `page` if it is open below, or else opens it instead. It gets the parameters of the closed
 * page, so that going back leads to where the shopper came from.
 */
export function replaceOnTab<Tab extends TabName>(
  navigation: Navigation,
  tab: Tab,
  page: PageOf<Tab> & SimpleRouteName,
): void {
  let stack = navigatorWith(navigation, RootStackScreens.MAIN)?.getState();
  for (const name of [RootStackScreens.MAIN, MainStackScreens.HOME, tab]) {
    stack = stack?.routes.find((route) => route.name === name)?.state;
  }
  const top = stack?.routes.at(-1);
  const replacement = StackActions.popTo(page, top?.params, { merge: true });
  navigation.dispatch({ ...replacement, source: top?.key, target: stack?.key });
  returnTo(navigation, RootStackScreens.MAIN);
}

/**
 * The open tab. All routes of the navigator with the explore tab are tabs, but the type of its state
 * only says that their names are strings.
 */
const openTabIn = (tabs?: NavigatorState) =>
  tabs?.routes[tabs.index ?? 0]?.name as TabName | undefined;

/** Parameters that make the header and back key of a page on another tab return to this tab. */
function returnParams(navigation: Navigation): ReturnRoute {
  const returnScreen = openTabIn(navigatorWith(navigation, BottomTabs.EXPLORE)?.getState());
  return returnScreen ? { returnScreen, returnScreenParams: {} } : {};
}

/**
 * A page above the tabs closes when it opens a page on a tab. With these parameters, the header and
 * back key of the new page open it again, with `added` among its parameters. Empty on a tab.
 */
export function reopenParams(navigation: Navigation, added: object): ReturnRoute {
  const root = navigatorWith(navigation, RootStackScreens.MAIN)?.getState();
  const [main, ...above] = root?.routes ?? [];
  const page = above.at(-1);
  if (!page) return {};
  return {
    // React Navigation only stores the state of the tabs once it has changed.
    returnScreen: openTabIn(main?.state?.routes[0]?.state) ?? BottomTabs.EXPLORE,
    returnScreenParams: {},
    returnPage: { name: page.name as RouteName, params: { ...page.params, ...added } },
  };
}

interface HomeOfPage {
  /** Where the page opens if no surrounding stack has it. */
  tab?: TabName;
  /** The name of the page's route in the cart, if it differs. */
  nameInCart?: PageOf<typeof BottomTabs.CART>;
}

/**
 * Opens a page in the shopper's current stack, so that they can go back to where they were. If no
 * surrounding stack has the page, it opens on its own tab. Returns a function that closes the page if
 * it is still on top, and says whether it did.
 */
export function openPage<Page extends RouteName>(
  navigation: Navigation,
  page: Page,
  params: NonNullable<AppRoutes[Page]>,
  { tab = BottomTabs.EXPLORE, nameInCart }: HomeOfPage = {},
): () => boolean {
  const name = nameInCart && !navigatorWith(navigation, page) ? nameInCart : page;
  const stack = navigatorWith(navigation, name);
  if (!stack) {
    openOn(navigation, tab, page, params);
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
