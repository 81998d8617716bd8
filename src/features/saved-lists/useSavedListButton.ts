/*
 * Decides where a press on the save button leads: guests go to sign in, shoppers without a
 * selected variant are asked for the options, and others go to the list creation screen. The hook
 * only returns the press handler and keeps no state of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { useIsGuest } from '@/api/auth/selectors';
import { AppAnalytics } from '@/core/reports/analytics';
import { CreateSavedListStackScreens, ExploreStackScreens, RootStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { useAskForOptions } from '@/features/products/components/useAskForOptions';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';

const SIGN_IN_FIRST = 'Please sign in or create an account\nto save items to lists.';

/** What a press on a product's save button does. */
export function useSavedListButton(productId: string): () => void {
  const navigation = useNavigation();
  const isGuest = useIsGuest();
  const { signIn } = useNavigateAuth();
  const variantId = useParametricSelector(selectValidSelectedVariantId, productId);
  const askForOptions = useAskForOptions(productId);

  return () => {
    // Comes before the check of the variant, so a guest isn't asked for a size only to be sent to
    // sign in afterwards.
    if (isGuest) {
      AppAnalytics.logEvent({ event: 'guest_redirect_saved_list' });
      signIn(ExploreStackScreens.PRODUCT, SIGN_IN_FIRST);
    } else if (!variantId) {
      askForOptions();
    } else {
      // `productId` carries the id of the selected variant, not that of the product.
      navigation.navigate(RootStackScreens.CREATE_SAVED_LIST, {
        screen: CreateSavedListStackScreens.CREATE_SAVED_LIST_SCREEN,
        params: { productId: variantId },
      });
    }
  };
}
