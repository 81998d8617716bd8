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
import { useAppSelector } from '@/core/store/hooks';
import { isMotionReduced } from '@/platform/motion';
import { behindWalletLock } from './behindWalletLock';

/**
 * Whose a page is, and so when it closes by itself:
 *
 * - `customer`: it shows what only a signed-in customer has. It closes when the session ends.
 * - `cardHolder`: as `customer`, and it shows or changes something of the retailer's card. While the
 *   wallet is locked, the page isn't drawn, whichever way led there.
 * - `shopper`: it may hold what somebody typed, chose or began. A guest who signs in keeps it, and so
 *   does a customer whose session was lost and who signs in again. It closes when the customer signs
 *   out, and when another one signs in.
 * - `everyone`: it stays, whoever comes.
 *
 * A page also closes with the stack or the tab that it is on.
 */
type PageOwner = 'customer' | 'cardHolder' | 'shopper' | 'everyone';

/** One page of a stack. */
export interface StackRoute {
  name: string;
  component: ComponentType;
  belongsTo: PageOwner;
  /** Another reason to close: the page does so when this text changes. */
  closesWith?: string;
  /** Tells pages of the same name apart, see `idIn`. */
  getId?: (route: { params?: object }) => string | undefined;
  initialParams?: object;
  options?: StackNavigationOptions;
}

/** The `navigationKey` for each owner's pages. They close when it changes. */
export function usePageKeys(): Record<PageOwner, string | undefined> {
  const kind = useIsSignedOut() ? 'guest' : 'customer';
  const forgottenCustomers = useAppSelector(({ auth }) => auth.forgottenCustomers);
  const replacedShoppers = useAppSelector(({ auth }) => auth.replacedShoppers);
  const customer = `${kind} after ${forgottenCustomers}`;
  return {
    customer,
    cardHolder: customer,
    shopper: `shopper after ${replacedShoppers}`,
    everyone: undefined,
  };
}

const { Navigator, Screen } = createStackNavigator();

/**
 * Whose the page around a stack is. The stack's pages of the same owner close with it, not before it:
 * else the first one would be drawn, without its parameters, while the whole stack slides away.
 */
const OwnerAround = createContext<PageOwner>('everyone');

/** Whose each page was when it was opened, by the key of its route. */
const owners = new Map<string, string | undefined>();

interface ReopenedProps {
  owner: string | undefined;
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
  children: ReactNode;
}

/** A browser's "forward" also opens pages that have closed with a session. They close again. */
function Reopened({ owner, route: { key }, navigation, children }: ReopenedProps) {
  const [isClosed] = useState(() => owners.has(key) && owners.get(key) !== owner);
  useEffect(() => {
    if (!owners.has(key)) owners.set(key, owner);
    if (!isClosed) return;
    navigation.dispatch({
      ...StackActions.pop(),
      source: key,
      target: navigation.getState().key,
    });
  }, [isClosed, key, navigation, owner]);
  return isClosed ? null : children;
}

type PageStackProps = Omit<ComponentProps<typeof Navigator>, 'children'> & { routes: StackRoute[] };

/** A stack of these pages. The first one is open at the beginning, unless another is named. */
export function PageStack({ routes, screenLayout, ...options }: PageStackProps) {
  const keys = usePageKeys();
  const keyAround = keys[use(OwnerAround)];
  return (
    <Navigator
      {...options}
      screenOptions={
        isMotionReduced() ? { ...options.screenOptions, animation: 'none' } : options.screenOptions
      }
    >
      {routes.map(({ belongsTo, closesWith, component, ...route }) => (
        <Screen
          {...route}
          component={belongsTo === 'cardHolder' ? behindWalletLock(component) : component}
          key={route.name}
          layout={(page) => (
            <OwnerAround value={belongsTo}>
              <Reopened owner={keys[belongsTo]} {...page}>
                {screenLayout ? screenLayout(page) : page.children}
              </Reopened>
            </OwnerAround>
          )}
          navigationKey={[keys[belongsTo] !== keyAround && keys[belongsTo], closesWith].join()}
        />
      ))}
    </Navigator>
  );
}
