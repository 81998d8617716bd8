import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { KeyValueStore } from '@/platform/keyValueStore';

const KEY = AsyncStorageKeys.SHOW_SOCIAL_SIGN_IN_PROMPT;

/**
 * Whether sign-ins with a provider pause before they are sent. Only set on the developer screen.
 */
export function useShowSocialSignInPrompt() {
  const [showPrompt, setShowPrompt] = useState(false);
  // Update the value when the shopper returns from the developer screen.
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
