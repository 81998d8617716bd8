import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { UIMessages } from '@/core/constants/messages';
import type { Read } from '@/core/store/useRead';
import { ErrorBox } from '../controls/ErrorBox';
import { FullScreenActivityIndicator } from '../loaders/FullScreenActivityIndicator';
import { useIsShown } from './useIsShown';
import { useRefreshWhenShown } from './useRefreshWhenShown';

interface LoadedProps {
  /** The reads that the children need. */
  reads: Read[];
  /** The error message when a read has failed. */
  failure: string;
  /** Replaces the error box if there are no children to show. */
  renderFailure?: (tryAgain: () => void) => ReactNode;
  /** The color of the loading indicator. */
  color?: string;
  /** Shows the children at once, because the store already has some of their data. */
  isHeld?: boolean;
  children: ReactNode;
}

/**
 * Shows its children once their data has loaded, so that they can't say "none" too early. Starts all
 * reads that haven't been started yet, and keeps their data fresh (see `useRefreshWhenShown`).
 * Otherwise, failed reads are only repeated by the shopper, because a page that mounts `Loaded` again
 * after each failure would retry forever.
 */
export function Loaded({
  reads,
  failure,
  renderFailure,
  color,
  isHeld = false,
  children,
}: LoadedProps) {
  const isKnown = reads.every((read) => read.isKnown);
  const isPending = reads.some((read) => read.isPending);
  const hasFailed = !isKnown && !isPending;
  const isInDoubt = reads.some((read) => read.isInDoubt);
  function tryAgain() {
    for (const { load } of reads) load();
  }
  const start = useEffectEvent(() => {
    for (const { load, hasFailed, isKnown, isPending } of reads) {
      if (!hasFailed && !isKnown && !isPending) load();
    }
  });
  const isShown = useIsShown();
  // A layout effect starts the reads before the first paint, so that the error box doesn't flash.
  useLayoutEffect(() => {
    // While the page was hidden, the session may have been lost, and with it the data.
    if (isShown) start();
  }, [isShown]);
  useRefreshWhenShown(reads);
  return (
    <>
      {hasFailed &&
        (renderFailure && !isHeld ? (
          renderFailure(tryAgain)
        ) : (
          <ErrorBox message={isInDoubt ? UIMessages.IN_DOUBT : failure} onPress={tryAgain} />
        ))}
      {!isKnown && isPending && !isHeld && <FullScreenActivityIndicator color={color} />}
      {(isKnown || isHeld) && children}
    </>
  );
}
