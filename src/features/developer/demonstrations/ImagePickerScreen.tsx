/*
 * Tries out choosing photos from the library and taking them with the camera. Both ways append to
 * one list in this component's state, which is drawn as tiles that can be removed. Nothing is
 * uploaded or saved here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SystemAlert } from '@/platform/alerts';
import { Camera } from '@/platform/camera';
import { ImagePicker, type PickedImage } from '@/platform/imagePicker';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { PhotoTile } from './PhotoTile';

/**
 * The limit that is passed to the library picker each time it opens.
 */
const MAX_PHOTOS = 5;

/**
 * Photos without a file name are identified by their position in the list, so the third one gets
 * "2".
 */
const keyOf = ({ fileName }: PickedImage, position: number) => fileName || String(position);

export function ImagePickerScreen() {
  const [photos, setPhotos] = useState<PickedImage[]>([]);
  // Appends to the newest list, because the state may have changed while the picker was open.
  const add = (picked: PickedImage[]) => setPhotos((chosen) => [...chosen, ...picked]);
  const remove = (key: string) =>
    setPhotos((chosen) => chosen.filter((photo, position) => keyOf(photo, position) !== key));

  async function addFromLibrary() {
    add(await ImagePicker.severalFromLibrary(MAX_PHOTOS));
  }
  async function addFromCamera() {
    try {
      // Permission comes first. If this rejects, the camera isn't opened and the reason is shown
      // below.
      await Camera.requestPermission();
      const photo = await ImagePicker.fromCamera();
      // Without a photo, the list stays as it is.
      if (photo) add([photo]);
    } catch (failure) {
      // Shows the error's code if it has one, and otherwise the whole failure as text.
      const hasCode = failure instanceof Error && 'code' in failure;
      SystemAlert.show(String(hasCode ? failure.code : failure));
    }
  }

  return (
    <ScrollView>
      <PageHeader title="Image Picker" />
      <View style={styles.photos}>
        {photos.map((photo, position) => (
          <PhotoTile
            base64={photo.base64}
            // biome-ignore lint/suspicious/noArrayIndexKey: the same photo can be chosen twice
            key={`${photo.fileName} ${position}`}
            onRemove={() => remove(keyOf(photo, position))}
          />
        ))}
      </View>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <GlobalButton onPress={addFromLibrary} title="Add a Photo" />
        </View>
        <View style={styles.button}>
          <GlobalButton onPress={addFromCamera} title="Open Camera" />
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * The margin of 12 on both sides of `photos` is part of the 144 that `PhotoTile` subtracts from
 * the window width.
 */
const styles = StyleSheet.create({
  photos: { flexDirection: 'row', flexWrap: 'wrap', margin: 12 },
  buttons: { flexDirection: 'row', gap: 12, marginHorizontal: 12 },
  button: { flex: 1 },
});
