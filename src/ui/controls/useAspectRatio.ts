import { useEffect, useState } from 'react';
import { knownRatio, measureRatio } from './pictureRatio';

/** The width-to-height ratio of an image, or `initialRatio` until it has been measured. */
export function useAspectRatio(imageUrl = '', initialRatio = 1): number {
  const [ratio, setRatio] = useState(() => knownRatio(imageUrl) ?? initialRatio);

  useEffect(() => {
    if (!imageUrl) return;
    let isCurrent = true;
    measureRatio(imageUrl).then((measured) => {
      if (isCurrent && measured) setRatio(measured);
    });
    return () => {
      isCurrent = false;
    };
  }, [imageUrl]);

  return ratio;
}
