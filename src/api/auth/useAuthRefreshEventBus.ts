import { useEffect } from 'react';
import { EventBus } from '@/platform/eventBus';
import { authenticateUser } from './authenticateUser';

/** Renews the session whenever the session service finds that it is about to end. */
export function useAuthRefreshEventBus(): void {
  useEffect(() => EventBus.on('auth:refresh', authenticateUser), []);
}
