/*
 * Renders nothing, whatever product and variant it is given.
 */
import type { ProductDetails } from '@/features/products/details/productDetails';

interface CompleteTheLookModuleProps {
  product: ProductDetails;
  variantId: string;
}

export const CompleteTheLookModule = (_: CompleteTheLookModuleProps) => null;
