import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Spacing } from '@/ui/theme/spacing';

/** The padding that keeps a panel's content clear of the phone's top edge. */
export const usePaddingTop = (): number => useSafeAreaInsets().top + Spacing.X6;
