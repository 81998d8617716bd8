import { View } from 'react-native';
import { SystemAlert } from '@/platform/alerts';
import { CrashReports } from '@/platform/crashReports';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { DeveloperStyles } from '../developerStyles';

/** Ends the app, or fails while a screen is drawn, to see what becomes of it. */
export function CrashButton({ crashApp }: { crashApp: () => void }) {
  const ask = () =>
    SystemAlert.show(
      'Please Confirm',
      'Are you sure you want crash the app',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Crash App', onPress: CrashReports.crash },
        { text: 'Crash JS', onPress: crashApp },
      ],
      { cancelable: true },
    );
  return (
    <View style={DeveloperStyles.row}>
      <GlobalButton onPress={ask} title="crash" />
    </View>
  );
}
