import { type ReactNode, useDeferredValue } from 'react';

/** Draws the part of a page that is out of sight at first after the rest, so that this comes sooner. */
export const BelowTheFold = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) && children;
