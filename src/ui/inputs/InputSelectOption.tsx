/*
 * Renders one row of an option list, with a check mark if it is selected and a line below. Once
 * laid out, the selected row reports a scroll offset, which lets the list open with that row in
 * view.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { InputStyles } from './InputStyles';

interface InputSelectOptionProps {
  name?: string;
  isSelected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /** Called by the selected option with the scroll offset that shows it as the third row. */
  onLayout?: (offset: number) => void;
}

export function InputSelectOption({
  name = 'Button',
  isSelected = false,
  disabled = false,
  onPress,
  onLayout,
}: InputSelectOptionProps) {
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        // With rows 50 high, the sixth one has y = 250 and reports 250 - 100 = 150, which leaves
        // two rows above it. The first two rows give a negative offset.
        if (isSelected) onLayout?.(layout.y - 2 * layout.height);
      }}
    >
      <Tappable
        accessibilityLabel={`${name} option is ${isSelected ? 'selected' : 'not selected'}`}
        accessibilityRole="button"
        android_ripple={{ color: Colors.NEUTRAL_LIGHT }}
        disabled={disabled}
        onPress={onPress}
        style={InputStyles.selectOptionContainer}
      >
        <View style={styles.mark}>{isSelected && <Icons.Check size={12} />}</View>
        <Text maxFontSizeMultiplier={1.5} style={InputStyles.selectOptionText}>
          {name}
        </Text>
      </Tappable>
      <View style={InputStyles.line} />
    </View>
  );
}

/**
 * The box keeps its size without the check mark, so the names of all options line up.
 */
const styles = StyleSheet.create({ mark: { width: 12, height: 12 } });
