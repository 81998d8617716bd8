import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { setWalletEnhancedSecurity } from '@/api/account/operations';
import {
  selectHasWalletSecurityEnabled,
  selectIsPendingEnhancedSecurity,
} from '@/api/account/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addToast, failureToast } from '@/core/toasts/slice';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { walletConnectMyCardEnableSecurityEvent } from '../events';
import { StepPage } from './StepPage';

export function EnhancedSecurityCarouselView({ handleOnSubmit }: { handleOnSubmit: () => void }) {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectIsPendingEnhancedSecurity);
  const isOnInAccount = useAppSelector(selectHasWalletSecurityEnabled);
  /** What the shopper has asked for; until then the switch follows the account. */
  const [wanted, setWanted] = useState<boolean>();
  const isOn = wanted ?? isOnInAccount;

  function change(value: boolean) {
    setWanted(value);
    dispatch(
      setWalletEnhancedSecurity({
        payload: value,
        onSuccess(action) {
          walletConnectMyCardEnableSecurityEvent(action);
          dispatch(addToast({ message: 'Wallet Security Updated', icon: 'success' }));
        },
        onError() {
          setWanted(!value);
          dispatch(failureToast('Error updating status. Please try again later.'));
        },
      }),
    );
  }
  function goOn() {
    if (!isOn) dispatch(setWalletEnhancedSecurity({ payload: false }));
    handleOnSubmit();
  }
  return (
    <StepPage
      footer={
        <View style={styles.submit}>
          <RoundButton onPress={goOn} />
        </View>
      }
      subtitle="You will be prompted to sign in before viewing card information within the QUORVEL app."
      title="Turn On Enhanced Security"
    >
      <View style={styles.switch}>
        <ToggleSwitch
          disabled={isPending}
          isPending={isPending}
          onToggle={change}
          size="large"
          spokenLabel="Enhanced Security"
          value={isOn}
        />
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  submit: { alignItems: 'flex-end' },
  switch: { alignItems: 'center' },
});
