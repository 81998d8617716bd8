/*
 * Shows the account's unexpired offers below a header that folds the list and has a refresh
 * button. The keys come from a memoized selector and the state of the request from `useRead`,
 * while deleting and refreshing go to the parent's callbacks. The header shows the count even when
 * the list is folded. If the list is open but has no keys, a spinner, a note or an error message
 * takes the place of the rows.
 */
import { createSelector } from '@reduxjs/toolkit';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { own } from '@/core/records/own';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { useRead } from '@/core/store/useRead';
import { getAccountOffers } from '@/features/wallet/offers/operations';
import { selectAccountOffers } from '@/features/wallet/offers/selectors';
import { OfferStatus } from '@/features/wallet/offers/status';
import { Tappable } from '@/ui/buttons/Tappable';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { OfferRow } from './OfferRow';

interface OffersListProps {
  /** The key of the offer that is being deleted. */
  deletedKey?: string;
  /**
   * Gets the key of the row whose delete button was pressed. The row shows progress only when the
   * parent passes that key back as `deletedKey`.
   */
  onDeleteOffer: (key: string) => void;
  onRefresh: () => void;
}

/** Also offers that customers don't see, because they are hidden or have no content. */
const selectUnexpiredOfferIds = createSelector(
  ({ offers }: RootState) => offers.accountOfferIds,
  selectAccountOffers,
  (keys, offers) => keys.filter((key) => own(offers, key)?.status !== OfferStatus.EXPIRED),
);

/** The customer's offers, in a section that can be expanded. */
export function OffersList({ deletedKey, onDeleteOffer, onRefresh }: OffersListProps) {
  // A key is left out only if its details say that the offer has expired. With the ids a, b and c,
  // where b has expired and c has no details, the result is a and c. The memoized selector returns
  // the same array until the ids or the offers change, so other store updates don't redraw the
  // list.
  const keys = useAppSelector(selectUnexpiredOfferIds);
  // Loading disables the refresh button, but rows that are already known stay visible. `isKnown`
  // matters just for an empty list that isn't loading: it separates an account without offers from
  // a read that gave no result.
  const { isPending: isLoading, isKnown } = useRead(getAccountOffers, undefined);
  // The rows are mounted only while this is true.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.box}>
      <View style={styles.header}>
        <Tappable
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.toggle}
        >
          <Icons.Chevron color={Colors.GRAY_700} direction={isOpen ? 'down' : 'right'} size={20} />
          <Text style={styles.title}>Account Offers ({keys.length})</Text>
        </Tappable>
        <TextButton
          bold
          color={Colors.GREEN}
          disabled={isLoading}
          onPress={onRefresh}
          size="extraSmall"
          title={isLoading ? 'Loading...' : 'Refresh'}
        />
      </View>
      {isOpen &&
        keys.map((key) => (
          <OfferRow
            isDeleting={key === deletedKey}
            key={key}
            offerKey={key}
            onDelete={() => onDeleteOffer(key)}
          />
        ))}
      {isOpen && keys.length === 0 && (
        <View style={styles.empty}>
          {isLoading ? (
            <LoadingIndicator color={Colors.GRAY_500} size={36} />
          ) : (
            <Text style={styles.nothing}>
              {isKnown ? 'No active offers found' : UIMessages.GENERIC_ERROR}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 20, padding: Spacing.X3, borderRadius: 8, backgroundColor: Colors.GRAY_100 },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  toggle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  title: { flexShrink: 1, color: Colors.GRAY_900, fontSize: 18, fontWeight: '600' },
  empty: { alignItems: 'center', marginVertical: Spacing.X6 },
  nothing: { color: Colors.GRAY_500, fontSize: 14 },
});
