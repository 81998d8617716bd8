import * as System from 'expo-image-picker';

export type PickedImage = {
  base64: string;
  width: number;
  height: number;
  fileName: string;
  uri: string;
};

const PHOTOS: System.ImagePickerOptions = { mediaTypes: 'images', base64: true };

async function pick(picking: Promise<System.ImagePickerResult>): Promise<PickedImage[]> {
  const images = (await picking).assets ?? [];
  return images.map(({ base64, width, height, fileName, uri }) => ({
    base64: base64 ?? '',
    width,
    height,
    fileName: fileName ?? '',
    uri,
  }));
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
  async severalFromLibrary(limit: number): Promise<PickedImage[]> {
    const photos = await pick(
      System.launchImageLibraryAsync({
        ...PHOTOS,
        allowsMultipleSelection: true,
        selectionLimit: limit,
      }),
    );
    // Older phones and browsers let the shopper choose any number.
    return photos.slice(0, limit);
  },
};
