/*
 * Shows the card's settings menu: the rows that need a linked account, the support row, an
 * optional unlink button and the privacy notice. The linked rows are a component of their own, so
 * their reads and selectors run only while an account is linked. Rows either open their target
 * directly or go through useOpenForSomeCard, which is given the purpose of the visit and settles
 * which card it concerns. Flags from the store mark rows as pending, and feature flags decide
 * whether two of the rows appear.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { selectHasLinkedAccount, selectIsPendingEnhancedSecurity } from '@/api/account/selectors';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openLink } from '@/core/links/LinkOpener';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { selectHasUnlinkVisaEnabled } from '@/core/remote-config/selectors';
import {
  AccountStackScreens,
  BottomTabs,
  RootStackScreens,
  VisaSupportStackScreens,
} from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { getFundingAccounts } from '@/features/card-bill/operations';
import { selectFundingAccounts } from '@/features/card-bill/selectors';
import { PrivacyNotice } from '@/features/sign-in/notices/PrivacyNotice';
import { PageHeader } from '@/ui/headers/PageHeader';
import { openPage } from '@/ui/screens/navigation';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { Spacing } from '@/ui/theme/spacing';
import { selectAreCardsPending } from '../accounts/selectors';
import { VisaUnlinkButton } from '../linking/unlinking/VisaUnlinkButton';
import { CardSupportRow, SettingsRow } from './SettingsRow';
import { useOpenForSomeCard } from './useOpenForSomeCard';

/** The settings and support for the credit card. */
export function AccountVisaSettingsScreen() {
  // The support row and the privacy notice depend on neither of these values, so they remain for a
  // customer without a linked account.
  const isLinked = useAppSelector(selectHasLinkedAccount);
  const canUnlink = useAppSelector(selectHasUnlinkVisaEnabled);
  return (
    <>
      <PageHeader title="QUORVEL® VISA®" />
      <ScrollView contentContainerStyle={styles.rows} showsVerticalScrollIndicator={false}>
        {isLinked && <LinkedCardRows />}
        <CardSupportRow />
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

/**
 * The hooks run before any row is chosen, so a feature flag that changes can add or remove its row
 * without changing the order of the hooks.
 */
function LinkedCardRows() {
  const navigation = useNavigation();
  const openForSomeCard = useOpenForSomeCard();
  // The count comes from the store, while the read below tells whether it means anything yet.
  // Until the accounts are known the title is plain "Payment Methods" instead of a misleading
  // "(0)"; with two known accounts it reads "Payment Methods (2)".
  const bankAccounts = useAppSelector(selectFundingAccounts).length;
  const accounts = useRead(getFundingAccounts, undefined);
  // Hands the read to the refresh hook so that the count can catch up when the customer comes
  // back, for example from the payment methods page opened below.
  useRefreshWhenShown([accounts]);
  // Disables the two rows that need a chosen card, because the cards to choose from are still
  // loading at that point.
  const areCardsPending = useAppSelector(selectAreCardsPending);
  const isSecurityPending = useAppSelector(selectIsPendingEnhancedSecurity);
  const canManageUsers = useFeatureFlag('manageAuthUsersEnabled');
  const hasSecurity = useFeatureFlag('enhancedSecuritySettingsEnabled');

  // The page is a key of VisaSupportStackScreens, and the union limits it to two pages that take
  // no card. The lock page can't be opened this way because its route needs a cardId.
  const openSupport = (page: 'REWARDS_SETTINGS' | 'SECURITY_SETTINGS') =>
    navigation.navigate(RootStackScreens.VISA_SUPPORT, { screen: VisaSupportStackScreens[page] });
  return (
    <>
      <SettingsRow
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
        title={accounts.isKnown ? `Payment Methods (${bankAccounts})` : 'Payment Methods'}
      />
      <SettingsRow
        action="rewards settings"
        onPress={() => openSupport('REWARDS_SETTINGS')}
        subtitle="Change how you receive rewards"
        title="Rewards Settings"
      />
      {canManageUsers && (
        <SettingsRow
          action="manage authorized users"
          disabled={areCardsPending}
          isPending={areCardsPending}
          onPress={() => openForSomeCard('AUTH_USERS')}
          subtitle="Add/Remove authorized users of your card"
          title="Manage Authorized Users"
        />
      )}
      {hasSecurity && (
        <SettingsRow
          action="security settings"
          isPending={isSecurityPending}
          onPress={() => openSupport('SECURITY_SETTINGS')}
          subtitle="Change your app security settings"
          title="Enhanced Security"
        />
      )}
      <SettingsRow
        action="card lock status"
        disabled={areCardsPending}
        isPending={areCardsPending}
        onPress={() => openForSomeCard('LOCK_CARD')}
        subtitle="Temporarily freeze the use of your card"
        title="Lock My Card"
      />
      <SettingsRow
        action="account settings"
        onPress={() => openLink(ExternalLinks.bankHome)}
        subtitle="Manage profile, AutoPay, alerts & more"
        title="Account Settings"
        variant="external"
      />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 1 },
  unlink: { padding: Spacing.GUTTER },
});
