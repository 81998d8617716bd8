/*
 * Draws a link to the size chart screen for one attribute group of the product in context. The
 * selector gets both ids, so a product can show the link beside its sizes and not beside another
 * group, such as colors.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { RootStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { ProductIdContext } from '@/features/products/components/ProductIdContext';
import { selectShouldShowSizeChart } from '@/features/products/details/selectors';
import { TextButton } from '@/ui/buttons/TextButton';

/** Stands beside the sizes of a product that has a chart for them. */
export function SizeChartButton({ variantAttributeGroupId }: { variantAttributeGroupId: string }) {
  const { navigate } = useNavigation();
  const productId = use(ProductIdContext);
  const hasChart = useParametricSelector(selectShouldShowSizeChart, {
    productId,
    variantAttributeGroupId,
  });
  // Hooks stay above this return, since React needs the same calls on each render.
  if (!hasChart) return null;
  return (
    <TextButton
      onPress={() => navigate(RootStackScreens.SIZE_CHART)}
      title="Size Chart"
      underline
    />
  );
}
