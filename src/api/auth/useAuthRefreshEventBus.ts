import { useEffect } from 'react';
import { EventBus } from '@/platform/eventBus';
import { authenticateUser } from './authenticateUser';

/** Renews the session when `AuthService` finds that it is about to expire. */
export function useAuthRefreshEventBus(): void {
  useEffect(() => EventBus.on('auth:refresh', authenticateUser), []);
}
