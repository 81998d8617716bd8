import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { G } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';
import { type IconProps, IconWrapper } from './IconWrapper';

interface OutlineProps extends IconProps {
  strokeWidth?: number;
  children: ReactNode;
}

/** An outline icon of our own, drawn like the library's: round strokes, 2 of 24 units wide. */
export function Outline({ color = Colors.TEXT, size, strokeWidth = 2, children }: OutlineProps) {
  return (
    <IconWrapper size={size}>
      <G stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round">
        {children}
      </G>
    </IconWrapper>
  );
}

/** Gives an icon of the library our default color and size. */
export function outlined(
  Drawing: LucideIcon,
  { color: usualColor = Colors.TEXT, size: usualSize = 24 }: IconProps = {},
) {
  return function OutlinedIcon({ color = usualColor, size = usualSize }: IconProps) {
    return <Drawing color={color} size={size} />;
  };
}
