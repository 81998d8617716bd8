import { useLayoutEffect, useRef, useState } from 'react';
import type { CarouselImage } from '@/features/products/details/carouselImages';
import type { SnapRowHandle } from '@/platform/scrolling/SnapRow';
import { useLater } from '@/ui/screens/Later';

/**
 * Tracks which page of a `SnapRow` with pictures is in front. Starts at `firstPage`, and returns to
 * the first page when the pictures change.
 */
export function useFrontPage(images: CarouselImage[], firstPage = 0) {
  const row = useRef<SnapRowHandle>(null);
  const shown = images.map(({ id }) => id).join();
  const [front, setFront] = useState({ shown, page: firstPage });
  if (front.shown !== shown) setFront({ shown, page: 0 });

  const place = useRef(0);
  /** The number of pictures to load on each side of the one in front. */
  const pagesAhead = useLater(2) ? 2 : 1;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the pictures resets the page
  useLayoutEffect(() => {
    // Only scroll if needed, because it forces a browser to lay out the whole page.
    if (place.current !== front.page) row.current?.goTo(front.page);
  }, [shown]);

  return {
    row,
    frontPage: front.page,
    onPlace(page: number) {
      place.current = page;
      if (page !== front.page) setFront({ shown, page });
    },
    /** Pictures further away load when the shopper gets closer. */
    isNear: (page: number) => Math.abs(page - front.page) <= pagesAhead,
  };
}
