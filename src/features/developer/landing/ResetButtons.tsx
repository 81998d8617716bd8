/*
 * Draws one button for each entry in a table of resets; a press asks for confirmation and only
 * then runs the reset. Wording and action both come from the table, so a new reset needs just a
 * new entry.
 */
import { View } from 'react-native';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { logNonFatal } from '@/core/reports/crashLogger';
import { dispatch } from '@/core/store/store';
import { deleteCart } from '@/features/cart/operations';
import { KeyValueStore } from '@/platform/keyValueStore';
import { GlobalButton, type GlobalButtonProps } from '@/ui/buttons/GlobalButton';
import { confirm } from '@/ui/sheets/confirm';
import { DeveloperStyles } from '../developerStyles';

/**
 * The steps run one after the other. If one rejects, the later ones are skipped and their data
 * stays.
 */
async function resetApp() {
  await KeyValueStore.clear();
  await AuthService.deleteAuth();
  await Keychain.clear();
}

interface Reset extends Pick<GlobalButtonProps, 'title' | 'variant'> {
  /**
   * Completes the question "Are you sure you want to …", so it starts with a lower-case verb.
   */
  what: string;
  yes: string;
  /**
   * Has to return a promise, because the caller attaches `catch` to it. The result is ignored.
   */
  reset: () => Promise<unknown>;
}

/**
 * Titles are also the React keys, so they must differ. Methods are passed without their object and
 * must work without `this`.
 */
const RESETS: Reset[] = [
  { title: 'Reset App', what: 'reset the app', yes: 'Reset All', reset: resetApp },
  {
    title: 'reset async storage',
    variant: 'secondary',
    what: 'reset async storage',
    yes: 'Reset',
    reset: KeyValueStore.clear,
  },
  {
    title: 'Reset auth',
    variant: 'secondary',
    what: 'reset auth',
    yes: 'Reset',
    reset: AuthService.deleteAuth,
  },
  {
    title: 'Reset Secure Store',
    variant: 'secondary',
    what: 'delete your secure store',
    yes: 'Reset All',
    reset: Keychain.clear,
  },
  {
    title: 'Reset cart',
    variant: 'secondary',
    what: 'reset your cart',
    yes: 'Reset',
    reset: () => dispatch(deleteCart()),
  },
];

/** Delete stored data. The running app still has it in memory until it is restarted. */
export const ResetButtons = () =>
  RESETS.map(({ title, variant, what, yes, reset }) => (
    <View key={title} style={DeveloperStyles.row}>
      <GlobalButton
        onPress={() =>
          confirm('Please Confirm', `Are you sure you want to ${what}`, yes, () => {
            // The title tells the failed resets apart in the log.
            reset().catch((error) => logNonFatal(error, title));
          })
        }
        title={title}
        variant={variant}
      />
    </View>
  ));
