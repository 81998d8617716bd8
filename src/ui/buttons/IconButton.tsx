import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';
import { Tappable } from './Tappable';

interface IconButtonProps
  extends Pick<
    PressableProps,
    'aria-selected' | 'aria-valuetext' | 'children' | 'disabled' | 'id' | 'onPress'
  > {
  /** Says what the button does, for screen readers. */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** An icon to press. Taps slightly beside the icon count too. */
export const IconButton = ({ label, ...button }: IconButtonProps) => (
  <Tappable
    {...button}
    accessibilityLabel={label}
    accessibilityRole="button"
    hitSlop={ICON_HIT_SLOP}
  />
);
