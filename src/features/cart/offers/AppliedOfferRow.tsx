/*
 * Draws one discount on the cart as an OfferRow with its amount, or as an invalid row if the offer
 * is redeemed. The name and the redeemed state are looked up by itemText, the text of the price
 * adjustment, while offerKey goes to OfferRow for the removal. The two can differ: the adjustment
 * may say SPRING_2 where the cart lists SPRING.
 */
import { StyleSheet, Text } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { useParametricSelector } from '@/core/store/hooks';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { OfferRow } from './OfferRow';
import { selectAppliedOfferName } from './offerName';
import { selectIsOfferRedeemed } from './validation';

interface AppliedOfferRowProps {
  offerKey: string;
  /** The name of the offer in the price adjustment. */
  itemText: string;
  /** The discount in dollars. */
  price: number;
  /**
   * Takes precedence over the price: the row says "Free Shipping" whatever the amount is.
   */
  isShipping: boolean;
}

/** An offer that reduces the price of the cart. Marked as invalid if it was already redeemed. */
export function AppliedOfferRow({ offerKey, itemText, price, isShipping }: AppliedOfferRowProps) {
  const name = useParametricSelector(selectAppliedOfferName, itemText);
  const isRedeemed = useParametricSelector(selectIsOfferRedeemed, itemText);

  if (isRedeemed) {
    return (
      <OfferRow
        isVoid
        name={name}
        note={
          <Text maxFontSizeMultiplier={1.5} style={styles.note}>
            This offer has already been redeemed
          </Text>
        }
        offerKey={offerKey}
      >
        <Text maxFontSizeMultiplier={1.5} style={[styles.value, styles.invalid]}>
          Invalid
        </Text>
      </OfferRow>
    );
  }
  // A price of 0, which selectAppliedOffers also fills in for an adjustment without a price,
  // leaves the text empty.
  const amount = price ? `${FormatUtility.toCurrency(price)} off` : '';
  return (
    <OfferRow name={name} offerKey={offerKey}>
      <Text maxFontSizeMultiplier={1.5} style={styles.value}>
        {isShipping ? 'Free Shipping' : amount}
      </Text>
    </OfferRow>
  );
}

const styles = StyleSheet.create({
  note: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
  value: { ...BodyTextStyles.medium, color: Colors.GREEN, fontFamily: FONT_FAMILY.ROBOTO.MEDIUM },
  invalid: { color: Colors.BRAND_PRIMARY },
});
