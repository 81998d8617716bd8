/*
 * Tells card holders the points for the current purchase. Product, quantity and gift card value
 * come from three contexts and go to `selectCreditCardPoints`, so the number follows each change
 * of variant, count or gift card amount. Three items at $19.99 with two points per dollar read
 * "Earn 119 points".
 */
import { use } from 'react';
import { StyleSheet, Text } from 'react-native';
import { selectHasQuorvelPremiereVisa, selectHasQuorvelVisa } from '@/api/account/selectors';
import { ImageAssets } from '@/core/images/bundled';
import { useAppSelector } from '@/core/store/hooks';
import { ProductDetailsDivider } from '@/features/products/ProductDetailsDivider';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { useGiftCardValue } from '@/features/variants/fulfillment/buying/GiftCardValueContext';
import { useProductCount } from '@/features/variants/fulfillment/quantity/ProductCountContext';
import { TappableRow } from '@/ui/controls/TappableRow';
import { Colors } from '@/ui/theme/colors';
import { selectCreditCardPoints } from './creditCardPoints';

/** Shows card holders how many points they earn with the chosen variant. */
export function VisaPointsRow() {
  const productId = use(ProductIdContext);
  const [quantity] = useProductCount();
  const { giftCardValue } = useGiftCardValue();
  const hasCard = useAppSelector(selectHasQuorvelVisa);
  // This flag picks the card picture here; whether the row appears at all depends on `hasCard`.
  const hasPremiumCard = useAppSelector(selectHasQuorvelPremiereVisa);
  const points = useAppSelector((state) =>
    selectCreditCardPoints(state, { productId, quantity, giftCardValue }),
  );
  // Points arrive as formatted text, in which zero is '0'. That string is truthy, so it needs a
  // check of its own.
  if (!hasCard || !points || points === '0') return null;
  return (
    <>
      <ProductDetailsDivider />
      <TappableRow
        disabled
        imageUri={
          hasPremiumCard ? ImageAssets.quorvelPremiereVisa : ImageAssets.quorvelVisaSmallNew
        }
        title={
          <Text>
            <Text style={styles.points}>{`Earn ${points} points`}</Text>
            {' with\nQUORVEL Visa Rewards'}
          </Text>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ points: { color: Colors.BRAND_PRIMARY } });
