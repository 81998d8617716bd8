/*
 * Lays out the page for one card: its summary, the billing address and a bar of buttons. The
 * route's parameters decide the title and the buttons, while the two sections read their data from
 * the store themselves. The billing section makes its own changes, so the buttons here only leave
 * the page or delete the card first.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { CheckoutStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { deleteCartPaymentMethod } from '@/features/cart/payment/operations';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { Icons } from '@/ui/icons/Icons';
import { BottomBar } from '@/ui/screens/BottomBar';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { CheckoutPaymentInfoBilling } from './CheckoutPaymentInfoBilling';
import { CheckoutPaymentInfoCardSummary } from './CheckoutPaymentInfoCardSummary';
import { selectShouldSelectOnSave } from './selectors';

interface PaymentInfoParams {
  /** The id of a saved payment method; a new card has none. */
  paymentId?: string;
  /** Whether only the billing address is edited. */
  isBillingOnly?: boolean;
  /** Whether the card has just been entered. */
  isNewCard?: boolean;
}
/**
 * Editing only the billing address wins over the id, so a saved card opened that way is titled
 * "Billing Info" and not "Edit Card".
 */
function titleFor({ paymentId, isBillingOnly }: PaymentInfoParams): string {
  if (isBillingOnly) return 'Billing Info';
  return paymentId ? 'Edit Card' : 'Add New Card';
}

/**
 * Adds this page's parameters to the shared route types, under the screen's own key. The screen
 * name is needed only as a type here, so a type import is enough.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [CheckoutStackScreens.PAYMENT_INFO]: PaymentInfoParams;
  }
}

/** Shows a card and its billing address. */
export function CheckoutPaymentInfoScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const params = useParams<typeof CheckoutStackScreens.PAYMENT_INFO>();
  // The selectors take a string, so a missing id becomes an empty one. It is also falsy, which
  // deleteCard relies on.
  const { paymentId = '', isBillingOnly, isNewCard } = params;
  // Only picks the title of the closing button. With no payment method on the cart, the id "saved"
  // gives true and "Save", while an empty id gives false and "Close".
  const isNewToCart = useParametricSelector(selectShouldSelectOnSave, paymentId);
  const leave = () => navigation.goBack();

  // Without an id there is nothing to delete, so the page just closes. With one, it closes right
  // after the dispatch and doesn't wait for the result.
  function deleteCard() {
    if (paymentId) dispatch(deleteCartPaymentMethod(paymentId));
    leave();
  }
  return (
    <View style={styles.page}>
      <GlobalHeader
        backgroundColor={Colors.WHITE}
        backIconVariant="close"
        textAlign="center"
        title={titleFor(params)}
      />
      <SteadyScrollView>
        <CheckoutPaymentInfoCardSummary paymentId={paymentId} />
        <CheckoutPaymentInfoBilling />
      </SteadyScrollView>
      <BottomBar>
        {isNewCard || isBillingOnly ? (
          <GlobalButton onPress={leave} title="Save & Close" />
        ) : (
          <View style={styles.buttons}>
            <View style={styles.delete}>
              <GlobalButton
                borderColor={Colors.BRAND_PRIMARY}
                onPress={deleteCard}
                renderIcon={(color) => <Icons.Trash color={color} />}
                textColorOverride={Colors.BRAND_PRIMARY}
                title="Delete Card"
                variant="tertiary"
              />
            </View>
            <View style={styles.close}>
              <GlobalButton onPress={leave} title={isNewToCart ? 'Save' : 'Close'} />
            </View>
          </View>
        )}
      </BottomBar>
    </View>
  );
}

/**
 * The delete button gets twice the width of the closing one, because its title is longer and has
 * an icon.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  buttons: { flexDirection: 'row', gap: Spacing.X3 },
  delete: { flex: 2 },
  close: { flex: 1 },
});
