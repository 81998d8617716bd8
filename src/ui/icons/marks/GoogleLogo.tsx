/*
 * Draws a letter G from four separately filled parts, either in four brand colors or in a single
 * given color.
 */
import { Path } from 'react-native-svg';
import { type IconProps, IconWrapper } from '../IconWrapper';

/**
 * The order matters, since the mark takes the colors apart by position.
 */
type FourColors = [bar: string, lower: string, left: string, upper: string];

/** The letter G in a frame of 24 × 24. */
export function GoogleMark({ colors: [bar, lower, left, upper] }: { colors: FourColors }) {
  // Returns bare paths without an `Svg`, so the caller must supply one and can move or scale the
  // mark.
  return (
    <>
      <Path
        d="M23.5 12.3c0-.8-.1-1.6-.2-2.4H12v4.7h6.5a5.6 5.6 0 0 1-2.4 3.6l3.9 3C22.2 19.1 23.5 16 23.5 12.3Z"
        fill={bar}
      />
      <Path
        d="M12 24c3.2 0 6-1.1 8-2.9l-3.9-3A7.2 7.2 0 0 1 12 19.3a7.2 7.2 0 0 1-6.8-5l-4 3.1A12 12 0 0 0 12 24Z"
        fill={lower}
      />
      <Path d="M5.2 14.3a7.2 7.2 0 0 1 0-4.6l-4-3.1a12 12 0 0 0 0 10.8Z" fill={left} />
      <Path
        d="M12 4.7c1.8 0 3.3.6 4.6 1.8L20 3.1A11.5 11.5 0 0 0 12 0 12 12 0 0 0 1.2 6.6l4 3.1a7.2 7.2 0 0 1 6.8-5Z"
        fill={upper}
      />
    </>
  );
}

export function GoogleLogo({ color, size }: IconProps) {
  return (
    <IconWrapper size={size}>
      <GoogleMark
        colors={color ? [color, color, color, color] : ['#4285F4', '#34A853', '#FBBC05', '#EA4335']}
      />
    </IconWrapper>
  );
}
