/*
 * Draws the rows from which a shopper picks a way to contact support. The shared row only shows
 * what it is given, and the two exported variants fill in the label and details. Which row is
 * selected is up to the parent, so a press only calls `onPress`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Pressable } from '@/platform/Pressable';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { selectTodaysSupportHours } from './supportHours';

/**
 * What the parent controls, the same for each variant.
 */
interface OptionProps {
  selected: boolean;
  onPress: () => void;
}

interface CustomerSupportOptionProps extends OptionProps {
  label: string;
  /**
   * Blocks presses on both the row and its radio button, and fades the row to half opacity.
   */
  disabled?: boolean;
  /** Shown below the name. */
  details: string;
}

/** A way to contact customer support. */
export const CustomerSupportOption = ({
  label,
  details,
  selected,
  onPress,
  disabled = false,
}: CustomerSupportOptionProps) => (
  // Keyboards and screen readers use the radio button, not the row.
  <Pressable
    accessible={false}
    disabled={disabled}
    onPress={onPress}
    style={[styles.row, disabled && styles.disabled]}
    tabIndex={-1}
  >
    <RadioButton isDisabled={disabled} isSelected={selected} label={label} onPress={onPress} />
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
 * The hours are read here and not in the shared row, so only the chat option depends on them and
 * renders again when they change.
 */
export const CustomerSupportLiveChatOption = (option: OptionProps) => (
  <CustomerSupportOption
    details={useAppSelector(selectTodaysSupportHours)}
    label="Live Chat"
    {...option}
  />
);

export const CustomerSupportContactUsOption = (option: OptionProps) => (
  <CustomerSupportOption details="Visit the QUORVEL support page" label="Contact Us" {...option} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X4, paddingVertical: Spacing.X3 },
  disabled: { opacity: 0.5 },
  texts: { flex: 1 },
  label: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  details: { ...BodyTextStyles.small, color: Colors.NEUTRAL_DARK },
});
