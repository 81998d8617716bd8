import FingerprintDrawing from 'lucide-react-native/icons/fingerprint-pattern';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';
import type { IconProps } from '../IconWrapper';
import { Outline } from '../outline';

export function FaceId(look: IconProps) {
  return (
    <Outline {...look}>
      <Circle cx={12} cy={12} r={10} />
      <Path d="M8.3 8.500v1.200M15.7 8.500v1.200M12.3 8.500v4h-1M8.5 15.700c1 .9 2.2 1.3 3.5 1.300s2.5-.4 3.5-1.3" />
    </Outline>
  );
}

export function TouchId({ color = Colors.TEXT, size = 24 }: IconProps) {
  return <FingerprintDrawing color={color} size={size} />;
}

/** Twice as high as wide: a shopper who scratches his head. */
export function ManWithQuestion({ size = 24 }: Pick<IconProps, 'size'>) {
  return (
    <Svg width={size} height={size * 2} viewBox="0 0 159 300" fill="none">
      <G stroke="black" strokeLinecap="round" strokeLinejoin="round">
        <Path d="M69 24c0-18 24-18 24-2 0 10-12 10-12 20M81 58v.1" strokeWidth={8} />
        <Path d="M58 150v66M100 150v66M79 150v60" strokeWidth={22} />
        <Path d="M66 216v66M92 216v66" strokeWidth={20} />
        <Path d="M52 146 40 184l8 30" strokeWidth={14} />
        <Path d="m104 146 26-12-20-28" strokeWidth={14} />
      </G>
      <Circle cx={79} cy={100} r={24} fill="black" />
    </Svg>
  );
}
