/*
 * Opens the app's pages one after another in a running app, and fails with a list of those that
 * don't load, log an error or close again. The three tables name the pages by navigator, and
 * findFaults walks through one of them for each test. TESTED is derived from the same tables, so
 * findFaults can also report a route that a navigator knows but no table mentions. The order of
 * the rows matters, since some pages are opened by pressing a control on the page before them.
 */
import {
  AccountStackScreens as Account,
  AddressStackScreens as Addresses,
  AuthStackScreens as Auth,
  BarcodeScanStackScreens as BarcodeScan,
  BottomTabs,
  CartStackScreens as Cart,
  CheckoutStackScreens as Checkout,
  ContactUsScreens as ContactUs,
  DeveloperScreens as Developer,
  ExchangesStackScreens as Exchanges,
  ExploreStackScreens as Explore,
  MainStackScreens,
  OnboardingStackScreens as Onboarding,
  OrderTrackerStackScreens as OrderTracker,
  ProductBarcodeScanStackScreens as ProductScan,
  ProductQuestionsStackScreens as Questions,
  RegistryStackScreens as Registry,
  ProductReviewStackScreens as Review,
  RootStackScreens as Root,
  SavedListScreens as Saved,
  VideoStackScreens,
  VisaSupportStackScreens as VisaSupport,
  WalletStackScreens as Wallet,
} from '../src/core/routes';
import { fillReadyCart } from '../src/testing/readyCart';
import { expect, type Phone, storageOf, test } from './phone';

/**
 * A route, a text that it shows once it has loaded, and how to open it: with parameters, or by
 * pressing a control with this name on the previous page.
 */
type Page = [route: string, text: string | RegExp, how?: object | string];

/**
 * The navigator is given as the path of route names that leads to it from the root, and is empty
 * for pages that lie in the root itself. The length of the path also tells findFaults at which
 * level of the open routes it has to look for the page.
 */
type Pages = [navigator: string[], pages: Page[]];

/**
 * tab(BottomTabs.CART) gives [Root.MAIN, MainStackScreens.HOME, BottomTabs.CART]. These are three
 * names, so the pages of a tab are at index 3 of the open routes.
 */
const tab = (name: string) => [Root.MAIN, MainStackScreens.HOME, name];

const CUSTOMER = 'casey.cardwell';
/**
 * Holds the same number under two names, so that one object can serve as parameters for the
 * product pages as well as for the pages about reviews. The tests also build their links from it,
 * which makes the product that they load beforehand the one that the rows ask for.
 */
const PRODUCT = { id: '8116922', productId: '8116922' };
const ASKED_ABOUT = { productId: '3031467', questionId: 3031467500 };
const TO_RETURN = { partNumber: '1', quantity: 1, definingAttributes: [] };
const CAMPAIGN = { screenId: 'samples' };
const ORDER = { orderNumber: 'Q1000234' };
const OFFER = { offerKey: 'welcome-10' };
const CARD = { cardId: 'card-3307', cardLabel: 'My Visa' };
const NOTICE = { id: 'isAmmo', label: 'Ammunition' };
const VIDEO = { screen: VideoStackScreens.VIDEO, params: { videoUrl: 'https://a.example/b.mp4' } };
const PHOTO = { uri: 'file:///photo.jpg', base64: '', width: 400, height: 300 };

/**
 * A row whose third entry is a string depends on the row above it, because the control is pressed
 * on the page which that row has left open. In the wallet tab, 'No Thanks' is pressed on the
 * landing page, the name of the card then leads to its transactions, and 'Back' returns to them
 * after the statements and after the scheduled payments. A route may therefore have several rows:
 * PAST_ORDERS is first opened by its path, and then has to show another text once 'In-Store' is
 * pressed. Where a native view such as the map fills the page, the row waits for the name of that
 * view.
 */
