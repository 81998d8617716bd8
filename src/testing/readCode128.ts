import { createRequire } from 'node:module';

// With `import`, Node finds only some of the library's exports.
const load: (name: string) => typeof import('@zxing/library') = createRequire(import.meta.url);
const { BinaryBitmap, Code128Reader, GlobalHistogramBinarizer, RGBLuminanceSource } =
  load('@zxing/library');

/** An image as a list of pixels with red, green, blue and opacity values. */
interface Pixels {
  width: number;
  height: number;
  data: ArrayLike<number>;
}

/** Reads the barcode in an image, like a scanner at the checkout. */
export function readCode128({ width, height, data }: Pixels): string {
  const light = (at: number) => data[at] ?? 0;
  const grays = Uint8ClampedArray.from({ length: width * height }, (_, pixel) => {
    const at = 4 * pixel;
    return (light(at) + light(at + 1) + light(at + 2)) / 3;
  });
  const source = new RGBLuminanceSource(grays, width, height);
  const bitmap = new BinaryBitmap(new GlobalHistogramBinarizer(source));
  return new Code128Reader().decode(bitmap).getText();
}
