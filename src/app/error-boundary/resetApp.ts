import { Keychain } from '@/api/session/Keychain';
import { logNonFatal } from '@/core/reports/crashLogger';
import { SystemAlert } from '@/platform/alerts';
import { KeyValueStore } from '@/platform/keyValueStore';
import { restartApp } from '@/platform/restart';
import { persistor } from '../store/store';

async function deleteEverything(): Promise<void> {
  persistor.pause();
  await persistor.flush();
  await Keychain.clear();
  await KeyValueStore.clear();
}

/**
 * Deletes all stored data if the shopper confirms it. Then restarts the app, which would otherwise
 * save its state again.
 */
export function resetApp(): void {
  SystemAlert.show(
    'Reset Quorvel App?',
    'This will log you out and reset the app to the default state',
    [
      { text: 'Cancel', style: 'cancel' },
      {
        text: 'OK',
        onPress: () =>
          deleteEverything()
            .catch((error) => logNonFatal(error, 'resetApp'))
            .then(restartApp),
      },
    ],
    { cancelable: true },
  );
}
