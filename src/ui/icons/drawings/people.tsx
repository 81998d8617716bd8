/*
 * Draws a face, a fingerprint and a standing man. The first two take a color, while the man is
 * always black and brings his own `Svg`, because his frame isn't square.
 */
import FingerprintDrawing from 'lucide-react-native/icons/fingerprint-pattern';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';
import type { IconProps } from '../IconWrapper';
import { Outline } from '../outline';

export function FaceId(look: IconProps) {
  return (
    <Outline {...look}>
      <Circle cx={12} cy={12} r={10} />
      <Path d="M8.3 8.5v1.2M15.7 8.5v1.2M12.3 8.5v4h-1M8.5 15.7c1 .9 2.2 1.3 3.5 1.3s2.5-.4 3.5-1.3" />
    </Outline>
  );
}

export function TouchId({ color = Colors.TEXT, size = 24 }: IconProps) {
  return <FingerprintDrawing color={color} size={size} />;
}

/** A shopper scratching his head. Twice as high as wide. */
export function ManWithQuestion({ size = 24 }: Pick<IconProps, 'size'>) {
  // The frame's ratio is slightly under 1:2, so the width sets the scale: at size 24 the box is 24
  // by 48 and the drawing about 45 high, centered. The question mark's dot is a line only 0.1
  // long, which the round cap turns into a dot 8 units wide.
  return (
    <Svg width={size} height={size * 2} viewBox="0 0 159 300" fill="none">
      <G stroke="black" strokeLinecap="round" strokeLinejoin="round">
        <Path d="M67 26c0-20 26-20 26-2 0 11-13 11-13 21M80 60v.1" strokeWidth={8} />
        <Path d="M44 146v62M115 142l24-14-30-26" strokeWidth={15} />
        <Path d="M67 210v74M93 210v74" strokeWidth={22} />
      </G>
      <Circle cx={80} cy={98} r={22} fill="black" />
      <Path
        d="M52 129h56a15 15 0 0 1 15 15v4h-19v64H56v-64H36v-4a15 15 0 0 1 16-15Z"
        fill="black"
      />
    </Svg>
  );
}
