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

export function Gift({ color = Colors.WHITE, size }: IconProps) {
  return (
    <Outline color={color} size={size}>
      <Rect x={2} y={4} width={20} height={16} rx={2.5} />
      <Path d="M2 12h20M15 4v16M15 12c-1-3.5-4.5-4.5-5-2.5-.4 1.7 2 2.5 5 2.500ZM15 12c1-3.5 4.5-4.5 5-2.5.4 1.7-2 2.5-5 2.500Z" />
    </Outline>
  );
}

export function GiftAlt({ color, size = 30 }: IconProps) {
  return (
    <Outline color={color} size={size}>
      <Rect x={2} y={4} width={20} height={16} rx={2} />
      <Path d="M2 15.500h20M9 4v16M9 15.500c-1-4-5-5-5.3-2.7-.3 1.9 2.3 2.7 5.3 2.700ZM9 15.500c1-4 5-5 5.3-2.7.3 1.9-2.3 2.7-5.3 2.700Z" />
    </Outline>
  );
}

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

export function CreditCardCheck({ color = Colors.BRAND_PRIMARY, size = 58 }: IconProps) {
  return (
    <IconWrapper size={size} viewBox="0 0 58 58">
      <Path
        d="M31.5 15H50a5 5 0 0 1 5 5v26a5 5 0 0 1-5 5H13a5 5 0 0 1-5-5V33.500M31 25.500h24M15 43h9"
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
