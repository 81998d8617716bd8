import { StyleSheet, Text } from 'react-native';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { useBioAuthHardwareLabel, useHasBioAuthHardware } from '../biometric/hardware';

interface BioAuthSwitchProps {
  value: boolean;
  onToggle: (isOn: boolean) => void;
}

/** Offers to sign in with biometrics in the future, if the phone supports it. */
export function BioAuthSwitch({ value, onToggle }: BioAuthSwitchProps) {
  const hasHardware = useHasBioAuthHardware();
  const label = useBioAuthHardwareLabel();
  if (!hasHardware) return null;
  return (
    <ToggleSwitch onToggle={onToggle} spokenLabel={label} value={value}>
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {label}
      </Text>
    </ToggleSwitch>
  );
}

const styles = StyleSheet.create({
  label: { ...BodyTextStyles.medium, flexShrink: 1, marginLeft: Spacing.X3, color: Colors.TEXT },
});
