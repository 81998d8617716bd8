/*
 * Shows the message as centered text, or nothing when it is empty, so screens can include the
 * banner without a condition of their own.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '../theme/colors';
import { Spacing } from '../theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '../theme/type';

/** A message about shipping for all shoppers. Currently there is none. */
const MESSAGE: string = '';

export const ShippingBanner = () =>
  MESSAGE ? (
    <Text maxFontSizeMultiplier={1.5} style={styles.banner}>
      {MESSAGE}
    </Text>
  ) : null;

/**
 * The font family follows the spread, so it wins over one from the body style.
 */
const styles = StyleSheet.create({
  banner: {
    ...BodyTextStyles.small,
    padding: Spacing.X2,
    backgroundColor: Colors.TAN,
    color: Colors.TEXT,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    textAlign: 'center',
  },
});
