import { createRequire } from 'node:module';

// Node finds only some of its names with `import`.
const load: (name: string) => typeof import('@zxing/library') = createRequire(import.meta.url);
const { BinaryBitmap, Code128Reader, GlobalHistogramBinarizer, RGBLuminanceSource } =
  load('@zxing/library');

/** The points of a picture, each as red, green, blue and opacity. */
interface Pixels {
  width: number;
  height: number;
  data: ArrayLike<number>;
}

/** Reads a barcode off a picture, as the scanner at the till does. */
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