const IN_TABS: Pages[] = [
  [
    tab(BottomTabs.EXPLORE),
    [
      [Explore.DRAWER_HOME, 'Trending Now'],
      [Explore.PRODUCT, 'Add to Cart', PRODUCT],
      [Explore.CAMPAIGN, 'First night out', CAMPAIGN],
      [Explore.DRAWER_PRODUCT_LIST, 'Filters (0)'],
      [Explore.PRODUCT_CAROUSEL, 'go back to previous screen'],
      [Explore.NOTICE, 'Shipping Surcharge Applies', { notice: NOTICE, notices: [NOTICE] }],
      [Explore.REVIEWS, '38 reviews', PRODUCT],
      [Explore.SEARCH, 'Scan a barcode to get product details'],
      [Explore.PRODUCT_DETAILS, '• Canvas and suede', PRODUCT],
      [Explore.FOREVER_CHEMICAL_WARNING, 'Treated Fabric'],
    ],
  ],
  [tab(BottomTabs.SAVED), [[Saved.SAVED_LIST_LANDING, 'Gifts for Dad']]],
  [
    tab(BottomTabs.CART),
    [
      [Cart.CART, 'Oakhollow Rocker Chair'],
      [Cart.PRODUCT, 'Add to Cart', PRODUCT],
      [Cart.PRODUCT_IMAGE_GALLERY, 'go back to previous screen'],
      [Cart.NOTICE, 'Shipping Surcharge Applies', { notice: NOTICE, notices: [NOTICE] }],
      [Cart.REVIEWS, '38 reviews', PRODUCT],
      [Cart.GIFT_MESSAGE, 'Add Gift Message'],
      [Cart.PRODUCT_DETAILS, '• Canvas and suede', PRODUCT],
      [Cart.CAMPAIGN, 'First night out', CAMPAIGN],
      [Cart.OFFERS, '$10 off your next trip'],
      [Cart.OFFER_DETAILS, 'Activate and Add to Cart', OFFER],
    ],
  ],
  [
    tab(BottomTabs.WALLET),
    [
      [Wallet.WALLET_LANDING, 'Turn on Enhanced Security'],
      [Wallet.WALLET_LANDING, '$412.36', 'No Thanks'],
      [Wallet.WALLET_TRANSACTIONS, 'ALDER & PINE HARDWARE', 'quorvel® visa® •••• 3307'],
      [Wallet.WALLET_STATEMENTS_LIST, /^\w+ 05, \d+$/, 'View Statements'],
      [Wallet.WALLET_TRANSACTIONS, 'ALDER & PINE HARDWARE', 'Back'],
      [Wallet.WALLET_SCHEDULED_PAYMENTS, 'No Scheduled Payments', 'Scheduled Payments (0)'],
      [Wallet.WALLET_TRANSACTIONS, 'ALDER & PINE HARDWARE', 'Back'],
      [Wallet.WALLET_PENDING_TRANSACTIONS, 'OAKHOLLOW FUEL 12', 'Pending Transactions (2)'],
      [Wallet.WALLET_TRANSACTION_DETAILS, 'Merchant Name', CARD],
      [Wallet.WALLET_TRANSACTIONS_SEARCH, 'ALDER & PINE HARDWARE', CARD],
      [Wallet.WALLET_PAYMENT_DETAILS, 'Payment Details', CARD],
      [Wallet.WALLET_VISA_SETTINGS, 'Lock My Card'],
    ],
  ],
  [
    tab(BottomTabs.ACCOUNT),
    [
      [Account.ACCOUNT, 'Member since 2016'],
      [Account.ADDRESSES, /^27 Quarry Road/, 'Shipping Addresses'],
      [Account.PAST_ORDERS, 'Show older orders'],
      [Account.PAST_ORDERS, 'Lake Vesper', 'In-Store'],
      [Account.INSTORE_ORDER_DETAILS, 'In-Store Order', 'order number 098-20418-7731'],
      [Account.ORDER_DETAILS, 'Ready for Pickup', ORDER],
      [Account.ORDER_STATUS, 'Ready for Pickup', ORDER],
      [Account.PAYMENT_METHODS, 'Payment method expired'],
      [Account.PROFILE, 'September'],
      [Account.EMPLOYEE_PROFILE, 'Casey Cardwell'],
      [Account.EDIT_PROFILE, 'Birth Month'],
      [Account.EDIT_PASSWORD, 'Confirm New Password'],
      [Account.MAP, 'RNMapsMapView'],
      [Account.WALLET, 'Gift Cards'],
      [Account.GIFTCARD_LANDING, 'Gift Cards (3)'],
      [Account.GIFTCARD_DETAILS, 'Gift Card ****0025', { giftCardId: 'wallet-0025' }],
      [Account.REWARDS_CARDS, 'Reward Cards (1)'],
      [Account.REWARDS_CARD_DETAILS, 'Rewards Card ****0058', { rewardCardId: 'wallet-0058' }],
      [Account.CREDIT_CARD_PROMO, 'Get a $50 E-Gift Card'],
      [Account.ADD_GIFTCARD, 'Save Card'],
      [Account.VISA_CARD_SELECTION, 'QUORVEL® VISA® •••• 8852'],
      [Account.VISA_SETTINGS, 'Lock My Card'],
      [Account.VISA_PAYMENT_METHODS, 'Ridgeport Savings Bank ••6630'],
      [Account.VISA_ADD_PAYMENT_METHOD, 'Routing Number'],
      [Account.OFFERS, '$10 off your next trip'],
      [Account.OFFER_DETAILS, 'Activate and Add to Cart', OFFER],
      [Developer.DEVELOPER_LANDING, 'Reset App'],
      [Developer.DEVELOPER_BUTTONS, 'Hold to Redeem'],
      [Developer.DEVELOPER_FORM_INPUTS, 'Show Validation'],
      [Developer.DEVELOPER_CAROUSEL_VIEW, 'Slide 1'],
      [Developer.DEVELOPER_HAPTICS, 'Heavy'],
      [Developer.DEVELOPER_IMAGE_PICKER, 'Open Camera'],
    ],
  ],
  [
    [...tab(BottomTabs.ACCOUNT), Account.REGISTRY_STACK],
    [
      [Registry.REGISTRY_LANDING, 'No Registries Yet'],
      [Registry.CREATE_REGISTRY, 'What are you celebrating?'],
      [Registry.REGISTRY_SEARCH, 'Find a Registry'],
      [Registry.REGISTRY_DETAILS, 'Hart Wedding', { registryId: 'registry-hart' }],
      [Registry.REGISTRY_ADD_ADDRESS, 'Add Address'],
      [Registry.REGISTRY_EDIT_ADDRESS, 'Edit Address', { id: '1' }],
      [Registry.REGISTRY_EDIT_DETAILS, 'Millbrook', { registryId: 'registry-hart' }],
    ],
  ],
];

