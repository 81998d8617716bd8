import { StyleSheet, View } from 'react-native';
import { useIsSignedOut } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { getSavedLists } from '../operations';
import {
  selectAreSavedListsUnknown,
  selectHasGetSavedListsError,
  selectSavedListlistIds,
} from '../selectors';
import { SavedListErrorView } from './SavedListErrorView';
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
  const dispatch = useAppDispatch();
  const isSignedOut = useIsSignedOut();
  const hasLists = useAppSelector(selectSavedListlistIds).length > 0;
  const areUnknown = useAppSelector(selectAreSavedListsUnknown);
  const hasFailed = useAppSelector(selectHasGetSavedListsError);
  if (isSignedOut) return <SavedListGuestView />;
  if (areUnknown) return <FullScreenActivityIndicator />;
  if (hasFailed && !hasLists)
    return <SavedListErrorView onRetry={() => dispatch(getSavedLists())} />;
  return <SavedListListView />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
