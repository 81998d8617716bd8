/*
 * Draws a round button in the brand color with a white icon, and leaves the fading while pressed
 * to `Tappable`. Its spoken label is "submit", whichever icon is chosen.
 */
import { StyleSheet } from 'react-native';
import { selectIcon } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Tappable } from './Tappable';

interface RoundButtonProps {
  onPress: () => void;
  disabled?: boolean;
  iconName?: string;
}

/** Submits one step of a flow. */
export const RoundButton = ({
  onPress,
  disabled = false,
  iconName = 'arrowRight',
}: RoundButtonProps) => (
  <Tappable
    accessibilityLabel="submit"
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled]}
  >
    {selectIcon(iconName, Colors.WHITE)}
  </Tappable>
);

/**
 * The radius must stay half of the width and height, here 30 of 60, or the shape is no longer a
 * circle.
 */
const styles = StyleSheet.create({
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
