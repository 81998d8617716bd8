/*
 * Three bar code icons share one drawing of frame corners and bars. They differ in default color
 * and size, in line width, and in whether a line crosses the bars.
 */
import { G, Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';
import { type IconProps, IconWrapper } from '../IconWrapper';

const corners =
  'M2.5 8V5.5a3 3 0 0 1 3-3H8M22 2.5h2.5a3 3 0 0 1 3 3V8M27.5 22v2.5a3 3 0 0 1-3 3H22M8 27.5H5.5a3 3 0 0 1-3-3V22';
/**
 * The bars are filled rectangles, so `strokeWidth` changes the corners and the crossing line but
 * not the bars.
 */
const bars =
  'M7.5 8.5h2v13h-2zM11.5 8.5h1v13h-1zM14 8.5h2.5v13H14zM18.5 8.5h1v13h-1zM21 8.5h1.5v13H21z';

interface BarsProps {
  color: string;
  size: number;
  strokeWidth: number;
  isScanning?: boolean;
}

function Bars({ color, size, strokeWidth, isScanning }: BarsProps) {
  return (
    <IconWrapper size={size} viewBox="0 0 30 30">
      <G stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round">
        <Path d={corners} />
        {isScanning && <Path d="M4 15h22" />}
      </G>
      <Path d={bars} fill={color} />
    </IconWrapper>
  );
}

export function BarCode({ color = Colors.WHITE, size = 30 }: IconProps) {
  return <Bars color={color} size={size} strokeWidth={2} isScanning />;
}

export function BarCodeScan({ color = Colors.TEXT, size = 24 }: IconProps) {
  return <Bars color={color} size={size} strokeWidth={2.5} />;
}

export function BarCodeScanLarge({ color = Colors.TEXT, size = 90 }: IconProps) {
  return <Bars color={color} size={size} strokeWidth={1.25} />;
}
