/*
 * Picks the badge that goes to `Callout` along with the product's promotion.
 */
import { selectProductIsComingSoon } from '@/features/products/details/availability';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { selectSelectedColorVariantBadge } from '@/features/products/details/variantBadges';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { Callout } from './Callout';

/** The product's promotion. Without one, the badge of the chosen variant or of the product. */
export function ProductPromoCallout({ product }: { product: ProductDetails }) {
  // Null is the selector's way of saying no; any other value counts as coming soon.
  const isComingSoon = useChosenVariantSelector(selectProductIsComingSoon) !== null;
  const variantBadge = useProductIdSelector(selectSelectedColorVariantBadge);
  // 'COMING SOON' wins over both badges. `||` also skips an empty variant badge: with '' for the
  // variant and 'NEW' for the product, the result is 'NEW'.
  const badge = isComingSoon ? 'COMING SOON' : variantBadge || product.productBadge;
  return <Callout badge={badge} promotion={product.productPromotions} />;
}
