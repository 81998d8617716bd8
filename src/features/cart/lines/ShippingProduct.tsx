/*
 * Draws one cart line from its ID and sends the shopper's changes to the store. The selector turns
 * the cart item into `line`, which is handed to the name, values, price and quantity components.
 * Their changes come back through `changeQuantity` or `remove`, which dispatch the operations. The
 * message row gets just the ID and selects its own data.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { announce } from '@/platform/announce';
import { Picture } from '@/platform/Picture';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { selectCartItemFulfillmentIsPending, selectCartItemQuantityIsPending } from '../selectors';
import { CartAddToSavedListButton } from './CartAddToSavedListButton';
import { CartProductName } from './CartProductName';
import { CartProductPrice } from './CartProductPrice';
import { CartProductQuantityButton } from './CartProductQuantityButton';
import { ChosenValues } from './ChosenValues';
import { LineBody } from './LineBody';
import { selectShippingProductDetails } from './lineDetails';
import { lineStyles } from './lineStyles';
import { removeCartItem, updateCartItem } from './operations';
import { ShippingProductMessageRow } from './ShippingProductMessageRow';

/** A line of the cart. */
export function ShippingProduct({ id }: { id: string }) {
  const dispatch = useAppDispatch();
  const line = useParametricSelector(selectShippingProductDetails, id);
  // The two flags cover different areas. A pending quantity hides the price and the quantity
  // buttons, while a pending delivery method puts an overlay on the whole line.
  const isQuantityPending = useParametricSelector(selectCartItemQuantityIsPending, id);
  const isFulfillmentPending = useParametricSelector(selectCartItemFulfillmentIsPending, id);
  // The line can vanish while this is mounted, for example after a removal. The return has to stay
  // below the hooks, because their number must not change between renders.
  if (!line) return null;
  const { spokenName, pickUpFromStoreId, isSameDayDelivery } = line;

  const remove = () =>
    dispatch(
      removeCartItem({
        payload: id,
        // Announced on success, not on the tap, because a failed removal brings the line back. The
        // name comes from this closure, as the line may have left the store by then.
        onSuccess: () => announce(`Removed from cart: ${spokenName}`),
      }),
    );

  // Receives the new quantity, not a difference. Reducing a line from 1 gives 0, which removes the
  // line instead of sending an update.
  function changeQuantity(quantity: number) {
    if (quantity < 1) {
      remove();
      return;
    }
    // The store and delivery method are sent along with the quantity, so that the line keeps both.
    dispatch(
      updateCartItem({
        itemId: id,
        quantity,
        pickUpFromStoreId,
        // Omitted if the server doesn't send it, because a guess could change the delivery method.
        useSameDayDelivery: isSameDayDelivery ?? undefined,
      }),
    );
  }

  return (
    <View>
      <View style={lineStyles.row}>
        <ErrorBox borderRadius={4} message={line.problem} />
        <View style={styles.controls}>
          {line.isFreeGiftItem ? (
            <View />
          ) : (
            <CloseIconButton
              accessibilityLabel={`remove item from cart, ${spokenName}`}
              onPress={remove}
            />
          )}
          <CartAddToSavedListButton line={line} />
        </View>
        <LineBody
          picture={
            <>
              <Picture source={line.image} style={styles.picture} />
              <CartProductQuantityButton
                isPending={isQuantityPending}
                line={line}
                onChange={changeQuantity}
              />
            </>
          }
        >
          <CartProductName line={line} />
          <ChosenValues line={line} />
          <CartProductPrice isPending={isQuantityPending} line={line} />
        </LineBody>
        <ShippingProductMessageRow id={id} />
      </View>
      <LoadingIndicatorOverlay showLoading={isFulfillmentPending} />
    </View>
  );
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 24,
  },
  picture: { width: '100%', aspectRatio: 1 },
});
