/*
 * Draws signs, controls and badges, mostly from simple shapes in the shared wrapper or outline.
 * Filled icons with a cut-out put both shapes in one path and use the `evenodd` rule, so the
 * background shows through the hole. Others restyle library icons or pass them extra lines.
 */
import PauseDrawing from 'lucide-react-native/icons/pause';
import ThumbsUpDrawing from 'lucide-react-native/icons/thumbs-up';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Colors } from '@/ui/theme/colors';
import { type IconProps, IconWrapper } from '../IconWrapper';
import { Outline } from '../outline';

/** The warning sign that California prescribes, with its prescribed colors. */
export function AlertTriangleProp65({ size }: Pick<IconProps, 'size'>) {
  // The stroke reaches 30 units beyond the triangle, so the corners are set in by about 32 to stay
  // inside the frame. The mark's dot is a 0.1 long line with a round cap.
  return (
    <IconWrapper size={size} viewBox="0 0 576.54 507.94">
      <Path
        d="M288.3 32 544.5 476H32Z"
        fill="#ff0"
        stroke="black"
        strokeWidth={60}
        strokeLinejoin="round"
      />
      <Path d="M288.3 180v140M288.3 400v.1" stroke="black" strokeWidth={58} strokeLinecap="round" />
    </IconWrapper>
  );
}

/**
 * Ten arcs around 12,8.6 form the badge's edge. Their ends are about 4.08 apart, just under the
 * diameter of 4.3; a radius below half that distance would be scaled up by the renderer.
 */
const scallops =
  'M9.96 2.32A2.15 2.15 0 0 1 14.04 2.32A2.15 2.15 0 0 1 17.34 4.72A2.15 2.15 0 0 1 18.6 8.6A2.15 2.15 0 0 1 17.34 12.48A2.15 2.15 0 0 1 14.04 14.88A2.15 2.15 0 0 1 9.96 14.88A2.15 2.15 0 0 1 6.66 12.48A2.15 2.15 0 0 1 5.4 8.6A2.15 2.15 0 0 1 6.66 4.72A2.15 2.15 0 0 1 9.96 2.32Z';
/**
 * The points alternate between about 3.9 and 1.67 from the badge's center. The string starts with
 * an absolute `M`, so it can be appended to `scallops` as a second subpath.
 */
const star =
  'M12 4.7L13.12 7.36L15.99 7.6L13.81 9.49L14.47 12.3L12 10.8L9.53 12.3L10.19 9.49L8.01 7.6L10.88 7.36Z';

/**
 * The star is a hole in the badge, not a shape of its own. The ribbons are a separate path, so the
 * fill rule can't cut them where they touch the badge.
 */
export function Award({ color = Colors.TEXT, size = 30 }: IconProps) {
  return (
    <IconWrapper size={size}>
      <G fill={color}>
        <Path d={scallops + star} fillRule="evenodd" />
        <Path d="M7.6 16.2 5.5 22.5l3.3-.7 2 2 1.2-5.9ZM16.4 16.2l2.1 6.3-3.3-.7-2 2-1.2-5.9Z" />
      </G>
    </IconWrapper>
  );
}

export function BarChart(look: IconProps) {
  return (
    <Outline {...look}>
      <Path d="M4 6h16M4 12h11M4 18h6" />
    </Outline>
  );
}

export function Dots({ color = Colors.TEXT, size }: IconProps) {
  return (
    <IconWrapper size={size}>
      <G fill={color}>
        <Circle cx={5} cy={12} r={2} />
        <Circle cx={12} cy={12} r={2} />
        <Circle cx={19} cy={12} r={2} />
      </G>
    </IconWrapper>
  );
}

/**
 * Each height yields two dots, so the key needs the side as well: 5 gives `left5` and `right5`.
 */
