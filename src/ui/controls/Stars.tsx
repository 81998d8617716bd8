import Svg, { Path } from 'react-native-svg';
import { starPath } from '@/ui/icons/drawings/states';
import { Colors } from '@/ui/theme/colors';

interface StarsProps {
  /** The number of filled stars. Any fraction shows as half a star. */
  rating: number;
  count?: number;
  /** "medium", "large" or "xlarge"; anything else is small. */
  variant?: string;
  color?: string;
}

const SMALL = { size: 12, gap: 2 };
const LOOKS: Record<string, typeof SMALL> = {
  medium: { size: 24, gap: 4 },
  large: { size: 32, gap: 4 },
  xlarge: { size: 40, gap: 6 },
};
/** The width of a star in the units of its path. */
const UNITS = 24;

/** Draws all stars as a single path, because a list of products shows hundreds of them. */
export function Stars({
  rating,
  count = 5,
  variant = 'large',
  color = Colors.BRAND_PRIMARY,
}: StarsProps) {
  const { size, gap } = LOOKS[variant] ?? SMALL;
  const distance = UNITS * (1 + gap / size);
  const stars = Array.from({ length: count }, (_, star) => star);
  const filled = stars.filter((star) => rating > star);
  return (
    <Svg height={size} viewBox={`0 0 ${count * distance} ${UNITS}`} width={count * (size + gap)}>
      <Path
        d={filled.map((star) => starPath(star * distance, rating < star + 1)).join('')}
        fill={color}
      />
      <Path
        d={stars.map((star) => starPath(star * distance)).join('')}
        fill="none"
        stroke={color}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={2}
      />
    </Svg>
  );
}
