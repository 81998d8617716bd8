import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { KeyValueStore } from '@/platform/keyValueStore';

const KEY = AsyncStorageKeys.SHOW_SOCIAL_SIGN_IN_PROMPT;

/** Whether a provider's sign-in stops before it is sent. Only the developer screen switches it on. */
export function useShowSocialSignInPrompt() {
  const [showPrompt, setShowPrompt] = useState(false);
  // Buttons that wait below the developer screen follow it too.
  useFocusEffect(
    useCallback(() => {
      KeyValueStore.getItem(KEY)
        .then((stored) => setShowPrompt(stored === 'true'))
        .catch(logNonFatal);
    }, []),
  );

  const toggleShowPromptValue = () =>
    KeyValueStore.setItem(KEY, String(!showPrompt))
      .then(() => setShowPrompt(!showPrompt))
      .catch(logNonFatal);

  return { showPrompt, toggleShowPromptValue };
}
