import type { StackNavigationOptions } from '@react-navigation/stack';
import { isDev } from '@/core/config/buildEnvironment';
import { AccountStackScreens, DeveloperScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { idIn } from './idIn';
import { later } from './later';
import { PageStack, type StackRoute } from './pages';
import { RegistryStack } from './RegistryStack';

const white: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.WHITE } };
const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const ACCOUNT_ROUTES: StackRoute[] = [
  {
    name: AccountStackScreens.ACCOUNT,
    component: later('AccountScreen'),
    belongsTo: 'shopper',
    options: white,
  },
  {
    name: AccountStackScreens.PAST_ORDERS,
    component: later('AccountOrdersScreen'),
    belongsTo: 'customer',
    options: gray,
  },
  {
    name: AccountStackScreens.ORDER_DETAILS,
    component: later('AccountOrderDetailsScreen'),
    belongsTo: 'shopper',
    getId: idIn('orderNumber'),
  },
  {
    name: AccountStackScreens.INSTORE_ORDER_DETAILS,
    component: later('AccountInstoreOrderDetailsScreen'),
    belongsTo: 'customer',
    getId: idIn('orderNumber'),
  },
  {
    name: AccountStackScreens.ORDER_STATUS,
    component: later('AccountOrderDetailsScreen'),
    belongsTo: 'shopper',
    getId: idIn('orderNumber'),
  },
  {
    name: AccountStackScreens.PAYMENT_METHODS,
    component: later('AccountPaymentMethodsScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.ADDRESSES,
    component: later('AccountAddressesScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.PROFILE,
    component: later('AccountProfileScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.EMPLOYEE_PROFILE,
    component: later('AccountEmployeeProfileScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.EDIT_PROFILE,
    component: later('AccountEditProfileScreen'),
    belongsTo: 'customer',
    options: gray,
  },
  {
    name: AccountStackScreens.EDIT_PASSWORD,
    component: later('AccountEditPasswordScreen'),
    belongsTo: 'customer',
    options: gray,
  },
  { name: AccountStackScreens.MAP, component: later('MapScreen'), belongsTo: 'shopper' },
  {
    name: AccountStackScreens.WALLET,
    component: later('AccountWalletScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.GIFTCARD_LANDING,
    component: later('GiftCardsLandingScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.GIFTCARD_DETAILS,
    component: later('GiftCardDetailsScreen'),
    belongsTo: 'customer',
    getId: idIn('giftCardId'),
    options: gray,
  },
  {
    name: AccountStackScreens.REWARDS_CARDS,
    component: later('RewardsCardsScreenView'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.REWARDS_CARD_DETAILS,
    component: later('RewardsCardDetailsScreen'),
    belongsTo: 'customer',
    getId: idIn('rewardCardId'),
    options: gray,
  },
  {
    name: AccountStackScreens.CREDIT_CARD_PROMO,
    component: later('CreditCardRewardsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: AccountStackScreens.ADD_GIFTCARD,
    component: later('AddGiftCardScreen'),
    belongsTo: 'customer',
    options: white,
  },
  {
    name: AccountStackScreens.VISA_CARD_SELECTION,
    component: later('AccountVisaCardSelectionScreen'),
    belongsTo: 'cardHolder',
    options: white,
  },
  {
    name: AccountStackScreens.VISA_SETTINGS,
    component: later('AccountVisaSettingsScreen'),
    belongsTo: 'cardHolder',
    options: gray,
  },
  {
    name: AccountStackScreens.VISA_PAYMENT_METHODS,
    component: later('AccountVisaPaymentMethodsScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: AccountStackScreens.VISA_ADD_PAYMENT_METHOD,
    component: later('AccountVisaAddPaymentMethodScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: AccountStackScreens.OFFERS,
    component: later('AccountOffersScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: AccountStackScreens.OFFER_DETAILS,
    component: later('AccountOfferDetailsScreen'),
    belongsTo: 'customer',
    getId: idIn('offerKey'),
    options: gray,
  },
  {
    name: AccountStackScreens.REGISTRY_STACK,
    component: RegistryStack,
    belongsTo: 'shopper',
    options: { gestureEnabled: false, headerShown: false, presentation: 'card' },
  },
];

const DEVELOPER_ROUTES: StackRoute[] = [
  {
    name: DeveloperScreens.DEVELOPER_LANDING,
    component: later('DeveloperScreen'),
    belongsTo: 'shopper',
  },
  {
    name: DeveloperScreens.DEVELOPER_BUTTONS,
    component: later('ButtonsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: DeveloperScreens.DEVELOPER_FORM_INPUTS,
    component: later('FormInputsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: DeveloperScreens.DEVELOPER_CAROUSEL_VIEW,
    component: later('CarouselViewScreen'),
    belongsTo: 'shopper',
  },
  {
    name: DeveloperScreens.DEVELOPER_HAPTICS,
    component: later('HapticsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: DeveloperScreens.DEVELOPER_IMAGE_PICKER,
    component: later('ImagePickerScreen'),
    belongsTo: 'shopper',
  },
];

export const AccountStack = () => (
  <PageStack routes={isDev() ? [...ACCOUNT_ROUTES, ...DEVELOPER_ROUTES] : ACCOUNT_ROUTES} />
);
