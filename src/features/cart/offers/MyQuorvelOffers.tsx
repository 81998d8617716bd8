/*
 * Shows a link to the customer's available offers and, below it, a foldable list of the offers on
 * the cart. Two reads ask for the account's offers and their content, while the counts and lists
 * come from selectors, so the block follows the store when an offer is removed. Signed-out
 * customers and employees see nothing. As long as the data is awaited, KeptRoom is given the
 * expected height.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { selectIsEmployee } from '@/api/account/selectors';
import { useIsSignedOut } from '@/api/auth/selectors';
import { CartStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { getOffersContent } from '@/features/content/documents/operations';
import { getAccountOffers, getOffersData } from '@/features/wallet/offers/operations';
import { selectAvailableCartOfferIds } from '@/features/wallet/offers/selectors';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { KeptRoom } from '@/ui/screens/KeptRoom';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';
import { OffersOnCart } from './OffersOnCart';
import { selectAppliedOffers, selectPendingCartOffers } from './selectors';

/**
 * Used for the awaited room and as the link's minHeight. Changing only one of them would make the
 * block jump when the link appears.
 */
const ROW_HEIGHT = Spacing.X12;
/** The height of the title and the available offers. */
const HEIGHT = 102;

/** The customer's available offers, and those on the cart. */
export function MyQuorvelOffers() {
  const isSignedOut = useIsSignedOut();
  const isEmployee = useAppSelector(selectIsEmployee);
  const available = useAppSelector(selectAvailableCartOfferIds);
  const applied = useAppSelector(selectAppliedOffers);
  const pending = useAppSelector(selectPendingCartOffers);
  const isAnyOnCart = applied.length + pending.length > 0;

  // Both hooks are called whoever the customer is, since hooks must run in the same order on every
  // render. canHaveOffers only decides what is shown.
  const offers = useRead(getAccountOffers, undefined);
  const content = useRead(getOffersContent, { payload: [] });
  const canHaveOffers = !isSignedOut && !isEmployee;
  // The offers count as awaited until they are settled, the content only while it is pending. For
  // signed-out customers and employees this is false, so no height is passed on.
  const isAwaited = canHaveOffers && (!offers.isSettled || content.isPending);
  // Doesn't wait for the reads. With no available offer but one on the cart, the block has its
  // title and the list, but no link.
  const isShown = canHaveOffers && (available.length > 0 || isAnyOnCart);
  return (
    <KeptRoom awaited={isAwaited && HEIGHT}>
      {isShown && (
        <View style={styles.block}>
          <Heading style={styles.title}>MyQUORVEL Offers</Heading>
          <KeptRoom awaited={isAwaited && ROW_HEIGHT}>
            {available.length > 0 && <AvailableOffers count={available.length} />}
          </KeptRoom>
          <KeptRoom>{isAnyOnCart && <OffersOnCart applied={applied} pending={pending} />}</KeptRoom>
        </View>
      )}
    </KeptRoom>
  );
}

/** Opens the customer's offers. */
function AvailableOffers({ count }: { count: number }) {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const open = () => {
    // Not awaited, so the screen opens at once while the offers are being fetched.
    dispatch(getOffersData());
    navigate(CartStackScreens.OFFERS);
  };
  return (
    <Tappable onPress={open} role="button" style={styles.available}>
      <Text maxFontSizeMultiplier={1.5} style={styles.count}>
        {count} available offer{count === 1 ? '' : 's'} - check if they apply
      </Text>
      <Icons.Chevron color={Colors.GREEN} direction="right" />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  block: {
    marginBottom: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    paddingTop: Spacing.X4,
    backgroundColor: Colors.WHITE,
  },
  title: { ...HeadingTextStyles.title3, marginBottom: Spacing.X1, color: Colors.TEXT },
  available: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.X3,
    minHeight: ROW_HEIGHT,
    paddingVertical: Spacing.X2,
  },
  count: {
    ...BodyTextStyles.medium,
    flexShrink: 1,
    color: Colors.GREEN,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
  },
});
