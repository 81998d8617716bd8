import { PushMessaging } from './services/messaging';

export type { PermissionStatus } from './services/messaging';

export const NotificationPermission: typeof import('./notificationPermission').NotificationPermission =
  {
    check: PushMessaging.permissionStatus,
    request: PushMessaging.requestPermission,
  };
