/*
 * Collects the addresses that the app opens outside itself, computed once when the module loads.
 * The card issuer's pages come from settings, while pages of the web site are made by adding a
 * path to one of two bases. Account and sharing pages follow the site that this build works with.
 * Policies and support use `PUBLIC_SITE_URL`, which falls back to the same site if it has no
 * setting of its own.
 */
import { AppInfo } from '@/platform/appInfo';
import { CONTENT_MEDIA_BASEURL, EnvironmentConfig, PUBLIC_SITE_URL } from './environment';
import * as sandbox from './sandbox';
import { setting } from './setting';

/**
 * Paths are added without a separator, so this value and `PUBLIC_SITE_URL` must end with a slash.
 * Otherwise `login/` would run into the host name.
 */
const site = EnvironmentConfig.QUORVEL_SITE_URL;

/** Fixed addresses outside the app. */
export const ExternalLinks = {
  androidPlatformStoreUrl: `market://details?id=${AppInfo.id}`,
  iosPlatformStoreUrl: `itms-apps://apps.apple.com/app/id${setting(process.env.EXPO_PUBLIC_IOS_APP_ID, sandbox.IOS_APP_ID)}`,

  // The card issuer's pages
  autoPayTerms: setting(process.env.EXPO_PUBLIC_BANK_AUTOPAY_TERMS, sandbox.BANK_AUTOPAY_TERMS),
  bankCustomerSupport: setting(process.env.EXPO_PUBLIC_BANK_SUPPORT, sandbox.BANK_SUPPORT),
  bankHome: setting(process.env.EXPO_PUBLIC_BANK_HOME, sandbox.BANK_HOME),
  bankPrivacyNotice: setting(process.env.EXPO_PUBLIC_BANK_PRIVACY, sandbox.BANK_PRIVACY),
  visaCreditTermsSummary: setting(
    process.env.EXPO_PUBLIC_VISA_CREDIT_TERMS,
    sandbox.VISA_CREDIT_TERMS,
  ),

  giftCard: setting(
    process.env.EXPO_PUBLIC_GIFT_CARD_IMAGE,
    `${CONTENT_MEDIA_BASEURL}/i/quorvel/e-gift-card`,
  ),

  // The web site that this build works with
  quorvelHome: site,
  quorvelRegister: `${site}register/`,
  quorvelPasswordReset: `${site}login/?form=reset`,
  savedListShare: `${site}savedlist/?id=`,

  // The public web site, in every build
  quorvelCustomerSupport: `${PUBLIC_SITE_URL}contact-us/`,
  quorvelPrivacyPolicy: `${PUBLIC_SITE_URL}policies/privacy-policy/`,
  quorvelTermsAndConditions: `${PUBLIC_SITE_URL}policies/terms-and-conditions/`,
  quorvelShippingPolicy: `${PUBLIC_SITE_URL}policies/shipping-policy/`,
  quorvelReturns: `${PUBLIC_SITE_URL}returns`,
  quorvelAccessibilityPolicy: `${PUBLIC_SITE_URL}policies/accessibility-policy/`,
  quorvelCaliforniaPrivacyRights: `${PUBLIC_SITE_URL}policies/ca-privacy/`,
};
