/*
 * Draws a button that opens the registries on the account tab once a valid variant is selected,
 * and otherwise shows a toast that says which options are missing. Both facts come from selectors
 * bound to the product id in context, so the button takes no props and must be placed under that
 * context.
 */
import { useNavigation } from '@react-navigation/native';
import { AccountStackScreens, BottomTabs } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { addToast } from '@/core/toasts/slice';
import { useProductIdSelector } from '@/features/products/components/ProductIdContext';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { selectMissingOptionsMessage } from '@/features/products/messages/orderOptions';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { openOnTab } from '@/ui/screens/ways';

/** Leads to the shopper's registries with the variant that is chosen on a product's page. */
export function ProductRegistryButton() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Only decides which branch a press takes. Navigation receives a tab and a screen, not this id.
  const variantId = useProductIdSelector(selectValidSelectedVariantId);
  const missingOptions = useProductIdSelector(selectMissingOptionsMessage);
  return (
    <GlobalButton
      fontSize={16}
      onPress={() => {
        // An empty id means that no valid variant is selected yet, so the shopper stays on the
        // page.
        if (!variantId) dispatch(addToast({ message: missingOptions, icon: 'alert' }));
        else openOnTab(navigation, BottomTabs.ACCOUNT, AccountStackScreens.REGISTRY_STACK);
      }}
      title="Add to Registry"
      variant="tertiary"
    />
  );
}
