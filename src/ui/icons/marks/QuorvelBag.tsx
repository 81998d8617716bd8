/*
 * Draws a bag with a handle, a dot on its upper left corner and a filled monogram on its body. The
 * bag is stroked, while the dot and the monogram are filled, all in the same color.
 */
import { Circle, G, Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';
import { type IconProps, IconWrapper } from '../IconWrapper';

/**
 * Drawn in larger coordinates than the bag's. The transform scales first and then moves, so the
 * point 66.5,82.1 lands at about 61.6,68.2, inside the body.
 */
const monogram =
  'M66.5 82.1l-1.7 3.9q-0.9-0.4-2.2-1.2-1.3-0.8-2.7-1.9-1.3-1.1-2.2-2.3l0 0q-0.2 0-0.4 0-0.2 0-0.3 0l0 0q-3.9 0-6.2-1.2-2.3-1.2-3.3-3.4-1-2.2-1-5.2l0 0 0-11.1q0-3.1 1-5.2 1-2.2 3.3-3.3 2.3-1.2 6.2-1.2l0 0q4 0 6.2 1.2 2.3 1.2 3.3 3.3 1 2.2 1 5.2l0 0 0 11.1q0 2.1-0.5 3.8-0.5 1.7-1.4 2.9-1 1.2-2.7 2l0 0q0.6 0.5 1.2 1 0.6 0.5 1.2 0.9 0.6 0.4 1.2 0.7l0 0m-9.5-6.2l0 0q1.2 0 1.7-0.5 0.6-0.5 0.8-1.3 0.2-0.8 0.1-1.7l0 0 0-14.3q0-0.9-0.1-1.7-0.2-0.8-0.8-1.3-0.6-0.5-1.7-0.5l0 0q-1.2 0-1.8 0.5-0.5 0.5-0.7 1.3-0.2 0.8-0.1 1.7l0 0 0 14.3q0 0.8 0.1 1.7 0.1 0.8 0.7 1.3 0.5 0.5 1.8 0.5';

/** Rows draw it at size 44, where it matches the other icons in size and line width. */
export function QuorvelBag({ color = Colors.GRAY_700, size }: IconProps) {
  // At size 44 the 5-unit stroke comes out about 1.96 wide, as 44 / 112 × 5.
  return (
    <IconWrapper size={size} viewBox="0 0 112 102">
      <G stroke={color} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M33 41h46l3 30a5 5 0 0 1-5 6H35a5 5 0 0 1-5-6Z" />
        <Path d="M45 41v-5a11 11 0 0 1 22 0v5" />
      </G>
      <Circle cx={33} cy={41} r={5} fill={color} />
      <Path d={monogram} fill={color} transform="translate(25 23) scale(0.55)" />
    </IconWrapper>
  );
}
