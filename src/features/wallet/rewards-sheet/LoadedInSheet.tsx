/*
 * Wraps a single read in `Loaded` with white colors and a failure view whose button calls the
 * `tryAgain` that `Loaded` hands over. `isHeld` and the children are passed on unchanged.
 */
import type { ReactNode } from 'react';
import type { Read } from '@/core/store/useRead';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Loaded } from '@/ui/screens/Loaded';
import { Colors } from '@/ui/theme/colors';

/**
 * Used twice: as the `failure` text of `Loaded` and as the subtitle of the failure view.
 */
const FAILURE = 'Something went wrong';

interface LoadedInSheetProps {
  read: Read;
  /** Shows the children even if the read has failed. */
  isHeld?: boolean;
  children: ReactNode;
}

/** `Loaded` in the colors of the sheet. */
export const LoadedInSheet = ({ read, ...content }: LoadedInSheetProps) => (
  <Loaded
    {...content}
    color={Colors.WHITE}
    failure={FAILURE}
    reads={[read]}
    renderFailure={(tryAgain) => (
      <EmptyDataState color={Colors.WHITE} subtitle={FAILURE} title="Error">
        <GlobalButton onPress={tryAgain} title="Try Again?" variant="tertiary" />
      </EmptyDataState>
    )}
  />
);
