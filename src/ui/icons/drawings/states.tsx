/*
 * Draws icons that show a state, such as checked, locked, liked or rated. Most pass the state to a
 * library icon as a line width or a fill. The star is built from path data made by an exported
 * function, which can also give the left half or a shifted star.
 */
import CheckDrawing from 'lucide-react-native/icons/check';
import FlagDrawing from 'lucide-react-native/icons/flag';
import HeartDrawing from 'lucide-react-native/icons/heart';
import LockDrawing from 'lucide-react-native/icons/lock';
import LockOpenDrawing from 'lucide-react-native/icons/lock-open';
import PlusDrawing from 'lucide-react-native/icons/plus';
import SettingsDrawing from 'lucide-react-native/icons/settings';
import { Circle, Path } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';
import type { IconProps } from '../IconWrapper';
import { Outline } from '../outline';

export function Check({
  color = Colors.TEXT,
  size = 24,
  bold = false,
}: IconProps & { bold?: boolean }) {
  return <CheckDrawing color={color} size={size} strokeWidth={bold ? 4 : 2} />;
}

export function Plus({
  color = Colors.TEXT,
  size = 24,
  width = 2,
}: IconProps & { width?: number }) {
  return <PlusDrawing color={color} size={size} strokeWidth={width} />;
}

type LockProps = IconProps & { isBold?: boolean };

export function Lock({ color = Colors.TEXT, size = 24, isBold = false }: LockProps) {
  return <LockDrawing color={color} size={size} strokeWidth={isBold ? 3 : 2} />;
}

export function Unlock({ color = Colors.TEXT, size = 24, isBold = false }: LockProps) {
  return <LockOpenDrawing color={color} size={size} strokeWidth={isBold ? 3 : 2} />;
}

interface FillableProps extends IconProps {
  isFull?: boolean;
  /**
   * Used only when `isFull` is true. Without it the fill takes the outline's `color`.
   */
  fillColor?: string;
}

export function Heart({ color = Colors.TEXT, size = 24, isFull, fillColor }: FillableProps) {
  return <HeartDrawing color={color} size={size} fill={isFull ? (fillColor ?? color) : 'none'} />;
}

export function Flag({ color = Colors.TEXT, size = 24, isFull, fillColor }: FillableProps) {
  return <FlagDrawing color={color} size={size} fill={isFull ? (fillColor ?? color) : 'none'} />;
}

/**
 * The added circle covers the hub of the library's gear. It is drawn in both states, so only its
 * fill changes, from transparent to green.
 */
export function Gear({
  color = Colors.TEXT,
  size = 24,
  active = false,
}: IconProps & { active?: boolean }) {
  return (
    <SettingsDrawing color={color} size={size}>
      <Circle cx={12} cy={12} r={3} fill={active ? Colors.GREEN : Colors.TRANSPARENT} />
    </SettingsDrawing>
  );
}

/**
 * Runs from the bottom notch at 12,17.9 round the left side to the top tip at 12,2.6. The steps
 * are relative and their x values add up to 0, so closing the path here gives a straight vertical
 * edge for the half star.
 */
const leftHalf = 'l-6.11 3.51 1.45-6.9-5.23-4.72 7.01-.75 2.88-6.44';
/**
 * Continues the same `l` command from the top tip. The leading space is needed: without it `-6.44`
 * and `2.88` would run together and be read as -6.442 and .88.
 */
const rightHalf = ' 2.88 6.44 7.01.75-5.23 4.72 1.45 6.9';

/** The path data of a star, or of its left half, moved to the right by `left`. */
export const starPath = (left = 0, isHalf = false) =>
  `M${left + 12} 17.9${leftHalf}${isHalf ? '' : rightHalf}z`;

interface StarProps extends IconProps {
  fillType?: 'empty' | 'half' | 'full';
}

/**
 * The half fill has no stroke and comes first, so the full outline is drawn over its edges. An
 * empty or half star has the same outline as a full one.
 */
export function Star({ color = Colors.TEXT, size, fillType = 'empty' }: StarProps) {
  return (
    <Outline color={color} size={size}>
      {fillType === 'half' && <Path d={starPath(0, true)} fill={color} stroke="none" />}
      <Path d={starPath()} fill={fillType === 'full' ? color : 'none'} />
    </Outline>
  );
}
