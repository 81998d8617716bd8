/*
 * Wraps TappableRow so that a press is logged under the row's action name before its handler runs,
 * and builds the shared support row on top of it.
 */
import { useNavigation } from '@react-navigation/native';
import { RootStackScreens, VisaSupportStackScreens } from '@/core/routes';
import { TappableRow } from '@/ui/controls/TappableRow';
import { Colors } from '@/ui/theme/colors';
import { walletVisaSettingsActionEvent } from './events';

interface SettingsRowProps {
  /** The row's name in analytics. */
  action: string;
  title: string;
  subtitle: string;
  onPress: () => void;
  disabled?: boolean;
  isPending?: boolean;
  variant?: 'external';
}

/**
 * The action and onPress are taken out before the spread, so the analytics name isn't passed on as
 * a prop and the row gets only the wrapped handler. Logging comes first, ahead of any navigation
 * the handler starts.
 */
export const SettingsRow = ({ action, onPress, ...row }: SettingsRowProps) => (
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

/** Opens the bank's phone number. Also available while the wallet is locked. */
export function CardSupportRow() {
  const navigation = useNavigation();
  return (
    <SettingsRow
      action="customer support"
      onPress={() =>
        navigation.navigate(RootStackScreens.VISA_SUPPORT, {
          screen: VisaSupportStackScreens.SUPPORT_LANDING,
        })
      }
      subtitle="Get help with your card"
      title="Customer Support"
    />
  );
}
