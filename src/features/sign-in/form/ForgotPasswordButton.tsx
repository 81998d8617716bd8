import { StyleSheet, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openLink } from '@/core/links/LinkOpener';
import { TextButton } from '@/ui/buttons/TextButton';

/** A password is reset on the web site. */
export const ForgotPasswordButton = () => (
  <View style={styles.centred}>
    <TextButton
      onPress={() => openLink(ExternalLinks.quorvelPasswordReset)}
      title="Forgot Password?"
    />
  </View>
);

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
