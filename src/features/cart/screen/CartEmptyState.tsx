/*
 * Fills the page of a cart without products: a message, then the gift card block if it is switched
 * on, then the saved items if their tab is enabled.
 */
import { FeatureFlag } from '@/core/remote-config/flags';
import { selectIsGiftCardQuickAddShown } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { CartSavedItemsModule } from '../saved-items/CartSavedItemsModule';
import { CartMessage } from './CartMessage';
import { GiftCardQuickAddBlock } from './GiftCardQuickAddBlock';

export function CartEmptyState({ scrollToTop }: { scrollToTop: () => void }) {
  // The block has just one place here, so a single selector decides, unlike the two placements in
  // CartContent.
  const hasQuickAdd = useAppSelector(selectIsGiftCardQuickAddShown);
  return (
    <>
      <CartMessage
        icon={<Icons.ShoppingCart color={Colors.GRAY_700} size={32} />}
        text={"When you add products,\n they'll appear here."}
        title="Your cart is empty"
      />
      {hasQuickAdd && <GiftCardQuickAddBlock scrollToTop={scrollToTop} />}
      <FeatureFlag flagId="savedTabEnabled">
        <CartSavedItemsModule />
      </FeatureFlag>
    </>
  );
}
