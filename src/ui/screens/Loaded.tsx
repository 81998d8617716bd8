import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import type { Read } from '@/core/store/useRead';
import { ErrorBox } from '../controls/ErrorBox';
import { FullScreenActivityIndicator } from '../loaders/FullScreenActivityIndicator';

interface LoadedProps {
  /** Everything that the children show. */
  reads: Read[];
  /** Says what is missing when a read has failed. */
  failure: string;
  /** Some of it is in the store, from before or from another source: it stays in sight. */
  isHeld?: boolean;
  children: ReactNode;
}

/**
 * Shows its children once they can tell "none" from "not loaded". Reads that haven't been started yet
 * are started. Those that have failed are left to the shopper: a page that mounts this anew after each
 * failure would never stop asking.
 */
export function Loaded({ reads, failure, isHeld = false, children }: LoadedProps) {
  const isKnown = reads.every((read) => read.isKnown);
  const isPending = reads.some((read) => read.isPending);
  function tryAgain() {
    for (const { ask } of reads) ask();
  }
  const start = useEffectEvent(() => {
    for (const { ask, hasFailed, isKnown, isPending } of reads) {
      if (!hasFailed && !isKnown && !isPending) ask();
    }
  });
  // Before anything is drawn: what has just been asked for hasn't failed.
  useLayoutEffect(() => start(), []);
  return (
    <>
      {!isKnown && !isPending && (
        <ErrorBox actionTitle="Try Again" message={failure} onPress={tryAgain} />
      )}
      {!isKnown && isPending && !isHeld && <FullScreenActivityIndicator />}
      {(isKnown || isHeld) && children}
    </>
  );
}
