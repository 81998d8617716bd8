/*
 * Draws a text label and, to its right, the stars for a rating.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Stars } from '@/ui/controls/Stars';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

interface StarRatingPDPProps {
  /** From 0 to 5. */
  rating?: number;
  /**
   * Drawn as given and not derived from `rating`, so the caller must keep the two in step, such as
   * `4.5/5` with 4.5.
   */
  label?: string;
  variant?: string;
}

/** A label followed by stars. */
export const StarRatingPDP = ({ rating = 0, label = '', variant }: StarRatingPDPProps) => (
  <View style={styles.row}>
    <Text maxFontSizeMultiplier={1.5} style={styles.label}>
      {label}
    </Text>
    <Stars rating={rating} variant={variant} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { ...HeadingTextStyles.title3, marginRight: Spacing.X1, color: Colors.TEXT },
});
