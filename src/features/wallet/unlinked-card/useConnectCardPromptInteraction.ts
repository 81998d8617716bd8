import { useEffect, useState } from 'react';
import { isDev } from '@/core/config/buildEnvironment';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { timeSince } from '@/core/dates/today';
import { logNonFatal } from '@/core/reports/crashLogger';
import { useAppSelector } from '@/core/store/hooks';
import { KeyValueStore } from '@/platform/keyValueStore';
import { useIsShown } from '@/ui/screens/useIsShown';
import { selectWalletUnlinked } from '../selectors';

const { CONNECT_PROMPT_INTERACTION_DATE, SHOW_CONNECT_PROMPT } = AsyncStorageKeys;

const store = (key: string, value: string) =>
  KeyValueStore.setItem(key, value).catch((fault) => logNonFatal(fault, 'connectCardPrompt'));

/**
 * Whether more than ten days have passed since the stored date without an answer. Development
 * builds count minutes instead.
 */
async function isDue(): Promise<boolean> {
  const stored = await KeyValueStore.getItems([
    SHOW_CONNECT_PROMPT,
    CONNECT_PROMPT_INTERACTION_DATE,
  ]);
  const since = stored[CONNECT_PROMPT_INTERACTION_DATE];
  const isAnswered = stored[SHOW_CONNECT_PROMPT] === 'false';
  return !isAnswered && timeSince(since, isDev() ? 'minute' : 'day') > 10;
}

/**
 * Decides when to invite card holders to link their card. Reads the stored date and answer each
 * time the page is shown.
 */
export function useConnectCardPromptInteraction() {
  const isUnlinked = useAppSelector(selectWalletUnlinked);
  const isShown = useIsShown();
  const [mayAsk, setMayAsk] = useState(false);
  useEffect(() => {
    if (isShown) isDue().then(setMayAsk, (fault) => logNonFatal(fault, 'connectCardPrompt'));
  }, [isShown]);

  return {
    showPrompt: mayAsk && isUnlinked,
    /** Hides the prompt until the page is shown again. */
    hidePrompt: () => setMayAsk(false),
    dismissPrompt: () => store(SHOW_CONNECT_PROMPT, 'false'),
    setInitialOpenDate: (date: string) => store(CONNECT_PROMPT_INTERACTION_DATE, date),
  };
}
