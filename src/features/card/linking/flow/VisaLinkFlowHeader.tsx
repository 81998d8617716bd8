import { StyleSheet, View } from 'react-native';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { StepperProgressBar } from '@/ui/controls/StepperProgressBar';
import { Spacing } from '@/ui/theme/spacing';
import { NUMBER_OF_PRE_LINK_SCREENS, type VisaLinkFlowScreens } from './steps';

interface VisaLinkFlowHeaderProps {
  step: VisaLinkFlowScreens;
  onClose: () => void;
}

export const VisaLinkFlowHeader = ({ step, onClose }: VisaLinkFlowHeaderProps) => (
  <View>
    <StepperProgressBar progressAsDecimal={step / NUMBER_OF_PRE_LINK_SCREENS} />
    <View style={styles.close}>
      <CloseIconButton accessibilityLabel="go back to previous screen" onPress={onClose} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  close: { alignItems: 'flex-start', padding: Spacing.GUTTER },
});
