import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import type { AppDispatch, RootState } from '@/core/store/state';
import type { AppStore } from '@/core/store/store';
import { retryAlgoliaSearch } from './operations';
import { returnToSearch } from './slice';

/**
 * Wraps the store so that its `searchProducts` stays the search that was current when the wrapper
 * was created.
 */
function withOwnSearch(store: AppStore, isOpen: () => boolean) {
  let state = store.getState();
  let view = state;
  let own = state.searchProducts;

  function getState(): RootState {
    const latest = store.getState();
    if (latest !== state) {
      const { searchProducts } = latest;
      if (searchProducts.searchId === own.searchId) own = searchProducts;
      view = searchProducts === own ? latest : { ...latest, searchProducts: own };
      state = latest;
    }
    return view;
  }

  function resume(): void {
    const { isPending } = getState().searchProducts;
    if (view === state) return;
    store.dispatch(returnToSearch(own));
    if (isPending) store.dispatch(retryAlgoliaSearch());
  }

  const dispatch = ((action: UnknownAction) => {
    if (isOpen()) resume();
    return store.dispatch(action);
  }) as AppDispatch;
  return { ...store, getState, dispatch, resume };
}

/**
 * Lets a screen keep its own search. The app has only one current search, which a link, a barcode
 * or another list can replace. When the shopper returns to the screen, its own search becomes the
 * current one again.
 */
export function OwnSearch({ children }: { children: ReactNode }) {
  const store = useStore<RootState>() as AppStore;
  const navigation = useNavigation();
  const [own] = useState(() => withOwnSearch(store, navigation.isFocused));
  useFocusEffect(own.resume);
  return <Provider store={own}>{children}</Provider>;
}
