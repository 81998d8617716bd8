/*
 * Asks the store whether the current product has a size chart for the given attribute group and,
 * if so, draws a text button that opens it. The product comes from context, so the caller passes
 * only the group's id.
 */
import { use } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import { selectShouldShowSizeChart } from '@/features/products/details/selectors';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { TextButton } from '@/ui/buttons/TextButton';
import { useOpenSizeChart } from './useOpenSizeChart';

/** Opens the size chart. Only shown next to the sizes of products that have one. */
export function SizeChartButton({ variantAttributeGroupId }: { variantAttributeGroupId: string }) {
  const openSizeChart = useOpenSizeChart();
  const productId = use(ProductIdContext);
  const hasChart = useParametricSelector(selectShouldShowSizeChart, {
    productId,
    variantAttributeGroupId,
  });
  return hasChart && <TextButton onPress={openSizeChart} title="Size Chart" underline />;
}
