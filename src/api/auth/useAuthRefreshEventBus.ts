import { useEffect } from 'react';
import { AuthService } from '@/api/session/AuthService';
import { dispatch } from '@/core/store/store';
import { EventBus } from '@/platform/eventBus';
import { authRefreshCustomer } from './refresh';

/** Renews the session whenever the session service finds that it is about to end. */
export function useAuthRefreshEventBus(): void {
  useEffect(
    () =>
      EventBus.on('auth:refresh', () => {
        const { refreshToken } = AuthService;
        if (refreshToken) dispatch(authRefreshCustomer(refreshToken));
      }),
    [],
  );
}
