import { StyleSheet, View } from 'react-native';
import { setWalletEnhancedSecurity } from '@/api/account/operations';
import { useAppDispatch } from '@/core/store/hooks';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { useEnhancedSecuritySwitch } from '../../support/useEnhancedSecuritySwitch';
import { walletConnectMyCardEnableSecurityEvent } from '../events';
import { LinkStepPage } from './LinkStepPage';

export function EnhancedSecurityCarouselView({ handleOnSubmit }: { handleOnSubmit: () => void }) {
  const dispatch = useAppDispatch();
  const security = useEnhancedSecuritySwitch((_, action) =>
    walletConnectMyCardEnableSecurityEvent(action),
  );

  function goOn() {
    if (!security.value) dispatch(setWalletEnhancedSecurity({ payload: false }));
    handleOnSubmit();
  }
  return (
    <LinkStepPage
      footer={
        <View style={styles.submit}>
          <RoundButton onPress={goOn} />
        </View>
      }
      subtitle="You will be prompted to sign in before viewing card information within the QUORVEL app."
      title="Turn On Enhanced Security"
    >
      <View style={styles.switch}>
        <ToggleSwitch {...security} size="large" spokenLabel="Enhanced Security" />
      </View>
    </LinkStepPage>
  );
}

const styles = StyleSheet.create({
  submit: { alignItems: 'flex-end' },
  switch: { alignItems: 'center' },
});
