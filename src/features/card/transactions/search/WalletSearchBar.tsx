import { useEffect, useState } from 'react';
import { SearchBar } from '@/ui/inputs/SearchBar';

const PAUSE = 300;

interface WalletSearchBarProps {
  searchQuery: string;
  setSearchQuery: (query: string) => void;
  /** Focuses the search field when the page opens. */
  keyboardFocus: boolean;
}

/** Searches when the shopper stops typing. */
export function WalletSearchBar({
  searchQuery,
  setSearchQuery,
  keyboardFocus,
}: WalletSearchBarProps) {
  // The bar is mounted again when the wallet is unlocked.
  const [text, setText] = useState(searchQuery);
  useEffect(() => {
    const pause = setTimeout(() => setSearchQuery(text), PAUSE);
    return () => clearTimeout(pause);
  }, [text, setSearchQuery]);

  function clear() {
    setText('');
    setSearchQuery('');
  }
  return (
    <SearchBar
      autoFocus={keyboardFocus}
      onChange={({ nativeEvent }) => setText(nativeEvent.text)}
      onPressClearSearch={clear}
      onSubmitEditing={() => setSearchQuery(text)}
      placeholder="Search Transactions"
      value={text}
    />
  );
}
