import type { StackNavigationOptions } from '@react-navigation/stack';
import { isDev } from '@/core/config/buildEnvironment';
import { AccountStackScreens, DeveloperScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { idIn } from './idIn';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';
import { RegistryStack } from './RegistryStack';

const white: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.WHITE } };
const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const ACCOUNT_ROUTES: StackRoute[] = [
  {
    name: AccountStackScreens.ACCOUNT,
    component: lazyScreen('AccountScreen'),
    belongsTo: 'shopper',
    options: white,
  },
  {
    name: AccountStackScreens.PAST_ORDERS,
    component: lazyScreen('AccountOrdersScreen'),
    belongsTo: 'customer',
    options: gray,
  },
  {
    name: AccountStackScreens.ORDER_DETAILS,
    component: lazyScreen('AccountOrderDetailsScreen'),
    belongsTo: 'shopper',
    getId: idIn('orderNumber'),
  },
  {
    name: AccountStackScreens.INSTORE_ORDER_DETAILS,
    component: lazyScreen('AccountInstoreOrderDetailsScreen'),
    belongsTo: 'customer',
    getId: idIn('orderNumber'),
  },
  {
    name: AccountStackScreens.ORDER_STATUS,
    component: lazyScreen('AccountOrderDetailsScreen'),
    belongsTo: 'shopper',
    getId: idIn('orderNumber'),
  },
  {
    name: AccountStackScreens.PAYMENT_METHODS,
    component: lazyScreen('AccountPaymentMethodsScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.ADDRESSES,
    component: lazyScreen('AccountAddressesScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.PROFILE,
    component: lazyScreen('AccountProfileScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.EMPLOYEE_PROFILE,
    component: lazyScreen('AccountEmployeeProfileScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.EDIT_PROFILE,
    component: lazyScreen('AccountEditProfileScreen'),
    belongsTo: 'author',
    options: gray,
  },
  {
    name: AccountStackScreens.EDIT_PASSWORD,
    component: lazyScreen('AccountEditPasswordScreen'),
    belongsTo: 'customer',
    options: gray,
  },
  { name: AccountStackScreens.MAP, component: lazyScreen('MapScreen'), belongsTo: 'shopper' },
  {
    name: AccountStackScreens.WALLET,
    component: lazyScreen('AccountWalletScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.GIFTCARD_LANDING,
    component: lazyScreen('GiftCardsLandingScreen'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.GIFTCARD_DETAILS,
    component: lazyScreen('GiftCardDetailsScreen'),
    belongsTo: 'customer',
    getId: idIn('giftCardId'),
    options: gray,
  },
  {
    name: AccountStackScreens.REWARDS_CARDS,
    component: lazyScreen('RewardsCardsScreenView'),
    belongsTo: 'customer',
  },
  {
    name: AccountStackScreens.REWARDS_CARD_DETAILS,
    component: lazyScreen('RewardsCardDetailsScreen'),
    belongsTo: 'customer',
    getId: idIn('rewardCardId'),
    options: gray,
  },
  {
    name: AccountStackScreens.CREDIT_CARD_PROMO,
    component: lazyScreen('CreditCardRewardsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: AccountStackScreens.ADD_GIFTCARD,
    component: lazyScreen('AddGiftCardScreen'),
    belongsTo: 'author',
    options: white,
  },
  {
    name: AccountStackScreens.VISA_CARD_SELECTION,
    component: lazyScreen('AccountVisaCardSelectionScreen'),
    belongsTo: 'cardHolder',
    options: white,
  },
  {
    name: AccountStackScreens.VISA_SETTINGS,
    component: lazyScreen('AccountVisaSettingsScreen'),
    belongsTo: 'cardHolder',
    options: gray,
  },
  {
    name: AccountStackScreens.VISA_PAYMENT_METHODS,
    component: lazyScreen('AccountVisaPaymentMethodsScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: AccountStackScreens.VISA_ADD_PAYMENT_METHOD,
    component: lazyScreen('AccountVisaAddPaymentMethodScreen'),
    belongsTo: 'cardHolder',
  },
  {
    name: AccountStackScreens.OFFERS,
    component: lazyScreen('AccountOffersScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: AccountStackScreens.OFFER_DETAILS,
    component: lazyScreen('AccountOfferDetailsScreen'),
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
    component: lazyScreen('DeveloperScreen'),
    belongsTo: 'shopper',
  },
  {
    name: DeveloperScreens.DEVELOPER_BUTTONS,
    component: lazyScreen('ButtonsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: DeveloperScreens.DEVELOPER_FORM_INPUTS,
    component: lazyScreen('FormInputsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: DeveloperScreens.DEVELOPER_CAROUSEL_VIEW,
    component: lazyScreen('CarouselViewScreen'),
    belongsTo: 'shopper',
  },
  {
    name: DeveloperScreens.DEVELOPER_HAPTICS,
    component: lazyScreen('HapticsScreen'),
    belongsTo: 'shopper',
  },
  {
    name: DeveloperScreens.DEVELOPER_IMAGE_PICKER,
    component: lazyScreen('ImagePickerScreen'),
    belongsTo: 'shopper',
  },
];

export const AccountStack = () => (
  <PageStack routes={isDev() ? [...ACCOUNT_ROUTES, ...DEVELOPER_ROUTES] : ACCOUNT_ROUTES} />
);
