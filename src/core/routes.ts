// All route names, with one table for each navigator. Analytics receives them as screen names, so
// don't change their spelling or spaces. A name is unique only within its navigator: the cart and
// the explore tab share some names, so that a product page opened in the cart stays in the cart.

export const RootStackScreens = {
  SKEPS_FINANCING_SCREEN: 'Skeps Financing Screen',
  MAIN: 'Main',
  FILTER_MODAL: 'Filter Modal',
  CHECKOUT_STACK: 'Checkout Stack',
  FIND_A_STORE: 'Find a Store Stack',
  AUTHORIZE: 'Authorize',
  VISA: 'Visa Stack',
  ORDER_TRACKER_MODAL: 'Order Tracker Modal',
  EXCHANGES: 'Exchanges and Returns Stack',
  BARCODE_SCANNER: 'Barcode scan stack',
  MERGE_GIFT_CARDS: 'Merge gift cards',
  WALLET_EDIT_PAYMENT: 'Wallet Edit Scheduled Payment',
  WALLET_EDIT_AUTOPAY: 'Wallet Edit AutoPay',
  WALLET_MODAL: 'Wallet Modal',
  VISA_LINK: 'Visa Link Modal',
  VISA_PAYMENT: 'Visa Payment Modal',
  VISA_SUPPORT: 'Visa Support Screen',
  PRODUCT_BARCODE_SCANNER: 'Product Barcode scan stack',
  APP_FEEDBACK: 'App Feedback Screen',
  SIZE_CHART: 'Product Size Chart Stack',
  CONTACT_US: 'Contact Us Stack',
  PRODUCT_REVIEW: 'Product Review Stack',
  EDIT_GIFTCARD: 'Edit Gift Card Details',
  BRANDS: 'Brands Stack',
  VIDEO: 'Video Stack',
  PRODUCT_QUESTIONS: 'Product Questions Stack',
  ADDRESSES: 'Addresses Stack',
  CREATE_SAVED_LIST: 'Create Saved List Stack',
  SAVED_LIST_ITEMS: 'Saved List Items Screen',
} as const;

/**
 * `as const` keeps each name as a literal type. Without it, the names would widen to `string`, and
 * `RouteName` in `routeParams.ts` would accept any text. That type reads every export of this
 * module, so an export here must be a table of route names.
 */
export const MainStackScreens = {
  HOME: 'Home',
  ONBOARDING: 'Onboarding',
  ONBOARDING_STACK: 'Onboarding Stack',
} as const;

/**
 * Each tab is a navigator, and the suffix sets it apart from a page inside it: 'Cart Tab' is the
 * tab, 'Cart' the page. `RouteParams` is keyed by name, so with equal names the two would have to
 * share one entry.
 */
export const BottomTabs = {
  EXPLORE: 'Explore Tab',
  SAVED: 'Saved Tab',
  CART: 'Cart Tab',
  WALLET: 'Wallet Tab',
  ACCOUNT: 'Account Tab',
} as const;

/**
 * Analytics starts with this name as the current screen, so events logged before the first
 * `setCurrentScreen` carry it as their `screen_name`.
 */
export const OtherScreens = {
  LOADING: 'Loading',
} as const;

/**
 * `DRAWER_HOME` is itself a navigator, and its parameters can name only 'Explore Landing' as the
 * page to open. The two spaces at the start of `DRAWER_PRODUCT_LIST` are part of the name, and
 * `routes.test.ts` checks them.
 */
export const ExploreStackScreens = {
  DRAWER_HOME: 'Drawer Home',
  EXPLORE_LANDING: 'Explore Landing',
  CAMPAIGN: 'Explore Campaign',
  NOTICE: 'Notice Detail',
  FOREVER_CHEMICAL_WARNING: 'Forever Chemical Warning',
  PRODUCT: 'Product',
  PRODUCT_CAROUSEL: 'Product Carousel',
  PRODUCT_LIST: 'Product List',
  DRAWER_PRODUCT_LIST: '  Drawer Product List',
  PRODUCT_DETAILS: 'Product Details',
  REVIEWS: 'Product Reviews',
  SEARCH: 'Search',
  SNEAKER_RELEASE_CALENDAR: 'Sneaker Release Calendar',
} as const;

export const SavedListScreens = {
  SAVED_LIST_LANDING: 'Saved List Stack Screen',
} as const;

/**
 * `navigate` tries the navigator of the calling page first, and its parents only if that one
 * doesn't know the name. So 'Product' opened from a cart page resolves here. 'Offers from cart',
 * in contrast, is distinct from 'Offers' in the account tab.
 */
