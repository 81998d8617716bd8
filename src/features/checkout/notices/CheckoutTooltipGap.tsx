import { View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { useCheckout } from '../page/CheckoutContext';

/** Keeps the page's end clear of the tooltip over it. */
export const CheckoutTooltipGap = () =>
  useCheckout().isTooltipVisible ? <View style={{ height: Spacing.X12 }} /> : null;
