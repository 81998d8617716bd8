/*
 * Shows a full-screen page with the content about unlinking and two buttons below it. It has no
 * state and unlinks nothing itself: it only reports the customer's choice, and the parent takes
 * the page away.
 */
import { StyleSheet, View } from 'react-native';
import { Content } from '@/features/content/display/Content';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { FrontWindow } from '@/ui/sheets/FrontWindow';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { usePaddingTop } from '@/ui/sheets/usePaddingTop';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';

interface UnlinkWarningProps {
  /**
   * Called by the close button, by the window's `onBack` and by the button that keeps the card, so
   * leaving the page doesn't unlink anything.
   */
  onKeep: () => void;
  /**
   * Called by the last button only. `VisaUnlinkButton` then asks once more.
   */
  onUnlink: () => void;
}

/** Explains in full screen what the customer loses by unlinking the card. */
export function UnlinkWarning({ onKeep, onUnlink }: UnlinkWarningProps) {
  // The insets go on the page and its footer, inside the white background, so the colour reaches
  // the edges of the window.
  const paddingTop = usePaddingTop();
  const paddingBottom = usePaddingBottom();
  return (
    <FrontWindow title="Unlink my card" onBack={onKeep}>
      <View style={[styles.page, { paddingTop }]}>
        <View style={styles.close}>
          <CloseIconButton accessibilityLabel="Close" onPress={onKeep} />
        </View>
        <View style={LayoutStyles.fill}>
          <Content contentId={ContentKeys.UNLINK_VISA} />
        </View>
        <View style={[styles.footer, { paddingBottom }]}>
          <GlobalButton onPress={onKeep} title="Keep my card linked" />
          <GlobalButton onPress={onUnlink} title="Unlink my card" variant="tertiary" />
        </View>
      </View>
    </FrontWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  close: { alignItems: 'flex-start', paddingHorizontal: Spacing.GUTTER },
  footer: {
    gap: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    paddingTop: Spacing.X3,
    borderTopWidth: 1,
    borderColor: Colors.GRAY_300,
  },
});
