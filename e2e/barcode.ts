import { createRequire } from 'node:module';
import type { Locator } from '@playwright/test';

// Node finds only some of its names with `import`.
const load: (name: string) => typeof import('@zxing/library') = createRequire(import.meta.url);
const { BinaryBitmap, Code128Reader, GlobalHistogramBinarizer, RGBLuminanceSource } =
  load('@zxing/library');

/** Reads a barcode off the screen, as the scanner at the till does. */
export async function readBarcode(code: Locator): Promise<string> {
  const picture = (await code.screenshot()).toString('base64');
  const { width, height, grays } = await code.page().evaluate(async (png) => {
    const image = new Image();
    image.src = `data:image/png;base64,${png}`;
    await image.decode();
    const canvas = document.createElement('canvas');
    canvas.width = image.width;
    canvas.height = image.height;
    const paint = canvas.getContext('2d');
    if (!paint) throw new Error('No canvas to paint on');
    paint.drawImage(image, 0, 0);
    const { data, width, height } = paint.getImageData(0, 0, image.width, image.height);
    const grays = Array.from({ length: width * height }, (_, at) =>
      Math.round(((data[4 * at] ?? 0) + (data[4 * at + 1] ?? 0) + (data[4 * at + 2] ?? 0)) / 3),
    );
    return { width, height, grays };
  }, picture);
  const source = new RGBLuminanceSource(Uint8ClampedArray.from(grays), width, height);
  const bitmap = new BinaryBitmap(new GlobalHistogramBinarizer(source));
  return new Code128Reader().decode(bitmap).getText();
}
