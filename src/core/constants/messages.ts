import { REZEPhoneNumber } from '@/core/config/environment';

/** Texts used by several screens. */
export const UIMessages = {
  AUTO_PAY_TOOLTIP_TEXT: `AutoPay will go into effect after one full billing cycle. If it has not been one full billing cycle since you enrolled, please ensure you use a different payment method prior to your next due date. If you have any questions, contact our Customer Support team at ${REZEPhoneNumber}.`,
  BASE_64_IMAGE_PREFIX: 'data:image/jpeg;base64,',
  CART_ERROR: 'Sorry, there was an issue adding payment to cart',
  EMPLOYEE_CHECKOUT_ERROR:
    'Employee Orders are not eligible for In-Store Pickup or Same Day Delivery. To have an item shipped instead, remove it and add it again with "Shipped to You".',
  EMPTY_TEXT: '--',
  GENERIC_ERROR: 'Something went wrong, Please try again later',
  GOOGLE_PAY_ERROR:
    'Something went wrong with Google Pay. Please check your Google Pay settings and try again later.',
  IN_DOUBT: 'We could not confirm your change yet. We’ll keep checking.',
  IF_APPLICABLE: 'if applicable',
  LOADING_TEXT: '...',
  LOGIN_ERROR: "We're sorry, this information does not match our records. Please try again.",
  MERGE_ACCOUNTS_MESSAGE:
    'Account already exists. Log in using your QUORVEL username and password or try another sign in method.',
  NO_CONNECTION: 'We couldn’t reach QUORVEL. Please check your connection and try again.',
  OPTIONAL: 'optional',
  REFRESH_ERROR: 'Something went wrong when trying to login',
  SESSION_ENDED: 'Your session has ended. Please try again.',
  SIGNED_OUT: 'You’ve been signed out. Please sign in again.',
  QUORVEL_GUARANTEE:
    'Everything you buy at QUORVEL should serve you well. If it does not, QUORVEL will make it right.',
  SHIP_LTL_MESSAGE:
    'Due to the size of your item, please allow up to 2-3 weeks for delivery.\nYou will be contacted with shipping details as soon as they are available.',
} as const;
