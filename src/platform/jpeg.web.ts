/**
 * Scales a photo on a canvas and returns its JPEG data as base64 text.
 */
const QUALITY = 0.8;

/** Expo's own function would block the page for a second or more. */
export const toJpeg: typeof import('./jpeg').toJpeg = async ({ file, width, height }, longest) => {
  // The cap of 1 keeps small photos at their size. For 4000 × 3000 and `longest` 1000, the scale
  // is 0.25.
  const scale = Math.min(1, longest / Math.max(width, height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(scale * width);
  canvas.height = Math.ceil(scale * height);
  const picture = await createImageBitmap(file as File, {
    resizeWidth: canvas.width,
    resizeHeight: canvas.height,
    resizeQuality: 'high',
  });
  const paper = canvas.getContext('2d') as CanvasRenderingContext2D;
  // JPEG has no transparency, and clear pixels would otherwise turn black.
  paper.fillStyle = 'white';
  paper.fillRect(0, 0, canvas.width, canvas.height);
  paper.drawImage(picture, 0, 0);
  picture.close();
  // Drops the data URL's prefix, which ends at the comma.
  const [, base64 = ''] = canvas.toDataURL('image/jpeg', QUALITY).split(',');
  return { base64, width: canvas.width, height: canvas.height };
};
