/*
 * Offers the refund as an e-gift card, in a row that can be selected. The amount of the refund
 * decides which text about the timing appears, while the selection and the press handler go
 * straight on to OptionRow.
 */
import { Image, useWindowDimensions } from 'react-native';
import { toCents } from '@/core/format/money';
import { ImageAssets } from '@/core/images/bundled';
import { OptionRow } from '../OptionRow';
import { RefundLine } from './RefundLine';
import { WithPicture } from './WithPicture';

/** In dollars. Refunds of this amount or more are paid only after the products were received. */
const LARGE_REFUND = 250;

interface GiftCardOptionProps {
  refund: number;
  isSelected: boolean;
  onPress: () => void;
}

export function GiftCardOption({ refund, ...option }: GiftCardOptionProps) {
  // The picture scales with the window: a width of 400 gives 80 by 50.
  const { width } = useWindowDimensions();
  // The limit itself counts as large: 249.99 still gets the "on its way" text, 250 the "received"
  // one.
  const isLarge = toCents(refund) >= toCents(LARGE_REFUND);
  return (
    <OptionRow {...option}>
      <WithPicture
        picture={
          <Image
            source={ImageAssets.blankGiftCard}
            style={{ width: width / 5, height: width / 8 }}
          />
        }
      >
        <RefundLine isBold text="QUORVEL E-Gift Card" />
        <RefundLine
          text={
            isLarge
              ? 'Receive your refund once the package is received'
              : 'Receive your refund once the package is on its way!'
          }
        />
      </WithPicture>
    </OptionRow>
  );
}
