import { useState } from 'react';
import { useWalletIsLocked } from '@/features/wallet/session/WalletContext';
import { ExploreActivateRewardsSheet } from './ExploreActivateRewardsSheet';
import { useExploreActivateRewards } from './useExploreActivateRewards';

/** Offers digital rewards, when that is due. */
export function ExploreActivateRewards() {
  const { showPrompt, dismissPrompt } = useExploreActivateRewards();
  // After a "yes", the offer is no longer due, but the sheet still needs time to close.
  const [sheet, setSheet] = useState<'waiting' | 'shown' | 'answered'>('waiting');
  // Rewards in the app can be spent without unlocking the wallet, so don't offer them while it is
  // locked.
  const isLocked = useWalletIsLocked();
  if (showPrompt && !isLocked && sheet === 'waiting') setSheet('shown');
  if (isLocked && sheet === 'shown') setSheet('waiting');
  if (sheet !== 'shown') return null;
  return (
    <ExploreActivateRewardsSheet
      dismissPrompt={dismissPrompt}
      onClose={() => setSheet('answered')}
    />
  );
}
