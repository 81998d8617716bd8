import { StyleSheet, View } from 'react-native';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import type { useEnhancedSecuritySwitch } from '../../settings/useEnhancedSecuritySwitch';
import { LinkStepPage } from './LinkStepPage';

interface EnhancedSecurityCarouselViewProps {
  security: ReturnType<typeof useEnhancedSecuritySwitch>;
  handleOnSubmit: () => void;
}

export const EnhancedSecurityCarouselView = ({
  security,
  handleOnSubmit,
}: EnhancedSecurityCarouselViewProps) => (
  <LinkStepPage
    footer={
      <View style={styles.submit}>
        <RoundButton onPress={handleOnSubmit} />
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

const styles = StyleSheet.create({
  submit: { alignItems: 'flex-end' },
  switch: { alignItems: 'center' },
});
