/*
 * Draws the aiming mark as two white SVG paths in a fixed 135 by 119 coordinate system. `width`
 * and `height` only scale it.
 */
import Svg, { Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';

interface BarcodeReticleProps {
  width?: number;
  height?: number;
}

/**
 * The lines run 2 units inside the edges because the stroke is 4 wide: any closer, and its outer
 * half would be cut off.
 */
const CORNERS = [
  'M2 26 V10 Q2 2 10 2 H26',
  'M109 2 H125 Q133 2 133 10 V26',
  'M133 93 V109 Q133 117 125 117 H109',
  'M26 117 H10 Q2 117 2 109 V93',
];

/** Four corners and a line to aim the camera with. */
export const BarcodeReticle = ({ width = 135, height = 119 }: BarcodeReticleProps) => (
  <Svg
    fill="none"
    height={height}
    stroke={Colors.WHITE}
    strokeLinecap="round"
    strokeLinejoin="round"
    viewBox="0 0 135 119"
    width={width}
  >
    <Path d={CORNERS.join('')} strokeWidth={4} />
    <Path d="M22 59.5 H113" strokeWidth={7} />
  </Svg>
);
