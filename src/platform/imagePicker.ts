import * as System from 'expo-image-picker';
import { type Jpeg, toJpeg } from './jpeg';
import { uuid } from './random';

/** A photo that has been converted to JPEG. */
export interface PickedImage extends Jpeg {
  /** Unique, even if two photos had the same name. */
  fileName: string;
}

/** In pixels. The photos of a camera are too large to store, show and send. */
const LONGEST_SIDE = 2048;

const PHOTOS: System.ImagePickerOptions = { mediaTypes: 'images' };

const picked = async (photo: System.ImagePickerAsset): Promise<PickedImage> => ({
  ...(await toJpeg(photo, LONGEST_SIDE)),
  fileName: `${uuid()}.jpg`,
});

async function pick(picking: Promise<System.ImagePickerResult>, limit = 1): Promise<PickedImage[]> {
  const { assets } = await picking;
  // Older phones and browsers ignore the limit.
  return Promise.all((assets ?? []).slice(0, limit).map(picked));
}

/** Photos for the app. Returns null or an empty list if the shopper cancels. */
export const ImagePicker = {
  async fromCamera(): Promise<PickedImage | null> {
    const [photo] = await pick(
      System.launchCameraAsync({ ...PHOTOS, cameraType: System.CameraType.front }),
    );
    return photo ?? null;
  },
  async fromLibrary(): Promise<PickedImage | null> {
    const [photo] = await pick(System.launchImageLibraryAsync(PHOTOS));
    return photo ?? null;
  },
  /** The photo that the shopper picked while Android ended the app, if the phone still has it. */
  async interrupted(): Promise<PickedImage | null> {
    const result = await System.getPendingResultAsync();
    const photo = result && 'assets' in result && result.assets?.[0];
    return photo ? picked(photo) : null;
  },
  severalFromLibrary: (limit: number): Promise<PickedImage[]> =>
    pick(
      System.launchImageLibraryAsync({
        ...PHOTOS,
        allowsMultipleSelection: true,
        selectionLimit: limit,
      }),
      limit,
    ),
};
