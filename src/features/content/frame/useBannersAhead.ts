import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { whenIdle } from '@/platform/whenIdle';
import { ContentKeys } from '../documents/contentKeys';
import { getContent } from '../documents/operations';

const BANNERS = [
  ContentKeys.MYQUORVEL_BANNER,
  ContentKeys.WALLET_NONCARDHOLDER_HEADER,
  ContentKeys.REGISTRY_LANDING_HEADER,
];

/**
 * Loads the banners that stand above the rows of a page. If they came when the page is open, they
 * would push the rows away from the shopper's finger.
 */
export function useBannersAhead(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    whenIdle(() => {
      for (const payload of BANNERS) dispatch(getContent({ payload }));
    });
  }, [dispatch]);
}
