import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { reachable } from '@/core/config/environment';

/** A missing side counts as 1, and so does what comes of 0 by 0. */
const ratioOf = (width = 1, height = 1) => width / height || 1;

/** The width-to-height ratio of a picture; `initialRatio` until its size is known. */
export function useAspectRatio(imageUrl?: string, initialRatio = 1): number {
  const [ratio, setRatio] = useState(initialRatio);

  useEffect(() => {
    if (!imageUrl) return;
    let isCurrent = true;
    Image.getSize(
      reachable(imageUrl),
      (width, height) => {
        if (isCurrent) setRatio(ratioOf(width, height));
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [imageUrl]);

  return ratio;
}
