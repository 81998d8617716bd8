/*
 * Lists the pages of the root stack together with who they belong to, which decides when
 * `PageStack` closes them. Pages of a `customer` close when the session ends, those of a `shopper`
 * survive a lost session until someone else signs in, and those of `everyone` stay. Components are
 * either imported directly or fetched by name through `lazyScreen`. Three shared option objects
 * set how a stack lies over the app and whether a swipe closes it, so a change to one of them
 * affects each route that uses it. A route that can be open several times with different
 * parameters needs a `getId`, as the saved list has.
 */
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
import { CreateSavedListStackStack } from './CreateSavedListStackStack';
import { ExchangesStack } from './ExchangesStack';
import { FeedbackStack } from './FeedbackStack';
import { idIn } from './idIn';
import { lazyScreen } from './lazyScreen';
import { MergeGiftCardsStack } from './MergeGiftCardsStack';
import { OrderTrackerStack } from './OrderTrackerStack';
import { ProductQuestionsStack } from './ProductQuestionsStack';
import { ProductReviewStack } from './ProductReviewStack';
import type { StackRoute } from './pages';
import { StoreOffersStack } from './StoreOffersStack';
import { VisaLinkStack } from './VisaLinkStack';
import { VisaPaymentStack } from './VisaPaymentStack';
import { VisaStack } from './VisaStack';
import { VisaSupportStack } from './VisaSupportStack';
import { WalletEditAutoPayStack, WalletEditPaymentStack } from './WalletEditStacks';
import { WalletModalStack } from './WalletModalStack';

/**
 * For stacks that a stray swipe shouldn't close, such as a payment or a form. This turns off the
 * gesture only: buttons and the back key still work. The options of a route win over the
 * `screenOptions` of `PageStack`, so an `animation` added here would also override the "none" that
 * is set for reduced motion.
 */
const withoutSwipe: StackNavigationOptions = { gestureEnabled: false };
/**
 * The card itself paints nothing, so the stack inside has to draw its own background. Wherever it
 * leaves a gap, the page below can show through. Like `withoutSwipe`, this keeps the gesture off,
 * which `swipedAwayOnIOS` changes again.
 */
const overTheApp: StackNavigationOptions = {
  cardStyle: { backgroundColor: 'transparent' },
  gestureEnabled: false,
};
/**
 * `gestureEnabled` has to come after the spread, or the `false` of `overTheApp` would win. On iOS
 * the result is a transparent card that can be swiped away; elsewhere it equals `overTheApp`.
 * `isIOS` is called once, when the module loads, which is enough because the platform can't change
 * while the app runs.
 */
const swipedAwayOnIOS: StackNavigationOptions = { ...overTheApp, gestureEnabled: isIOS() };

/** The modal stacks that open above "Main". */
export const ROOT_ROUTES: StackRoute[] = [
  {
    name: RootStackScreens.CHECKOUT_STACK,
    component: CheckoutStack,
    belongsTo: 'shopper',
    options: overTheApp,
  },
  {
    name: RootStackScreens.FIND_A_STORE,
    component: lazyScreen('FindAStoreStack'),
    belongsTo: 'shopper',
    options: overTheApp,
  },
  {
    name: RootStackScreens.AUTHORIZE,
    component: AuthStack,
    belongsTo: 'everyone',
    options: overTheApp,
  },
  { name: RootStackScreens.VISA, component: VisaStack, belongsTo: 'everyone', options: overTheApp },
  {
    name: RootStackScreens.ORDER_TRACKER_MODAL,
    component: OrderTrackerStack,
    belongsTo: 'shopper',
    options: swipedAwayOnIOS,
  },
  {
    name: RootStackScreens.EXCHANGES,
    component: ExchangesStack,
    belongsTo: 'customer',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.BARCODE_SCANNER,
    component: BarcodeScanStack,
    belongsTo: 'customer',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.MERGE_GIFT_CARDS,
    component: MergeGiftCardsStack,
    belongsTo: 'customer',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.VISA_LINK,
    component: VisaLinkStack,
    belongsTo: 'customer',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.VISA_PAYMENT,
    component: VisaPaymentStack,
    belongsTo: 'customer',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.WALLET_MODAL,
    component: WalletModalStack,
    belongsTo: 'customer',
    options: swipedAwayOnIOS,
  },
  {
    name: RootStackScreens.VISA_SUPPORT,
    component: VisaSupportStack,
    belongsTo: 'customer',
    options: swipedAwayOnIOS,
  },
  {
    name: RootStackScreens.WALLET_EDIT_PAYMENT,
    component: WalletEditPaymentStack,
    belongsTo: 'customer',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.WALLET_EDIT_AUTOPAY,
    component: WalletEditAutoPayStack,
    belongsTo: 'customer',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.PRODUCT_BARCODE_SCANNER,
    component: lazyScreen('ProductBarcodeScanStack'),
    belongsTo: 'shopper',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.APP_FEEDBACK,
    component: FeedbackStack,
    belongsTo: 'shopper',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.SIZE_CHART,
    component: lazyScreen('SizeChartStack'),
    belongsTo: 'shopper',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.CONTACT_US,
    component: ContactUsStack,
    belongsTo: 'shopper',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.PRODUCT_REVIEW,
    component: ProductReviewStack,
    belongsTo: 'shopper',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.EDIT_GIFTCARD,
    component: StoreOffersStack,
    belongsTo: 'shopper',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.VIDEO,
    component: lazyScreen('VideoStack'),
    belongsTo: 'shopper',
    options: swipedAwayOnIOS,
  },
  {
    name: RootStackScreens.PRODUCT_QUESTIONS,
    component: ProductQuestionsStack,
    belongsTo: 'shopper',
    options: swipedAwayOnIOS,
  },
  {
    name: RootStackScreens.ADDRESSES,
    component: AddressStack,
    belongsTo: 'shopper',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.CREATE_SAVED_LIST,
    component: CreateSavedListStackStack,
    belongsTo: 'shopper',
    options: withoutSwipe,
  },
  {
    name: RootStackScreens.SKEPS_FINANCING_SCREEN,
    component: lazyScreen('SkepsFinancingScreen') as ComponentType,
    belongsTo: 'shopper',
  },
  {
    name: RootStackScreens.SAVED_LIST_ITEMS,
    component: lazyScreen('SavedListItemsScreen'),
    belongsTo: 'customer',
    getId: idIn('savedListId'),
    options: { cardStyle: { backgroundColor: Colors.GRAY_100 }, headerShown: true },
  },
];
