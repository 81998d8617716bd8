import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { RootStackScreens } from '@/core/routes';
import { isIOS } from '@/platform/os';
import { Colors } from '@/ui/theme/colors';
import { AddressStack } from './AddressStack';
import { AuthStack } from './AuthStack';
import { BarcodeScanStack } from './BarcodeScanStack';
import { CheckoutStack } from './CheckoutStack';
import { ContactUsStack } from './ContactUsStack';
import { ExchangesStack } from './ExchangesStack';
import { FeedbackStack } from './FeedbackStack';
import { idIn } from './idIn';
import { later } from './later';
import { MergeGiftCardsStack } from './MergeGiftCardsStack';
import { OrderTrackerStack } from './OrderTrackerStack';
import { ProductQuestionsStack } from './ProductQuestionsStack';
import { ProductReviewStack } from './ProductReviewStack';
import { StoreOffersStack } from './StoreOffersStack';
import type { StackRoute } from './stackRoute';
import { VisaLinkStack } from './VisaLinkStack';
import { VisaPaymentStack } from './VisaPaymentStack';
import { VisaStack } from './VisaStack';
import { VisaSupportStack } from './VisaSupportStack';
import { WalletEditAutoPayStack, WalletEditPaymentStack } from './WalletEditStacks';
import { WalletModalStack } from './WalletModalStack';

const withoutSwipe: StackNavigationOptions = { gestureEnabled: false };
const overTheApp: StackNavigationOptions = {
  cardStyle: { backgroundColor: 'transparent' },
  gestureEnabled: false,
};
const swipedAwayOnIOS: StackNavigationOptions = { ...overTheApp, gestureEnabled: isIOS() };

/** The modal stacks over "Main", in their order. */
export const ROOT_ROUTES: StackRoute[] = [
  { name: RootStackScreens.CHECKOUT_STACK, component: CheckoutStack, options: overTheApp },
  { name: RootStackScreens.FIND_A_STORE, component: later('FindAStoreStack'), options: overTheApp },
  { name: RootStackScreens.AUTHORIZE, component: AuthStack, options: overTheApp },
  { name: RootStackScreens.VISA, component: VisaStack, options: overTheApp },
  {
    name: RootStackScreens.ORDER_TRACKER_MODAL,
    component: OrderTrackerStack,
    options: swipedAwayOnIOS,
  },
  { name: RootStackScreens.EXCHANGES, component: ExchangesStack, options: withoutSwipe },
  {
    name: RootStackScreens.BARCODE_SCANNER,
    component: BarcodeScanStack,
    isPersonal: true,
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.MERGE_GIFT_CARDS,
    component: MergeGiftCardsStack,
    isPersonal: true,
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.VISA_LINK,
    component: VisaLinkStack,
    isPersonal: true,
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.VISA_PAYMENT,
    component: VisaPaymentStack,
    isPersonal: true,
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.WALLET_MODAL,
    component: WalletModalStack,
    isPersonal: true,
    options: swipedAwayOnIOS,
  },
  {
    name: RootStackScreens.VISA_SUPPORT,
    component: VisaSupportStack,
    isPersonal: true,
    options: swipedAwayOnIOS,
  },
  {
    name: RootStackScreens.WALLET_EDIT_PAYMENT,
    component: WalletEditPaymentStack,
    isPersonal: true,
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.WALLET_EDIT_AUTOPAY,
    component: WalletEditAutoPayStack,
    isPersonal: true,
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.PRODUCT_BARCODE_SCANNER,
    component: later('ProductBarcodeScanStack'),
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.APP_FEEDBACK,
    component: FeedbackStack,
    isPersonal: true,
    options: withoutSwipe,
  },
  { name: RootStackScreens.SIZE_CHART, component: later('SizeChartStack'), options: withoutSwipe },
  { name: RootStackScreens.CONTACT_US, component: ContactUsStack, options: withoutSwipe },
  {
    name: RootStackScreens.PRODUCT_REVIEW,
    component: ProductReviewStack,
    isPersonal: true,
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.EDIT_GIFTCARD,
    component: StoreOffersStack,
    isPersonal: true,
    options: withoutSwipe,
  },
  { name: RootStackScreens.VIDEO, component: later('VideoStack'), options: swipedAwayOnIOS },
  {
    name: RootStackScreens.PRODUCT_QUESTIONS,
    component: ProductQuestionsStack,
    options: swipedAwayOnIOS,
  },
  {
    name: RootStackScreens.ADDRESSES,
    component: AddressStack,
    isPersonal: true,
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.CREATE_SAVED_LIST,
    component: later('CreateSavedListStackStack'),
    isPersonal: true,
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.SKEPS_FINANCING_SCREEN,
    component: later('SkepsFinancingScreen') as ComponentType,
  },
  {
    name: RootStackScreens.SAVED_LIST_ITEMS,
    component: later('SavedListItemsScreen'),
    getId: idIn('savedListId'),
    isPersonal: true,
    options: { cardStyle: { backgroundColor: Colors.GRAY_100 }, headerShown: true },
  },
];
