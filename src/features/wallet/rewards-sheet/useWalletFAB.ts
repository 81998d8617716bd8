/*
 * Keeps the choice to close the tooltip in the key-value store and reads it again each time the
 * screen gets the focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { KeyValueStore } from '@/platform/keyValueStore';

const KEY = AsyncStorageKeys.SHOW_WALLET_FAB_TOOLTIP;
const DISMISSED = 'false';

/**
 * Whether to show the tooltip of the wallet's floating button. After it was closed, it never
 * appears again.
 */
export function useWalletFAB() {
  // Starts as true, and only a stored "false" turns it off. A missing entry shows the tooltip, and
  // a failed read leaves the state as it was.
  const [showTooltip, updateShowTooltip] = useState(true);

  // The stable callback matters: useFocusEffect runs again whenever it gets a new function, which
  // would mean a read after each render.
  const fetchShowWalletFABTooltip = useCallback(() => {
    KeyValueStore.getItem(KEY)
      .then((stored) => updateShowTooltip(stored !== DISMISSED))
      .catch(logNonFatal);
  }, []);
  useFocusEffect(fetchShowWalletFABTooltip);

  // Only writes to the store. The state changes through updateShowTooltip or at the next read.
  function dismissWalletFABTooltip() {
    KeyValueStore.setItem(KEY, DISMISSED).catch(logNonFatal);
  }
  return { showTooltip, fetchShowWalletFABTooltip, dismissWalletFABTooltip, updateShowTooltip };
}
