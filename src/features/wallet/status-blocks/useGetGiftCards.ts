import { useIsSignedOut } from '@/api/auth/selectors';
import { isDev } from '@/core/config/buildEnvironment';
import { useAppDispatch } from '@/core/store/hooks';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { getGiftCards } from '../gift-cards/operations';

const INTERVAL = isDev() ? 10_000 : 30_000;

/** Reloads a customer's gift cards regularly while the wallet is shown. Guests have none. */
export function useGetGiftCards(): void {
  const dispatch = useAppDispatch();
  const isSignedOut = useIsSignedOut();
  useRefreshWhenShown(isSignedOut ? Number.POSITIVE_INFINITY : INTERVAL, () => {
    dispatch(getGiftCards());
  });
}
