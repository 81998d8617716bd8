/*
 * Fills a rectangle of the given size with thin diagonal lines by repeating one square tile.
 */
import Svg, { Defs, Line, Pattern, Rect } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';

/**
 * The line joins opposite corners of the tile, so neighbouring tiles form unbroken diagonals.
 */
const CELL = 10;

export const DiagonalHatch = ({ height, width }: { height: number; width: number }) => (
  <Svg height={height} width={width}>
    <Defs>
      <Pattern height={CELL} id="hatch" patternUnits="userSpaceOnUse" width={CELL}>
        <Line stroke={Colors.GRAY_100} strokeWidth={1} x1={0} x2={CELL} y1={CELL} y2={0} />
      </Pattern>
    </Defs>
    <Rect fill="url(#hatch)" height={height} width={width} />
  </Svg>
);
