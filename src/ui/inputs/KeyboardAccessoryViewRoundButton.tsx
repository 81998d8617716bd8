import { InputAccessoryView, StyleSheet, View } from 'react-native';
import { isIOS } from '@/platform/os';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { Spacing } from '@/ui/theme/spacing';

interface KeyboardAccessoryViewRoundButtonProps {
  onPress: () => void;
  disabled?: boolean;
  /** The `inputAccessoryViewID` of the text inputs that show this button. */
  inputAccessoryViewId: string;
  /** Shows the button all the time, not only for those inputs. */
  showAsStickyButton?: boolean;
  iconName: string;
}

/** A form's round button on top of the keyboard. iOS only. */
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
        <RoundButton disabled={disabled} iconName={iconName} onPress={onPress} />
      </View>
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', padding: Spacing.X3 },
});
