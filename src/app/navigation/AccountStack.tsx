import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { isDev } from '@/core/config/buildEnvironment';
import { AccountStackScreens, DeveloperScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { idIn } from './idIn';
import { later } from './later';
import { RegistryStack } from './RegistryStack';
import { type StackRoute, screenOf } from './stackRoute';
import { usePersonalKey } from './usePersonalKey';

const Stack = createStackNavigator();

const white: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.WHITE } };
const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const ACCOUNT_ROUTES: StackRoute[] = [
  { name: AccountStackScreens.ACCOUNT, component: later('AccountScreen'), options: white },
  {
    name: AccountStackScreens.PAST_ORDERS,
    isPersonal: true,
    component: later('AccountOrdersScreen'),
    options: gray,
  },
  {
    name: AccountStackScreens.ORDER_DETAILS,
    component: later('AccountOrderDetailsScreen'),
    getId: idIn('orderNumber'),
  },
  {
    name: AccountStackScreens.INSTORE_ORDER_DETAILS,
    isPersonal: true,
    component: later('AccountInstoreOrderDetailsScreen'),
    getId: idIn('orderNumber'),
  },
  {
    name: AccountStackScreens.ORDER_STATUS,
    component: later('AccountOrderDetailsScreen'),
    getId: idIn('orderNumber'),
  },
  {
    name: AccountStackScreens.PAYMENT_METHODS,
    isPersonal: true,
    component: later('AccountPaymentMethodsScreen'),
  },
  {
    name: AccountStackScreens.ADDRESSES,
    isPersonal: true,
    component: later('AccountAddressesScreen'),
  },
  { name: AccountStackScreens.PROFILE, isPersonal: true, component: later('AccountProfileScreen') },
  {
    name: AccountStackScreens.EMPLOYEE_PROFILE,
    isPersonal: true,
    component: later('AccountEmployeeProfileScreen'),
  },
  {
    name: AccountStackScreens.EDIT_PROFILE,
    isPersonal: true,
    component: later('AccountEditProfileScreen'),
    options: gray,
  },
  {
    name: AccountStackScreens.EDIT_PASSWORD,
    isPersonal: true,
    component: later('AccountEditPasswordScreen'),
    options: gray,
  },
  { name: AccountStackScreens.MAP, component: later('MapScreen') },
  {
    name: AccountStackScreens.WALLET,
    isPersonal: true,
    component: later('AccountWalletScreen'),
  },
  {
    name: AccountStackScreens.GIFTCARD_LANDING,
    isPersonal: true,
    component: later('GiftCardsLandingScreen'),
  },
  {
    name: AccountStackScreens.GIFTCARD_DETAILS,
    isPersonal: true,
    component: later('GiftCardDetailsScreen'),
    getId: idIn('giftCardId'),
    options: gray,
  },
  {
    name: AccountStackScreens.REWARDS_CARDS,
    isPersonal: true,
    component: later('RewardsCardsScreenView'),
  },
  {
    name: AccountStackScreens.REWARDS_CARD_DETAILS,
    isPersonal: true,
    component: later('RewardsCardDetailsScreen'),
    getId: idIn('rewardCardId'),
    options: gray,
  },
  { name: AccountStackScreens.CREDIT_CARD_PROMO, component: later('CreditCardRewardsScreen') },
  {
    name: AccountStackScreens.ADD_GIFTCARD,
    isPersonal: true,
    component: later('AddGiftCardScreen'),
    options: white,
  },
  {
    name: AccountStackScreens.VISA_CARD_SELECTION,
    isPersonal: true,
    component: later('AccountVisaCardSelectionScreen'),
    options: white,
  },
  {
    name: AccountStackScreens.VISA_SETTINGS,
    isPersonal: true,
    component: later('AccountVisaSettingsScreen'),
    options: gray,
  },
  {
    name: AccountStackScreens.VISA_PAYMENT_METHODS,
    isPersonal: true,
    component: later('AccountVisaPaymentMethodsScreen'),
  },
  {
    name: AccountStackScreens.VISA_ADD_PAYMENT_METHOD,
    isPersonal: true,
    component: later('AccountVisaAddPaymentMethodScreen'),
  },
  { name: AccountStackScreens.OFFERS, component: later('AccountOffersScreen'), options: gray },
  {
    name: AccountStackScreens.OFFER_DETAILS,
    isPersonal: true,
    component: later('AccountOfferDetailsScreen'),
    getId: idIn('offerKey'),
    options: gray,
  },
  {
    name: AccountStackScreens.REGISTRY_STACK,
    component: RegistryStack,
    options: { gestureEnabled: false, headerShown: false, presentation: 'card' },
  },
];

const DEVELOPER_ROUTES: StackRoute[] = [
  { name: DeveloperScreens.DEVELOPER_LANDING, component: later('DeveloperScreen') },
  { name: DeveloperScreens.DEVELOPER_BUTTONS, component: later('ButtonsScreen') },
  { name: DeveloperScreens.DEVELOPER_FORM_INPUTS, component: later('FormInputsScreen') },
  { name: DeveloperScreens.DEVELOPER_CAROUSEL_VIEW, component: later('CarouselViewScreen') },
  { name: DeveloperScreens.DEVELOPER_HAPTICS, component: later('HapticsScreen') },
  { name: DeveloperScreens.DEVELOPER_IMAGE_PICKER, component: later('ImagePickerScreen') },
];

export function AccountStack() {
  const personalKey = usePersonalKey();
  const routes = isDev() ? [...ACCOUNT_ROUTES, ...DEVELOPER_ROUTES] : ACCOUNT_ROUTES;
  return (
    <Stack.Navigator>
      {routes.map((route) => (
        <Stack.Screen key={route.name} {...screenOf(route, personalKey)} />
      ))}
    </Stack.Navigator>
  );
}