export function Drag({ color = Colors.TEXT, size }: IconProps) {
  return (
    <IconWrapper size={size}>
      <G fill={color}>
        {[5, 12, 19].flatMap((y) => [
          <Circle key={`left${y}`} cx={9} cy={y} r={1.7} />,
          <Circle key={`right${y}`} cx={15} cy={y} r={1.7} />,
        ])}
      </G>
    </IconWrapper>
  );
}

/** The letters ITAR, for goods under arms export rules. */
export function Itar({ color, size }: IconProps) {
  return (
    <Outline color={color} size={size} strokeWidth={1.7}>
      <Path d="M2 8v8M4.7 8h5.2M7.3 8v8M10.6 16l2.8-8 2.8 8M11.5 13.5h3.8M18.6 16V8h1.8a2.2 2.2 0 0 1 0 4.4h-1.8M20.6 12.4l2 3.6" />
    </Outline>
  );
}

/**
 * The faint ring is the track and the second circle the bright arc. The circumference is about 88;
 * a dash of 80 shifted by 60 leaves 20 units visible, then a gap of 80 covers the rest. That is a
 * little under a quarter turn, starting at the right. Changing the radius means working out these
 * numbers again.
 */
export function Loader({ color = Colors.TEXT, size }: IconProps) {
  return (
    <IconWrapper size={size} viewBox="0 0 32 32">
      <G stroke={color} strokeWidth={4}>
        <Circle cx={16} cy={16} r={14} strokeOpacity={0.2} />
        <Circle cx={16} cy={16} r={14} strokeDasharray="80" strokeDashoffset={60} />
      </G>
    </IconWrapper>
  );
}

export function Pause({ color = Colors.TEXT, size = 24 }: IconProps) {
  return <PauseDrawing color={color} size={size} strokeWidth={1.7} />;
}

/**
 * The larger `viewBox` makes room for the three rays, which reach up to y -5, outside the
 * library's 24 by 24 frame. At size 30 one unit is one point, so the hand itself is drawn as at
 * size 24.
 */
export function ThumbsUpEmphasized({ color = Colors.TEXT, size = 30 }: IconProps) {
  return (
    <ThumbsUpDrawing color={color} size={size} viewBox="-3 -6 30 30">
      <Path d="M14 -1.5V-5M8.5 0 6 -2.5M19.5 0 22 -2.5" />
    </ThumbsUpDrawing>
  );
}

/** Draws nothing without a `color`. */
export function UpVote({ color, size, isFull = false }: IconProps & { isFull?: boolean }) {
  // Shared by both states so the triangle stays in place when the vote changes. The full disc has
  // radius 14, and so has the empty ring: 13 plus half its stroke of 2.
  const triangle = 'M15 9.5 21.5 20h-13Z';
  return (
    <IconWrapper size={size} viewBox="0 0 30 31">
      {isFull ? (
        <Path
          d={`M15 1.5a14 14 0 1 0 0 28 14 14 0 1 0 0-28${triangle}`}
          fill={color}
          fillRule="evenodd"
        />
      ) : (
        <G stroke={color} strokeWidth={2} strokeLinejoin="round">
          <Circle cx={15} cy={15.5} r={13} />
          <Path d={triangle} />
        </G>
      )}
    </IconWrapper>
  );
}

/**
 * The triangle is cut out of the disc, so whatever lies behind the icon shows through it.
 */
export function VideoPlay({ color = Colors.TRANSPARENT_LIGHT_70, size }: IconProps) {
  return (
    <IconWrapper size={size}>
      <Path
        d="M12 2a10 10 0 1 0 0 20 10 10 0 1 0 0-20M9.7 7.6l6.8 4.4-6.8 4.4Z"
        fill={color}
        fillRule="evenodd"
      />
    </IconWrapper>
  );
}

export function YouTube(look: IconProps) {
  return (
    <Outline {...look}>
      <Rect x={2} y={5} width={20} height={14} rx={4} />
      <Path d="m10 9 5 3-5 3Z" />
    </Outline>
  );
}
