import { useState } from 'react';
import { ExploreActivateRewardsSheet } from './ExploreActivateRewardsSheet';
import { useExploreActivateRewards } from './useExploreActivateRewards';

/** Offers digital rewards once, when it is time to. */
export function ExploreActivateRewards() {
  const { showPrompt, dismissPrompt } = useExploreActivateRewards();
  // The sheet outlives its reason: it still has to slide away when the answer was yes.
  const [sheet, setSheet] = useState<'waiting' | 'shown' | 'answered'>('waiting');
  if (showPrompt && sheet === 'waiting') setSheet('shown');
  if (sheet !== 'shown') return null;
  return (
    <ExploreActivateRewardsSheet
      dismissPrompt={dismissPrompt}
      onClose={() => setSheet('answered')}
    />
  );
}
