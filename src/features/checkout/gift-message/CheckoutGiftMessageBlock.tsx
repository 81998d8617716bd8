/*
 * Shows the order's gift message in the checkout, or an invitation to write one, and leads to the
 * screen where it is edited. The message comes from the store, so the row changes by itself after
 * an edit or a removal. Editing happens on the other screen, while removing is done here once the
 * shopper has confirmed it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { selectIsEmployee } from '@/api/account/selectors';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectIsPendingCartActions } from '@/features/cart/selectors';
import { deleteGiftMessage } from '@/features/cart/shipping/operations';
import { selectGiftMessageDetails } from '@/features/cart/shipping/selectors';
import { IconButton } from '@/ui/buttons/IconButton';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { Icons } from '@/ui/icons/Icons';
import { confirm } from '@/ui/sheets/confirm';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/**
 * Being an employee takes precedence: an employee who ships to a registrant still gets the
 * question about gifts. For others, “(optional)” is dropped if the order goes to a registrant.
 */
function invitation(isEmployee: boolean, isShippingToRegistrant: boolean): string {
  if (isEmployee) return 'Order includes a gift? Please add details';
  return isShippingToRegistrant ? 'Add a gift message' : 'Add a gift message (optional)';
}

/** The message to the recipient of the order. */
export function CheckoutGiftMessageBlock({ isShippingToRegistrant = false }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // An empty message decides three things below: the trash button is left out, the invitation
  // takes the text's place, and it is drawn in gray.
  const { message } = useAppSelector(selectGiftMessageDetails);
  const isEmployee = useAppSelector(selectIsEmployee);
  // While the cart is changing, the row is dimmed and can't be opened, so no edit starts from a
  // message that may be about to change.
  const isCartBusy = useAppSelector(selectIsPendingCartActions);

  // The deletion is handed to `confirm` as the action of “Remove”, so tapping the icon changes
  // nothing yet.
  const remove = () =>
    confirm('Please Confirm', 'Are you sure you want to remove this gift message?', 'Remove', () =>
      dispatch(deleteGiftMessage()),
    );
  return (
    <View style={styles.row}>
      {message ? (
        <IconButton label="remove gift message" onPress={remove}>
          <Icons.Trash color={Colors.BRAND_PRIMARY} />
        </IconButton>
      ) : null}
      <PressableWrapper
        accessibilityLabel="add or edit a gift message"
        accessibilityRole="button"
        disabled={isCartBusy}
        onPress={() => navigation.navigate(CheckoutStackScreens.GIFT_MESSAGE)}
        style={styles.message}
      >
        <Text
          maxFontSizeMultiplier={1.5}
          numberOfLines={2}
          style={[styles.text, !message && styles.invitation, isCartBusy && styles.dimmed]}
        >
          {message || invitation(isEmployee, isShippingToRegistrant)}
        </Text>
        <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" />
      </PressableWrapper>
    </View>
  );
}

/**
 * `flex: 1` on `text` pushes the chevron to the row's end. `dimmed` sets only the opacity, so it
 * combines with the gray of `invitation`.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_100,
  },
  message: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Spacing.X14,
    paddingVertical: Spacing.X2,
  },
  text: { ...BodyTextStyles.medium, flex: 1, color: Colors.TEXT },
  invitation: { color: Colors.GRAY_500 },
  dimmed: { opacity: 0.6 },
});
