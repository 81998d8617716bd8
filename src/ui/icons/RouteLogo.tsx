/*
 * Draws a five-letter word as a single filled path in a 60 by 10 frame.
 */
import Svg, { Path } from 'react-native-svg';
import { Colors } from '../theme/colors';

/**
 * The inner subpaths of the first two letters are holes. The `evenodd` fill rule keeps them open
 * whichever way they are wound.
 */
const letters =
  'M0 0h5.6a3.2 3.2 0 0 1 1.3 6.12L9 10H6.3L4.5 6.4H2.4V10H0zM2.4 2.2v2h3a1 1 0 0 0 0-2zM17.75 0a5 5 0 1 1 0 10 5 5 0 1 1 0-10zM17.75 2.3a2.7 2.7 0 1 0 0 5.4 2.7 2.7 0 1 0 0-5.4zM26.5 0h2.4v5.5a2.1 2.1 0 0 0 4.2 0V0h2.4v5.5a4.5 4.5 0 0 1-9 0zM39.25 0h9v2.2h-3.3V10h-2.4V2.2h-3.3zM52 0h8v2.2h-5.6v1.7h4.8V6h-4.8v1.8H60V10h-8z';

interface RouteLogoProps {
  /**
   * Width and height don't stretch the letters: a width of 120 with the default height of 10 still
   * draws them 60 wide, centered.
   */
  width?: number;
  height?: number;
  color?: string;
}

/** The logo of the package protection service. */
export const RouteLogo = ({ width = 60, height = 10, color = Colors.BLACK }: RouteLogoProps) => (
  <Svg
    accessibilityLabel="Route"
    height={height}
    preserveAspectRatio="xMidYMid meet"
    viewBox="0 0 60 10"
    width={width}
  >
    <Path d={letters} fill={color} fillRule="evenodd" />
  </Svg>
);