/**
 * These navigators lie directly in the root, so their paths have one name and their pages are at
 * index 1 of the open routes. The last group has an empty path, because its pages are routes of
 * the root, at index 0. No row here presses a control: each page is opened by its path, with
 * parameters where it needs them. Some rows share a text, such as 'Welcome Back' for SIGN_IN and
 * SIGN_IN_EMAIL; there the text alone can't tell which page is open, and the check of the open
 * routes in findFaults decides.
 */
const OVER_TABS: Pages[] = [
  [
    [Root.CHECKOUT_STACK],
    [
      [Checkout.CHECKOUT, 'Preview Order'],
      [Checkout.GIFT_MESSAGE, 'Add Gift Message'],
      [Checkout.EMAIL_ADDRESS, 'kim.kestrel@quorvel.example'],
      [Checkout.APPLY_GIFT_CARD, 'Save Card'],
      [Checkout.CUSTOMER_SHIPPING_ADDRESS_FORM, 'Use this for my billing address'],
      [Checkout.CUSTOMER_BILLING_ADDRESS_FORM, 'Billing Address'],
      [Checkout.PAYMENT_INFO, 'Delete Card'],
      [Checkout.BARCODE_SCANNER, 'Scan The Barcode'],
      [Checkout.SCAN_SUCCESS_SCREEN, 'Gift Card Details'],
      [Checkout.CHECKOUT_CONFIRMATION, 'Thank you for your order'],
    ],
  ],
  [
    [Root.AUTHORIZE],
    [
      [Auth.SIGN_IN, 'Welcome Back'],
      [Auth.SIGN_IN_EMAIL, 'Welcome Back'],
      [Auth.SIGN_UP_EMAIL, 'Contact Info'],
      [Auth.WALLET_AUTH, 'Sign In To Wallet'],
    ],
  ],
  [
    [Root.ORDER_TRACKER_MODAL],
    [
      [OrderTracker.BOPIS_LANDING, 'Picking Up From', ORDER],
      [OrderTracker.VEHICLE_DESCRIPTION, 'How can we find you?', ORDER],
    ],
  ],
  [
    [Root.EXCHANGES],
    [
      [Exchanges.ITEM_LIST, 'Make a Return', ORDER],
      [Exchanges.ITEM_DETAILS, 'Select a reason', { ...ORDER, products: [TO_RETURN] }],
      [Exchanges.CONFIRMATION, 'Your return is confirmed', ORDER],
      [Exchanges.RETURN_POLICY, 'Sixty Days'],
      [Exchanges.PRODUCT_CAROUSEL, 'go back to previous screen'],
      [Exchanges.PRODUCT_DETAILS, '• Canvas and suede', PRODUCT],
    ],
  ],
  [
    [Root.BARCODE_SCANNER],
    [
      [BarcodeScan.BARCODE_SCANNER, 'Scan The Barcode'],
      [BarcodeScan.BARCODE_SCAN_SUCCESS, 'Gift Card Details'],
      [BarcodeScan.BARCODE_SCAN_SUMMARY, 'Upload More'],
    ],
  ],
  [
    [Root.VISA_SUPPORT],
    [
      [VisaSupport.SUPPORT_LANDING, 'Online Support Center'],
      [VisaSupport.REWARDS_SETTINGS, 'By Mail', CARD],
      [VisaSupport.CARD_LOCK, 'Card Security (My Visa)', CARD],
      [VisaSupport.AUTH_USERS, 'Manage Authorized Users', CARD],
      [VisaSupport.ADD_AUTH_USER, 'Add a New Authorized User', CARD],
      [VisaSupport.SECURITY_SETTINGS, 'Enhanced Security'],
    ],
  ],
  [
    [Root.PRODUCT_BARCODE_SCANNER],
    [
      [ProductScan.CAMERA_PROMPT, 'Scan it'],
      [ProductScan.SCAN_SCREEN, 'Scan a barcode'],
    ],
  ],
  [
    [Root.CONTACT_US],
    [
      [ContactUs.CUSTOMER_SUPPORT_OPTIONS, 'Visit the QUORVEL support page'],
      [ContactUs.GLADLY_CHAT, 'RNCWebView'],
    ],
  ],
  [
    [Root.PRODUCT_REVIEW],
    [
      [Review.PRODUCT_REVIEW_MAIN, 'Share Your Experience', PRODUCT],
      [Review.PRODUCT_REVIEW_TEXT_AREA, 'Tell Us What You Think'],
      [Review.PRODUCT_REVIEW_TERMS, 'Review Terms of Use'],
      [Review.PRODUCT_REVIEW_VERIFY_PHOTO, 'Retake', { photoMethod: 'take', photo: PHOTO }],
      [Review.PRODUCT_REVIEW_LINK_VIDEO, 'YouTube Link'],
      [Review.PRODUCT_REVIEW_REVIEWER_INFO, 'Casey C.', { ...PRODUCT, rating: 5 }],
      [Review.PRODUCT_REVIEW_CONFIRMATION, 'Thank you for your review'],
      [Review.PRODUCT_REVIEW_MEDIA_GALLERY, /^Review by/, PRODUCT],
    ],
  ],
  [
    [Root.PRODUCT_QUESTIONS],
    [
      [Questions.PRODUCT_QUESTIONS_LANDING, '27 Questions', ASKED_ABOUT],
      [
        Questions.PRODUCT_QUESTION_ANSWER,
        'Is it really dry after a night of heavy rain?',
        ASKED_ABOUT,
      ],
      [Questions.PRODUCT_QUESTION_INPUT, 'New Answer', { ...ASKED_ABOUT, selectedId: 3031467500 }],
      [Questions.PRODUCT_QUESTIONS_SEARCH, 'Have a question?', ASKED_ABOUT],
      [Questions.PRODUCT_QUESTION_SUBMIT_QUESTION, 'Ask a Question', ASKED_ABOUT],
      [
        Questions.PRODUCT_QUESTION_CONTACT_INFO,
        'Your Info',
        { ...ASKED_ABOUT, text: 'Does it float?', isQuestion: true },
      ],
    ],
  ],
  [
    [Root.ADDRESSES],
    [
      [Addresses.ADD_ADDRESS_SCREEN, 'Add Address'],
      [Addresses.EDIT_ADDRESS_SCREEN, 'Edit Address', { id: '1' }],
    ],
  ],
  [
    [],
    [
      [Root.VISA, 'Five points a dollar'],
      [Root.FIND_A_STORE, 'Copper Bay'],
      [Root.MERGE_GIFT_CARDS, 'Merge Cards'],
      [Root.WALLET_EDIT_PAYMENT, 'Edit Payment'],
      [Root.WALLET_EDIT_AUTOPAY, 'My AutoPay'],
      [Root.WALLET_MODAL, 'Rewards at Once'],
      [Root.VISA_LINK, 'Enter the last 4 digits of the card.'],
      [Root.VISA_PAYMENT, 'Select Payment Amount'],
      [Root.APP_FEEDBACK, 'How can we improve the app?'],
      [Root.SIZE_CHART, 'Back'],
      [
        Root.EDIT_GIFTCARD,
        'Scheduled Delivery Date',
        { productDetails: { variantAttributes: [] } },
      ],
      [Root.VIDEO, 'ViewManagerAdapter_ExpoVideo_SurfaceVideoView', VIDEO],
      [Root.CREATE_SAVED_LIST, 'Name Your List'],
      [
        Root.SKEPS_FINANCING_SCREEN,
        'RNCWebView',
        { config: { url: 'http://10.0.2.2:8787/skeps/?' } },
      ],
      [Root.SAVED_LIST_ITEMS, 'Summer trip', { savedListId: 'l1' }],
    ],
  ],
];

