import type { Locator } from '@playwright/test';
import { readCode128 } from '@/testing/readCode128';

/** Reads a barcode off the screen. */
export async function readBarcode(code: Locator): Promise<string> {
  const picture = (await code.screenshot()).toString('base64');
  const pixels = await code.page().evaluate(async (png) => {
    const image = new Image();
    image.src = `data:image/png;base64,${png}`;
    await image.decode();
    const canvas = new OffscreenCanvas(image.width, image.height);
    const paint = canvas.getContext('2d');
    if (!paint) throw new Error('No canvas to paint on');
    paint.drawImage(image, 0, 0);
    // A few rows are enough to read the bars, and returning the whole picture takes seconds.
    const { width, height, data } = paint.getImageData(0, image.height / 2, image.width, 9);
    return { width, height, data: [...data] };
  }, picture);
  return readCode128(pixels);
}
