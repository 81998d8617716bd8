import { type ReactNode, useEffect, useEffectEvent } from 'react';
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
 * Shows its children once they can tell "none" from "not loaded". Opening the page asks for what is
 * missing and isn't on its way, and a failed read can be tried again.
 */
export function Loaded({ reads, failure, isHeld = false, children }: LoadedProps) {
  const isKnown = reads.every((read) => read.isKnown);
  const isPending = reads.some((read) => read.isPending);
  function tryAgain() {
    for (const { ask } of reads) ask();
  }
  const open = useEffectEvent(() => {
    if (!isKnown && !isPending) tryAgain();
  });
  useEffect(() => open(), []);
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
