import { UIMessages } from '@/core/constants/messages';
import { FormatUtility } from '@/core/format/money';
import type { GiftCardModel } from './models';

/** A card's formatted balance, or "--" if it isn't known. */
export const balanceText = ({ balance }: GiftCardModel): string =>
  FormatUtility.toCurrency(balance) || UIMessages.EMPTY_TEXT;
