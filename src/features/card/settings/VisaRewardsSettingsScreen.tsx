/*
 * Frames the choice of rewards method with a header and the privacy notice. The content grows to
 * at least the height of the scroll view, which gives the spacer room to push the notice down when
 * the methods are short, or absent for lack of a linked account.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { PrivacyNotice } from '@/features/sign-in/notices/PrivacyNotice';
import { PageHeader } from '@/ui/headers/PageHeader';
import { LayoutStyles } from '@/ui/theme/spacing';
import { RewardsSettingsMethods } from './RewardsSettingsMethods';

export const VisaRewardsSettingsScreen = () => (
  <>
    <PageHeader title="Rewards Settings" />
    <ScrollView contentContainerStyle={styles.page}>
      <RewardsSettingsMethods />
      <View style={LayoutStyles.fill} />
      <PrivacyNotice linkingUrl={ExternalLinks.bankPrivacyNotice} />
    </ScrollView>
  </>
);

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
