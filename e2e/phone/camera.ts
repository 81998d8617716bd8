import type { Screen } from './screen';
import { viewsOfKind } from './view';

/** The phone's camera. It is on while a page draws its picture, even if another page covers that. */
export function makeCamera({ views, send }: Screen) {
  const pictures = () => viewsOfKind('ViewManagerAdapter_ExpoCamera', views());
  return {
    isOn: () => pictures().length > 0,
    /** The phone can't start the camera. */
    fail() {
      for (const picture of pictures()) send(picture, 'topMountError', { message: 'In use' });
    },
  };
}
