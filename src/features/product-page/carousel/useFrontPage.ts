import { useLayoutEffect, useRef, useState } from 'react';
import type { CarouselImage } from '@/features/products/details/carouselImages';
import type { SnapRowHandle } from '@/platform/SnapRow';
import { useLater } from '@/ui/screens/Later';

/** For a `SnapRow` of pictures: which one is in front. Other pictures begin at the first page again. */
export function useFrontPage(images: CarouselImage[], firstPage = 0) {
  const row = useRef<SnapRowHandle>(null);
  const shown = images.map(({ id }) => id).join();
  const [front, setFront] = useState({ shown, page: firstPage });
  if (front.shown !== shown) setFront({ shown, page: firstPage });

  const place = useRef(0);
  /** The pages on both sides of the one in front whose pictures are there already. */
  const pagesAhead = useLater(2) ? 2 : 1;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only other pictures begin anew
  useLayoutEffect(() => {
    // Even to scroll nowhere, a browser first lays the whole page out.
    if (place.current !== firstPage) row.current?.goTo(firstPage);
  }, [shown]);

  return {
    row,
    frontPage: front.page,
    onPlace(page: number) {
      place.current = page;
      if (page !== front.page) setFront({ shown, page });
    },
    /** Pictures further away load when the shopper comes closer. */
    isNear: (page: number) => Math.abs(page - front.page) <= pagesAhead,
  };
}
