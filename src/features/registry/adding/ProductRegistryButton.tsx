import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { AccountStackScreens, BottomTabs } from '@/core/routes';
import {
  ProductIdContext,
  useProductIdSelector,
} from '@/features/products/components/ProductIdContext';
import { useAskForOptions } from '@/features/products/components/useAskForOptions';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { openOnTab } from '@/ui/screens/ways';

/** Leads to the shopper's registries with the variant that is chosen on a product's page. */
export function ProductRegistryButton() {
  const navigation = useNavigation();
  const variantId = useProductIdSelector(selectValidSelectedVariantId);
  const askForOptions = useAskForOptions(use(ProductIdContext));
  const openRegistries = () =>
    openOnTab(navigation, BottomTabs.ACCOUNT, AccountStackScreens.REGISTRY_STACK);
  return (
    <GlobalButton
      fontSize={16}
      onPress={variantId ? openRegistries : askForOptions}
      title="Add to Registry"
      variant="tertiary"
    />
  );
}
