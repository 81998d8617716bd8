import { type ReactNode, startTransition, useEffect, useState } from 'react';

/** False until the parts of the page with an earlier turn have been drawn. */
export function useLater(turn = 1): boolean {
  const [drawn, setDrawn] = useState(0);
  useEffect(() => {
    if (drawn < turn) startTransition(() => setDrawn(drawn + 1));
  }, [drawn, turn]);
  return drawn >= turn;
}

interface LaterProps {
  /** Parts with a lower turn are drawn first, and those with the same turn together. */
  turn?: number;
  children: ReactNode;
}

/** Draws its children after the rest of the page, so that the more important parts appear sooner. */
export const Later = ({ turn, children }: LaterProps) => useLater(turn) && children;
