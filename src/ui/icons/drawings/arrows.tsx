/*
 * Draws chevrons, corner arrows and a pair of arrows that meet. Directions are looked up in two
 * tables: one holds path data for a chevron, the other holds library icons by first and second
 * direction. Both lookups have a fallback, so a direction without an entry never throws.
 */
import CornerDownLeft from 'lucide-react-native/icons/corner-down-left';
import CornerDownRight from 'lucide-react-native/icons/corner-down-right';
import CornerLeftDown from 'lucide-react-native/icons/corner-left-down';
import CornerLeftUp from 'lucide-react-native/icons/corner-left-up';
import CornerRightDown from 'lucide-react-native/icons/corner-right-down';
import CornerRightUp from 'lucide-react-native/icons/corner-right-up';
import CornerUpLeft from 'lucide-react-native/icons/corner-up-left';
import CornerUpRight from 'lucide-react-native/icons/corner-up-right';
import { Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';
import { type IconProps, IconWrapper } from '../IconWrapper';
import { Outline } from '../outline';

export type Direction = 'up' | 'right' | 'down' | 'left';

/**
 * Each chevron is one open line through three points. For `right` it starts at 9,6, has its tip at
 * 15,12 and ends at 9,18.
 */
const chevrons: Record<Direction, string> = {
  up: 'm6 15 6-6 6 6',
  right: 'm9 6 6 6-6 6',
  down: 'm6 9 6 6 6-6',
  left: 'm15 6-6 6 6 6',
};

/**
 * A direction outside the type, as untyped data may bring, gives the down chevron.
 */
export function Chevron({ direction = 'down', ...look }: IconProps & { direction?: Direction }) {
  return (
    <Outline {...look}>
      <Path d={chevrons[direction] ?? chevrons.down} />
    </Outline>
  );
}

/**
 * The outer key is the first direction and the inner key the second. Equal or opposite pairs have
 * no entry, as they make no corner.
 */
const corners = {
  up: { left: CornerUpLeft, right: CornerUpRight },
  right: { up: CornerRightUp, down: CornerRightDown },
  down: { left: CornerDownLeft, right: CornerDownRight },
  left: { up: CornerLeftUp, down: CornerLeftDown },
};

interface CornerArrowProps extends IconProps {
  firstDirection?: Direction;
  secondDirection?: Direction;
}

/** Draws nothing if the two directions don't form a corner. */
export function CornerArrow({
  color = Colors.TEXT,
  size = 24,
  firstDirection = 'up',
  secondDirection = 'right',
}: CornerArrowProps) {
  // The wider type admits any second direction and makes the result possibly undefined. `up` then
  // `down` finds nothing, so an empty wrapper of the requested size is returned.
  const turns: Partial<Record<Direction, typeof CornerUpRight>> = corners[firstDirection] ?? {};
  const Drawing = turns[secondDirection];
  return Drawing ? <Drawing color={color} size={size} /> : <IconWrapper size={size} />;
}

export function Merge(look: IconProps) {
  return (
    <Outline {...look}>
      <Path d="M2 12h7M6 8.5 9.5 12 6 15.5M22 12h-7M18 8.5 14.5 12l3.5 3.5" />
    </Outline>
  );
}
