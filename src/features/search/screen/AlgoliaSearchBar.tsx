import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { selectAlgoliaSearchDelayValue } from '@/core/remote-config/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { SearchBar } from '@/ui/inputs/SearchBar';
import { selectAlgoliaSearchQuery } from '../state/selectors';
import { clearSearch, searchAfterPause } from './typedSearch';

interface AlgoliaSearchBarProps {
  /** Opens the keyboard with the screen. */
  isFromSearchBar: boolean;
  onSubmitEditing: () => void;
}

export function AlgoliaSearchBar({ isFromSearchBar, onSubmitEditing }: AlgoliaSearchBarProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const query = useAppSelector(selectAlgoliaSearchQuery);
  const [delay] = useState(useAppSelector(selectAlgoliaSearchDelayValue));
  // The shopper's own text, which no answer to an earlier one replaces.
  const [typed, setTyped] = useState<string | null>(null);

  useEffect(() => navigation.addListener('blur', () => setTyped(null)), [navigation]);

  function type(text: string) {
    setTyped(text);
    dispatch(searchAfterPause(text, delay));
  }

  function clear() {
    setTyped(null);
    dispatch(clearSearch());
  }

  return (
    <SearchBar
      autoFocus={isFromSearchBar}
      onChange={({ nativeEvent }) => type(nativeEvent.text)}
      onPressClearSearch={clear}
      onSubmitEditing={onSubmitEditing}
      value={typed ?? query}
    />
  );
}
