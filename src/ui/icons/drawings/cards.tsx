/*
 * Draws cards and gifts in three ways: as shapes inside the shared outline, as a restyled library
 * icon, and as a drawing with a frame of its own. Where a component gives no default for color or
 * size, the value passes on undefined and the wrapper decides.
 */
import GiftDrawing from 'lucide-react-native/icons/gift';
import { Circle, Path, Rect } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';
import { type IconProps, IconWrapper } from '../IconWrapper';
import { Outline } from '../outline';

export function IdCard(look: IconProps) {
  return (
    <Outline {...look}>
      <Rect x={2} y={4} width={20} height={16} rx={2} />
      <Rect x={6} y={8} width={4.5} height={4.5} />
      <Path d="M14.5 8.5H18M14.5 12H18M6 16h12" />
    </Outline>
  );
}

/**
 * Both loops of the bow start and end at 14,12, where the two ribbons cross. Moving a ribbon means
 * moving the loops too.
 */
export function Gift({ color = Colors.WHITE, size }: IconProps) {
  return (
    <Outline color={color} size={size}>
      <Rect x={2} y={4} width={20} height={16} rx={2.5} />
      <Path d="M2 12h20M14 4v16M14 12c-.8-3.2-3.9-4.4-4.7-2.7-.7 1.6 1.6 2.7 4.7 2.7ZM14 12c.8-3.2 3.9-4.4 4.7-2.7.7 1.6-1.6 2.7-4.7 2.7Z" />
    </Outline>
  );
}

/**
 * Here the ribbons cross at 9,15, left of the middle, and the left loop is narrower than the right
 * one to stay on the card.
 */
export function GiftAlt({ color, size = 30 }: IconProps) {
  return (
    <Outline color={color} size={size}>
      <Rect x={2} y={4} width={20} height={16} rx={2} />
      <Path d="M2 15h20M9 4v16M9 15c-.7-3.2-3.1-4.4-3.7-2.7-.5 1.6.8 2.7 3.7 2.7ZM9 15c.8-3.2 3.9-4.4 4.7-2.7.7 1.6-1.6 2.7-4.7 2.7Z" />
    </Outline>
  );
}

/**
 * Butt caps and miter joins replace the library's round ones, which gives the box sharp corners.
 */
export function GiftBox({ color = Colors.WHITE, size = 24 }: IconProps) {
  return (
    <GiftDrawing
      color={color}
      size={size}
      strokeWidth={1.75}
      strokeLinecap="butt"
      strokeLinejoin="miter"
    />
  );
}

/**
 * The card's outline is left open at its upper left, from 31.5,15 round to 8,33.5, to make room
 * for the disc, which reaches x 29 and y 30. The tick comes last so that it lies on top of the
 * disc, and it stays white whatever `color` is.
 */
export function CreditCardCheck({ color = Colors.BRAND_PRIMARY, size = 58 }: IconProps) {
  return (
    <IconWrapper size={size} viewBox="0 0 58 58">
      <Path
        d="M31.5 15H50a5 5 0 0 1 5 5v26a5 5 0 0 1-5 5H13a5 5 0 0 1-5-5V33.5M31 25.5h24M15 43h9"
        stroke={color}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Circle cx={16} cy={17} r={13} fill={color} />
      <Path
        d="m10 17.5 4.2 4.2 8-8.7"
        stroke={Colors.WHITE}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </IconWrapper>
  );
}
