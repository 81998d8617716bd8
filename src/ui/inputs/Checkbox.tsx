/*
 * Draws a box and its label as one pressable control without any state of its own. A press sends
 * the opposite of `value` to the parent, which has to pass it back before the tick appears or goes
 * away.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { InputStyles } from './InputStyles';

interface CheckboxProps {
  value?: boolean;
  onChange: (isTicked: boolean) => void;
  label: string;
  /** Names a checkbox without a visible label for screen readers. */
  spokenLabel?: string;
  isBold?: boolean;
  disabled?: boolean;
}

/** A checkbox that always shows `value`. A press only calls `onChange`. */
export function Checkbox({
  value = false,
  onChange,
  label,
  spokenLabel = label,
  isBold = false,
  disabled = false,
}: CheckboxProps) {
  // With the label "News" and a `value` of true, a screen reader gets "News checkbox is checked".
  // The tests find the checkbox by this wording, so a change here affects them too.
  return (
    <Pressable
      accessibilityLabel={`${spokenLabel} checkbox is ${value ? 'checked' : 'unchecked'}`}
      aria-checked={value}
      disabled={disabled}
      hitSlop={ICON_HIT_SLOP}
      onPress={() => onChange(!value)}
      role="checkbox"
      style={InputStyles.checkboxInputContainer}
    >
      <View style={InputStyles.checkboxContainer}>
        {value && <Icons.Check bold color={Colors.BRAND_PRIMARY} size={16} />}
      </View>
      <Text maxFontSizeMultiplier={2} style={[InputStyles.checkboxLabel, isBold && styles.bold]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD } });
