import { StyleSheet, Text, View } from 'react-native';
import { ToggleSwitchValue } from '@/ui/controls/ToggleSwitchValue';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface AddressOptionSwitchProps {
  label: string;
  isOn: boolean;
  onToggle: (isOn: boolean) => void;
}

/** What else is done with an address. */
export const AddressOptionSwitch = ({ label, isOn, onToggle }: AddressOptionSwitchProps) => (
  <View style={styles.row}>
    <ToggleSwitchValue onToggle={() => onToggle(!isOn)} value={isOn}>
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {label}
      </Text>
    </ToggleSwitchValue>
  </View>
);

const styles = StyleSheet.create({
  row: {
    marginBottom: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X4,
    backgroundColor: Colors.WHITE,
  },
  label: { ...BodyTextStyles.medium, flexShrink: 1, marginLeft: Spacing.X3, color: Colors.TEXT },
});
