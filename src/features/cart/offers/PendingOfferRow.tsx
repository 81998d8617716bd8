/*
 * Draws an offer that the cart lists without a matching price adjustment, with a clock where an
 * applied offer has its discount. "Pending" is about the offer's requirements, not about a running
 * request: during a removal, OfferRow replaces it with the loading indicator.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { OfferRow } from './OfferRow';
import { selectPendingOfferName } from './offerName';

/** An offer on the cart whose requirements aren't met yet. */
export function PendingOfferRow({ offerKey }: { offerKey: string }) {
  // Without a title the name is made from the key, so LATER is shown as "Later".
  const name = useParametricSelector(selectPendingOfferName, offerKey);
  return (
    <OfferRow
      name={name}
      note={
        <Text maxFontSizeMultiplier={1.5} style={styles.note}>
          Requirements not met yet
        </Text>
      }
      offerKey={offerKey}
    >
      <View style={styles.state}>
        <Icons.Clock color={Colors.GRAY_700} size={18} />
        <Text maxFontSizeMultiplier={1.5} style={styles.pending}>
          Pending
        </Text>
      </View>
    </OfferRow>
  );
}

const styles = StyleSheet.create({
  note: { ...BodyTextStyles.small, color: Colors.GRAY_700, fontStyle: 'italic' },
  state: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  pending: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
});
