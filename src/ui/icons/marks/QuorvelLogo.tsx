/*
 * Draws the logo as a single filled SVG path whose default size of 20 by 17 closely matches the
 * proportions of the 28.41 by 24.23 view box.
 */
import Svg, { Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';

/**
 * The inner circle runs in the opposite direction to the outer one, so the nonzero fill rule
 * leaves a hole there.
 */
const sign =
  'M13.76 1.14a10.6 10.6 0 1 1 0 21.2 10.6 10.6 0 0 1 0-21.2zm0 3.4a7.2 7.2 0 1 0 0 14.4 7.2 7.2 0 0 0 0-14.4zM6.57 15.14l4.73-6.8 2.38 3.4 1.59-1.9 6.06 6.06-2.65 4.54H8.84zM17.55 16.09h4.35L26.25 23.1h-4.35z';

interface QuorvelLogoProps {
  width?: number;
  height?: number;
  color?: string;
}

/** The retailer's logo: a Q around a mountain ridge. */
export const QuorvelLogo = ({
  width = 20,
  height = 17,
  color = Colors.BRAND_PRIMARY,
}: QuorvelLogoProps) => (
  <Svg height={height} viewBox="0 0 28.41 24.23" width={width}>
    <Path d={sign} fill={color} />
  </Svg>
);
