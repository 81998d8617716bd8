import { StringUtility } from '@/core/text/StringUtility';

/** Names the fraud screening of a cart, for its page and for the order. */
export const signifydSessionId = (cartId: string): string =>
  StringUtility.base64Encode(`app${cartId}`);
