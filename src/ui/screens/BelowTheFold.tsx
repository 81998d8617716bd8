import { type ReactNode, startTransition, useEffect, useState } from 'react';

/**
 * Draws the part of a page that is out of sight at first after the rest, so that this comes sooner.
 * What is below the fold of such a part follows after it in turn.
 */
export function BelowTheFold({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => startTransition(() => setIsDue(true)), []);
  return isDue && children;
}
