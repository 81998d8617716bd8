import { SystemAlert } from '@/platform/alerts';
import { showAppSettings } from '@/platform/os';

/** For a shopper who has refused the camera and wants it now. */
export const showCameraDisabledAlert = (): void =>
  SystemAlert.show(
    'Camera Not Enabled',
    'To scan barcodes and take photos, allow camera access to Quorvel by opening Settings and checking Camera.',
    [{ text: 'Settings', onPress: showAppSettings }, { text: 'Cancel' }],
    { cancelable: false },
  );
