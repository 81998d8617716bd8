import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import {
  selectHasDigitalRewardsEnabled,
  selectHasLinkedAccount,
  selectLacksAccount,
} from '@/api/account/selectors';
import { isDev } from '@/core/config/buildEnvironment';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { nowAsSent } from '@/core/dates/format';
import { timeSince } from '@/core/dates/today';
import { logNonFatal } from '@/core/reports/crashLogger';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { KeyValueStore } from '@/platform/keyValueStore';

const DAYS_TO_WAIT = 30;

const {
  HAS_PHYSICAL_REWARDS_KNOWN_DATE: FIRST_SEEN,
  SHOW_EXPLORE_ACTIVATE_REWARDS_PROMPT: MAY_ASK,
} = AsyncStorageKeys;

const store = (key: string, value: string) =>
  KeyValueStore.setItem(key, value).catch((error) => logNonFatal(error, key));

/** Valid until the shopper signs out. */
const neverAskAgain = () => store(MAY_ASK, 'false');

/** The first call only stores the date. */
async function isTimeToAsk(hasDigitalRewards: boolean): Promise<boolean> {
  const firstSeen = await KeyValueStore.getItem(FIRST_SEEN);
  if (firstSeen === null) {
    store(FIRST_SEEN, nowAsSent());
    if (hasDigitalRewards) neverAskAgain();
    return false;
  }
  const days = timeSince(firstSeen, isDev() ? 'minute' : 'day');
  return days > DAYS_TO_WAIT && (await KeyValueStore.getItem(MAY_ASK)) !== 'false';
}

/**
 * Whether to offer digital rewards to customers who have linked the card but get their rewards by
 * mail.
 */
export function useExploreActivateRewards() {
  const { getState } = useStore<RootState>();
  const [isTime, setIsTime] = useState(false);
  const lacksAccount = useAppSelector(selectLacksAccount);
  const isByMail = !useAppSelector(selectHasDigitalRewardsEnabled);
  const hasLinkedAccount = useAppSelector(selectHasLinkedAccount);

  useFocusEffect(
    useCallback(() => {
      if (lacksAccount) return;
      let isFocused = true;
      isTimeToAsk(selectHasDigitalRewardsEnabled(getState()))
        .then((isIt) => isFocused && setIsTime(isIt))
        .catch((error) => logNonFatal(error, 'useExploreActivateRewards'));
      // Hide the offer when the shopper leaves the page. Another shopper may have signed in by the
      // next visit.
      return () => {
        isFocused = false;
        setIsTime(false);
      };
    }, [getState, lacksAccount]),
  );

  return { showPrompt: isTime && isByMail && hasLinkedAccount, dismissPrompt: neverAskAgain };
}
