import { UIMessages } from '@/core/constants/messages';
import { FormatUtility } from '@/core/format/money';
import type { GiftCardModel } from './models';

/** A card's balance as it is shown; "--" when the service didn't tell it. */
export const balanceText = ({ balance }: GiftCardModel): string =>
  FormatUtility.toCurrency(balance) || UIMessages.EMPTY_TEXT;
