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
  /** The SKU of the variant. Defaults to the one that is selected on the product's page. */
  sku?: string;
}

/** The id to save, or "" if the shopper still has to select a variant. */
function selectIdToSave(state: RootState, { productId, sku }: ProductToSave): string {
  const variantId = sku || selectValidSelectedVariantId(state, productId);
  return variantId && selectIsGiftCard(state, productId) ? productId : variantId;
}

/** If no variant is selected, the product counts as saved when any of its variants is. */
function selectIsSaved(state: RootState, product: ProductToSave): boolean {
  const { productId } = product;
  const idToSave = selectIdToSave(state, product);
  const variants = selectProduct(state, productId)?.variants ?? [];
  const ids = idToSave ? [idToSave] : [productId, ...variants.map(({ sku }) => sku)];
  return ids.some((id) => selectIsSavedInSavedList(state, id));
}

/** The state and action of a button that saves a product to a list. */
export function useSavedListButton(product: ProductToSave) {
  const dispatch = useAppDispatch();
  const isSignedOut = useIsSignedOut();
  const { signIn } = useNavigateAuth();
  const { addToSavedListAction } = useSavedListActions();
  const askForOptions = useAskForOptions(product.productId);
  const idToSave = useParametricSelector(selectIdToSave, product);

  const lists = useAppSelector(({ savedList }) => savedList.savedLists);
  // biome-ignore lint/correctness/useExhaustiveDependencies: changed lists may contain other items
  useEffect(() => dispatch(getMissingSavedListItems()), [dispatch, lists]);

  return {
    idToSave,
    isPending: useParametricSelector(selectIsPendingAddSavedListItem, idToSave),
    isSaved: useParametricSelector(selectIsSaved, product),

    /** Opens the choice of lists, unless the shopper must first sign in or select a variant. */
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
