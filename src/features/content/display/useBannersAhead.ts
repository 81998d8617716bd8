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
 * Loads banners that appear at the top of other pages. If they loaded when the page is open, they
 * would move the rows that the shopper wants to tap.
 */
export function useBannersAhead(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    whenIdle(() => {
      for (const payload of BANNERS) dispatch(getContent({ payload }));
    });
  }, [dispatch]);
}
