/*
 * Presents one switch for enhanced security and reacts once the setting has changed. The hook
 * useEnhancedSecuritySwitch supplies the switch's props and calls back with the new setting; the
 * callback logs it, takes the customer to the wallet tab and shows a toast.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { successToast } from '@/core/messages/toasts';
import { BottomTabs, WalletStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { RowWrapper } from '@/ui/buttons/RowWrapper';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { PageHeader } from '@/ui/headers/PageHeader';
import { returnOnTab } from '@/ui/screens/navigation';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { visaSettingsEnhancedSecurityToggleEvent } from './events';
import { useEnhancedSecuritySwitch } from './useEnhancedSecuritySwitch';

/** Sets whether the wallet asks the shopper to sign in again before it shows the card. */
export function VisaSecuritySettingsScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // useWhileOpen is called during render, as a hook must be, and the function it returns wraps the
  // navigation for later use. The wrapper ties the jump to this screen, which matters because the
  // callback can come after the customer has already gone elsewhere.
  const leaveForWallet = useWhileOpen()(() =>
    returnOnTab(navigation, BottomTabs.WALLET, WalletStackScreens.WALLET_LANDING),
  );
  // The toast is dispatched to the store and isn't drawn by this screen, so leaving first doesn't
  // lose it. The event gets the new setting, true for on.
  const security = useEnhancedSecuritySwitch((isOn) => {
    visaSettingsEnhancedSecurityToggleEvent(isOn);
    leaveForWallet();
    dispatch(successToast('Wallet Security Updated'));
  });
  return (
    <>
      <PageHeader title="Enhanced Security" />
      <ScrollView contentContainerStyle={styles.page}>
        <RowWrapper>
          <View style={styles.row}>
            <View style={styles.texts}>
              <Text maxFontSizeMultiplier={1.5} style={styles.title}>
                Enhanced Security
              </Text>
              <Text maxFontSizeMultiplier={1.5} style={styles.body}>
                Turning on enhanced security will prompt the app to request a sign in prior to
                displaying card information.
              </Text>
            </View>
            <ToggleSwitch {...security} spokenLabel="Enhanced Security" />
          </View>
        </RowWrapper>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: Spacing.X4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X4, padding: Spacing.GUTTER },
  texts: { flex: 1, gap: Spacing.X1 },
  title: HeadingTextStyles.title3,
  body: BodyTextStyles.small,
});
