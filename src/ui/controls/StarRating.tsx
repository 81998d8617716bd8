import { StyleSheet, Text, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { Stars } from './Stars';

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
  const isRated = Number(rating) !== 0;
  return (
    <View
      accessibilityLabel={isRated ? `${rating} out of 5 stars` : ''}
      accessible={isRated}
      role={isRated ? 'img' : undefined}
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
