import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Spacing } from '@/ui/theme/spacing';

export const PaddingMode = { DEFAULT: 'default', NO_EXTRA: 'noExtra' } as const;
export type PaddingMode = (typeof PaddingMode)[keyof typeof PaddingMode];

/** The padding that keeps content clear of the phone's bottom edge. */
export function usePaddingBottom(mode: PaddingMode = PaddingMode.DEFAULT): number {
  const { bottom } = useSafeAreaInsets();
  return mode === PaddingMode.NO_EXTRA ? bottom : (bottom || Spacing.X3) + Spacing.X3;
}
