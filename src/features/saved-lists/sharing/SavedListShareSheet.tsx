/*
 * Asks the shopper to confirm before a list's link is handed to the device's share dialog.
 * Confirming starts the share and closes the sheet, while "Cancel" only asks the sheet to close.
 */
import { StyleSheet, Text } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { useSavedListShare } from './useSavedListShare';

interface SavedListShareSheetProps {
  savedListId: string;
  onClose: () => void;
}

/** Explains who can see a shared list, before it is shared. */
export function SavedListShareSheet({ savedListId, onClose }: SavedListShareSheetProps) {
  const shareList = useSavedListShare(savedListId);
  function share() {
    // This only starts a timer of 100 milliseconds, so `onClose` on the next line runs before the
    // share dialog is requested. Sharing at once would open the dialog while this sheet is still
    // closing.
    shareList();
    onClose();
  }
  return (
    <BottomSheet
      onClose={onClose}
      renderComponent={(requestClose) => (
        <SheetBody style={styles.body}>
          <Text maxFontSizeMultiplier={2} style={styles.notice}>
            When you share a list, a web page is created that contains your list. Anyone with the
            link to this web page can view your list.
          </Text>
          <GlobalButton onPress={share} title="Share my list" />
          <GlobalButton onPress={requestClose} title="Cancel" variant="tertiary" />
        </SheetBody>
      )}
      title="Share list"
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER_TEXT },
  notice: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
