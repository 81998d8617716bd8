/*
 * Puts a fixed header above content that depends on the session and on the load of the lists.
 * Guests get the sign-in view, while others get the lists, or an error with a retry.
 */
import { StyleSheet, View } from 'react-native';
import { useIsSignedOut } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Loaded } from '@/ui/screens/Loaded';
import { getSavedLists } from '../operations';
import { selectSavedListlistIds } from '../selectors';
import { SAVED_LISTS_FAILURE, SavedListErrorView } from './SavedListErrorView';
import { SavedListGuestView } from './SavedListGuestView';
import { SavedListListView } from './SavedListListView';

/** The tab with the shopper's lists. */
export const SavedListScreen = () => (
  <View style={styles.page}>
    <PageHeader backEnabled={false} title="My Saved" />
    <SavedListScreenTabContent />
  </View>
);

/** Stored lists stay visible while they reload. */
function SavedListScreenTabContent() {
  // Tells `Loaded` that there is something to show, so a failed reload doesn't replace lists that
  // are already stored.
  const hasLists = useAppSelector(selectSavedListlistIds).length > 0;
  const lists = useRead(getSavedLists, undefined);
  // Checked before the result of the read is used, so a guest sees the invitation and not a
  // loading error.
  if (useIsSignedOut()) return <SavedListGuestView />;
  return (
    <Loaded
      failure={SAVED_LISTS_FAILURE}
      isHeld={hasLists}
      reads={[lists]}
      renderFailure={(tryAgain) => <SavedListErrorView onRetry={tryAgain} />}
    >
      <SavedListListView />
    </Loaded>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
