import { isDev } from './buildEnvironment';
import * as sandbox from './sandbox';
import { setting, settings } from './setting';

// The bundler replaces each `process.env.EXPO_PUBLIC_…` with its value, so every name must be
// written out in full.

const API_HOST = setting(process.env.EXPO_PUBLIC_API_HOST, sandbox.API_HOST);

export const EnvironmentConfig = {
  ALGOLIA_APP_ID: setting(process.env.EXPO_PUBLIC_ALGOLIA_APP_ID, sandbox.ALGOLIA_APP_ID),
  ALGOLIA_PUBLIC_API_KEY: setting(
    process.env.EXPO_PUBLIC_ALGOLIA_PUBLIC_API_KEY,
    sandbox.ALGOLIA_PUBLIC_API_KEY,
  ),
  AMPLIENCE_API_BASEURL: setting(
    process.env.EXPO_PUBLIC_AMPLIENCE_API_BASEURL,
    sandbox.AMPLIENCE_API_BASEURL,
  ),
  AMPLIENCE_API_BASEURL_PREVIEW: setting(
    process.env.EXPO_PUBLIC_AMPLIENCE_API_BASEURL_PREVIEW,
    sandbox.AMPLIENCE_API_BASEURL_PREVIEW,
  ),
  APPLE_MERCHANT_IDENTIFIER: setting(
    process.env.EXPO_PUBLIC_APPLE_MERCHANT_IDENTIFIER,
    sandbox.APPLE_MERCHANT_IDENTIFIER,
  ),
  KLAVIYO_PUBLIC_KEY: setting(
    process.env.EXPO_PUBLIC_KLAVIYO_PUBLIC_KEY,
    sandbox.KLAVIYO_PUBLIC_KEY,
  ),
  QUORVEL_SITE_URL: setting(process.env.EXPO_PUBLIC_QUORVEL_SITE_URL, sandbox.QUORVEL_SITE_URL),
  ZOVODAREZA_BASE_HOST: API_HOST,
  ZOVODAREZA_BASEURL: `https://${API_HOST}/v5/`,
  SKEPS_BASEURL: setting(process.env.EXPO_PUBLIC_SKEPS_BASEURL, sandbox.SKEPS_BASEURL),
  SKEPS_MERCHANT_ID: setting(process.env.EXPO_PUBLIC_SKEPS_MERCHANT_ID, sandbox.SKEPS_MERCHANT_ID),
  SKEPS_STORE_ID: setting(process.env.EXPO_PUBLIC_SKEPS_STORE_ID, sandbox.SKEPS_STORE_ID),
};

/**
 * Returns the address to send a request to. Development builds redirect the mobile API to the
 * sandbox, unless another API host is set.
 */
export const reachable = (url: string): string => (isDev() ? sandbox.reachable(url) : url);

/** The key that signs requests to the mobile API. */
export const REQUEST_SIGNING_KEY = setting(
  process.env.EXPO_PUBLIC_REQUEST_SIGNING_KEY,
  sandbox.REQUEST_SIGNING_KEY,
);

/**
 * Extra options for the search clients. Development builds search the sandbox until
 * `EXPO_PUBLIC_ALGOLIA_APP_ID` is set.
 */
export const searchClientOptions: Partial<typeof sandbox.searchClientOptions> =
  isDev() && !process.env.EXPO_PUBLIC_ALGOLIA_APP_ID ? sandbox.searchClientOptions : {};

/** The end of the preview host's name. When a date is previewed, the date is inserted before it. */
export const CONTENT_PREVIEW_HOST_SUFFIX = setting(
  process.env.EXPO_PUBLIC_CONTENT_PREVIEW_HOST_SUFFIX,
  sandbox.CONTENT_PREVIEW_HOST_SUFFIX,
);

/** The start of the schema URL that identifies a content document's type. */
export const CONTENT_SCHEMA_BASE_URL = setting(
  process.env.EXPO_PUBLIC_CONTENT_SCHEMA_BASE_URL,
  sandbox.CONTENT_SCHEMA_BASE_URL,
);

// Pictures
export const IMAGE_SERVER_BASEURL = setting(
  process.env.EXPO_PUBLIC_IMAGE_SERVER_BASEURL,
  sandbox.IMAGE_SERVER_BASEURL,
);
export const CONTENT_MEDIA_BASEURL = setting(
  process.env.EXPO_PUBLIC_CONTENT_MEDIA_BASEURL,
  sandbox.CONTENT_MEDIA_BASEURL,
);
export const PLACEHOLDER_IMAGE_BASEURL = setting(
  process.env.EXPO_PUBLIC_PLACEHOLDER_IMAGE_BASEURL,
  sandbox.PLACEHOLDER_IMAGE_BASEURL,
);
/** The URL prefix of product images. Remote config can override it. */
export const QUORVEL_IMAGE_PREFIX = setting(
  process.env.EXPO_PUBLIC_QUORVEL_IMAGE_PREFIX,
  `${CONTENT_MEDIA_BASEURL}/i/quorvel/`,
);

