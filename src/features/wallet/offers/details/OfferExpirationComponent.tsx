/*
 * Draws one line with either the first or the last day of an offer, next to a colored bar. The
 * first day takes precedence, but only for an upcoming offer.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { OfferStatus, readableDay } from '../status';

interface OfferExpirationProps {
  status?: string;
  /** Such as "03/05/2025". */
  offerStartDate: string;
  offerEndDate: string;
}

export function OfferExpirationComponent({
  status,
  offerStartDate,
  offerEndDate,
}: OfferExpirationProps) {
  // False for any other status, so an active offer shows its last day. An upcoming offer without a
  // readable start falls back to the last day too.
  const begins = status === OfferStatus.UPCOMING && readableDay(offerStartDate);
  const expires = readableDay(offerEndDate);
  // With neither day, the line would have no date to show, so the bar and box are left out as
  // well.
  if (!begins && !expires) return null;
  return (
    <View style={styles.row}>
      <View style={styles.bar} />
      <View style={styles.box}>
        <Text maxFontSizeMultiplier={1.25} style={styles.text}>
          {begins ? `Offer Begins ${begins}` : `Offer Expires ${expires}`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bar: { width: 5, backgroundColor: Colors.BRAND_PRIMARY },
  box: { flex: 1, padding: Spacing.X3, backgroundColor: Colors.GRAY_50 },
  text: { ...HeadingTextStyles.title7, color: Colors.TEXT },
});
