import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { deepLinkPrefixes } from '@/core/config/environment';
import { APP_SCHEME } from '@/core/links/schemes';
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
import {
  openCampaign,
  openOrder,
  openProduct,
  openProductAtOnce,
  openProductList,
} from './linkLoads';

type Screens = PathConfigMap<ReactNavigation.RootParamList>;

const SIGN_IN: Screens = { [RootStackScreens.AUTHORIZE]: 'login' };

const EXPLORE = {
  initialRouteName: ExploreStackScreens.DRAWER_HOME,
  screens: {
    [ExploreStackScreens.DRAWER_HOME]: {
      screens: { [ExploreStackScreens.EXPLORE_LANDING]: 'homepage' },
    },
    [ExploreStackScreens.CAMPAIGN]: { path: 'screen/:screenId', parse: { screenId: openCampaign } },
    [ExploreStackScreens.PRODUCT]: {
      path: 'p/:id',
      parse: { id: openProduct },
      alias: [{ path: 'p/:name/:id', exact: true, parse: { id: openProductAtOnce } }],
    },
    [ExploreStackScreens.DRAWER_PRODUCT_LIST]: {
      path: 'plp/:refinements',
      parse: { refinements: openProductList },
    },
  },
};

const ACCOUNT = {
  initialRouteName: AccountStackScreens.ACCOUNT,
  screens: {
    [AccountStackScreens.ORDER_STATUS]: {
      path: 'orderStatus/:orderNumber',
      parse: { orderNumber: openOrder },
    },
    [AccountStackScreens.OFFERS]: 'offers',
    [AccountStackScreens.REGISTRY_STACK]: {
      initialRouteName: RegistryStackScreens.REGISTRY_LANDING,
      screens: { [RegistryStackScreens.REGISTRY_LANDING]: 'registry' },
    },
  },
};

const EVERYTHING = {
  ...SIGN_IN,
  [RootStackScreens.VISA]: {
    initialRouteName: VisaStackScreens.VISA_LANDING,
    screens: { [VisaStackScreens.VISA_LANDING]: 'visa-card' },
  },
  [RootStackScreens.MAIN]: {
    screens: {
      [MainStackScreens.HOME]: {
        screens: {
          [BottomTabs.EXPLORE]: EXPLORE,
          [BottomTabs.SAVED]: { screens: { [SavedListScreens.SAVED_LIST_LANDING]: 'saved' } },
          [BottomTabs.CART]: { screens: { [CartStackScreens.CART]: 'cart' } },
          [BottomTabs.ACCOUNT]: ACCOUNT,
        },
      },
    },
  },
} as Screens;

function isDecodable(text: string): boolean {
  try {
    decodeURIComponent(text);
    return true;
  } catch {
    return false;
  }
}

/**
 * A link gives its path and nothing else: parameters behind "?" would become parameters of the
 * screen. Broken escapes stay as they are written, and refinements are decoded by their own parser.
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

function linksTo(screens: Screens) {
  const config = { initialRouteName: RootStackScreens.MAIN, screens };
  return {
    prefixes: [`${APP_SCHEME}://`, ...deepLinkPrefixes],
    config,
    // The launch link comes through the link opener, once the shopper may follow it.
    getInitialURL: () => null,
    getStateFromPath(path: string) {
      const state = getStateFromPath(readablePath(path), config);
      const route = state && findFocusedRoute(state);
      // A route that keeps its path has it parsed again, which would start its loads twice.
      if (route) delete route.path;
      return state;
    },
    // In a browser the address stays put, as a phone app has none.
    getPathFromState: () => '/',
  } satisfies LinkingOptions<ReactNavigation.RootParamList>;
}

/** Which links open which screens. */
export const ALL_LINKS = linksTo(EVERYTHING);

/** Those that are followed before onboarding has ended. */
export const SIGN_IN_LINKS = linksTo(SIGN_IN);
