/*
 * Draws the bar of buttons for an offer and runs what they do. mainActionOf turns the offer's kind
 * and status and its presence in the cart into the name of an action, which is looked up in
 * `actions` on a press. Activating and removing go through the store, whereas the barcode opens a
 * local sheet. An in-store-or-online offer with a barcode gets a second button for it, because its
 * main button deals with the cart.
 */
import { StyleSheet, View } from 'react-native';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { selectIsOfferOnCart } from '@/features/cart/offers/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { BottomBar } from '@/ui/screens/BottomBar';
import { useSheet } from '@/ui/sheets/useSheet';
import { Spacing } from '@/ui/theme/spacing';
import { activateOfferEvent, showOfferBarcodeEvent } from '../events';
import { isForCarts, OfferType } from '../kind';
import { activateAccountOffer, removeOfferFromCart } from '../operations';
import { selectOfferDetailsByKey } from '../selectors';
import { mainActionOf } from './mainAction';
import { OfferBarcodeSheet } from './OfferBarcodeSheet';

/** The buttons of an offer that can still be used. */
export function OfferActions({ offerKey }: { offerKey: string }) {
  const dispatch = useAppDispatch();
  const { showSheet, openSheet, closeSheet } = useSheet();
  const offer = useParametricSelector(selectOfferDetailsByKey, offerKey);
  const isOnCart = useParametricSelector(selectIsOfferOnCart, offerKey);
  const { barcodeId, buttonLabel, offerType } = offer;

  // The names must match the values of MainAction, which are used as keys here.
  const actions = {
    activate() {
      dispatch(activateAccountOffer(offerKey));
      // Logged as soon as the activation is dispatched, without waiting for its result.
      activateOfferEvent(offerKey);
    },
    remove() {
      const onError = () => dispatch(failureToast('Error removing offer from cart'));
      dispatch(removeOfferFromCart({ payload: offerKey, onError }));
    },
    showBarcode() {
      // The main button can get here with an empty barcode, as mainActionOf doesn't look at it.
      // Returning early means that no event is logged and no sheet opens without a barcode to
      // draw.
      if (!barcodeId) {
        dispatch(failureToast('Error retrieving barcode data'));
        return;
      }
      showOfferBarcodeEvent(barcodeId);
      openSheet();
    },
  };
  const mainAction = mainActionOf(offer, isOnCart);
  const title = isOnCart && isForCarts(offerType) ? 'Remove from Cart' : buttonLabel;

  return (
    <BottomBar>
      <View style={styles.buttons}>
        {offerType === OfferType.IN_STORE_OR_ONLINE && barcodeId !== '' && (
          <GlobalButton onPress={actions.showBarcode} title="Show Barcode" variant="tertiary" />
        )}
        {(title !== '' || mainAction) && (
          <GlobalButton onPress={() => mainAction && actions[mainAction]()} title={title} />
        )}
      </View>
      {showSheet && <OfferBarcodeSheet barcodeId={barcodeId} onClose={closeSheet} />}
    </BottomBar>
  );
}

const styles = StyleSheet.create({ buttons: { gap: Spacing.X3 } });
