import { useEffect } from 'react';
import { useIsSignedOut } from '@/api/auth/selectors';
import { ExploreStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import {
  selectProduct,
  selectValidSelectedVariantId,
} from '@/features/products/details/chosenVariant';
import { selectIsGiftCard } from '@/features/products/details/selectors';
import { useAskForOptions } from '@/features/products/useAskForOptions';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { savedListGuestRedirectEvent } from '../events';
import { getMissingSavedListItems } from '../operations';
import { selectIsPendingAddSavedListItem, selectIsSavedInSavedList } from '../selectors';
import { useSavedListActions } from './useSavedListActions';

const SIGN_IN_FIRST = 'Please sign in or create an account\nto save items to lists.';

export interface ProductToSave {
  productId: string;
  /** Names the variant; otherwise the one that is chosen on the product's page counts. */
  sku?: string;
}

/** What a list is given; "" while the shopper still has something to choose. */
function selectIdToSave(state: RootState, { productId, sku }: ProductToSave): string {
  const variantId = sku || selectValidSelectedVariantId(state, productId);
  return variantId && selectIsGiftCard(state, productId) ? productId : variantId;
}

/** While nothing is chosen, the product is saved when any of its variants is. */
function selectIsSaved(state: RootState, product: ProductToSave): boolean {
  const { productId } = product;
  const idToSave = selectIdToSave(state, product);
  const variants = selectProduct(state, productId)?.variants ?? [];
  const ids = idToSave ? [idToSave] : [productId, ...variants.map(({ sku }) => sku)];
  return ids.some((id) => selectIsSavedInSavedList(state, id));
}

/** What a control does that saves a product to a list, and what it tells. */
export function useSavedListButton(product: ProductToSave) {
  const dispatch = useAppDispatch();
  const isSignedOut = useIsSignedOut();
  const { signIn } = useNavigateAuth();
  const { addToSavedListAction } = useSavedListActions();
  const askForOptions = useAskForOptions(product.productId);
  const idToSave = useParametricSelector(selectIdToSave, product);

  const lists = useAppSelector(({ savedList }) => savedList.savedLists);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other lists may hold other things
  useEffect(() => dispatch(getMissingSavedListItems()), [dispatch, lists]);

  return {
    idToSave,
    isPending: useParametricSelector(selectIsPendingAddSavedListItem, idToSave),
    isSaved: useParametricSelector(selectIsSaved, product),

    /** Opens the lists to choose from, for who can choose one. */
    handleOnPressButton(openSheet: () => void) {
      if (isSignedOut) {
        savedListGuestRedirectEvent();
        signIn(ExploreStackScreens.PRODUCT, SIGN_IN_FIRST);
      } else if (idToSave) {
        openSheet();
      } else {
        askForOptions();
      }
    },

    addToSavedList(savedListId: string, cartItemId?: string) {
      if (idToSave) addToSavedListAction({ savedListId, productId: idToSave, cartItemId });
      else askForOptions();
    },
  };
}
