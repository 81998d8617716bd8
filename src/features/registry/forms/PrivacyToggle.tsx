/*
 * Shows a labeled switch for making a registry private. It keeps no state: the switch shows
 * `value`, and a change goes to the caller through `onValueChange`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SITE_NAME } from '@/core/config/environment';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface PrivacyToggleProps {
  value: boolean;
  /**
   * The caller must pass the new value back as `value`, or the switch's input stays the same.
   */
  onValueChange: (isPrivate: boolean) => void;
}

/**
 * Shared by the visible text and the switch's spoken label, so the two can't differ.
 */
const LABEL = `Make my registry or wishlist private across ${SITE_NAME}`;

export const PrivacyToggle = ({ value, onValueChange }: PrivacyToggleProps) => (
  <View style={styles.row}>
    <Text maxFontSizeMultiplier={1.5} style={styles.label}>
      {LABEL}
    </Text>
    <ToggleSwitch onToggle={onValueChange} spokenLabel={LABEL} value={value} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    marginBottom: Spacing.X6,
  },
  label: { ...BodyTextStyles.small, flex: 1, color: Colors.TEXT, fontWeight: 500 },
});
