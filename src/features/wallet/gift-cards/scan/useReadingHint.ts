import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

const PATIENCE = 15_000;

/** What to say when the scanner has stood open for a while. Each return to it begins a new wait. */
export function useReadingHint(): string {
  const isFocused = useIsFocused();
  const [hasWaited, setHasWaited] = useState(false);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setHasWaited(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setHasWaited(false);
    };
  }, [isFocused]);

  return hasWaited ? "We're having problems reading the card" : '';
}
