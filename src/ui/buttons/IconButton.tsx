import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';
import { Tappable } from './Tappable';

interface IconButtonProps
  extends Pick<PressableProps, 'aria-selected' | 'children' | 'disabled' | 'id' | 'onPress'> {
  /** What it does, for those who don't see the icon. */
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** An icon to press, also a little beside it. */
export const IconButton = ({ label, ...button }: IconButtonProps) => (
  <Tappable
    {...button}
    accessibilityLabel={label}
    accessibilityRole="button"
    hitSlop={ICON_HIT_SLOP}
  />
);
