/*
 * Combines a flag in the device's storage with two facts about the account. The offer needs a
 * linked account without digital rewards and a flag other than 'false'.
 */
import { useEffect, useState } from 'react';
import { selectHasDigitalRewardsEnabled, selectHasLinkedAccount } from '@/api/account/selectors';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { useAppSelector } from '@/core/store/hooks';
import { KeyValueStore } from '@/platform/keyValueStore';
import { useIsShown } from '@/ui/screens/useIsShown';

const { SHOW_ACTIVATE_REWARDS_BUTTON } = AsyncStorageKeys;

const report = (fault: unknown) => logNonFatal(fault, 'activateRewardsButton');

/**
 * Whether to offer digital rewards. After the shopper has declined, the offer disappears the next
 * time the page is shown.
 */
export function useWalletActivateRewardsButton() {
  const isLinked = useAppSelector(selectHasLinkedAccount);
  const isDigital = useAppSelector(selectHasDigitalRewardsEnabled);
  const isShown = useIsShown();
  // Starts as false, so that the offer doesn't flash up before storage has answered. With nothing
  // stored, the answer is null, which isn't 'false', so the offer appears. If reading fails, the
  // value stays as it was.
  const [isWelcome, setIsWelcome] = useState(false);
  useEffect(() => {
    if (!isShown) return;
    KeyValueStore.getItem(SHOW_ACTIVATE_REWARDS_BUTTON).then(
      (stored) => setIsWelcome(stored !== 'false'),
      report,
    );
  }, [isShown]);

  return {
    showActivateRewardsButton: isWelcome && isLinked && !isDigital,
    dismissWalletActivateRewardsButton() {
      KeyValueStore.setItem(SHOW_ACTIVATE_REWARDS_BUTTON, 'false').catch(report);
    },
  };
}
