import { getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { deepLinkPrefixes } from '@/core/config/environment';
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
import { openCampaign, openProduct, openProductAtOnce, openProductList } from './linkLoads';

type Links = LinkingOptions<ReactNavigation.RootParamList>;
type Config = NonNullable<Links['config']>;

const SIGN_IN: Config['screens'] = { [RootStackScreens.AUTHORIZE]: 'login' };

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
    [AccountStackScreens.ORDER_STATUS]: 'orderStatus/:orderNumber',
    [AccountStackScreens.OFFERS]: 'offers',
    [AccountStackScreens.REGISTRY_STACK]: {
      initialRouteName: RegistryStackScreens.REGISTRY_LANDING,
      screens: { [RegistryStackScreens.REGISTRY_LANDING]: 'registry' },
    },
  },
};

const EVERYTHING: Config['screens'] = {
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
} as Config['screens'];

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
export function readablePath(path: string): string {
  const [bare = ''] = path.split(/[?#]/, 1);
  return bare
    .split('/')
    .map((segment, index, segments) => {
      const isRaw = segments[index - 1] === 'plp' || !isDecodable(segment);
      return isRaw ? encodeURIComponent(segment) : segment;
    })
    .join('/');
}

/** Which links open which screens; before onboarding has ended, only sign-in. */
export function linkingFor(isOnboarded: boolean): Links {
  const config = {
    initialRouteName: RootStackScreens.MAIN,
    screens: isOnboarded ? EVERYTHING : SIGN_IN,
  };
  return {
    prefixes: deepLinkPrefixes,
    config,
    // The launch link comes through the link opener, once the shopper may follow it.
    getInitialURL: () => null,
    getStateFromPath: (path) => getStateFromPath(readablePath(path), config),
    // In a browser the address stays put, as a phone app has none.
    getPathFromState: () => '/',
  };
}