// The web site
/** The public web site, even in builds that work with a test site. */
export const PUBLIC_SITE_URL =
  process.env.EXPO_PUBLIC_PUBLIC_SITE_URL || EnvironmentConfig.QUORVEL_SITE_URL;
/** The site that the links in emails open, to verify an account or reset a password. */
export const ACCOUNT_LINKS_SITE_URL =
  process.env.EXPO_PUBLIC_ACCOUNT_LINKS_SITE_URL || EnvironmentConfig.QUORVEL_SITE_URL;
/** The site's name as shown to shoppers. */
export const SITE_NAME = setting(process.env.EXPO_PUBLIC_SITE_NAME, sandbox.SITE_NAME);
/** Shown before the short link that a shopper chooses for a registry. */
export const SHORT_LINK_HOST = setting(
  process.env.EXPO_PUBLIC_SHORT_LINK_HOST,
  sandbox.SHORT_LINK_HOST,
);

/** Links that start with one of these open in the app. */
export const deepLinkPrefixes = settings(
  process.env.EXPO_PUBLIC_DEEP_LINK_HOSTS,
  sandbox.DEEP_LINK_HOSTS,
).flatMap((host) =>
  ['https://', 'https://www.', 'http://', 'http://www.'].map((start) => `${start}${host}/`),
);

// Telephone numbers
export const CUSTOMER_SERVICE_PHONE_NUMBER = setting(
  process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_PHONE_NUMBER,
  sandbox.CUSTOMER_SERVICE_PHONE_NUMBER,
);
/** The card issuer's number, with eleven digits. */
export const REZEPhoneNumber = setting(
  process.env.EXPO_PUBLIC_REZE_PHONE_NUMBER,
  sandbox.REZE_PHONE_NUMBER,
);

/** The pages of the package-protection service. */
export const PackageProtection = {
  fileAClaim: setting(process.env.EXPO_PUBLIC_ROUTE_FILE_A_CLAIM, sandbox.ROUTE_FILE_A_CLAIM),
  startAClaim: setting(process.env.EXPO_PUBLIC_ROUTE_START_A_CLAIM, sandbox.ROUTE_START_A_CLAIM),
  userPrivacy: setting(process.env.EXPO_PUBLIC_ROUTE_PRIVACY, sandbox.ROUTE_PRIVACY),
  termsOfService: setting(process.env.EXPO_PUBLIC_ROUTE_TERMS, sandbox.ROUTE_TERMS),
  protectionPolicy: setting(process.env.EXPO_PUBLIC_ROUTE_POLICY, sandbox.ROUTE_POLICY),
};

// Payment and sign-in
export const PAYMENT_CLIENT_KEY = setting(
  process.env.EXPO_PUBLIC_PAYMENT_CLIENT_KEY,
  sandbox.PAYMENT_CLIENT_KEY,
);
/** The sites that a payment may redirect the shopper to. */
export const PAYMENT_REDIRECT_ORIGINS = settings(
  process.env.EXPO_PUBLIC_PAYMENT_REDIRECT_ORIGINS,
  sandbox.PAYMENT_REDIRECT_ORIGINS,
);
/** The sites that the chat may open, besides the mobile API. */
export const CHAT_ORIGINS = settings(process.env.EXPO_PUBLIC_CHAT_ORIGINS, '');

/** Google sign-in. Development builds use an imitation in the sandbox until a client id is set. */
export const GOOGLE_SIGN_IN =
  isDev() && !process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID
    ? sandbox.GOOGLE_SIGN_IN
    : {
        clientId: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID ?? '',
        authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth',
        tokenEndpoint: 'https://oauth2.googleapis.com/token',
      };

/** A style sheet that loads Oswald, Roboto and Roboto Condensed in web views. */
export const WEB_FONTS_URL = setting(process.env.EXPO_PUBLIC_WEB_FONTS_URL, sandbox.WEB_FONTS_URL);

// Public web sites
export const VideoSite = {
  host: 'youtube.com',
  shortLinkHost: 'youtu.be',
  thumbnailHost: isDev() ? sandbox.VIDEO_THUMBNAIL_HOST : 'https://img.youtube.com',
};
/** California's site about Proposition 65 and its list of chemicals. */
export const Prop65Site = {
  url: 'https://www.P65Warnings.ca.gov',
  chemicalsUrl: 'https://oehha.ca.gov/proposition-65/proposition-65-list',
};
