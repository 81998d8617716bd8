/*
 * Connects the search field to the search state: the shown text comes from the state, and typing
 * dispatches a search with a delay.
 */
import { useState } from 'react';
import { selectAlgoliaSearchDelayValue } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { SearchBar } from '@/ui/inputs/SearchBar';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { selectSearchText } from '../state/selectors';
import { clearSearch, searchAfterPause } from './typedSearch';

interface AlgoliaSearchBarProps {
  /** Whether to focus the field when the screen opens. */
  isFromSearchBar: boolean;
  onSubmitEditing: () => void;
}

export function AlgoliaSearchBar({ isFromSearchBar, onSubmitEditing }: AlgoliaSearchBarProps) {
  const dispatch = useSearchDispatch();
  const text = useSearchSelector(selectSearchText);
  // useState keeps the value of the first render, so a change of the remote config doesn't alter
  // the delay while the field is on screen.
  const [delay] = useState(useAppSelector(selectAlgoliaSearchDelayValue));

  return (
    <SearchBar
      autoFocus={isFromSearchBar}
      onChange={({ nativeEvent }) => dispatch(searchAfterPause(nativeEvent.text, delay))}
      onPressClearSearch={() => dispatch(clearSearch())}
      onSubmitEditing={onSubmitEditing}
      value={text}
    />
  );
}
