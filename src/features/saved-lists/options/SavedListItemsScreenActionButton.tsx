/*
 * Shows a dots button that opens the actions for a list and, from there, the sheet for sharing it.
 * Each sheet has its own open state and is mounted only while that state is true. Sharing closes
 * the first sheet and opens the second after a delay, so the two aren't open together.
 */
import { StyleSheet } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { DotsButton } from '@/ui/buttons/DotsButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { Spacing } from '@/ui/theme/spacing';
import { selectSavedListName } from '../selectors';
import { SavedListShareSheet } from '../sharing/SavedListShareSheet';
import { SHEET_CLOSING } from '../sharing/useSavedListShare';
import { SavedListOptionsSheet } from './SavedListOptionsSheet';

/** Opens the actions for a list. */
export function SavedListItemsScreenActionButton({ savedListId }: { savedListId: string }) {
  const options = useSheet();
  const sharing = useSheet();
  // The name is the title of the sheet and is handed on to prefill the rename form. If it is empty
  // or not known, a single space is used as the title.
  const listName = useParametricSelector(selectSavedListName, savedListId);

  function share() {
    options.closeSheet();
    // `SHEET_CLOSING` is the pause between the two sheets. Opening the second one at once would
    // make it overlap with the first one going away.
    setTimeout(sharing.openSheet, SHEET_CLOSING);
  }

  return (
    <>
      <DotsButton label="SavedList options" onPress={options.openSheet} style={styles.button} />
      {options.showSheet && (
        <BottomSheet
          onClose={options.closeSheet}
          renderComponent={(requestClose) => (
            <SavedListOptionsSheet
              listName={listName}
              onShareSavedList={share}
              requestClose={requestClose}
              savedListId={savedListId}
            />
          )}
          title={listName || ' '}
          titleAlign="left"
        />
      )}
      {sharing.showSheet && (
        <SavedListShareSheet onClose={sharing.closeSheet} savedListId={savedListId} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ button: { marginLeft: Spacing.GUTTER } });
