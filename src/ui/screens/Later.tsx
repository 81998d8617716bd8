import { type ReactNode, startTransition, useEffect, useState } from 'react';

/** Whether so many other parts of the page have been drawn that this one may follow. */
export function useLater(turn = 1): boolean {
  const [drawn, setDrawn] = useState(0);
  useEffect(() => {
    if (drawn < turn) startTransition(() => setDrawn(drawn + 1));
  }, [drawn, turn]);
  return drawn >= turn;
}

interface LaterProps {
  /** What has the same turn is drawn at once; what has none comes first. */
  turn?: number;
  children: ReactNode;
}

/** Draws what the shopper doesn't look for at first after the rest, so that this comes sooner. */
export const Later = ({ turn, children }: LaterProps) => useLater(turn) && children;
