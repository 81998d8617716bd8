import { SystemAlert } from '@/platform/alerts';
import { ImagePicker, type PickedImage } from '@/platform/imagePicker';
import { askForCamera } from '@/ui/camera/askForCamera';

export type PhotoMethod = 'take' | 'select';

const UNREADABLE = "This photo can't be opened. Please try another one.";

/**
 * Returns a photo. Null means that there is none and no further message is needed; undefined means
 * that the caller should show an error.
 */
export async function pickPhoto(method: PhotoMethod): Promise<PickedImage | null | undefined> {
  try {
    if (method === 'select') return await ImagePicker.fromLibrary();
    return (await askForCamera()) ? await ImagePicker.fromCamera() : undefined;
  } catch (failure) {
    const { code } = failure as { code?: unknown };
    if (method === 'take' && typeof code === 'string') {
      SystemAlert.show(code);
      return undefined;
    }
    SystemAlert.show('ERROR', UNREADABLE);
    return null;
  }
}
