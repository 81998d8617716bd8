/*
 * Gathers the reducers of the features into one map with a reducer for each slice of `RootState`.
 * The map is used in two ways: `combineReducers` turns it into the root reducer that the store
 * wraps with persistence, and single reducers are called directly to find out what an untouched
 * slice looks like. The persistence code relies on the second way both when it saves and when it
 * restores, so it needs no copy of the default values and doesn't touch the live store. No state
 * is kept here.
 */
import { combineReducers, type Reducer } from '@reduxjs/toolkit';
import { accountReducer } from '@/api/account/slice';
import { addressesReducer } from '@/api/addresses/slice';
import { authReducer } from '@/api/auth/slice';
import { paymentMethodsReducer } from '@/api/payment-methods/slice';
import { registrationReducer } from '@/api/registration/slice';
import { errorsReducer } from '@/core/errors/slice';
import { noticeReducer } from '@/core/messages/notice';
import { toastsReducer } from '@/core/messages/toasts';
import { remoteConfigReducer } from '@/core/remote-config/slice';
import {
  disableScrollReducer,
  menuReducer,
  screenReducer,
  toggleReducer,
} from '@/core/screen/slices';
import { readsReducer } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import { bankAccountsReducer } from '@/features/card/accounts/slice';
import { bankCustomersReducer } from '@/features/card/linking/slice';
import { bankRewardsReducer } from '@/features/card/rewards/slice';
import { bankTransactionsReducer } from '@/features/card/transactions/slice';
import { bankPaymentsReducer } from '@/features/card-bill/slice';
import { cartReducer } from '@/features/cart/slice';
import { shippingMethodsReducer } from '@/features/checkout/shipping-methods/slice';
import { ampReducer } from '@/features/content/documents/slice';
import { adminToolsReducer } from '@/features/content/preview/slice';
import { settingsReducer } from '@/features/content/settings/slice';
import { storeReviewReducer } from '@/features/feedback/store-review/slice';
import { appFeedbackReducer } from '@/features/feedback/writing/slice';
import { notificationsReducer } from '@/features/notifications/permission/slice';
import { orderInDoubtReducer } from '@/features/orders/placing/doubtSlice';
import { returnsReducer } from '@/features/orders/returns/slice';
import { ordersReducer } from '@/features/orders/slice';
import { orderTrackerReducer } from '@/features/orders/tracker/slice';
import { activityLogReducer } from '@/features/products/recent/activityLog';
import { recentlyViewedProductsReducer } from '@/features/products/recent/slice';
import { productsReducer } from '@/features/products/state/slice';
import { productQuestionsReducer } from '@/features/questions/slice';
import { registryReducer } from '@/features/registry/slice';
import { commentsReducer } from '@/features/reviews/comments/slice';
import { productReviewsReducer } from '@/features/reviews/purchases/slice';
import { reviewsReducer } from '@/features/reviews/slice';
import { turnToInteractionsReducer } from '@/features/reviews/votes/slice';
import { savedListReducer } from '@/features/saved-lists/slice';
import { categoriesReducer, categoryDetailsReducer } from '@/features/search/categories/slice';
import { algoliaRecommenderProductsReducer } from '@/features/search/recommenders/slice';
import { recentSearchesReducer } from '@/features/search/screen/recentSearches';
import { searchProductsReducer } from '@/features/search/state/slice';
import { locationReducer } from '@/features/stores/location/slice';
import { storesReducer } from '@/features/stores/slice';
import { storeByIdForBOPISReducer, storeByIdReducer } from '@/features/stores/storeByIdSlices';
import { notificationSignUpsReducer } from '@/features/variants/fulfillment/in-stock-email/slice';
import { sizeChartReducer } from '@/features/variants/size-chart/slice';
import { rewardsPromptReducer } from '@/features/wallet/digital-rewards/promptSlice';
import { giftCardsReducer } from '@/features/wallet/gift-cards/slice';
import { offersReducer } from '@/features/wallet/offers/slice';
import { walletReducer } from '@/features/wallet/session/slice';

/**
 * The mapped type has no optional keys, so a slice that is added to `RootState` without a reducer
 * here fails to compile, as does a reducer for another state type. The order of the entries
 * doesn't affect the state, because a reducer sees just its own slice. The keys matter beyond this
 * module: a saved slice is stored under its key, so after renaming `cart`, for example, a value
 * stored under the old name would no longer be found by `mergeRestored` and the slice would start
 * from its initial state.
 */
const slices: { [Key in keyof RootState]: Reducer<RootState[Key]> } = {
  account: accountReducer,
  activityLog: activityLogReducer,
  addresses: addressesReducer,
  adminTools: adminToolsReducer,
  amp: ampReducer,
  appFeedback: appFeedbackReducer,
  auth: authReducer,
  bankAccounts: bankAccountsReducer,
  bankCustomers: bankCustomersReducer,
  bankPayments: bankPaymentsReducer,
  bankRewards: bankRewardsReducer,
  bankTransactions: bankTransactionsReducer,
  reads: readsReducer,
  cart: cartReducer,
  categories: categoriesReducer,
  categoryDetails: categoryDetailsReducer,
  comments: commentsReducer,
  disableScroll: disableScrollReducer,
  errors: errorsReducer,
  giftCards: giftCardsReducer,
  location: locationReducer,
  menu: menuReducer,
  notice: noticeReducer,
  notifications: notificationsReducer,
  notificationSignUps: notificationSignUpsReducer,
  offers: offersReducer,
  orderInDoubt: orderInDoubtReducer,
  orders: ordersReducer,
  orderTracker: orderTrackerReducer,
  paymentMethods: paymentMethodsReducer,
  productQuestions: productQuestionsReducer,
  productReviews: productReviewsReducer,
  products: productsReducer,
  recentlyViewedProducts: recentlyViewedProductsReducer,
  recentSearches: recentSearchesReducer,
  registration: registrationReducer,
  registry: registryReducer,
  remoteConfig: remoteConfigReducer,
  returns: returnsReducer,
  reviews: reviewsReducer,
  rewardsPrompt: rewardsPromptReducer,
  screen: screenReducer,
  searchProducts: searchProductsReducer,
  algoliaRecommenderProducts: algoliaRecommenderProductsReducer,
  settings: settingsReducer,
  shippingMethods: shippingMethodsReducer,
  sizeChart: sizeChartReducer,
  storeById: storeByIdReducer,
  storeByIdForBOPIS: storeByIdForBOPISReducer,
  storeReview: storeReviewReducer,
  stores: storesReducer,
  toasts: toastsReducer,
  toggle: toggleReducer,
  turnToInteractions: turnToInteractionsReducer,
  wallet: walletReducer,
  savedList: savedListReducer,
};

/**
 * Passes every action to every reducer and returns the same state object if no slice changed. A
 * reducer must not return undefined, not even for an undefined state, or `combineReducers` throws.
 * The `_persist` entry of redux-persist needs no reducer here, because `persistReducer` takes it
 * out before it calls this one.
 */
export const rootReducer = combineReducers(slices);

/**
 * Gets the initial state by calling the slice's reducer with an undefined state, which makes it
 * fall back to its default. The action type must be one that no reducer handles, or the result
 * would be a state that has already changed. A reducer may return the same object on each call, so
 * callers should copy the result and not modify it. For example, `persistence.ts` saves the cart
 * as a copy of `initialStateOf('cart')` with just `chosenPaymentMethod` put over it.
 */
export const initialStateOf = <Key extends keyof RootState>(key: Key): RootState[Key] =>
  slices[key](undefined, { type: 'initial' });