export const CartStackScreens = {
  CART: 'Cart',
  GIFT_MESSAGE: 'Gift Message Screen',
  NOTICE: 'Notice Detail Screen',
  PICK_UP_PERSON: 'Pick-up Person Screen',
  PRODUCT: 'Product',
  PRODUCT_IMAGE_GALLERY: 'Product Image Gallery',
  PRODUCT_STACK: 'Product Stack',
  PRODUCT_DETAILS: 'Product Details',
  REVIEWS: 'Product Reviews',
  CAMPAIGN: 'Campaign screen from cart',
  OFFERS: 'Offers from cart',
  OFFER_DETAILS: 'Offer Details from cart',
} as const;

/**
 * The pages for editing payments are not in this table. They belong to `WalletEditPaymentScreens`
 * and `WalletEditAutoPayScreens`, which are opened through root routes.
 */
export const WalletStackScreens = {
  WALLET_LANDING: 'Wallet Landing Screen',
  WALLET_TRANSACTIONS: 'Wallet Transactions List',
  WALLET_TRANSACTIONS_SEARCH: 'Wallet Transactions Search',
  WALLET_TRANSACTION_DETAILS: 'Wallet Transaction Details',
  WALLET_REWARDS_PROMPT_MODAL: 'Wallet Rewards Prompt',
  WALLET_VISA_SETTINGS: 'Wallet Visa Settings',
  WALLET_SCHEDULED_PAYMENTS: 'Wallet Scheduled Payments',
  WALLET_PAYMENT_DETAILS: 'Wallet Payment Details',
  WALLET_PENDING_TRANSACTIONS: 'Wallet Pending Transactions',
  WALLET_STATEMENTS_LIST: 'Wallet Statements List',
} as const;

/**
 * Some keys repeat those of other tables with a different value: `ADDRESSES` is 'My Addresses'
 * here but 'Addresses Stack' in `RootStackScreens`. Check which table a key is read from.
 * `REGISTRY_STACK` is a navigator whose pages are in `RegistryStackScreens`.
 */
export const AccountStackScreens = {
  ACCOUNT: 'Account',
  PAST_ORDERS: 'Past Orders',
  ORDER_DETAILS: 'Order Details',
  INSTORE_ORDER_DETAILS: 'Instore Order Details',
  ORDER_STATUS: 'Order Status',
  PAYMENT_METHODS: 'Payment Methods',
  ADDRESSES: 'My Addresses',
  PROFILE: 'Personal Info',
  EDIT_PROFILE: 'Edit Profile Details',
  EDIT_PASSWORD: 'Change my Password',
  MAP: 'Map',
  WALLET: 'Wallet options',
  GIFTCARD_LANDING: 'gift card landing',
  GIFTCARD_DETAILS: 'Gift Card Details Screen',
  CREDIT_CARD_PROMO: 'Credit Card Promo',
  ADD_GIFTCARD: 'Add Gift Card',
  VISA_CARD_SELECTION: 'Visa Card Selection',
  VISA_SETTINGS: 'Visa Settings',
  VISA_PAYMENT_METHODS: 'Visa Payment Methods',
  VISA_ADD_PAYMENT_METHOD: 'Add Visa Payment Method',
  REGISTRY_STACK: 'Registry Screen Stack',
  REWARDS_PREFERENCE: 'Rewards Preference',
  REWARDS_CARDS: 'Rewards Cards',
  REWARDS_CARD_DETAILS: 'Rewards Card Details',
  CUSTOMER_SUPPORT: 'Customer Support',
  OFFERS: 'Offers',
  OFFER_DETAILS: 'Offer Details Screen',
  EMPLOYEE_PROFILE: 'Employee Info',
} as const;

/**
 * The account tab accepts these names as well as those of `AccountStackScreens`: its entry in
 * `RouteParams` is a union of both.
 */
export const DeveloperScreens = {
  DEVELOPER_BUTTONS: 'Developer Buttons',
  DEVELOPER_FORM_INPUTS: 'Developer Form Inputs',
  DEVELOPER_LANDING: 'Developer Landing',
  DEVELOPER_CAROUSEL_VIEW: 'Developer Carousel View',
  DEVELOPER_HAPTICS: 'Developer Haptics',
  DEVELOPER_IMAGE_PICKER: 'Developer Image Picker',
} as const;

/**
 * These pages are in a navigator inside the account tab. From 'Home', the parameters to reach one
 * are `{ screen: 'Account Tab', params: { screen: 'Registry Screen Stack', params: { screen:
 * 'Registry Details' } } }`.
 */
