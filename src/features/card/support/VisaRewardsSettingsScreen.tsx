/*
 * Shows the rewards settings on a scrollable page with the bank's privacy notice below them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { PrivacyNotice } from '@/features/sign-in/controls/PrivacyNotice';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { LayoutStyles } from '@/ui/theme/spacing';
import { RewardsSettingsMethods } from './RewardsSettingsMethods';

export const VisaRewardsSettingsScreen = () => (
  <>
    <GlobalHeader textAlign="center" title="Rewards Settings" titleStyle="secondary" />
    <ScrollView contentContainerStyle={styles.page}>
      <RewardsSettingsMethods />
      <View style={LayoutStyles.fill} />
      <PrivacyNotice linkingUrl={ExternalLinks.bankPrivacyNotice} />
    </ScrollView>
  </>
);

/**
 * Lets the content grow to the height of the screen, so the filling view can push the notice to
 * the bottom when the settings are short.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1 } });
