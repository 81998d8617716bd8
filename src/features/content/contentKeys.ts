/** Delivery keys of the documents that the app asks for by name. */
export const ContentKeys = {
  HOMEPAGE: 'Homepage',
  PLP_FILTER: 'plp-filter-slot',
  PRODUCT_BARCODE_CAMERA_PERMISSION: 'product-barcode-camera-permission',
  SITE_SETTINGS: 'global-site-pref',
  SNEAKER_RELEASE_CALENDAR: 'sneaker-release-calendar',
  VISA_INFO: 'visa-info-standard',
};
