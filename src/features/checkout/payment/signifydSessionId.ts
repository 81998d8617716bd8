import { StringUtility } from '@/core/text/StringUtility';

/** The id of a cart's fraud screening. The screening page and the order both send it. */
export const signifydSessionId = (cartId: string): string =>
  StringUtility.base64Encode(`app${cartId}`);
