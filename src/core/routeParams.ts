import type { NavigatorScreenParams } from '@react-navigation/native';
import type * as tables from './routes';
import type {
  AccountStackScreens,
  AddressStackScreens,
  AuthStackScreens,
  BarcodeScanStackScreens,
  BottomTabs,
  CartStackScreens,
  CheckoutStackScreens,
  ContactUsScreens,
  CreateSavedListStackScreens,
  DeveloperScreens,
  ExchangesStackScreens,
  ExploreStackScreens,
  FeedbackScreens,
  FindAStoreStackScreens,
  MainStackScreens,
  MergeGiftCardsStackScreens,
  OrderTrackerStackScreens,
  ProductBarcodeScanStackScreens,
  ProductQuestionsStackScreens,
  ProductReviewStackScreens,
  RegistryStackScreens,
  RootStackScreens,
  SavedListScreens,
  SizeChartScreens,
  VideoStackScreens,
  VisaLinkStackScreens,
  VisaPaymentStackScreens,
  VisaStackScreens,
  VisaSupportStackScreens,
  WalletEditAutoPayScreens,
  WalletEditPaymentScreens,
  WalletModalStackScreens,
  WalletStackScreens,
} from './routes';

type Tables = typeof tables;

/** The names in a table of `routes.ts`. */
export type NameIn<Table> = Table[keyof Table];

export type TabName = NameIn<typeof BottomTabs>;

/** All names in `routes.ts`. */
export type RouteName = { [Table in keyof Tables]: NameIn<Tables[Table]> }[keyof Tables];

/**
 * The parameters of a navigator: which of its pages to open, with that page's parameters. Without
 * them, it opens its first page.
 */
export type Nested<Table> =
  | NavigatorScreenParams<Pick<AppRoutes, NameIn<Table> & RouteName>>
  | { screen?: undefined; params?: undefined };

/**
 * What each route can be opened with. The navigators are listed here. Each page with parameters
 * adds its own entry:
 *
 *   declare module '@/core/routeParams' {
 *     interface RouteParams { [AddressStackScreens.EDIT_ADDRESS_SCREEN]: { id: string } }
 *   }
 *
 * A route without an entry has no parameters.
 */
export interface RouteParams {
  [MainStackScreens.HOME]: Nested<typeof BottomTabs>;
  [BottomTabs.EXPLORE]: Nested<typeof ExploreStackScreens>;
  [BottomTabs.SAVED]: Nested<typeof SavedListScreens>;
  [BottomTabs.CART]: Nested<typeof CartStackScreens>;
  [BottomTabs.WALLET]: Nested<typeof WalletStackScreens>;
  [BottomTabs.ACCOUNT]: Nested<typeof AccountStackScreens> | Nested<typeof DeveloperScreens>;
  [ExploreStackScreens.DRAWER_HOME]: Nested<Pick<typeof ExploreStackScreens, 'EXPLORE_LANDING'>>;
  [AccountStackScreens.REGISTRY_STACK]: Nested<typeof RegistryStackScreens>;
  [RootStackScreens.ADDRESSES]: Nested<typeof AddressStackScreens>;
  [RootStackScreens.APP_FEEDBACK]: Nested<typeof FeedbackScreens>;
  [RootStackScreens.AUTHORIZE]: Nested<typeof AuthStackScreens>;
  [RootStackScreens.BARCODE_SCANNER]: Nested<typeof BarcodeScanStackScreens>;
  [RootStackScreens.CHECKOUT_STACK]: Nested<typeof CheckoutStackScreens>;
  [RootStackScreens.CONTACT_US]: Nested<typeof ContactUsScreens>;
  [RootStackScreens.CREATE_SAVED_LIST]: Nested<typeof CreateSavedListStackScreens>;
  [RootStackScreens.EXCHANGES]: Nested<typeof ExchangesStackScreens>;
  [RootStackScreens.FIND_A_STORE]: Nested<typeof FindAStoreStackScreens>;
  [RootStackScreens.MERGE_GIFT_CARDS]: Nested<typeof MergeGiftCardsStackScreens>;
  [RootStackScreens.ORDER_TRACKER_MODAL]: Nested<typeof OrderTrackerStackScreens>;
  [RootStackScreens.PRODUCT_BARCODE_SCANNER]: Nested<typeof ProductBarcodeScanStackScreens>;
  [RootStackScreens.PRODUCT_QUESTIONS]: Nested<typeof ProductQuestionsStackScreens>;
  [RootStackScreens.PRODUCT_REVIEW]: Nested<typeof ProductReviewStackScreens>;
  [RootStackScreens.SIZE_CHART]: Nested<typeof SizeChartScreens>;
  [RootStackScreens.VIDEO]: Nested<typeof VideoStackScreens>;
  [RootStackScreens.VISA]: Nested<typeof VisaStackScreens>;
  [RootStackScreens.VISA_LINK]: Nested<typeof VisaLinkStackScreens>;
  [RootStackScreens.VISA_PAYMENT]: Nested<typeof VisaPaymentStackScreens>;
  [RootStackScreens.VISA_SUPPORT]: Nested<typeof VisaSupportStackScreens>;
  [RootStackScreens.WALLET_EDIT_AUTOPAY]: Nested<typeof WalletEditAutoPayScreens>;
  [RootStackScreens.WALLET_EDIT_PAYMENT]: Nested<typeof WalletEditPaymentScreens>;
  [RootStackScreens.WALLET_MODAL]: Nested<typeof WalletModalStackScreens>;
}

/** Parameters that the header of any page reads. If both are given, "back" leads to that screen. */
export interface ReturnRoute {
  returnScreen?: RouteName;
  returnScreenParams?: object;
  /**
   * A page above the tabs that "back" opens again, on top of `returnScreen`. It was closed when it opened
   * a page on a tab.
   */
  returnPage?: { name: RouteName; params?: object };
}

/** The parameters that a page can read: its own, and those for its header. */
export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name] & ReturnRoute
  : ReturnRoute;

/** Each route with its parameters. They can be left out if the page requires none. */
export type AppRoutes = {
  [Name in RouteName]: object extends ParamsOf<Name> ? ParamsOf<Name> | undefined : ParamsOf<Name>;
};

/** The routes that can be opened without parameters. */
export type SimpleRouteName = {
  [Name in RouteName]: undefined extends AppRoutes[Name] ? Name : never;
}[RouteName];

declare global {
  namespace ReactNavigation {
    // Makes `useNavigation` check names and parameters.
    interface RootParamList extends AppRoutes {}
  }
}
