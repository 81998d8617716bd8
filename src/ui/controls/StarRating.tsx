/*
 * Shows a row of stars with an optional text beside it. The rating takes two paths: as a number to
 * the drawing, and as given into the sentence for screen readers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { Stars } from './Stars';

/** The rating for screen readers. Empty if there is none yet. */
export const spokenRating = (rating: number | string): string =>
  Number(rating) === 0 ? '' : `${rating} out of 5 stars`;

interface StarRatingProps {
  /** From 0 to 5. */
  rating?: number | string;
  variant?: 'small' | 'medium' | 'large' | 'xlarge';
  label?: string;
  labelSize?: number;
}

export function StarRating({
  rating = 0,
  variant = 'large',
  label = '',
  labelSize = 14,
}: StarRatingProps) {
  // An empty sentence also removes the role and the grouping as one element, so an unrated product
  // isn't announced as an image. The rating '' counts as 0 here, because `Number('')` is 0.
  const spoken = spokenRating(rating);
  return (
    <View
      accessibilityLabel={spoken}
      accessible={spoken !== ''}
      role={spoken ? 'img' : undefined}
      style={StarRatingStyles.container}
    >
      <Stars rating={Number(rating)} variant={variant} />
      <Text maxFontSizeMultiplier={1.5} style={[styles.label, { fontSize: labelSize }]}>
        {label}
      </Text>
    </View>
  );
}

export const StarRatingStyles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center' },
});

const styles = StyleSheet.create({
  label: { fontFamily: FONT_FAMILY.ROBOTO.REGULAR, marginLeft: Spacing.X1 },
});
