/*
 * Supplies the first list's id and its items in the shape of product tiles. The items are
 * requested again whenever the list, the guest status or `isWanted` changes.
 */
import { useEffect } from 'react';
import { useIsGuest } from '@/api/auth/selectors';
import { ImageUtility } from '@/core/images/imageSize';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { getSavedListItems } from './operations';
import { selectFirstSavedListId, selectItemsOfSavedList } from './selectors';

/** The shopper's first list. Its items are only loaded if `isWanted` is true. */
export function useFirstSavedList({ isWanted = true } = {}) {
  const dispatch = useAppDispatch();
  const isGuest = useIsGuest();
  const savedListId = useAppSelector(selectFirstSavedListId);
  const items = useParametricSelector(selectItemsOfSavedList, savedListId);

  useEffect(() => {
    // The id is empty while there is no list, and guests are left out, so neither case sends a
    // request.
    if (isWanted && savedListId && !isGuest) dispatch(getSavedListItems(savedListId));
  }, [dispatch, isWanted, savedListId, isGuest]);

  // `id` is the id of the list entry and not the SKU, as `selectProductsForCartFromSavedList`
  // expects.
  const products = items.map(({ itemId, name, imageUrl }) => ({
    id: itemId,
    title: name,
    image: ImageUtility.getImage(imageUrl),
  }));
  return { savedListId, products };
}
