import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { dispatch } from '@/core/store/store';
import { SystemAlert } from '@/platform/alerts';
import { KeyValueStore } from '@/platform/keyValueStore';
import { resetState } from '../store/resetState';

/** Everything the app keeps, stored and in memory: what is left in memory would be saved again. */
async function resetApp(): Promise<void> {
  for (const key of Object.values(LocalStore)) await Keychain.deleteItem(key);
  await AuthService.deleteAuth();
  dispatch(resetState());
  KeyValueStore.clear().catch(() => {});
}

export function confirmReset(onDone: () => void): void {
  SystemAlert.show(
    'Reset Quorvel App?',
    'This will log you out and reset the app to the default state',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', onPress: () => resetApp().then(onDone) },
    ],
    { cancelable: true },
  );
}
