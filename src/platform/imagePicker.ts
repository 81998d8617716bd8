import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as System from 'expo-image-picker';
import { uuid } from './random';

export type PickedImage = {
  /** A JPEG, whatever was picked. */
  base64: string;
  width: number;
  height: number;
  /** Its own, also where two photos came under the same name. */
  fileName: string;
  uri: string;
};

const LONGEST_SIDE = 2048;
const QUALITY = 0.8;

const PHOTOS: System.ImagePickerOptions = { mediaTypes: 'images' };

/** As a camera takes it, a photo is too much to hold, to show and to send. */
async function shrunk(photo: System.ImagePickerAsset): Promise<PickedImage> {
  const { uri, width, height } = photo;
  const change = ImageManipulator.manipulate(uri);
  if (Math.max(width, height) > LONGEST_SIDE) {
    change.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE });
  }
  const image = await change.renderAsync();
  const saved = await image.saveAsync({
    base64: true,
    compress: QUALITY,
    format: SaveFormat.JPEG,
  });
  image.release();
  change.release();
  return {
    base64: saved.base64 ?? '',
    width: saved.width,
    height: saved.height,
    fileName: `${uuid()}.jpg`,
    uri: saved.uri,
  };
}

async function pick(picking: Promise<System.ImagePickerResult>, limit = 1): Promise<PickedImage[]> {
  const { assets } = await picking;
  // Older phones and browsers let the shopper choose any number.
  return Promise.all((assets ?? []).slice(0, limit).map(shrunk));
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
