import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import {
  type ComponentProps,
  type ComponentType,
  createContext,
  type ReactNode,
  use,
  useEffect,
  useState,
} from 'react';
import { useIsSignedOut } from '@/api/auth/selectors';
import type { AppRoutes, RouteName } from '@/core/routeParams';
import { useAppSelector } from '@/core/store/hooks';
import { isMotionReduced } from '@/platform/motion';
import { HeaderOptions } from '@/ui/headers/headerOptions';
import { behindSignIn, behindWalletLock } from './coveredPages';

/**
 * Who a page is for. This determines when it closes automatically:
 *
 * - `customer`: the page shows data of a signed-in customer. It closes when the session ends.
 * - `cardHolder`: like `customer`, for pages about the retailer's card. They aren't shown while the
 *   wallet is locked.
 * - `shopper`: the page may contain something that the shopper typed, chose or began. It stays open
 *   when a guest signs in, and when a customer signs in again after losing the session. It closes
 *   when the customer signs out, and when another one signs in.
 * - `author`: like `shopper`, for forms that only customers can send. After a lost session, the form
 *   is hidden until its customer signs in again.
 * - `everyone`: the page stays open.
 *
 * A page also closes with the stack or tab that contains it.
 */
type PageOwner = 'customer' | 'cardHolder' | 'shopper' | 'author' | 'everyone';

interface PageRoute<Name extends RouteName> {
  name: Name;
  component: ComponentType;
  belongsTo: PageOwner;
  /** The page also closes when this value changes. */
  closesWith?: string;
  /** Distinguishes pages with the same route name (see `idIn`). */
  getId?: (route: { params?: Partial<AppRoutes[Name]> }) => string | undefined;
  initialParams?: Partial<AppRoutes[Name]>;
  options?: StackNavigationOptions;
}

/** A page of a stack. */
export type StackRoute = { [Name in RouteName]: PageRoute<Name> }[RouteName];

/**
 * Returns the `navigationKey` for the pages of each owner. When the key changes, the pages close.
 */
export function usePageKeys(): Record<PageOwner, string | undefined> {
  const kind = useIsSignedOut() ? 'guest' : 'customer';
  const forgottenCustomers = useAppSelector(({ auth }) => auth.forgottenCustomers);
  const replacedShoppers = useAppSelector(({ auth }) => auth.replacedShoppers);
  const customer = `${kind} after ${forgottenCustomers}`;
  const shopper = `shopper after ${replacedShoppers}`;
  return {
    customer,
    cardHolder: customer,
    shopper,
    author: shopper,
    everyone: undefined,
  };
}

/** How pages of these owners are hidden while they may not be shown. */
const COVERS: Partial<Record<PageOwner, (page: ComponentType) => ComponentType>> = {
  cardHolder: behindWalletLock,
  author: behindSignIn,
};

const { Navigator, Screen } = createStackNavigator();

/**
 * The owner of the page that contains a stack. The stack's pages with the same owner must close
 * together with that page, not before it. Otherwise the stack would show its first page again,
 * without its parameters, while it slides away.
 */
const OuterOwner = createContext<PageOwner>('everyone');

/** The owner's key (see `usePageKeys`) when each page was opened, by the key of the page's route. */
const keysAtOpening = new Map<string, string | undefined>();

interface UnlessReopenedProps {
  ownerKey: string | undefined;
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
  children: ReactNode;
}

/**
 * The forward button of a browser can reopen pages that were closed with a session. This hides such
 * a page and closes it again.
 */
function UnlessReopened({ ownerKey, route: { key }, navigation, children }: UnlessReopenedProps) {
  const [isReopened] = useState(
    () => keysAtOpening.has(key) && keysAtOpening.get(key) !== ownerKey,
  );
  useEffect(() => {
    if (!keysAtOpening.has(key)) keysAtOpening.set(key, ownerKey);
    if (!isReopened) return;
    navigation.dispatch({
      ...StackActions.pop(),
      source: key,
      target: navigation.getState().key,
    });
  }, [isReopened, key, navigation, ownerKey]);
  return isReopened ? null : children;
}

type PageStackProps = Omit<ComponentProps<typeof Navigator>, 'children'> & { routes: StackRoute[] };

/**
 * A stack navigator for these pages. It starts with the first one, unless `initialRouteName` is
 * set.
 */
export function PageStack({ routes, screenLayout, ...options }: PageStackProps) {
  const keys = usePageKeys();
  const outerKey = keys[use(OuterOwner)];
  return (
    <Navigator
      {...options}
      // A function, because the React Compiler would keep the first result of `isMotionReduced`.
      screenOptions={() => ({
        ...HeaderOptions,
        ...options.screenOptions,
        ...(isMotionReduced() && { animation: 'none' }),
      })}
    >
      {routes.map(({ belongsTo, closesWith, component, ...route }) => (
        <Screen
          {...route}
          component={COVERS[belongsTo]?.(component) ?? component}
          key={route.name}
          layout={(page) => (
            <OuterOwner value={belongsTo}>
              <UnlessReopened ownerKey={keys[belongsTo]} {...page}>
                {screenLayout ? screenLayout(page) : page.children}
              </UnlessReopened>
            </OuterOwner>
          )}
          navigationKey={[keys[belongsTo] !== outerKey && keys[belongsTo], closesWith].join()}
        />
      ))}
    </Navigator>
  );
}
