import { useState } from 'react';
import { useWalletIsLocked } from '@/features/wallet/session/WalletContext';
import { ExploreActivateRewardsSheet } from './ExploreActivateRewardsSheet';
import { useExploreActivateRewards } from './useExploreActivateRewards';

/** Offers digital rewards once, when it is time to. */
export function ExploreActivateRewards() {
  const { showPrompt, dismissPrompt } = useExploreActivateRewards();
  // The sheet outlives its reason: it still has to slide away when the answer was yes.
  const [sheet, setSheet] = useState<'waiting' | 'shown' | 'answered'>('waiting');
  // Rewards in the app can be spent without unlocking the wallet.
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
