/*
 * Draws a number in a small pill in the brand colour, which grows sideways for longer numbers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { FONT_FAMILY } from '@/ui/theme/type';

export const NumberBadge = ({ number }: { number: number }) => (
  <View style={styles.badge}>
    <Text maxFontSizeMultiplier={1.5} style={styles.number}>
      {number}
    </Text>
  </View>
);

/**
 * Serves as both height and least width, so a single digit gives a circle of 21 by 21, while wider
 * text stretches it.
 */
const SIZE = 21;

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SIZE,
    height: SIZE,
    paddingHorizontal: 4,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
  number: { color: Colors.WHITE, fontFamily: FONT_FAMILY.ROBOTO_CONDENSED.BOLD, fontSize: 12 },
});
