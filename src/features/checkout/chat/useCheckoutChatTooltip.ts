/*
 * Keeps the tooltip's flag in the component's state and in KeyValueStore, and reads the stored one
 * whenever the screen gains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { KeyValueStore } from '@/platform/keyValueStore';

const KEY = AsyncStorageKeys.SHOW_CHECKOUT_CHAT_TOOLTIP;

/** Whether to show the chat tooltip. Once dismissed, it isn't shown again on this phone. */
export function useCheckoutChatTooltip() {
  const [showTooltip, setShowTooltip] = useState(true);
  useFocusEffect(
    useCallback(() => {
      // Only the exact text 'false' hides the tooltip, so it shows if nothing was stored.
      KeyValueStore.getItem(KEY)
        .then((stored) => setShowTooltip(stored !== 'false'))
        .catch(logNonFatal);
    }, []),
  );
  function dismissTooltip() {
    // Hides it at once, without waiting for the write.
    setShowTooltip(false);
    KeyValueStore.setItem(KEY, 'false').catch(logNonFatal);
  }
  return { showTooltip, dismissTooltip };
}
