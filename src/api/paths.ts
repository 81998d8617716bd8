/*
 * Builds the relative addresses that services hand to `mobileApi`. Fixed addresses are plain
 * strings. Those with ids are functions whose templates go through the `path` tag, which encodes
 * the ids and leaves the literal text alone, while `query` encodes values that follow a question
 * mark. An address doesn't contain the HTTP method, so several entries can share one, and the
 * caller picks the method.
 */
import { segment } from '@/core/text/segment';

/**
 * Ids of carts, cards, products and so on share this type, so the compiler doesn't notice swapped
 * arguments or an id of the wrong kind.
 */
type Id = string | number;

/**
 * A template tag that passes the ids through `segment` before `String.raw` joins them with the
 * literal texts. For `updateCart('3f2a-9c', 'line_1')` the texts are "cart/", "/items/" and "",
 * and the result is "cart/3f2a-9c/items/line_1". Without the tag, a template would insert ids
 * unencoded. `map` also passes the index to `segment`, so take care before you give that function
 * a second parameter.
 */
const path = (texts: TemplateStringsArray, ...ids: Id[]): string =>
  String.raw({ raw: texts }, ...ids.map(segment));

/**
 * Encodes the values but not the names, so names must be plain literals. The pairs keep the order
 * of the properties: a `firstName` of "Ann & Bo" and a `lastName` of "O=Neil+" become
 * "firstName=Ann%20%26%20Bo&lastName=O%3DNeil%2B". An empty value is accepted and leaves "name=".
 */
const query = (values: Record<string, string>): string =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

/**
 * The paths of the mobile API, relative to its base URL. If you append an id to one of them
 * elsewhere, encode it with `segment`.
 */
