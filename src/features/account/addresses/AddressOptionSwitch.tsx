import { StyleSheet, Text, View } from 'react-native';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface AddressOptionSwitchProps {
  label: string;
  isOn: boolean;
  onToggle: (isOn: boolean) => void;
}

/** A switch for what else to do with the address. */
export const AddressOptionSwitch = ({ label, isOn, onToggle }: AddressOptionSwitchProps) => (
  <View style={styles.row}>
    <ToggleSwitch onToggle={onToggle} spokenLabel={label} value={isOn}>
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {label}
      </Text>
    </ToggleSwitch>
  </View>
);

const styles = StyleSheet.create({
  row: {
    marginBottom: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X4,
    backgroundColor: Colors.WHITE,
  },
  label: { ...BodyTextStyles.medium, flexShrink: 1, marginLeft: Spacing.X3, color: Colors.TEXT },
});