export const RegistryStackScreens = {
  REGISTRY_LANDING: 'Registry Landing',
  REGISTRY_DETAILS: 'Registry Details',
  CREATE_REGISTRY: 'Create Registry',
  REGISTRY_SEARCH: 'Registry Search',
  REGISTRY_ADD_ADDRESS: 'Registry Add Address',
  REGISTRY_EDIT_ADDRESS: 'Registry Edit Address',
  REGISTRY_EDIT_DETAILS: 'Registry Edit Details',
} as const;

/**
 * 'Sign in' here and 'Sign In' in `AuthStackScreens` differ only in the case of one letter.
 * Evening out the case would merge the two in the types and in analytics.
 */
export const OnboardingStackScreens = {
  ONBOARDING_LANDING: 'Onboarding Landing',
  SIGN_IN_MAIN_HUB: 'Sign in Main Hub',
  SIGN_IN: 'Sign in',
  SIGN_UP: 'Sign up',
  SIGN_IN_EMAIL: 'Sign in with Email',
  SIGN_UP_EMAIL: 'Sign up with Email',
  FIND_A_STORE: 'Onboarding Find a Store',
  FIND_A_STORE_INTRO: 'Find a Store Intro',
  ALLOW_NOTIFICATIONS: 'Allow Notifications',
} as const;

/**
 * 'Gift Message Screen' and 'Pick-up Person Screen' are also cart pages. `RouteParams` finds
 * entries by name, not by table, so parameters declared for either page apply in both navigators.
 */
export const CheckoutStackScreens = {
  APPLY_GIFT_CARD: 'Gift Card Screen',
  CHECKOUT: 'Checkout',
  ORDER_PREVIEW: 'Order Preview Screen',
  CUSTOMER_SHIPPING_ADDRESS_FORM: 'Customer Shipping Address Screen',
  CUSTOMER_BILLING_ADDRESS_FORM: 'Customer Billing Address Screen',
  GIFT_MESSAGE: 'Gift Message Screen',
  PICK_UP_PERSON: 'Pick-up Person Screen',
  CHECKOUT_CONFIRMATION: 'Checkout Confirmation',
  EMAIL_ADDRESS: 'Email Address Screen',
  BARCODE_SCANNER: 'Checkout barcode scanner screen',
  SCAN_SUCCESS_SCREEN: 'Checkout scan success screen',
  PAYMENT_INFO: 'Payment Info Screen',
} as const;

export const FindAStoreStackScreens = {
  FIND_A_STORE: 'Find a Store',
} as const;

export const AuthStackScreens = {
  SIGN_IN: 'Sign In',
  SIGN_IN_EMAIL: 'Sign In Email',
  SIGN_UP_EMAIL: 'Sign Up Email',
  MERGE_ACCOUNTS: 'Merge Accounts',
  WALLET_AUTH: 'Wallet Auth',
} as const;

export const VisaStackScreens = {
  VISA_LANDING: 'Visa Learn More Landing',
} as const;

export const OrderTrackerStackScreens = {
  BOPIS_LANDING: 'BOPIS Landing',
  VEHICLE_DESCRIPTION: 'Vehicle Description',
} as const;

/**
 * The prefix in 'Exchange Product Details' and 'Exchange Product Carousel' keeps them apart from
 * the explore tab's pages, so they can have parameters of their own.
 */
export const ExchangesStackScreens = {
  ITEM_LIST: 'List of possible items to return',
  ITEM_DETAILS: 'Provide details on return or exchange',
  CONFIRMATION: 'Exchange confirmation screen',
  RETURN_POLICY: 'Return Policy Screen',
  PRODUCT_CAROUSEL: 'Exchange Product Carousel',
  PRODUCT_DETAILS: 'Exchange Product Details',
} as const;

export const BarcodeScanStackScreens = {
  BARCODE_SCANNER: 'Barcode Scanner Modal',
  BARCODE_SCAN_SUCCESS: 'Barcode screen on success',
  BARCODE_SCAN_SUMMARY: 'Barcode scan summary screen',
} as const;

export const MergeGiftCardsStackScreens = {
  CARD_LIST: 'List of cards to merge',
} as const;

export const VisaLinkStackScreens = {
  VISA_LINK_FLOW: 'Visa Link Modal Flow',
} as const;

export const VisaPaymentStackScreens = {
  VISA_PAYMENT_FLOW: 'Visa Payment Modal Flow',
} as const;

