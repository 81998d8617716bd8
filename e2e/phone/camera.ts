import type { Screen, View } from './screen';

const camerasIn = (view: View): View[] =>
  view.name === 'ViewManagerAdapter_ExpoCamera' ? [view] : view.children.flatMap(camerasIn);

/** The phone's camera. It is on while a page draws its picture, even if another page covers that. */
export function makeCamera({ views, send }: Screen) {
  const pictures = () => views().flatMap(camerasIn);
  return {
    isOn: () => pictures().length > 0,
    /** The phone can't start the camera. */
    fail() {
      for (const picture of pictures()) send(picture, 'topMountError', { message: 'In use' });
    },
  };
}
