import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { deepLinkPrefixes } from '@/core/config/environment';
import { APP_SCHEME } from '@/core/links/schemes';
import type { NameIn, ParamsOf, RouteName } from '@/core/routeParams';
import {
  AccountStackScreens,
  BottomTabs,
  CartStackScreens,
  ExploreStackScreens,
  MainStackScreens,
  RegistryStackScreens,
  RootStackScreens,
  SavedListScreens,
  VisaStackScreens,
} from '@/core/routes';
import { Linking } from '@/platform/linking';
import {
  openCampaign,
  openOrder,
  openProduct,
  openProductAtOnce,
  openProductList,
} from './linkLoads';
// The Android project registers the same paths: see `app.config.ts`.
import PATHS from './paths.json';

/** The pages of a navigator. */
type PagesIn<Name extends RouteName> = Extract<ParamsOf<Name>, { screen: RouteName }>['screen'];

interface LinkTo<Name extends RouteName> {
  path?: string;
  /** The parameters that the link gives to the page. */
  parse?: { [Param in keyof ParamsOf<Name>]?: (text: string) => string };
  alias?: (LinkTo<Name> & { path: string; exact: true })[];
  initialRouteName?: PagesIn<Name>;
  screens?: Links<PagesIn<Name>>;
}

type Links<Names extends RouteName> = { [Name in Names]?: string | LinkTo<Name> };
type Screens = Links<NameIn<typeof RootStackScreens>>;

const SIGN_IN: Screens = { [RootStackScreens.AUTHORIZE]: PATHS.signIn };

const EXPLORE: LinkTo<typeof BottomTabs.EXPLORE> = {
  initialRouteName: ExploreStackScreens.DRAWER_HOME,
  screens: {
    [ExploreStackScreens.DRAWER_HOME]: {
      screens: { [ExploreStackScreens.EXPLORE_LANDING]: PATHS.home },
    },
    [ExploreStackScreens.CAMPAIGN]: { path: PATHS.campaign, parse: { screenId: openCampaign } },
    [ExploreStackScreens.PRODUCT]: {
      path: PATHS.product,
      parse: { id: openProduct },
      alias: [{ path: PATHS.namedProduct, exact: true, parse: { id: openProductAtOnce } }],
    },
    [ExploreStackScreens.DRAWER_PRODUCT_LIST]: {
      path: PATHS.productList,
      parse: { refinements: openProductList },
    },
  },
};

const ACCOUNT: LinkTo<typeof BottomTabs.ACCOUNT> = {
  initialRouteName: AccountStackScreens.ACCOUNT,
  screens: {
    [AccountStackScreens.ORDER_STATUS]: {
      path: PATHS.order,
      parse: { orderNumber: openOrder },
    },
    [AccountStackScreens.OFFERS]: PATHS.offers,
    [AccountStackScreens.REGISTRY_STACK]: {
      initialRouteName: RegistryStackScreens.REGISTRY_LANDING,
      screens: { [RegistryStackScreens.REGISTRY_LANDING]: PATHS.registry },
    },
  },
};

const EVERYTHING: Screens = {
  ...SIGN_IN,
  [RootStackScreens.VISA]: {
    initialRouteName: VisaStackScreens.VISA_LANDING,
    screens: { [VisaStackScreens.VISA_LANDING]: PATHS.creditCard },
  },
  [RootStackScreens.MAIN]: {
    screens: {
      [MainStackScreens.HOME]: {
        screens: {
          [BottomTabs.EXPLORE]: EXPLORE,
          [BottomTabs.SAVED]: { screens: { [SavedListScreens.SAVED_LIST_LANDING]: PATHS.saved } },
          [BottomTabs.CART]: { screens: { [CartStackScreens.CART]: PATHS.cart } },
          [BottomTabs.ACCOUNT]: ACCOUNT,
        },
      },
    },
  },
};

function isDecodable(text: string): boolean {
  try {
    decodeURIComponent(text);
    return true;
  } catch {
    return false;
  }
}

/**
 * Returns only the path of a link, because the navigator would pass parameters after "?" to the
 * screen. Invalid escape sequences stay unchanged. Refinements are decoded by their own parser.
 */
function readablePath(path: string): string {
  const [bare = ''] = path.split(/[?#]/, 1);
  return bare
    .split('/')
    .map((segment, index, segments) => {
      const isRaw = segments[index - 1] === 'plp' || !isDecodable(segment);
      return isRaw ? encodeURIComponent(segment) : segment;
    })
    .join('/');
}

/** The pages of the web site that the app has. The site's home page has an empty path. */
const SITE_PAGES = { screens: { ...PATHS, siteHome: '' } };

/** Whether the app has a screen for a page of the web site. Doesn't start the screen's requests. */
export const hasScreen = (path: string): boolean =>
  getStateFromPath(readablePath(path), SITE_PAGES) !== undefined;

function linksTo(screens: Screens) {
  const config = { initialRouteName: RootStackScreens.MAIN, screens };
  return {
    prefixes: [`${APP_SCHEME}://`, ...deepLinkPrefixes],
    config,
    // `usePushNotificationPayload` passes on the link that launched the app.
    getInitialURL: () => null,
    subscribe: Linking.onLink,
    getStateFromPath(path: string) {
      // If the browser has loaded the app again, its earlier pages are gone. See `getPathFromState`.
      const isGone = path.startsWith('/?');
      const state = getStateFromPath(isGone ? PATHS.home : readablePath(path), config);
      const route = state && findFocusedRoute(state);
      // If the route kept its path, the navigator would parse it again and start its requests
      // twice.
      if (route) delete route.path;
      return state;
    },
    // The pages have no addresses, as on a phone. But when several pages close at once, the browser
    // finds the entry of the page below in its history by this.
    getPathFromState: (state) => `/?${encodeURIComponent(findFocusedRoute(state)?.key ?? '')}`,
  } satisfies LinkingOptions<ParamListBase>;
}

/** All links, with the screens that they open. */
export const ALL_LINKS = linksTo(EVERYTHING);

/** The links that work before onboarding is complete. */
export const SIGN_IN_LINKS = linksTo(SIGN_IN);