/**
 * These pages need a phone that was started without storage, since the onboarding is what a new
 * shopper sees. It takes the place of HOME within MAIN, so the path has two names and the pages
 * are at index 2.
 */
const AT_FIRST_START: Pages[] = [
  [
    [Root.MAIN, MainStackScreens.ONBOARDING],
    [
      [Onboarding.ONBOARDING_LANDING, 'Welcome to QUORVEL'],
      [Onboarding.SIGN_IN, 'Continue with Google'],
      [Onboarding.SIGN_IN_EMAIL, 'Welcome Back'],
      [Onboarding.SIGN_UP, 'Continue with Google'],
      [Onboarding.SIGN_UP_EMAIL, 'Contact Info'],
      [Onboarding.FIND_A_STORE, 'Copper Bay'],
      [Onboarding.FIND_A_STORE_INTRO, 'Set your store'],
      [Onboarding.ALLOW_NOTIFICATIONS, 'Allow Notifications'],
    ],
  ],
];

/** Closes at once unless there are accounts to merge. */
const UNTESTED = [Auth.MERGE_ACCOUNTS];

/**
 * Lists the navigators as well as the pages, because a navigator is itself a route of the one
 * around it. The group for Root.ADDRESSES, for example, adds three names: ADDRESSES,
 * ADD_ADDRESS_SCREEN and EDIT_ADDRESS_SCREEN. All three tables are needed even though a test walks
 * through one, because the neighbours of a page can come from another table: Root.MAIN lies beside
 * the pages in the last group of OVER_TABS, but its name comes from the other two. Repeated names
 * do no harm, as the list is just searched.
 */
