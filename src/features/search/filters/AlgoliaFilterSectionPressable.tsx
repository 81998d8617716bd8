/*
 * Draws one filter value in one of two forms and reports a press with the value's label. It keeps
 * no state: whether the value is checked comes from isRefined, so the mark changes only when the
 * caller passes a new item.
 */
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import type { FilterValue } from '../state/filterSections';
import { ColorSwatch } from './ColorSwatch';
import { FilterCheckRow } from './FilterCheckRow';

interface AlgoliaFilterSectionPressableProps {
  item: FilterValue;
  onPress: (label: string) => void;
  isColor: boolean;
}

/** A value of an attribute. Colors are shown as swatches, others as rows with a checkbox. */
export function AlgoliaFilterSectionPressable({
  item: { label, count, isRefined },
  onPress,
  isColor,
}: AlgoliaFilterSectionPressableProps) {
  // Only the label is handed back. AlgoliaFilterSection puts the attribute in front of it.
  const choose = () => onPress(label);
  if (!isColor) {
    return <FilterCheckRow count={count} isChecked={isRefined} label={label} onPress={choose} />;
  }
  // The spoken label leaves out the count, which is given as the value text instead. The visible
  // text holds both, as in "Red (12)".
  return (
    <Tappable
      accessibilityLabel={label}
      aria-checked={isRefined}
      aria-valuetext={String(count)}
      onPress={choose}
      role="checkbox"
      style={styles.tile}
    >
      <ColorSwatch color={label} isSelected={isRefined} padding={3} width={44} />
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {`${label} (${count})`}
      </Text>
    </Tappable>
  );
}

/**
 * A width of 25% puts four tiles on each line of the wrapping row in AlgoliaFilterSectionBody.
 */
const styles = StyleSheet.create({
  tile: { width: '25%', alignItems: 'center', gap: Spacing.X1, paddingVertical: Spacing.X2 },
  label: {
    color: Colors.TEXT,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: 13,
    textAlign: 'center',
  },
});
