import * as System from 'expo-image-picker';

export type PickedImage = {
  base64: string;
  width: number;
  height: number;
  fileName: string;
  uri: string;
};

async function pick(picking: Promise<System.ImagePickerResult>): Promise<PickedImage | null> {
  const [image] = (await picking).assets ?? [];
  if (!image) return null;
  const { base64, width, height, fileName, uri } = image;
  return { base64: base64 ?? '', width, height, fileName: fileName ?? '', uri };
}

/** One photo; null when the shopper turns back. */
export const ImagePicker = {
  fromCamera: (): Promise<PickedImage | null> =>
    pick(
      System.launchCameraAsync({
        mediaTypes: 'images',
        base64: true,
        cameraType: System.CameraType.front,
      }),
    ),
  fromLibrary: (): Promise<PickedImage | null> =>
    pick(System.launchImageLibraryAsync({ mediaTypes: 'images', base64: true })),
};
