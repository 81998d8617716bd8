/*
 * Draws icons for shopping and delivery. Some are built from shapes in the shared outline, two add
 * a path to a library icon by passing it as a child, and the airplane uses a frame of 100 by 100
 * with its own fills and strokes.
 */
import CopyDrawing from 'lucide-react-native/icons/copy';
import SearchDrawing from 'lucide-react-native/icons/search';
import { Circle, G, Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';
import { type IconProps, IconWrapper } from '../IconWrapper';
import { Outline } from '../outline';

/** A cart with an upward arrow in a circle above its basket. */
export function Checkout({ color, size = 30 }: IconProps) {
  // The arrow's circle overlaps the open top of the cart, so the cart has no line along its upper
  // edge that would cross it.
  return (
    <Outline color={color} size={size} strokeWidth={1.75}>
      <Path d="M1.5 6.5h2.2L6 17h11.5l2-6M6 13.5h1.5" />
      <Circle cx={13} cy={7} r={5} />
      <Path d="M13 9.3V4.8M11 6.6l2-2 2 2" />
      <Circle cx={7.5} cy={20.5} r={1.2} />
      <Circle cx={16} cy={20.5} r={1.2} />
    </Outline>
  );
}

/** A winding route between two pins. */
export function Directions({ color, size = 30 }: IconProps) {
  return (
    <Outline color={color} size={size} strokeWidth={1.75}>
      <Path d="M9.5 5.7c0 2.6-3.8 6-3.8 6s-3.8-3.4-3.8-6a3.8 3.8 0 0 1 7.6 0Z" />
      <Path d="M22.1 14.7c0 2.6-3.8 6-3.8 6s-3.8-3.4-3.8-6a3.8 3.8 0 0 1 7.6 0Z" />
      <Path d="M5.7 5.7h.01M18.3 14.7h.01" />
      <Path d="M12.5 6.5h2a2.2 2.2 0 0 1 0 4.4h-3.7a2.5 2.5 0 0 0-2.5 2.5v.3a2.5 2.5 0 0 1-2.5 2.5h-.6a2.3 2.3 0 0 0 0 4.6h9.8" />
    </Outline>
  );
}

/**
 * The added arc is a quarter circle of radius 4 around 11,11, the center of the library's lens. It
 * sets no stroke, so it relies on inheriting the icon's.
 */
export function SearchAlt({ color = Colors.TEXT, size = 30 }: IconProps) {
  return (
    <SearchDrawing color={color} size={size}>
      <Path d="M7 11a4 4 0 0 1 4-4" />
    </SearchDrawing>
  );
}

/** Two sheets of a size chart. */
export function Size({ color = Colors.TEXT, size = 24 }: IconProps) {
  // The three lines lie on the front sheet and are thinner than its edge, which keeps them apart
  // at small sizes.
  return (
    <CopyDrawing color={color} size={size}>
      <Path d="M12 12h6M12 15h6M12 18h3" strokeWidth={1.5} />
    </CopyDrawing>
  );
}

/**
 * Two filled wings meet at the nose at 93.5,7.5, and the gap between them forms the fold. The
 * three trails are strokes, so they need the color again as `stroke`.
 */
export function Airplane({ color = Colors.TEXT, size = 100 }: IconProps) {
  return (
    <IconWrapper size={size} viewBox="0 0 100 100">
      <G fill={color}>
        <Path d="M93.5 7.5 15 41.5a2.5 2.5 0 0 0 .1 4.6L40 55.5Z" />
        <Path d="M93.5 7.5 59.5 86a2.5 2.5 0 0 1-4.6-.1L45 60.5Z" />
      </G>
      <Path
        d="M33 67 22.5 77.5M20 62.5l-6 6M37.5 80l-6 6"
        stroke={color}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </IconWrapper>
  );
}
