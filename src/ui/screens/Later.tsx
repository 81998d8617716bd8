import { type ReactNode, startTransition, useEffect, useState } from 'react';

/** False until all parts of the page with a lower `turn` have been drawn. */
export function useLater(turn = 1): boolean {
  const [drawn, setDrawn] = useState(0);
  useEffect(() => {
    if (drawn < turn) startTransition(() => setDrawn(drawn + 1));
  }, [drawn, turn]);
  return drawn >= turn;
}

interface LaterProps {
  /**
   * When to draw the children: 1 is right after the rest of the page, 2 is after that, and so on.
   */
  turn?: number;
  children: ReactNode;
}

/** Draws its children after the rest of the page, so that the more important parts appear sooner. */
export const Later = ({ turn, children }: LaterProps) => useLater(turn) && children;
