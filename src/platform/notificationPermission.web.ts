import { PushMessaging } from './messaging';

export type { PermissionStatus } from './messaging';

export const NotificationPermission: typeof import('./notificationPermission').NotificationPermission =
  {
    check: PushMessaging.permissionStatus,
    request: PushMessaging.requestPermission,
  };
