/*
 * Draws the centred text button for deleting the account; it only passes the press on, so any
 * question to the customer and the deletion itself are up to the caller's `onPress`.
 */
import { StyleSheet, Text } from 'react-native';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

export const DeleteAccountButton = ({ onPress }: { onPress: () => void }) => (
  <PressableWrapper accessibilityRole="button" onPress={onPress} style={styles.panel}>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      Delete My Account
    </Text>
  </PressableWrapper>
);

const styles = StyleSheet.create({
  panel: { padding: Spacing.X4 },
  text: { ...BodyTextStyles.medium, color: Colors.BRAND_PRIMARY, textAlign: 'center' },
});
