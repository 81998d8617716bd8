/*
 * Lets the customer switch the wallet's enhanced security on or off. The switch moves at once and
 * is disabled while the change is being saved. Success records the event, returns to the wallet
 * and shows a message; failure drops the choice, so the switch goes back to the account's value.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { setWalletEnhancedSecurity } from '@/api/account/operations';
import {
  selectHasWalletSecurityEnabled,
  selectIsPendingEnhancedSecurity,
} from '@/api/account/selectors';
import { BottomTabs, WalletStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addToast, failureToast } from '@/core/toasts/slice';
import { RowWrapper } from '@/ui/buttons/RowWrapper';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { returnOnTab } from '@/ui/screens/ways';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { visaSettingsEnhancedSecurityToggleEvent } from './events';

/** Whether the wallet wants to know who is there before it shows the card. */
export function VisaSecuritySettingsScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const isOn = useAppSelector(selectHasWalletSecurityEnabled);
  const isPending = useAppSelector(selectIsPendingEnhancedSecurity);
  /** What the customer has asked for; until then the switch follows the account. */
  const [wanted, setWanted] = useState<boolean>();
  // Passed through `whileOpen` because the answer may come after the customer has left, and should
  // not move them to the wallet then. The success message is dispatched without it, and so is sent
  // either way.
  const leaveForWallet = whileOpen(() =>
    returnOnTab(navigation, BottomTabs.WALLET, WalletStackScreens.WALLET_LANDING),
  );

  function change(value: boolean) {
    // Set before the request, so the switch does not wait for the answer. With security off, a tap
    // gives `wanted` true and shows on; an error makes it undefined, and `wanted ?? isOn` is off
    // again. `??` matters for switching off: a `wanted` of false has to win over an `isOn` that is
    // still true.
    setWanted(value);
    dispatch(
      setWalletEnhancedSecurity({
        payload: value,
        onSuccess() {
          visaSettingsEnhancedSecurityToggleEvent(value);
          leaveForWallet();
          dispatch(addToast({ message: 'Wallet Security Updated', icon: 'success' }));
        },
        onError() {
          setWanted(undefined);
          dispatch(failureToast('Error updating status. Please try again later.'));
        },
      }),
    );
  }
  return (
    <>
      <GlobalHeader textAlign="center" title="Enhanced Security" titleStyle="secondary" />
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
            <ToggleSwitch
              disabled={isPending}
              isPending={isPending}
              onToggle={change}
              spokenLabel="Enhanced Security"
              value={wanted ?? isOn}
            />
          </View>
        </RowWrapper>
      </ScrollView>
    </>
  );
}

/**
 * `flex: 1` gives the texts the width that the switch leaves over, so they wrap beside it.
 */
const styles = StyleSheet.create({
  page: { paddingTop: Spacing.X4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X4, padding: Spacing.GUTTER },
  texts: { flex: 1, gap: Spacing.X1 },
  title: HeadingTextStyles.title3,
  body: BodyTextStyles.small,
});
