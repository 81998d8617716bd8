/*
 * Asks the shopper whether to turn on notifications, and ends the onboarding after either answer.
 * Accepting goes through the system permission request first, while declining only stores that the
 * question was answered. Both paths then meet in `completeOnboarding`, which leaves this screen
 * for the main one.
 */
import { StyleSheet, Text, View } from 'react-native';
import {
  rememberAnswer,
  requestNotificationPermissions,
} from '@/features/notifications/permission/permissions';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { useCompleteOnboarding } from './useCompleteOnboarding';

export function AllowNotificationsScreen() {
  const { completeOnboarding } = useCompleteOnboarding();
  const paddingBottom = usePaddingBottom();

  async function allow() {
    // Waiting keeps this screen open until the request has settled. The result isn't read, so the
    // onboarding also ends when the shopper denies the permission.
    await requestNotificationPermissions();
    completeOnboarding();
  }
  function refuse() {
    // Without this, `requestUserPermission` could ask again at a later start, although the shopper
    // has already declined here.
    rememberAnswer();
    completeOnboarding();
  }
  return (
    <View style={[styles.page, { paddingBottom }]}>
      <View style={styles.middle}>
        <Heading level={1} style={styles.title}>
          {'Be the first to know \nabout sales & events'}
        </Heading>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {'Turn on notifications to\nnever miss QUORVEL updates'}
        </Text>
      </View>
      <GlobalButton onPress={allow} title="Allow Notifications" />
      <View style={styles.refusal}>
        <TextButton onPress={refuse} title="No thanks" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    gap: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    backgroundColor: Colors.WHITE,
  },
  middle: { flex: 1, justifyContent: 'center', gap: Spacing.X3 },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
  refusal: { alignItems: 'center' },
});
