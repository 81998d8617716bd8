import { type ReactNode, useState } from 'react';
import { Hideable } from '@/platform/Hideable';
import { IsHidden } from './useIsShown';

interface KeptPageProps {
  isHidden: boolean;
  children: ReactNode;
}

/**
 * A page that another one can replace for a while. It is mounted when it is first shown. While it is
 * hidden, it keeps its state, and its effects go on.
 */
export function KeptPage({ isHidden, children }: KeptPageProps) {
  const [hasBegun, setHasBegun] = useState(!isHidden);
  if (!isHidden && !hasBegun) setHasBegun(true);
  return (
    hasBegun && (
      <Hideable isHidden={isHidden}>
        <IsHidden value={isHidden}>{children}</IsHidden>
      </Hideable>
    )
  );
}
