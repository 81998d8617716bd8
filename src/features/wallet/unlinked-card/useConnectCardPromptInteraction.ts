import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { isDev } from '@/core/config/buildEnvironment';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { useAppSelector } from '@/core/store/hooks';
import { KeyValueStore } from '@/platform/keyValueStore';
import { useIsShown } from '@/ui/screens/useIsShown';
import { selectWalletUnlinked } from '../summary';

const { CONNECT_PROMPT_INTERACTION_DATE, SHOW_CONNECT_PROMPT } = AsyncStorageKeys;

const store = (key: string, value: string) =>
  KeyValueStore.setItem(key, value).catch((fault) => logNonFatal(fault, 'connectCardPrompt'));

/** More than ten days after the stored date; in development, minutes stand for days. */
async function isDue(): Promise<boolean> {
  const stored = await KeyValueStore.getItems([
    SHOW_CONNECT_PROMPT,
    CONNECT_PROMPT_INTERACTION_DATE,
  ]);
  const since = stored[CONNECT_PROMPT_INTERACTION_DATE];
  const isAnswered = stored[SHOW_CONNECT_PROMPT] === 'false';
  return !!since && !isAnswered && dayjs().diff(since, isDev() ? 'minute' : 'day') > 10;
}

/** When to invite who holds the card to link it. What is stored is read whenever the page is seen. */
export function useConnectCardPromptInteraction() {
  const isUnlinked = useAppSelector(selectWalletUnlinked);
  const isShown = useIsShown();
  const [mayAsk, setMayAsk] = useState(false);
  useEffect(() => {
    if (isShown) isDue().then(setMayAsk, (fault) => logNonFatal(fault, 'connectCardPrompt'));
  }, [isShown]);

  return {
    showPrompt: mayAsk && isUnlinked,
    /** Until the page is seen again. */
    hidePrompt: () => setMayAsk(false),
    dismissPrompt: () => store(SHOW_CONNECT_PROMPT, 'false'),
    setInitialOpenDate: (date: string) => store(CONNECT_PROMPT_INTERACTION_DATE, date),
  };
}
