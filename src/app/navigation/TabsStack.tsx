import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { AppAnalytics } from '@/core/reports/analytics';
import type { TabName } from '@/core/routeParams';
import { BottomTabs } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { countOf } from '@/core/text/countOf';
import { CartTabIconAndBadge } from '@/features/cart/CartTabIconAndBadge';
import { selectCartCount } from '@/features/cart/selectors';
import { useBannersAhead } from '@/features/content/display/useBannersAhead';
import { Icons } from '@/ui/icons/Icons';
import { ICON_SIZES } from '@/ui/icons/IconWrapper';
import { Dispensable } from '@/ui/screens/Dispensable';
import { Colors } from '@/ui/theme/colors';
import { FONT_FAMILY } from '@/ui/theme/type';
import { layoutWithErrorPage } from '../error-boundary/ErrorBoundary';
import { AccountStack } from './AccountStack';
import { CartStack } from './CartStack';
import { ExploreStack } from './ExploreStack';
import { usePageKeys } from './pages';
import { SavedListStack } from './SavedListStack';
import { visitedTabs } from './visitedTabs';
import { WalletStack } from './WalletStack';

const Tab = createBottomTabNavigator();

interface IconProps {
  color: string;
  size: number;
}

interface TabRoute {
  name: TabName;
  component: ComponentType;
  label: string;
  icon: (props: IconProps) => ReactNode;
}

function CartIcon(props: IconProps) {
  const cartCount = useAppSelector(selectCartCount);
  const { width, height } = useWindowDimensions();
  return (
    <CartTabIconAndBadge
      {...props}
      cartCount={cartCount}
      windowHeight={height}
      windowWidth={width}
    />
  );
}

const TABS: TabRoute[] = [
  {
    name: BottomTabs.EXPLORE,
    component: ExploreStack,
    label: 'Discover',
    icon: (props) => <Icons.Compass {...props} />,
  },
  {
    name: BottomTabs.SAVED,
    component: SavedListStack,
    label: 'Saved',
    icon: (props) => <Icons.Heart {...props} />,
  },
  {
    name: BottomTabs.CART,
    component: CartStack,
    label: 'Cart',
    icon: (props) => (
      <Dispensable name="CartIcon">
        <CartIcon {...props} />
      </Dispensable>
    ),
  },
  {
    name: BottomTabs.WALLET,
    component: WalletStack,
    label: 'Wallet',
    icon: (props) => <Icons.CreditCard {...props} />,
  },
  {
    name: BottomTabs.ACCOUNT,
    component: AccountStack,
    label: 'Account',
    icon: (props) => <Icons.User {...props} />,
  },
];

const tabPressEvent = (tab_name: string) => AppAnalytics.logEvent({ event: 'tab_press', tab_name });

/** The five tabs of the app. They are reset when another shopper takes over. */
export function TabsStack() {
  const hasSavedTab = useFeatureFlag('savedTabEnabled');
  const { width } = useWindowDimensions();
  const { shopper } = usePageKeys();
  const cartCount = useAppSelector(selectCartCount);
  useBannersAhead();
  const tabs = TABS.filter(({ name }) => name !== BottomTabs.SAVED || hasSavedTab);

  return (
    <Tab.Navigator
      UNSTABLE_router={visitedTabs}
      screenLayout={layoutWithErrorPage}
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: Colors.BRAND_PRIMARY,
        tabBarInactiveTintColor: Colors.NEUTRAL_DARK,
        // In a low window, the labels would otherwise be beside the icons, where there isn't enough
        // room.
        tabBarLabelPosition: 'below-icon',
        tabBarIconStyle: styles.icon,
      }}
    >
      {tabs.map(({ name, component, label, icon }) => (
        <Tab.Screen
          component={component}
          key={name}
          listeners={{ tabPress: () => tabPressEvent(label) }}
          name={name}
          navigationKey={shopper}
          options={{
            tabBarAccessibilityLabel:
              name === BottomTabs.CART && cartCount
                ? `${label}, ${countOf(cartCount, 'item')}`
                : label,
            tabBarIcon: icon,
            tabBarLabel: ({ color }) => (
              <Text
                maxFontSizeMultiplier={1.15}
                style={[styles.label, { color, width: width / 5 }]}
              >
                {label}
              </Text>
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  // Without extra space around the icon, the label doesn't touch the edge of the screen.
  icon: { height: ICON_SIZES.MD },
  label: {
    textAlign: 'center',
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    fontSize: 12,
  },
});
