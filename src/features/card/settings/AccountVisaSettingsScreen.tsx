import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { selectHasLinkedAccount, selectIsPendingEnhancedSecurity } from '@/api/account/selectors';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openOutside } from '@/core/links/openOutside';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { selectHasUnlinkVisaEnabled } from '@/core/remote-config/selectors';
import {
  AccountStackScreens,
  BottomTabs,
  RootStackScreens,
  VisaSupportStackScreens,
} from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { selectFundingAccounts } from '@/features/card-payments/selectors';
import { PrivacyNotice } from '@/features/sign-in/controls/PrivacyNotice';
import { useWalletIsLocked } from '@/features/wallet/session/WalletContext';
import { TappableRow } from '@/ui/controls/TappableRow';
import { PageHeader } from '@/ui/headers/PageHeader';
import { openPage } from '@/ui/screens/ways';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { selectAreCardsPending } from '../accounts/selectors';
import { VisaUnlinkButton } from '../linking/unlinking/VisaUnlinkButton';
import { walletVisaSettingsActionEvent } from './events';
import { useOpenForSomeCard } from './useOpenForSomeCard';

/** Everything about the retailer's card but what was bought with it. */
export function AccountVisaSettingsScreen() {
  const isLinked = useAppSelector(selectHasLinkedAccount);
  const canUnlink = useAppSelector(selectHasUnlinkVisaEnabled);
  const navigation = useNavigation();
  return (
    <>
      <PageHeader title="QUORVEL® VISA®" />
      <ScrollView contentContainerStyle={styles.rows} showsVerticalScrollIndicator={false}>
        {isLinked && <LinkedCardRows />}
        <Row
          action="customer support"
          onPress={() =>
            navigation.navigate(RootStackScreens.VISA_SUPPORT, {
              screen: VisaSupportStackScreens.SUPPORT_LANDING,
            })
          }
          subtitle="Get help with your card"
          title="Customer Support"
        />
        {canUnlink && (
          <View style={styles.unlink}>
            <VisaUnlinkButton />
          </View>
        )}
        <PrivacyNotice linkingUrl={ExternalLinks.bankPrivacyNotice} />
      </ScrollView>
    </>
  );
}

function LinkedCardRows() {
  const navigation = useNavigation();
  const openForSomeCard = useOpenForSomeCard();
  const bankAccounts = useAppSelector(selectFundingAccounts).length;
  const areCardsPending = useAppSelector(selectAreCardsPending);
  const isSecurityPending = useAppSelector(selectIsPendingEnhancedSecurity);
  const isLocked = useWalletIsLocked();
  const canManageUsers = useFeatureFlag('manageAuthUsersEnabled');
  const hasSecurity = useFeatureFlag('enhancedSecuritySettingsEnabled');

  const openSupport = (screen: string) =>
    navigation.navigate(RootStackScreens.VISA_SUPPORT, { screen });
  return (
    <>
      <Row
        action="payment methods"
        onPress={() =>
          openPage(
            navigation,
            AccountStackScreens.VISA_PAYMENT_METHODS,
            {},
            { tab: BottomTabs.ACCOUNT },
          )
        }
        subtitle="Saved methods used to pay your bill"
        title={`Payment Methods (${bankAccounts}) `}
      />
      <Row
        action="rewards settings"
        onPress={() => openSupport(VisaSupportStackScreens.REWARDS_SETTINGS)}
        subtitle="Change how you receive rewards"
        title="Rewards Settings"
      />
      {canManageUsers && (
        <Row
          action="manage authorized users"
          disabled={areCardsPending}
          isPending={areCardsPending}
          onPress={() => openForSomeCard('AUTH_USERS')}
          subtitle="Add/Remove authorized users of your card"
          title="Manage Authorized Users"
        />
      )}
      {hasSecurity && !isLocked && (
        <Row
          action="security settings"
          isPending={isSecurityPending}
          onPress={() => openSupport(VisaSupportStackScreens.SECURITY_SETTINGS)}
          subtitle="Change your app security settings"
          title="Enhanced Security"
        />
      )}
      <Row
        action="card lock status"
        disabled={areCardsPending}
        isPending={areCardsPending}
        onPress={() => openForSomeCard('LOCK_CARD')}
        subtitle="Temporarily freeze the use of your card"
        title="Lock My Card"
      />
      <Row
        action="account settings"
        onPress={() => openOutside(ExternalLinks.bankHome)}
        subtitle="Manage profile, AutoPay, alerts & more"
        title="Account Settings"
        variant="external"
      />
    </>
  );
}

interface RowProps {
  action: string;
  title: string;
  subtitle: string;
  onPress: () => void;
  disabled?: boolean;
  isPending?: boolean;
  variant?: 'external';
}

const Row = ({ action, onPress, ...row }: RowProps) => (
  <TappableRow
    {...row}
    ctaIconColor={Colors.BRAND_PRIMARY}
    iconName={null}
    onPress={() => {
      walletVisaSettingsActionEvent(action);
      onPress();
    }}
  />
);

const styles = StyleSheet.create({
  rows: { gap: 1 },
  unlink: { padding: Spacing.GUTTER },
});
