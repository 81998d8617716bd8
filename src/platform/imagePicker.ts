import * as System from 'expo-image-picker';
import { type Jpeg, toJpeg } from './jpeg';
import { uuid } from './random';

/** A JPEG, whatever was picked. */
export interface PickedImage extends Jpeg {
  /** Its own, also where two photos came under the same name. */
  fileName: string;
}

/** As a camera takes it, a photo is too much to hold, to show and to send. */
const LONGEST_SIDE = 2048;

const PHOTOS: System.ImagePickerOptions = { mediaTypes: 'images' };

const picked = async (photo: System.ImagePickerAsset): Promise<PickedImage> => ({
  ...(await toJpeg(photo, LONGEST_SIDE)),
  fileName: `${uuid()}.jpg`,
});

async function pick(picking: Promise<System.ImagePickerResult>, limit = 1): Promise<PickedImage[]> {
  const { assets } = await picking;
  // Older phones and browsers let the shopper choose any number.
  return Promise.all((assets ?? []).slice(0, limit).map(picked));
}

/** Photos for the app. There is none when the shopper turns back. */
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
