import { selectHasLinkedAccount } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { Colors } from '@/ui/theme/colors';

/** The header's color for card holders, which depends on whether the card is linked. */
export const useCardColor = () =>
  useAppSelector(selectHasLinkedAccount) ? Colors.BRAND_PRIMARY : Colors.GRAY_500;
