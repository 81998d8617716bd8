/*
 * Offers two ways to view a wishlist as a pair of radio options. The choice is one boolean held by
 * the caller, so exactly one option is selected at a time. Each option keeps its own expanded
 * state, so folding one description leaves the other as it is.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { RegistryFormSection } from './RegistryFormSection';
import { ViewMoreLink } from './ViewMoreLink';

interface RegistryViewOptionsProps {
  /**
   * True selects the surprise option, false the standard one.
   */
  keepItSurprise: boolean;
  /**
   * Gets the value of the pressed option, not a toggle, so pressing the selected option again
   * reports the same value.
   */
  onKeepItSurpriseChange: (isSurprise: boolean) => void;
}

/** Asks whether the owner of a wishlist wants to see what was bought. */
export const RegistryViewOptions = ({
  keepItSurprise,
  onKeepItSurpriseChange,
}: RegistryViewOptionsProps) => (
  <RegistryFormSection title="Default Wishlist View">
    <ViewOption
      isSelected={keepItSurprise}
      label="Keep it a Surprise"
      onPress={() => onKeepItSurpriseChange(true)}
      text="Want to keep your gifts a surprise? Enabling this option will hide purchased items and their status from your view."
    />
    <ViewOption
      isSelected={!keepItSurprise}
      label="Standard"
      onPress={() => onKeepItSurpriseChange(false)}
      text="Want to see your gifts? Enabling this option will show you purchased items and their status."
    />
  </RegistryFormSection>
);

interface ViewOptionProps {
  isSelected: boolean;
  label: string;
  text: string;
  onPress: () => void;
}

/**
 * The row and the radio button share `onPress`, so a press on the label selects the option as
 * well. `accessible={false}` keeps the row from becoming one element for screen readers, which
 * lets them reach the radio button inside it.
 */
function ViewOption({ isSelected, label, text, onPress }: ViewOptionProps) {
  // Starts expanded, so both descriptions can be read before choosing.
  const [isExpanded, setIsExpanded] = useState(true);
  return (
    <View style={styles.option}>
      <Tappable accessible={false} onPress={onPress} style={styles.row}>
        <RadioButton isSelected={isSelected} label={label} onPress={onPress} />
        <Text maxFontSizeMultiplier={1.5} style={styles.label}>
          {label}
        </Text>
      </Tappable>
      {isExpanded && (
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {text}
        </Text>
      )}
      <ViewMoreLink isExpanded={isExpanded} onToggle={setIsExpanded} />
    </View>
  );
}

/**
 * `flexShrink` lets a long label wrap beside the radio button.
 */
const styles = StyleSheet.create({
  option: { gap: Spacing.X2, paddingTop: Spacing.X4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3 },
  label: { ...BodyTextStyles.medium, flexShrink: 1, color: Colors.TEXT, fontWeight: 500 },
  text: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
});
