/*
 * Draws five tappable stars as a radio group, with an optional line of text below. The chosen
 * rating isn't kept here: a tap only passes the star's number to `onPress`, and the stars change
 * once the parent passes the new `rating` back.
 */
import { StyleSheet, Text, View } from 'react-native';
import { countOf } from '@/core/text/countOf';
import { Tappable } from '@/ui/buttons/Tappable';
import { StarRatingStyles } from '@/ui/controls/StarRating';
import { Stars } from '@/ui/controls/Stars';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface StarRatingPressableProps {
  /** 0 if no rating is chosen. */
  rating: number;
  /**
   * Gets 1 to 5. A tap can't return the rating to 0.
   */
  onPress: (stars: number) => void;
  color?: string;
  variant?: string;
  subtitle?: string;
}

/**
 * Each star is drawn on its own, with `rating - star + 1` as its rating. For a rating of 3, the
 * five get 3, 2, 1, 0 and -1: at least 1 up to the chosen star, 0 or less after it.
 */
const STARS = [1, 2, 3, 4, 5];

/** Lets the shopper choose a rating. */
export const StarRatingPressable = ({
  rating,
  onPress,
  color = Colors.BRAND_PRIMARY,
  variant = 'xlarge',
  subtitle,
}: StarRatingPressableProps) => (
  <View style={styles.rating}>
    <View
      accessibilityLabel={rating ? `${rating} out of 5 stars` : ''}
      role="radiogroup"
      style={StarRatingStyles.container}
    >
      {STARS.map((star) => (
        <Tappable
          accessibilityLabel={countOf(star, 'star')}
          aria-checked={star === rating}
          key={star}
          onPress={() => onPress(star)}
          role="radio"
        >
          <Stars color={color} count={1} rating={rating - star + 1} variant={variant} />
        </Tappable>
      ))}
    </View>
    {subtitle && (
      <Text maxFontSizeMultiplier={1.5} style={styles.subtitle}>
        {subtitle}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  rating: { alignItems: 'center', gap: Spacing.X2 },
  subtitle: { ...BodyTextStyles.medium, color: Colors.TEXT },
});
