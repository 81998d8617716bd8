import { isDev } from './buildEnvironment';
import { SANDBOX_URL, setting, settings } from './setting';

// The bundler replaces each `process.env.EXPO_PUBLIC_…` by its value, so it must be written out.

const SANDBOX_HOST = SANDBOX_URL.replace(/^https?:\/\//, '');

const API_HOST = setting(process.env.EXPO_PUBLIC_API_HOST, SANDBOX_HOST);

export const EnvironmentConfig = {
  ALGOLIA_APP_ID: setting(process.env.EXPO_PUBLIC_ALGOLIA_APP_ID, 'SANDBOX000'),
  ALGOLIA_PUBLIC_API_KEY: setting(
    process.env.EXPO_PUBLIC_ALGOLIA_PUBLIC_API_KEY,
    '00000000000000000000000000000000',
  ),
  AMPLIENCE_API_BASEURL: setting(
    process.env.EXPO_PUBLIC_AMPLIENCE_API_BASEURL,
    `${SANDBOX_URL}/amplience/`,
  ),
  AMPLIENCE_API_BASEURL_PREVIEW: setting(
    process.env.EXPO_PUBLIC_AMPLIENCE_API_BASEURL_PREVIEW,
    `${SANDBOX_URL}/amplience-preview.staging/`,
  ),
  APPLE_MERCHANT_IDENTIFIER: setting(
    process.env.EXPO_PUBLIC_APPLE_MERCHANT_IDENTIFIER,
    'merchant.com.adyen.quorvel.test',
  ),
  KLAVIYO_PUBLIC_KEY: setting(process.env.EXPO_PUBLIC_KLAVIYO_PUBLIC_KEY, 'SANDBX'),
  QUORVEL_SITE_URL: setting(process.env.EXPO_PUBLIC_QUORVEL_SITE_URL, `${SANDBOX_URL}/site/`),
  ZOVODAREZA_BASE_HOST: API_HOST,
  ZOVODAREZA_BASEURL: `https://${API_HOST}/v5/`,
  SKEPS_BASEURL: setting(process.env.EXPO_PUBLIC_SKEPS_BASEURL, `${SANDBOX_URL}/skeps`),
  SKEPS_MERCHANT_ID: setting(process.env.EXPO_PUBLIC_SKEPS_MERCHANT_ID, 'QUORVELT'),
  SKEPS_STORE_ID: setting(process.env.EXPO_PUBLIC_SKEPS_STORE_ID, '10'),
};

/**
 * Some addresses always begin with https, which the sandbox doesn't speak. A development build
 * reaches it through this; in production every address stays as it is.
 */
export function reachable(url: string): string {
  const written = `https://${SANDBOX_HOST}/`;
  return isDev() && url.startsWith(written) ? `${SANDBOX_URL}/${url.slice(written.length)}` : url;
}

/** Signs the requests to the mobile API. */
export const REQUEST_SIGNING_KEY = setting(
  process.env.EXPO_PUBLIC_REQUEST_SIGNING_KEY,
  '5d0a2c1e-7b34-4f6a-9c58-e1d2b3a4f596',
);

/** Further options of the search clients: the sandbox's address, until a real account is given. */
export const searchClientOptions =
  isDev() && !process.env.EXPO_PUBLIC_ALGOLIA_APP_ID
    ? {
        hosts: [
          {
            url: `${SANDBOX_HOST}/algolia`,
            protocol: SANDBOX_URL.startsWith('https:') ? ('https' as const) : ('http' as const),
            accept: 'readWrite' as const,
          },
        ],
      }
    : {};

/** The end of the preview host's name; a dated preview puts its date before it. */
export const CONTENT_PREVIEW_HOST_SUFFIX = setting(
  process.env.EXPO_PUBLIC_CONTENT_PREVIEW_HOST_SUFFIX,
  '.staging',
);

/** Begins the schema that every content document names as its type. */
export const CONTENT_SCHEMA_BASE_URL = setting(
  process.env.EXPO_PUBLIC_CONTENT_SCHEMA_BASE_URL,
  'https://schema.quorvel.com/',
);

// Pictures
export const IMAGE_SERVER_BASEURL = setting(
  process.env.EXPO_PUBLIC_IMAGE_SERVER_BASEURL,
  `${SANDBOX_URL}/images`,
);
export const CONTENT_MEDIA_BASEURL = setting(
  process.env.EXPO_PUBLIC_CONTENT_MEDIA_BASEURL,
  `${SANDBOX_URL}/amplience`,
);
export const PLACEHOLDER_IMAGE_BASEURL = setting(
  process.env.EXPO_PUBLIC_PLACEHOLDER_IMAGE_BASEURL,
  `${SANDBOX_URL}/placeholder`,
);
/** Stands before the image paths of products; remote configuration can replace it. */
export const QUORVEL_IMAGE_PREFIX = setting(
  process.env.EXPO_PUBLIC_QUORVEL_IMAGE_PREFIX,
  `${CONTENT_MEDIA_BASEURL}/i/quorvel/`,
);

// The web site
/** The shoppers' own web site, whichever site this build works with. */
export const PUBLIC_SITE_URL =
  process.env.EXPO_PUBLIC_PUBLIC_SITE_URL || EnvironmentConfig.QUORVEL_SITE_URL;
/** Where the links in mails to verify an account or reset a password lead. */
export const ACCOUNT_LINKS_SITE_URL =
  process.env.EXPO_PUBLIC_ACCOUNT_LINKS_SITE_URL || EnvironmentConfig.QUORVEL_SITE_URL;
/** The site's name in texts. */
export const SITE_NAME = setting(process.env.EXPO_PUBLIC_SITE_NAME, 'quorvel.com');
/** Shown before the link that a shopper chooses for a registry. */
export const SHORT_LINK_HOST = setting(process.env.EXPO_PUBLIC_SHORT_LINK_HOST, 'go.quorvel.com');

/** Web addresses that the app opens itself. */
export const deepLinkPrefixes = settings(
  process.env.EXPO_PUBLIC_DEEP_LINK_HOSTS,
  `${SANDBOX_HOST}/site,staging.quorvel.test`,
).flatMap((host) =>
  ['https://', 'https://www.', 'http://', 'http://www.'].map((start) => `${start}${host}/`),
);

// Telephone numbers
export const CUSTOMER_SERVICE_PHONE_NUMBER = setting(
  process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_PHONE_NUMBER,
  '800-555-0100',
);
/** The card issuer's: eleven digits. */
export const REZEPhoneNumber = setting(process.env.EXPO_PUBLIC_REZE_PHONE_NUMBER, '18005550142');

/** The pages of the package-protection service. */
export const PackageProtection = {
  fileAClaim: setting(process.env.EXPO_PUBLIC_ROUTE_FILE_A_CLAIM, `${SANDBOX_URL}/route/claims`),
  startAClaim: setting(process.env.EXPO_PUBLIC_ROUTE_START_A_CLAIM, `${SANDBOX_URL}/route/claim`),
  userPrivacy: setting(process.env.EXPO_PUBLIC_ROUTE_PRIVACY, `${SANDBOX_URL}/route/privacy`),
  termsOfService: setting(process.env.EXPO_PUBLIC_ROUTE_TERMS, `${SANDBOX_URL}/route/terms`),
  protectionPolicy: setting(process.env.EXPO_PUBLIC_ROUTE_POLICY, `${SANDBOX_URL}/route/policy`),
};

// Payment and sign-in
export const PAYMENT_CLIENT_KEY = setting(
  process.env.EXPO_PUBLIC_PAYMENT_CLIENT_KEY,
  'test_SANDBOXSANDBOXSANDBOXSANDBOX0000',
);
/** Where a payment may send the shopper. */
export const PAYMENT_REDIRECT_ORIGINS = settings(
  process.env.EXPO_PUBLIC_PAYMENT_REDIRECT_ORIGINS,
  SANDBOX_URL,
);
/** Where the chat may lead beside the mobile API's own page. */
export const CHAT_ORIGINS = settings(process.env.EXPO_PUBLIC_CHAT_ORIGINS, '');

/** Google's sign-in. The sandbox plays it until a client id is given. */
export const GOOGLE_SIGN_IN =
  isDev() && !process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID
    ? {
        clientId: 'sandbox',
        authorizationEndpoint: `${SANDBOX_URL}/google/sign-in`,
        tokenEndpoint: `${SANDBOX_URL}/google/token`,
      }
    : {
        clientId: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID ?? '',
        authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth',
        tokenEndpoint: 'https://oauth2.googleapis.com/token',
      };

/** A style sheet that brings Oswald, Roboto and Roboto Condensed into web views. */
export const WEB_FONTS_URL = setting(
  process.env.EXPO_PUBLIC_WEB_FONTS_URL,
  `${SANDBOX_URL}/fonts.css`,
);

// Public places, the same for every build
export const VideoSite = {
  host: 'youtube.com',
  shortLinkHost: 'youtu.be',
  thumbnailHost: isDev() ? `${SANDBOX_URL}/youtube` : 'https://img.youtube.com',
};
/** The state's site about Proposition 65 and its list of chemicals. */
export const Prop65Site = {
  url: 'https://www.P65Warnings.ca.gov',
  chemicalsUrl: 'https://oehha.ca.gov/proposition-65/proposition-65-list',
};
