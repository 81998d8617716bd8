/*
 * Requests a document by its key and reports whether that request is running; the document itself
 * is read from the store elsewhere. A layout effect covers the first load, and a focus effect
 * covers old content, both through one `load` that skips empty and pending keys.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { useStore } from 'react-redux';
import { isDev } from '@/core/config/buildEnvironment';
import { timeSince } from '@/core/dates/today';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { EventBus } from '@/platform/eventBus';
import { getContent } from '../documents/operations';
import { selectContentLastFetched, selectIsPendingContent } from '../documents/selectors';

const FRESH_FOR_MINUTES = isDev() ? 0.5 : 30;

/** Loads a document when the component mounts, and again when the shopper returns after a while. */
export function useContent(key = '') {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isPending = useParametricSelector(selectIsPendingContent, key);

  const load = useCallback(
    (isWanted: (lastFetched?: string) => boolean) => {
      // Read when called, not when rendered, so the focus effect sees a request that the layout
      // effect has just started and doesn't send a second one.
      const state = store.getState();
      if (!key || selectIsPendingContent(state, key)) return;
      if (isWanted(selectContentLastFetched(state, key))) dispatch(getContent({ payload: key }));
    },
    [dispatch, key, store],
  );

  // A layout effect, so that the fallback doesn't flash before the request starts.
  useLayoutEffect(() => load((lastFetched) => !lastFetched), [load]);

  useFocusEffect(
    useCallback(() => {
      const loadIfOld = () =>
        load((lastFetched) => timeSince(lastFetched, 'minute') > FRESH_FOR_MINUTES);
      loadIfOld();
      // The returned value is the effect's cleanup, so the event reloads old content only while
      // the screen has the focus.
      return EventBus.on('data:outdated', loadIfOld);
    }, [load]),
  );

  return { isPending };
}
