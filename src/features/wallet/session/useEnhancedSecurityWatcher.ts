/*
 * Watches the app going to and from the foreground and keeps the session time in the wallet slice
 * up to date. A change away from active stores the current time, and a return to active stores
 * what timeOnReturn decides, where null ends the session. The hook also hands its caller the lock
 * state and the prompt about enhanced security.
 */
import { useEffect, useEffectEvent } from 'react';
import { setWalletEnhancedSecurity } from '@/api/account/operations';
import {
  selectHasLinkedAccount,
  selectHasWalletSecurityEnabled,
  selectWalletSecurityEnabledValue,
} from '@/api/account/selectors';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { selectEnhancedSecurityTimeoutValue } from '@/core/remote-config/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AppState, type AppStateStatus } from '@/platform/appState';
import { ignoreOpenQuestions } from '@/ui/sheets/confirm';
import { selectSessionAuthTimestamp, selectWalletIsLocked } from './selectors';
import { recordSessionAuth } from './slice';
import { timeOnReturn } from './time';

/**
 * Ends the wallet session if the shopper was away for too long. Returns whether the wallet is
 * locked.
 */
export function useEnhancedSecurityWatcher() {
  const dispatch = useAppDispatch();
  const isSecured = useAppSelector(selectHasWalletSecurityEnabled);
  const hasNotChosen = useAppSelector(selectWalletSecurityEnabledValue) === null;
  const hasSettings = useFeatureFlag('enhancedSecuritySettingsEnabled');
  const hasLinkedCard = useAppSelector(selectHasLinkedAccount);
  const walletIsLocked = useAppSelector(selectWalletIsLocked);
  const time = useAppSelector(selectSessionAuthTimestamp);
  const timeout = useAppSelector(selectEnhancedSecurityTimeoutValue);

  const handleChange = useEffectEvent((state: AppStateStatus, lastState: AppStateStatus) => {
    // Without a session time there is nothing to extend, and storing the current time on leaving
    // would turn an ended session into a running one.
    if (!time) return;
    const now = Date.now();
    if (state !== 'active') dispatch(recordSessionAuth(now));
    if (state === 'active' && lastState !== 'active') {
      // With a time of 1,000,000 and a timeout of 300,000 milliseconds, a return at 1,200,000
      // gives an age of 200,000 and stores 1,200,000, while a return at 1,400,000 gives 400,000
      // and stores null.
      dispatch(recordSessionAuth(timeOnReturn(time, now, timeout)));
    }
  });
  useEffect(() => {
    if (!isSecured) return;
    let lastState = AppState.current();
    return AppState.onChange((state) => {
      // Must run before lastState is overwritten, or a return to active would look like no change.
      handleChange(state, lastState);
      lastState = state;
    });
  }, [isSecured]);

  useEffect(() => {
    if (walletIsLocked) ignoreOpenQuestions();
  }, [walletIsLocked]);

  return {
    walletIsLocked,
    showPrompt: hasNotChosen && hasLinkedCard && hasSettings,
    dismissPrompt: () => {
      dispatch(setWalletEnhancedSecurity({ payload: false }));
    },
  };
}
