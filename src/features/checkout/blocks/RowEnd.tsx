import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useLoadingIndicatorDelay } from '@/ui/loaders/useLoadingIndicatorDelay';
import { Colors } from '@/ui/theme/colors';

interface RowEndProps {
  isPending: boolean;
  hasChevron?: boolean;
}

/**
 * The end of a row that can be pressed: a chevron, or a loading indicator if loading takes long.
 */
export function RowEnd({ isPending, hasChevron = true }: RowEndProps) {
  const showsLoading = useLoadingIndicatorDelay(isPending);
  if (showsLoading) return <LoadingIndicator />;
  return hasChevron && <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" />;
}
