import { InputAccessoryView, StyleSheet, View } from 'react-native';
import { isIOS } from '@/platform/os';
import { Tappable } from '@/ui/buttons/Tappable';
import { selectIcon } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

interface KeyboardAccessoryViewRoundButtonProps {
  onPress: () => void;
  disabled?: boolean;
  /** The `inputAccessoryViewID` of the text entries that the bar belongs to. */
  inputAccessoryViewId: string;
  /** Belongs to no entry. */
  showAsStickyButton?: boolean;
  iconName: string;
}

/** A form's round button over the keyboard. iOS only. */
export function KeyboardAccessoryViewRoundButton({
  onPress,
  disabled = false,
  inputAccessoryViewId,
  showAsStickyButton = false,
  iconName,
}: KeyboardAccessoryViewRoundButtonProps) {
  if (!isIOS()) return null;
  return (
    <InputAccessoryView nativeID={showAsStickyButton ? undefined : inputAccessoryViewId}>
      <View style={styles.bar}>
        <Tappable
          accessibilityLabel="submit"
          accessibilityRole="button"
          disabled={disabled}
          onPress={onPress}
          style={[styles.button, disabled && styles.disabled]}
        >
          {selectIcon(iconName, Colors.WHITE)}
        </Tappable>
      </View>
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', padding: Spacing.X3 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
  disabled: { opacity: 0.6 },
});
