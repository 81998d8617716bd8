import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

const HINT_DELAY = 15_000;

/**
 * Returns a hint when the scanner has been open for a while. The time starts again with each visit.
 */
export function useReadingHint(): string {
  const isFocused = useIsFocused();
  const [hasWaited, setHasWaited] = useState(false);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setHasWaited(true), HINT_DELAY);
    return () => {
      clearTimeout(timer);
      setHasWaited(false);
    };
  }, [isFocused]);

  return hasWaited ? "We're having problems reading the card" : '';
}
