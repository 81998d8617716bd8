import { SystemAlert } from '@/platform/alerts';
import { showAppSettings } from '@/platform/os';

/** Shown when a shopper who has denied camera access tries to use the camera. */
export const showCameraDisabledAlert = (): void =>
  SystemAlert.show(
    'Camera Not Enabled',
    'To scan barcodes and take photos, allow camera access to Quorvel by opening Settings and checking Camera.',
    [{ text: 'Settings', onPress: showAppSettings }, { text: 'Cancel' }],
    { cancelable: false },
  );
