/*
 * Draws one choice as a radio button beside a label and a line of details. It keeps no state: the
 * parent says whether it is selected and changes that in the press handler. Row and radio button
 * share this handler, so it should set the choice, not toggle it.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface CustomerSupportOptionProps {
  label: string;
  details: string;
  selected: boolean;
  onPress: () => void;
}

/** One way to reach the retailer. */
export const CustomerSupportOption = ({
  label,
  details,
  selected,
  onPress,
}: CustomerSupportOptionProps) => (
  <Pressable onPress={onPress} style={styles.row}>
    <RadioButton isSelected={selected} label={label} onPress={onPress} />
    <View style={styles.texts}>
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {label}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={styles.details}>
        {details}
      </Text>
    </View>
  </Pressable>
);

/**
 * The texts take the remaining width, so long details wrap beside the radio button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X4, paddingVertical: Spacing.X3 },
  texts: { flex: 1 },
  label: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  details: { ...BodyTextStyles.small, color: Colors.NEUTRAL_DARK },
});
