/*
 * Puts the added-to-cart confirmation in a bottom sheet and hands the sheet's own close function
 * to the content, for its close button.
 */
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { ProductCartBottomSheet } from './ProductCartBottomSheet';

interface AddedToCartSheetProps {
  prevCartSubtotal: number;
  closeSheet: () => void;
}

export const AddedToCartSheet = ({ prevCartSubtotal, closeSheet }: AddedToCartSheetProps) => (
  <BottomSheet
    spokenTitle="Added to cart"
    onClose={closeSheet}
    renderComponent={(close) => (
      <ProductCartBottomSheet prevCartSubtotal={prevCartSubtotal} requestClose={close} />
    )}
  />
);
