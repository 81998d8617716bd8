/*
 * Adds a row that leads to the product's details, in the navigation stack that `navFrom` selects.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { ExchangesStackScreens, ExploreStackScreens } from '@/core/routes';
import { selectProductDetails } from '@/features/products/details/selectors';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { TappableRow } from '@/ui/controls/TappableRow';
import { openPage } from '@/ui/screens/navigation';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { viewProductDetailsEvent } from './events';

/** Opens the description and specifications of the product. */
export function ProductDescriptions({ navFrom }: { navFrom?: string }) {
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  const productId = use(ProductIdContext);
  const product = useProductIdSelector(selectProductDetails);
  // Events get no row. A product that isn't loaded yet does get one, with the subtitle for a
  // missing description.
  if (product?.isEvent) return null;

  function open() {
    // The lock comes first, so a refused tap neither reports a view nor opens a page.
    if (!navigateLock()) return;
    viewProductDetailsEvent(product?.name || 'error');
    // Only `exchange` selects the exchanges stack; any other origin, or none, uses the explore
    // stack.
    const { PRODUCT_DETAILS } =
      navFrom === 'exchange' ? ExchangesStackScreens : ExploreStackScreens;
    openPage(navigation, PRODUCT_DETAILS, { productId });
  }

  return (
    <TappableRow
      iconName={null}
      onPress={open}
      subtitle={product?.description ? undefined : 'Not provided by vendor'}
      title="Product Details"
      titleStyle="uppercase"
    />
  );
}
