/*
 * Puts the shared four-part G beside a word drawn as one path, at a fixed size of 61.2 by 24,
 * which is 0.75 of the frame's units.
 */
import Svg, { G, Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';
import { GoogleMark } from './GoogleLogo';

/**
 * The holes in the letters run the opposite way to the outlines, so they stay open under the
 * default fill rule.
 */
const word =
  'M34 0.4v24.3h3.1v-9.9h5.2c2.1 0 3.9-0.6 5.3-2a6.7 6.7 0 0 0 2.3-5.2 6.7 6.7 0 0 0-2.3-5.1 7.5 7.5 0 0 0-5.3-2.1z m8.5 3a4.1 4.1 0 0 1 2.9 1.3 4.1 4.1 0 0 1 0 5.9 4.1 4.1 0 0 1-3 1.3h-5.3v-8.5h5.3a4.1 4.1 0 0 1 0.1 0z m14.5 4.1c-2.9 0-5.1 1.1-6.7 3.3l2.8 1.7c1-1.5 2.4-2.2 4.1-2.2a4.4 4.4 0 0 1 3 1.1 3.5 3.5 0 0 1 1.3 2.8v0.7c-1.2-0.7-2.7-1-4.6-1-2.1 0-3.9 0.5-5.2 1.5-1.3 1-1.9 2.4-1.9 4.1a5.2 5.2 0 0 0 1.8 4.1c1.3 1.1 2.8 1.6 4.6 1.6 2.2 0 3.9-0.9 5.2-2.8h0.1v2.3h3v-10.3c0-2.1-0.7-3.8-2-5-1.3-1.3-3.2-1.9-5.5-1.9z m8 0.6l6.8 15.5-3.8 8.4h3.2l10.4-23.9h-3.4l-4.8 11.9h-0.1l-4.9-11.9z m-7.5 8.3c1.7 0 3 0.4 4 1.2 0 1.3-0.5 2.4-1.5 3.4a5 5 0 0 1-3.5 1.4 3.8 3.8 0 0 1-2.5-0.8 2.5 2.5 0 0 1-1-2c0-0.9 0.4-1.7 1.3-2.3 0.8-0.6 1.9-0.9 3.2-0.9z';

interface GooglePayProps {
  color?: string;
  monochrome?: boolean;
}

/**
 * `color` always paints the word, but reaches the G only when `monochrome` is true.
 */
export function GooglePay({ color = Colors.WHITE, monochrome = false }: GooglePayProps) {
  return (
    <Svg width={61.2} height={24} viewBox="0 0 81.6 32">
      <G transform="translate(0 0.5) scale(1.1)">
        <GoogleMark
          colors={
            monochrome ? [color, color, color, color] : ['#4285f4', '#34a853', '#fabb05', '#e94235']
          }
        />
      </G>
      <Path d={word} fill={color} />
    </Svg>
  );
}
