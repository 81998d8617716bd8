import type { CartCustomItemModel } from '@/features/cart/models';
import { CustomItemCard, type ScreenType } from './CustomItemCard';

interface CheckoutCustomItemRowProps {
  customItem: CartCustomItemModel;
  screen: ScreenType;
}

/** Something beside the products, in line with their rows. */
export const CheckoutCustomItemRow = ({ customItem, screen }: CheckoutCustomItemRowProps) => (
  <CustomItemCard imageWidth={80} item={customItem} screen={screen} />
);