const TESTED = [...IN_TABS, ...OVER_TABS, ...AT_FIRST_START].flatMap(([navigator, pages]) => [
  ...navigator,
  ...pages.map(([route]) => route),
]);

/** Opens each page, and returns a line for everything that went wrong. */
async function findFaults(phone: Phone, groups: Pages[]): Promise<string[]> {
  // A route without a row is met again at each page of its navigator. The set turns these repeated
  // reports into one line.
  const faults = new Set<string>();
  for (const [navigator, pages] of groups) {
    for (const [route, text, how] of pages) {
      try {
        // A string is the name of a control on the page that is still open, so there must be no
        // step back before it is pressed.
        if (typeof how === 'string') {
          await phone.press(how);
        } else {
          // One step back leaves the page of the previous row before the next one is opened by its
          // path. In the first row this applies to the page that the test itself had opened.
          phone.pressBack();
          phone.navigation.open([...navigator, route], how);
        }
        // If the text doesn't appear, see throws. The catch is inside the loop, so this costs one
        // line in the result and the walk goes on: a single run shows what is wrong with the later
        // pages too.
        await phone.see(text);
      } catch (error) {
        faults.add(`${route}: ${error}`);
      }
      // Errors that the app logged don't make see throw, so they are collected separately. Taking
      // them out of the list while reading them puts each one down to the page that was open at
      // the time, and keeps it from being reported again for the next page.
      for (const error of phone.errors.splice(0)) faults.add(`${route}: ${error}`);

      const open = phone.navigation.openRoutes();
      // The text by itself doesn't prove that the page is open: it may be on another page too, or
      // the page may have closed right after showing it.
      if (!open.some(({ name }) => name === route)) faults.add(`${route} has closed`);
      // Looks at the level where the page itself lies: index 3 for a page in a tab, 4 for one in
      // the registry, which is nested in the account tab, and 0 for a page of the root. A route in
      // that navigator without a row in any table is reported unless UNTESTED names it, so a newly
      // added route calls for a row or an exception. If nothing is open at this level, there is
      // nothing to compare, and the line above has already reported the page.
      for (const other of open[navigator.length]?.all ?? []) {
        if (![...TESTED, ...UNTESTED].includes(other)) faults.add(`${other} was not tested`);
      }
    }
  }
  return [...faults];
}

