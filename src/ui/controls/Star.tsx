import { View } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';

interface StarProps {
  /** How much of this star the rating covers: the rating less the stars before it. */
  percent?: number;
  /** "medium", "large" or "xlarge"; any other is small. */
  variant?: string;
  color?: string;
}

const SMALL = { size: 12, marginRight: 2 };
const LOOKS: Record<string, typeof SMALL> = {
  medium: { size: 24, marginRight: 4 },
  large: { size: 32, marginRight: 4 },
  xlarge: { size: 40, marginRight: 6 },
};

function fillOf(percent: number) {
  if (percent >= 1) return 'full';
  return percent > 0 ? 'half' : 'empty';
}

export function Star({ percent = 0, variant = 'large', color = Colors.BRAND_PRIMARY }: StarProps) {
  const { size, marginRight } = LOOKS[variant] ?? SMALL;
  return (
    <View style={{ width: size, height: size, marginRight }}>
      <Icons.Star color={color} fillType={fillOf(percent)} size={size} />
    </View>
  );
}
