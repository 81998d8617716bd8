/*
 * Asks for confirmation and then crashes in one of two ways: through the crash reporting service,
 * or through the callback of the parent.
 */
import { View } from 'react-native';
import { SystemAlert } from '@/platform/alerts';
import { CrashReports } from '@/platform/services/crashReports';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { DeveloperStyles } from '../developerStyles';

/** Crashes the app or throws an error during rendering, to test what happens then. */
export function CrashButton({ crashApp }: { crashApp: () => void }) {
  // `crashApp` is expected to make the parent throw in its next render, since React's error
  // boundaries don't catch what a press handler throws.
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
