/*
 * Draws one offer as a card with its title, key and status, and a button to delete it. The row
 * gets just the key and looks up the details in the store. Deleting is left to the parent, which
 * reports its progress through `isDeleting`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { successToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectOfferDetailsByKey } from '@/features/wallet/offers/selectors';
import { Clipboard } from '@/platform/clipboard';
import { IconButton } from '@/ui/buttons/IconButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

interface OfferRowProps {
  offerKey: string;
  /**
   * While true, a spinner replaces the trash icon and the button is disabled, so this row can't
   * start the same deletion twice.
   */
  isDeleting: boolean;
  onDelete: () => void;
}

/** An offer of the customer. A long press copies its key. */
export function OfferRow({ offerKey, isDeleting, onDelete }: OfferRowProps) {
  const dispatch = useAppDispatch();
  // The list also passes keys of offers without content, so the title can be missing; the card
  // then shows the key in its place.
  const { title, status } = useAppSelector((state) => selectOfferDetailsByKey(state, offerKey));
  async function copy() {
    // The toast waits for this call, so a copy that rejects isn't announced as done.
    await Clipboard.setText(offerKey);
    dispatch(successToast(`Copied offer key: ${offerKey}`));
  }
  return (
    <View style={styles.card}>
      <Tappable onLongPress={copy} style={styles.texts}>
        <Text style={styles.title}>{title || offerKey}</Text>
        <Text style={styles.detail}>Key: {offerKey}</Text>
        <Text style={styles.detail}>Status: {status}</Text>
      </Tappable>
      <IconButton disabled={isDeleting} label={`Delete ${offerKey}`} onPress={onDelete}>
        {isDeleting ? <LoadingIndicator /> : <Icons.Trash color={Colors.BRAND_PRIMARY} size={24} />}
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    marginTop: 8,
    padding: Spacing.X3,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 8,
    backgroundColor: Colors.WHITE,
  },
  texts: { flex: 1 },
  title: { color: Colors.GRAY_900, fontSize: 16, fontWeight: '600' },
  detail: { color: Colors.GRAY_500, fontSize: 12 },
});
