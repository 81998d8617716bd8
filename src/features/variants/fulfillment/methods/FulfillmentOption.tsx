/*
 * Draws one delivery method as a tappable box with an icon, a label and an optional subtitle. It
 * holds no state: the parent decides which option is selected and reacts to the tap. The look
 * combines two independent flags, so an option can be selected and unavailable at once.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { SelectedMark } from '@/ui/controls/SelectedMark';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface FulfillmentOptionProps {
  icon: ReactNode;
  label: string;
  /**
   * Left out if it is empty. The double negation there matters, since React Native can't render a
   * bare empty string outside a Text.
   */
  subtitle?: string;
  /**
   * The check mark also needs the option to be available. A selected but unavailable one gets only
   * a border.
   */
  isSelected: boolean;
  /** It can still be selected, which shows the reason. */
  isUnavailable?: boolean;
  /** Whether the options are next to each other rather than stacked. */
  isInRow: boolean;
  /**
   * Called for unavailable options too, as the tap isn't disabled.
   */
  onPress: () => void;
}

/** A delivery method to choose. */
export const FulfillmentOption = ({
  icon,
  label,
  subtitle,
  isSelected,
  isUnavailable = false,
  isInRow,
  onPress,
}: FulfillmentOptionProps) => (
  <Tappable
    aria-selected={isSelected}
    onPress={onPress}
    role="button"
    style={[
      styles.option,
      isInRow && styles.inRow,
      isSelected && styles.selected,
      isUnavailable && styles.unavailable,
      isUnavailable && isSelected && styles.selectedUnavailable,
    ]}
  >
    {icon}
    <Text maxFontSizeMultiplier={1.5} style={styles.label}>
      {label}
    </Text>
    {!!subtitle && (
      <Text maxFontSizeMultiplier={1.5} style={styles.subtitle}>
        {subtitle}
      </Text>
    )}
    {isSelected && !isUnavailable && <SelectedMark />}
  </Tappable>
);

/**
 * Later styles win in the list above, so selectedUnavailable has to follow selected for its grey
 * border to replace the brand colour. The border is 2 wide in every state, so selecting an option
 * doesn't shift the layout.
 */
const styles = StyleSheet.create({
  option: {
    alignItems: 'center',
    padding: Spacing.X3,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: Colors.NEUTRAL_LIGHT,
  },
  inRow: { flex: 1 },
  selected: { borderColor: Colors.BRAND_PRIMARY },
  unavailable: { backgroundColor: Colors.NEUTRAL_LIGHT, opacity: 0.6 },
  selectedUnavailable: { borderColor: Colors.GRAY_500 },
  label: {
    ...BodyTextStyles.small,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    color: Colors.TEXT,
    textAlign: 'center',
  },
  subtitle: { ...BodyTextStyles.extraSmall, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
