/** Keys in the phone's secure storage. */
export const LocalStore = {
  AccessToken: 'QUORVEL_ACCESS_TOKEN',
  BearerToken: 'QUORVEL_BEARER_TOKEN',
  Credentials: 'QUORVEL_CREDENTIALS',
  CustomerId: 'QUORVEL_CUSTOMER_ID',
  CustomerKey: 'QUORVEL_CUSTOMER_KEY',
  FilledCarts: 'QUORVEL_FILLED_CARTS',
  LastCustomerId: 'QUORVEL_LAST_CUSTOMER_ID',
  OrdersInDoubt: 'QUORVEL_ORDERS_IN_DOUBT',
  RefreshToken: 'QUORVEL_REFRESH_TOKEN',
  Unfinished: 'QUORVEL_UNFINISHED',
  AppleAuthEmail: 'QUORVEL_APPLE_AUTH_EMAIL',
  AppleAuthFirstName: 'QUORVEL_APPLE_FIRST_NAME',
  AppleAuthLastName: 'QUORVEL_APPLE_LAST_NAME',
} as const;

/** Keys in AsyncStorage. */
export const AsyncStorageKeys = {
  CONNECT_PROMPT_INTERACTION_DATE: 'connectCardPromptInteractionDate',
  GEOLOCATION_DATA: 'geolocationData',
  HAS_OWN_CHAT_DATA: 'hasOwnChatData',
  HAS_PHYSICAL_REWARDS_KNOWN_DATE: 'hasPhysicalRewardsKnownDate',
  NOTIFICATIONS_REQUESTED: 'notificationsRequested',
  ONBOARDING_COMPLETE: 'onboardingComplete',
  RECENTLY_VIEWED: 'recentlyViewed',
  SHOW_ACTIVATE_REWARDS_BUTTON: 'showActivateRewardsButton',
  SHOW_CHECKOUT_CHAT_TOOLTIP: 'showCheckoutChatTooltip',
  SHOW_CONNECT_PROMPT: 'showConnectCardPrompt',
  SHOW_EXPLORE_ACTIVATE_REWARDS_PROMPT: 'showExploreActivateRewardsPrompt',
  SHOW_WALLET_FAB_TOOLTIP: 'showWalletFABTooltip',
  SHOW_STORE_OFFER_TOOLTIP: 'showStoreOfferTooltip',
  SHOW_SOCIAL_SIGN_IN_PROMPT: 'showSocialSignInPrompt',
  SHOW_EXPLORE_HEADER_TOOLTIP: 'showExploreHeaderTooltip',
} as const;
