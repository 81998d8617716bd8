import type { ProductDetails } from '@/features/products/details/productDetails';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { ProductHeading } from './ProductHeading';
import { useMoreOfItsKind } from './useMoreOfItsKind';

/** The product's name, with a link to more products of its team or brand above it. */
export function ProductDetailsHeader({ product }: { product: ProductDetails }) {
  const more = useMoreOfItsKind(product);
  return (
    <ProductHeading name={product.name}>
      {more && <TextButton color={Colors.BLACK} onPress={more.open} title={more.name} underline />}
    </ProductHeading>
  );
}
