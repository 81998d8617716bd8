/** The delivery keys of documents that the app uses. */
export const ContentKeys = {
  HOMEPAGE: 'Homepage',
  PLP_FILTER: 'plp-filter-slot',
  SNEAKER_RELEASE_CALENDAR: 'sneaker-release-calendar',

  PRODUCT_BARCODE_CAMERA_PERMISSION: 'product-barcode-camera-permission',
  PDP_PFAS_DETAILS: 'pdp-pfas-details',
  RETURN_POLICY: 'return-policy',
  MYQUORVEL_BANNER: 'myquorvel-banner',

  CART_EMPTY_MODULES: 'empty-cart-modules',
  AGE_RESTRICTION: 'age-cart-restriction',
  E_CHECKPOINT_RESTRICTION: 'e-checkpoint-cart-restriction',
  FIREARM_RESTRICTION: 'firearm-cart-restriction',
  KNIFE_RESTRICTION: 'knife-cart-restriction',
  LIABILITY_RESTRICTION: 'liability-cart-restriction',
  ROUTE_TERMS_AND_CONDITIONS: 'route-terms-and-conditions',

  VISA_LANDING_SCREEN: 'visa-landing-page-content',
  UNLINK_VISA: 'unlink-visa-warning',
  WALLET_ENABLE_DIGITAL_REWARDS: 'wallet-enable-digital-rewards',
  WALLET_NONCARDHOLDER_HEADER: 'wallet-noncardholder-header',
  WALLET_LINK_ENABLE_DIGITAL_REWARDS: 'wallet-link-enable-digital-rewards',
  WALLET_ALREADY_LINKED_ERROR: 'wallet-link-error-already-linked',
  WALLET_LINK_MATCH_ERROR: 'wallet-link-error-match-not-found',
  WALLET_LINK_INSTEAD_WARNING: 'wallet-link-instead-warning',
  WALLET_LINK_RETRY_FAILURE: 'wallet-link-retry-failure',

  REGISTRY_LANDING_HEADER: 'registry-landing-header',
  WEDDING_REGISTRY_HEADER: 'Wedding-Registry-Header',
  BABY_REGISTRY_HEADER: 'Baby-Registry-Header',
  HOLIDAY_EVERYONE_REGISTRY_HEADER: 'Holiday-Registry-Header_A',
  HOLIDAY_KIDS_REGISTRY_HEADER: 'Holiday-Registry-Header_B',
  CUSTOM_REGISTRY_HEADER: 'Custom-Registry-Header',
};

/** The document that explains a service for a product, such as assembly. */
export const getServiceContentId = (serviceKey: string): string => `service-${serviceKey}`;
