/*
 * Makes the permission check a store operation with the resulting status as its data.
 */
import { operation } from '@/core/store/operation';
import { checkNotificationPermissions } from './permissions';

export const getNotificationPermissions = operation(
  'notifications',
  async () => ({ data: await checkNotificationPermissions() }),
  { shared: true },
);
