/*
 * Shrinks a picked photo if needed and returns it as base64 text with its final size.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';

const QUALITY = 0.8;

export interface Jpeg {
  base64: string;
  width: number;
  height: number;
}

/** Converts a photo to JPEG. No side is longer than `longest` pixels. */
export async function toJpeg(photo: ImagePickerAsset, longest: number): Promise<Jpeg> {
  const { uri, width, height } = photo;
  const change = ImageManipulator.manipulate(uri);
  if (Math.max(width, height) > longest) {
    // Only the longer side is given, so the other follows in proportion: 4000 × 3000 with
    // `longest` 1000 becomes 1000 × 750.
    change.resize(width > height ? { width: longest } : { height: longest });
  }
  const image = await change.renderAsync();
  const saved = await image.saveAsync({
    base64: true,
    compress: QUALITY,
    format: SaveFormat.JPEG,
  });
  // Both hold native memory, so release them only after saving.
  image.release();
  change.release();
  return { base64: saved.base64 ?? '', width: saved.width, height: saved.height };
}
