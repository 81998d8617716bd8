import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { reachable } from '@/core/config/environment';

/** A missing side counts as 1, and so does what comes of 0 by 0. */
const ratioOf = (width = 1, height = 1) => width / height || 1;

/** A picture that comes back into a list takes its room at once. */
const measured = new Map<string, number>();

/** The width-to-height ratio of a picture; `initialRatio` until its size is known. */
export function useAspectRatio(imageUrl = '', initialRatio = 1): number {
  const [ratio, setRatio] = useState(() => measured.get(imageUrl) ?? initialRatio);

  useEffect(() => {
    if (!imageUrl) return;
    let isCurrent = true;
    Image.getSize(
      reachable(imageUrl),
      (width, height) => {
        const found = ratioOf(width, height);
        measured.set(imageUrl, found);
        if (isCurrent) setRatio(found);
      },
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [imageUrl]);

  return ratio;
}
