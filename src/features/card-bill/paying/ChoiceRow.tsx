/*
 * Draws one option as a row with a radio button, texts and an optional icon. It keeps no state, so
 * the parent decides which option is selected. The row itself isn't accessible, so that screen
 * readers find the radio button and its label instead.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface ChoiceRowProps {
  title: string;
  /**
   * If this is missing or empty, its line is left out and the label falls back to the title.
   */
  description?: string;
  /** The label for screen readers. */
  label?: string;
  isSelected?: boolean;
  disabled?: boolean;
  titleColor?: string;
  icon?: ReactNode;
  /**
   * Used by both the row and the radio button. A selected option disables only the radio button,
   * so a tap on the row can call this again.
   */
  onPress: () => void;
}

/** One of several options. It can be tapped anywhere. */
export const ChoiceRow = ({
  title,
  description,
  label = description || title,
  isSelected = false,
  disabled = false,
  titleColor = Colors.TEXT,
  icon,
  onPress,
}: ChoiceRowProps) => (
  <Tappable
    accessible={false}
    disabled={disabled}
    onPress={onPress}
    style={[styles.row, disabled && styles.dimmed]}
  >
    <RadioButton
      isDisabled={disabled || isSelected}
      isSelected={isSelected}
      label={label}
      onPress={onPress}
    />
    <View style={styles.texts}>
      <Text maxFontSizeMultiplier={1.5} style={[styles.title, { color: titleColor }]}>
        {title}
      </Text>
      {!!description && (
        <Text maxFontSizeMultiplier={1.5} style={styles.description}>
          {description}
        </Text>
      )}
    </View>
    {icon}
  </Tappable>
);

/**
 * The height of 72 is a minimum, so the row can grow with long or enlarged text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    minHeight: 72,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X3,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
  },
  dimmed: { opacity: 0.6 },
  texts: { flex: 1 },
  title: { ...BodyTextStyles.large, fontFamily: FONT_FAMILY.ROBOTO.BOLD, fontSize: 18 },
  description: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
});