export const API_PATHS = {
  // Account
  account: 'account',
  addresses: 'account/addresses',
  register: 'account/register',
  enroll: 'account/enroll',
  accountPassword: 'account/password',
  accountUpdateQuorvelVisa: 'account/update-quorvel-visa',
  accountCurbsideVehicle: 'account/curbside-vehicle',
  accountHasAccountLinked: 'account/update-reze',
  accountEGiftCardRewardsEnabled: 'account/update-gift-card-rewards',
  redeemCoupons: 'account/redeemed-coupon',
  updateReviewDate: 'account/update-review-date',
  updateEnhancedSecurity: 'account/enhanced-security',

  // Offers
  accountOffers: 'offers',
  activateAccountOffer: (offerKey: Id) => path`offers/activate/${offerKey}`,
  deactivateAccountOffer: (offerKey: Id) => path`offers/deactivate/${offerKey}`,
  createOffers: 'offers/create',
  deleteOffer: (offerId: Id) => path`offers/${offerId}`,

  // Authentication
  auth: 'auth',
  authCustomer: 'auth/customer',
  authLogin: 'auth/login',
  authGuest: 'auth/guest',
  authThirdParty: 'auth/third-party',
  authRefresh: 'auth/refresh',
  logout: 'auth/logout',

  // Cart
  cart: 'cart',
  getCartWithTaxes: (cartId: Id) => path`cart/${cartId}/with-taxes`,
  addToCart: (cartId: Id) => path`cart/${cartId}/items`,
  addRegistryItemToCart: (cartId: Id) => path`cart/${cartId}/registry-item`,
  addServiceItemToCart: (cartId: Id) => path`cart/${cartId}/service-items`,
  addMultipleItemsToCart: (cartId: Id) => path`cart/${cartId}/multiple-items`,
  // The cart comes first, then the line in it. Swapped ids would still give a well-formed address.
  updateCart: (cartId: Id, itemId: Id) => path`cart/${cartId}/items/${itemId}`,
  updateRouteOnCart: (cartId: Id) => path`cart/${cartId}/route-protection`,
  addGiftCardsToCart: (cartId: Id) => path`cart/${cartId}/gift-cards`,
  removeCartShippingMethod: (cartId: Id) => path`cart/${cartId}/shipping-method`,
  alternatePickUp: (cartId: Id) => path`cart/${cartId}/alternate-pick-up`,
  giftMessage: (cartId: Id) => path`cart/${cartId}/gift-message`,
  shippingAddress: (cartId: Id) => path`cart/${cartId}/shipping-address`,
  registryShippingAddress: (cartId: Id) => path`cart/${cartId}/registry-shipping`,
  billingAddress: (cartId: Id) => path`cart/${cartId}/billing-address`,
  cartPaymentMethods: (cartId: Id) => path`cart/${cartId}/payment-method`,
  cartTakeover: 'cart/takeover',
  customer: (cartId: Id) => path`cart/${cartId}/customer`,
  coupons: (cartId: Id) => path`cart/${cartId}/coupons`,
  cartOffer: (cartId: Id) => path`cart/${cartId}/offer`,
  // A coupon code may contain any character, because it stays a single segment: the slash in "a/b"
  // is encoded and doesn't start a new one.
  removeCoupons: (cartId: Id, coupon: Id) => path`cart/${cartId}/coupons/${coupon}`,
  payLater: (cartId: Id) => path`cart/${cartId}/payment-method/pay-later`,

  // Support cases
  createCase: 'cases',

  // Categories
  categoryDetails: 'categories/details',
  menus: 'categories/menus',

  // Content
  content: 'content',
  sizeChart: 'content/size-chart',
  notices: 'content/notices',

  // Comments
  comments: 'comments',

  // Coupons
  couponStatus: 'coupons/tolv-status',

  // Saved payment methods
  makePrimary: 'make-primary',

  // Orders
  orders: 'orders',
  instoreOrders: 'orders/store-purchases',
  orderPickupStatus: (orderNumber: Id) => path`orders/${orderNumber}/customer-pickup-status`,
  orderCurbsideVehicle: (orderNumber: Id) => path`orders/${orderNumber}/curbside-vehicle`,
  orderPickupType: (orderNumber: Id) => path`orders/${orderNumber}/pickup-type`,
  verifyForReturn: (orderNumber: Id) => path`orders/${orderNumber}/verify-for-return`,
  returnOrder: 'orders/return-order',
  availableItemsForReturn: (orderNumber: Id) => path`orders/${orderNumber}/returns/available-items`,
  submitReturns: (orderNumber: Id) => path`orders/${orderNumber}/returns`,
  // Takes the id of the cart, unlike the neighbouring entries, which take an order number.
  submitOrder: (cartId: Id) => path`orders/${cartId}`,

  // Products, reviews and questions
  products: 'products',
  productSlider: (productId: Id) => path`products/${productId}/recommender`,
  productAvailability: (productId: Id) => path`products/${productId}/inventory`,
  // The id after "products/" is that of a review here, not of a product.
  flag: (reviewId: Id) => path`products/${reviewId}/flag`,
  submitReview: (productId: Id) => path`products/${productId}/create-review`,
  productQuestions: (productId: Id) => path`products/${productId}/questions`,
  productQuestionsSearch: (productId: Id) => path`products/${productId}/search`,
  productQuestionById: (questionId: Id) => path`products/questions/${questionId}`,
  upVoteAnswer: (answerId: Id) => path`products/answers/${answerId}/upvote`,
  upVoteQuestion: (questionId: Id) => path`products/questions/${questionId}/upvote`,
  flagAnswer: (answerId: Id) => path`products/answers/${answerId}/flaganswer`,
  submitAnswerReply: (answerId: Id) => path`products/answers/${answerId}/replies`,
  submitAnswerToQuestion: (productId: Id, questionId: Id) =>
    path`products/${productId}/questions/${questionId}/create_answer`,
  // The same address as `productQuestions`. Only the HTTP method tells reading from submitting.
  submitProductQuestion: (productId: Id) => path`products/${productId}/questions`,
  // An empty id throws while the address is being built, before there is a request. So the caller
  // gets an exception and not a result with an `error`.
  productDetails: (productId: Id) => path`products/${productId}/detail`,
  unreviewedPurchases: 'products/unreviewed-purchases',
  productNotificationForm: 'products/notification-form',

  // Payment
  payment: (cartId: Id) => path`payment/${cartId}`,
  initiatePaypal: (cartId: Id) => path`payment/${cartId}/initiate-paypal`,
  finalizePaypal: (cartId: Id) => path`payment/${cartId}/finalize-paypal`,
  paymentMethods: 'payment/saved-payments',
  paymentDeleteSaved: (paymentMethodId: Id) => path`payment/saved-payments/${paymentMethodId}`,
  paymentRemove: (cartId: Id, paymentId: Id) => path`payment/${cartId}/remove/${paymentId}`,
  paymentMethodsConfig: 'payment/methods',
  paymentMethodsDropinConfig: 'payment/configuration',
  // The same address as `paymentRemove`, so a change to one probably concerns the other.
  removeGiftCardFromCart: (cartId: Id, paymentId: Id) =>
    path`payment/${cartId}/remove/${paymentId}`,

  // Recommendations
  recommendations: 'recommendations',

  // Registries
  registry: 'registry',
  registryById: (registryId: Id) => path`registry/${registryId}`,
  registryItems: (registryId: Id) => path`registry/${registryId}/items`,
  searchRegistries: 'registry/search',
  markRegistryItemAsPurchased: (registryId: Id) =>
    path`registry/${registryId}/items/mark-as-purchased`,

  // App feedback
  appFeedback: 'review',

  // Reviews
  reviews: 'reviews',
  reviewsSummary: 'reviews-summary',
  voteUp: 'voteup',
  voteDown: 'votedown',

  // Search
  searchSuggestion: 'search/suggestions',
  searchProducts: 'search/products',
  employeeSearch: 'search/employees',
  employeeSuggestedSearch: 'search/employees/withSuggestions',

  // Settings
  settings: 'settings',

  // Stores
  stores: 'stores',
  geolocation: 'stores/geolocation',

  // Wallet
  wallet: 'wallet',
  giftCards: 'wallet/giftCards',
  giftCardHistory: 'wallet/giftcards/history',
  clientToken: 'wallet/payment-methods/client-token',
  cvvToken: 'wallet/payment-methods/cvv-token',
  applyRedirectUrl: 'wallet/quorvel-visa/apply-redirect-url',

  // Saved lists
  savedList: 'wishlist',
  renameSavedList: (savedListId: Id) => path`wishlist/${savedListId}/rename`,
  getSavedListItems: (savedListId: Id) => path`wishlist/${savedListId}`,
  editSavedList: (savedListId: Id) => path`wishlist/${savedListId}`,
  // Shares its address with `getSavedListItems` and `editSavedList`, so the wrong HTTP method
  // would act on the whole list.
  deleteSavedList: (savedListId: Id) => path`wishlist/${savedListId}`,
  savedListItems: (savedListId: Id) => path`wishlist/${savedListId}/items`,
  // The address names the list but not the item. `mobileApi.delete` accepts a body that can tell
  // which one is meant.
  deleteSavedListItem: (savedListId: Id) => path`wishlist/${savedListId}/items`,

  // Co-branded card
  cardAccounts: 'quorvel-cards',
  cardAccountDetails: (cardId: Id) => path`quorvel-cards/${cardId}/details`,
  lockStatus: (cardId: Id) => path`quorvel-cards/${cardId}/lock-status`,
  authorizedUsers: (cardId: Id) => path`quorvel-cards/${cardId}/authorized-users`,
  // The query is part of the address because `mobileApi.delete` has no separate argument for it.
  // It is added outside the `path` tag, which would encode its "?" and "&" like characters of an
  // id.
  deleteAuthorizedUser: (cardId: Id, firstName: string, lastName: string, dateOfBirth: string) =>
    `${path`quorvel-cards/${cardId}/authorized-users`}?${query({ firstName, lastName, dateOfBirth })}`,
  cardCustomersLink: 'quorvel-cards/customer/link',
  cardCustomersUnlink: 'quorvel-cards/customer/unlink',
  cardPaymentConfig: (cardId: Id) => path`quorvel-cards/${cardId}/automatic-payment-configuration`,
  cardPaymentConfigNew: (cardId: Id) => path`quorvel-cards/${cardId}/autopay/new`,
  cardFundingAccounts: 'quorvel-cards/funding-accounts',
  submitAutoPay: (cardId: Id) => path`quorvel-cards/${cardId}/autopay`,
  submitHoldAutoPay: (cardId: Id) => path`quorvel-cards/${cardId}/autopay/hold`,
  // Here "hold" comes after "verify", while `submitHoldAutoPay` has it directly after "autopay".
  verifyHoldAutoPay: (cardId: Id) => path`quorvel-cards/${cardId}/autopay/verify/hold`,
  autoPayVerify: (cardId: Id) => path`quorvel-cards/${cardId}/autopay/verify`,
  cardPayments: (cardId: Id) => path`quorvel-cards/${cardId}/payments`,
  // Needs no card id: "funding-accounts" stands where other entries have the card.
  cardDeleteFundingAccount: (fundingAccountId: Id) =>
    path`quorvel-cards/funding-accounts/${fundingAccountId}`,
  cardAccountRewards: (cardId: Id) => path`quorvel-cards/${cardId}/rewards`,
  cardAccountRewardsGiftCardPreference: 'quorvel-cards/rewards/giftcards/preferences',
  cardAccountTransactions: (cardId: Id) => path`quorvel-cards/${cardId}/transactions`,
  cardAccountStatements: (cardId: Id) => path`quorvel-cards/${cardId}/statements`,
  // The date is encoded as one segment, so slashes in it don't split the address.
  cardAccountStatement: (cardId: Id, statementDate: Id) =>
    path`quorvel-cards/${cardId}/statements/${statementDate}`,

  // Order support
  updateOrderHistory: 'support/oms/update-order-history',
} as const;
