/*
 * Draws one row of a review: a small label, the chosen value in bold below it and, if there is
 * one, a detail in the label's style. The texts take all the width that is left, which keeps the
 * Edit button at the right edge. The button's accessibility label contains the row's label, so a
 * screen reader can tell the buttons of several rows apart.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface ChosenRowProps {
  label: string;
  /**
   * If undefined, the row is still drawn, with an empty text in this place.
   */
  value?: string;
  /**
   * An empty string counts as no detail. The `!!` matters: React Native can't draw a bare string
   * outside a Text.
   */
  detail?: string;
  /** Without this, the choice can't be changed. */
  onEdit?: () => void;
}

/** Something that the shopper has chosen, with a button to change it. */
export const ChosenRow = ({ label, value, detail, onEdit }: ChosenRowProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text maxFontSizeMultiplier={2} style={styles.label}>
        {label}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={styles.value}>
        {value}
      </Text>
      {!!detail && (
        <Text maxFontSizeMultiplier={1.5} style={styles.label}>
          {detail}
        </Text>
      )}
    </View>
    {onEdit && <TextButton accessibilityLabel={`Edit ${label}`} onPress={onEdit} title="Edit" />}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
    backgroundColor: Colors.WHITE,
  },
  texts: { flex: 1 },
  label: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
  value: { ...BodyTextStyles.large, fontFamily: FONT_FAMILY.ROBOTO.BOLD, fontSize: 18 },
});