export const WalletModalStackScreens = {
  ACTIVATE_REWARDS: 'Modal for Rewards prompt',
} as const;

export const VisaSupportStackScreens = {
  SUPPORT_LANDING: 'Visa Support Landing',
  REWARDS_SETTINGS: 'Visa Rewards Settings',
  CARD_LOCK: 'Card Lock',
  AUTH_USERS: 'Auth Users',
  ADD_AUTH_USER: 'Add Auth User',
  SECURITY_SETTINGS: 'Security Settings',
} as const;

/**
 * `RootStackScreens` has the same key, but there it names the navigator, 'Wallet Edit Scheduled
 * Payment'. To open this page from outside, navigate to that route and pass this name as `screen`.
 */
export const WalletEditPaymentScreens = {
  WALLET_EDIT_PAYMENT: 'Wallet Edit Payment Screen',
} as const;

export const WalletEditAutoPayScreens = {
  WALLET_EDIT_AUTOPAY: 'Wallet Edit AutoPay Screen',
} as const;

export const ProductBarcodeScanStackScreens = {
  CAMERA_PROMPT: 'Camera Permissions Prompt',
  SCAN_SCREEN: 'Product Scan Screen',
} as const;

export const FeedbackScreens = {
  FEEDBACK_FORM: 'App Feedback Form Screen',
} as const;

export const SizeChartScreens = {
  SIZE_CHART: 'Size Chart Screen',
} as const;

export const ContactUsScreens = {
  CUSTOMER_SUPPORT_OPTIONS: 'Customer Support Options',
  GLADLY_CHAT: 'Gladly Chat Screen',
} as const;

export const ProductReviewStackScreens = {
  PRODUCT_REVIEW_MAIN: 'Product Review Main Landing',
  PRODUCT_REVIEW_TEXT_AREA: 'Product Review Text Area Screen',
  PRODUCT_REVIEW_TERMS: 'Product Review Terms of Use',
  PRODUCT_REVIEW_VERIFY_PHOTO: 'Product Review Verify Photo',
  PRODUCT_REVIEW_LINK_VIDEO: 'Product Review Link Video',
  PRODUCT_REVIEW_REVIEWER_INFO: 'Product Review Reviewer Info',
  PRODUCT_REVIEW_CONFIRMATION: 'Product Review Confirmation',
  PRODUCT_REVIEW_MEDIA_GALLERY: 'Product Review Media Gallery',
} as const;

/**
 * This page has the same name as a root route, `RootStackScreens.EDIT_GIFTCARD`, so both get the
 * same parameter type in `AppRoutes`.
 */
export const EditGiftCardStackScreens = {
  EDIT_GIFT_CARD: 'Edit Gift Card Details',
} as const;

export const VideoStackScreens = {
  VIDEO: 'Video Screen',
} as const;

export const ProductQuestionsStackScreens = {
  PRODUCT_QUESTIONS_LANDING: 'Product Questions Landing',
  PRODUCT_QUESTIONS_SEARCH: 'Product Questions Search Screen',
  PRODUCT_QUESTION_ANSWER: 'Product Question Answer Screen',
  PRODUCT_QUESTION_INPUT: 'Product Question Input Screen',
  PRODUCT_QUESTION_CONTACT_INFO: 'Product Question Contact Info Screen',
  PRODUCT_QUESTION_SUBMIT_QUESTION: 'Product Question Submit Question Screen',
} as const;

export const AddressStackScreens = {
  ADD_ADDRESS_SCREEN: 'Add Address Screen',
  EDIT_ADDRESS_SCREEN: 'Edit Address Screen',
} as const;

export const CreateSavedListStackScreens = {
  CREATE_SAVED_LIST_SCREEN: 'Create Saved List Screen',
} as const;

export const FilterStackScreens = {
  FILTER: 'Filter',
  FILTER_SHOW_MORE: 'Filter Show More',
} as const;

/**
 * 'Credit Card Promo' and 'Add Gift Card' are names in `AccountStackScreens` too, so renaming one
 * here alone would split it in analytics.
 */
export const RewardsStackScreens = {
  DEFAULT: 'Default',
  CREDIT_CARD_PROMO: 'Credit Card Promo',
  ADD_GIFTCARD: 'Add Gift Card',
} as const;

export const SavedListItemsSelectStackScreens = {
  SAVED_LIST_ITEMS_SELECT_SCREEN: 'Saved List Items Select Screen',
} as const;

export const BrandsStackScreens = {
  ADD_BRANDS: 'Add brands Screen',
  EDIT_BRANDS: 'Edit brands Screen',
} as const;
