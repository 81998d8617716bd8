/*
 * Checks the notification permission on mount and shows the result above a button that requests
 * it. The two are independent: the request's result isn't used here, so the text keeps the earlier
 * status.
 */
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import {
  checkNotificationPermissions,
  requestNotificationPermissions,
} from '@/features/notifications/permission/permissions';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { BodyTextStyles } from '@/ui/theme/type';
import { DeveloperStyles } from '../developerStyles';

/**
 * Shows whether notifications were allowed when the screen was opened, and can ask for permission.
 */
export function NotificationsPrompt() {
  // Null until the check has finished. React draws nothing for null, so just the label is visible
  // then.
  const [status, setStatus] = useState<string | null>(null);
  useEffect(() => {
    checkNotificationPermissions().then(setStatus);
  }, []);
  return (
    <View style={DeveloperStyles.container}>
      <Text style={[BodyTextStyles.medium, DeveloperStyles.row]}>Permission Status: {status}</Text>
      <GlobalButton onPress={() => requestNotificationPermissions()} title="Notification Prompt" />
    </View>
  );
}