test('every page inside the tabs opens', async ({ sandbox, start }) => {
  fillReadyCart(sandbox.world, CUSTOMER);
  const phone = start(storageOf(sandbox, CUSTOMER));
  // Waits until the app has started and shows its first page, so that the link reaches a running
  // app.
  await phone.see('Trending Now');
  // Loads the product and the campaign that some of the pages show.
  phone.receiveLink(`quorvel://p/${PRODUCT.id}`);
  // The product must have loaded before the second link leads away from its page.
  await phone.see('Add to Cart');
  phone.receiveLink(`quorvel://screen/${CAMPAIGN.screenId}`);
  await phone.see('First night out');
  // Comparing the list itself with an empty one makes a failure print the faults, not just their
  // number.
  expect(await findFaults(phone, IN_TABS)).toEqual([]);
});

test('every page above the tabs opens', async ({ sandbox, start }) => {
  fillReadyCart(sandbox.world, CUSTOMER);
  const phone = start(storageOf(sandbox, CUSTOMER));
  await phone.see('Trending Now');
  // The product is loaded first because some rows show it. The campaign isn't needed, as no row of
  // OVER_TABS opens it.
  phone.receiveLink(`quorvel://p/${PRODUCT.id}`);
  await phone.see('Add to Cart');
  expect(await findFaults(phone, OVER_TABS)).toEqual([]);
});

test('every page of the onboarding opens', async ({ start }) => {
  // Starts without storage and without a filled cart: with a signed-in customer the app would
  // begin in the tabs.
  const phone = start();
  await phone.see('Skip');
  expect(await findFaults(phone, AT_FIRST_START)).toEqual([]);
});
