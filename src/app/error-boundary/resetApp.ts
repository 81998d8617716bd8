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

/** Once the shopper agrees. What is in memory would be saved again, so the app starts anew. */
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
