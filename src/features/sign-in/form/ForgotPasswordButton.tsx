import { StyleSheet, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openLink } from '@/core/links/LinkOpener';
import { TextButton } from '@/ui/buttons/TextButton';

/** Opens the web site to reset the password. */
export const ForgotPasswordButton = () => (
  <View style={styles.centered}>
    <TextButton
      onPress={() => openLink(ExternalLinks.quorvelPasswordReset)}
      title="Forgot Password?"
    />
  </View>
);

const styles = StyleSheet.create({ centered: { alignItems: 'center' } });
