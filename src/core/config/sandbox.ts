// Default settings for development builds. They replace every service with the sandbox, and the
// keys work only there. Production builds leave this module out (see `metro.config.cjs`).

import { pageOrigin } from '@/platform/pageOrigin';

/** The address at which an Android emulator reaches the computer that runs it. */
const EMULATOR_HOST = 'http://10.0.2.2:8787';

/** The sandbox also serves the app in browsers, so there it is the page's own origin. */
const ORIGIN = process.env.EXPO_PUBLIC_SANDBOX_URL || pageOrigin || EMULATOR_HOST;

/**
 * The app always calls the mobile API with https, which the sandbox doesn't support. This replaces
 * the start of the address with the sandbox's origin.
 */
export function reachable(url: string): string {
  const httpsOrigin = `https://${API_HOST}/`;
  return url.startsWith(httpsOrigin) ? `${ORIGIN}/${url.slice(httpsOrigin.length)}` : url;
}

// Mobile API
export const API_HOST = ORIGIN.replace(/^https?:\/\//, '');
export const REQUEST_SIGNING_KEY = '5d0a2c1e-7b34-4f6a-9c58-e1d2b3a4f596';

// Search
export const ALGOLIA_APP_ID = 'SANDBOX000';
export const ALGOLIA_PUBLIC_API_KEY = '00000000000000000000000000000000';
export const searchClientOptions = {
  // In milliseconds. On a busy computer, a search can take long.
  timeouts: { connect: 60_000, read: 60_000, write: 60_000 },
  hosts: [
    {
      url: `${API_HOST}/algolia`,
      protocol: ORIGIN.startsWith('https:') ? ('https' as const) : ('http' as const),
      accept: 'readWrite' as const,
    },
  ],
};

// Content and pictures
export const AMPLIENCE_API_BASEURL = `${ORIGIN}/amplience/`;
export const AMPLIENCE_API_BASEURL_PREVIEW = `${ORIGIN}/amplience-preview.staging/`;
export const CONTENT_PREVIEW_HOST_SUFFIX = '.staging';
export const CONTENT_SCHEMA_BASE_URL = 'https://schema.quorvel.com/';
export const CONTENT_MEDIA_BASEURL = `${ORIGIN}/amplience`;
export const IMAGE_SERVER_BASEURL = `${ORIGIN}/images`;
export const PLACEHOLDER_IMAGE_BASEURL = `${ORIGIN}/placeholder`;
export const VIDEO_THUMBNAIL_HOST = `${ORIGIN}/youtube`;

// Web site
export const QUORVEL_SITE_URL = `${ORIGIN}/site/`;
export const SITE_NAME = 'quorvel.com';
export const SHORT_LINK_HOST = 'go.quorvel.com';
export const DEEP_LINK_HOSTS = `${API_HOST}/site,staging.quorvel.test`;

// Payment and the co-branded card
export const PAYMENT_CLIENT_KEY = 'test_SANDBOXSANDBOXSANDBOXSANDBOX0000';
export const PAYMENT_REDIRECT_ORIGINS = ORIGIN;
export const APPLE_MERCHANT_IDENTIFIER = 'merchant.com.adyen.quorvel.test';
export const SKEPS_BASEURL = `${ORIGIN}/skeps`;
export const SKEPS_MERCHANT_ID = 'QUORVELT';
export const SKEPS_STORE_ID = '10';
export const BANK_HOME = `${ORIGIN}/bank/`;
export const BANK_SUPPORT = `${ORIGIN}/bank/contact`;
export const BANK_PRIVACY = `${ORIGIN}/bank/privacy`;
export const BANK_AUTOPAY_TERMS = `${ORIGIN}/bank/autopay`;
export const VISA_CREDIT_TERMS = `${ORIGIN}/bank/credit-terms`;
export const REZE_PHONE_NUMBER = '18005550142';

// Package protection
export const ROUTE_FILE_A_CLAIM = `${ORIGIN}/route/claims`;
export const ROUTE_START_A_CLAIM = `${ORIGIN}/route/claim`;
export const ROUTE_PRIVACY = `${ORIGIN}/route/privacy`;
export const ROUTE_TERMS = `${ORIGIN}/route/terms`;
export const ROUTE_POLICY = `${ORIGIN}/route/policy`;

// Others
export const CUSTOMER_SERVICE_PHONE_NUMBER = '800-555-0100';
export const WEB_FONTS_URL = `${ORIGIN}/fonts.css`;
export const KLAVIYO_PUBLIC_KEY = 'SANDBX';
export const IOS_APP_ID = '0000000000';
export const GOOGLE_SIGN_IN = {
  clientId: 'sandbox',
  authorizationEndpoint: `${ORIGIN}/google/sign-in`,
  tokenEndpoint: `${ORIGIN}/google/token`,
};
