import { useEffect } from 'react';
import { useIsGuest } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { getSavedListItems } from './operations';
import { selectFirstSavedListId, selectItemsOfSavedList } from './selectors';

/** The list that the shopper began first. Its items are loaded where they are wanted. */
export function useFirstSavedList({ isWanted = true } = {}) {
  const dispatch = useAppDispatch();
  const isGuest = useIsGuest();
  const savedListId = useAppSelector(selectFirstSavedListId);
  const items = useParametricSelector(selectItemsOfSavedList, savedListId);

  useEffect(() => {
    if (isWanted && savedListId && !isGuest) dispatch(getSavedListItems(savedListId));
  }, [dispatch, isWanted, savedListId, isGuest]);

  return { savedListId, items };
}
