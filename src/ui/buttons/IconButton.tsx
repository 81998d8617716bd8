import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';

interface IconButtonProps extends Pick<PressableProps, 'children' | 'disabled' | 'onPress'> {
  /** What it does, for those who don't see the icon. */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** An icon to press, also a little beside it. */
export const IconButton = ({ label, style, ...button }: IconButtonProps) => (
  <Pressable
    {...button}
    accessibilityLabel={label}
    accessibilityRole="button"
    hitSlop={ICON_HIT_SLOP}
    style={({ pressed }) => [style, pressed && styles.pressed]}
  />
);

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
