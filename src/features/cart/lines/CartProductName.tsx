/*
 * Draws the name and SKU of a cart line as one tappable area. A tap goes through `open`, which
 * picks one of three ways by the kind of line: a sheet for a service, the page of the gift card,
 * or a product looked up by its SKU. A long press copies the SKU if the line has one. The sheet
 * also needs a non-empty `bean`, because that is its service key.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { addToast } from '@/core/messages/toasts';
import { CartStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { ServiceAddOnBottomSheet } from '@/features/product-page/services/ServiceAddOnBottomSheet';
import { GIFT_CARD_ID } from '@/features/products/giftCards';
import { getProduct } from '@/features/products/record/operations';
import { fetchAndNavigateToProduct } from '@/features/search/opening/fetchAndNavigateToProduct';
import { Clipboard } from '@/platform/clipboard';
import { Tappable } from '@/ui/buttons/Tappable';
import { openPage } from '@/ui/screens/navigation';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useSheet } from '@/ui/sheets/useSheet';
import { Spacing } from '@/ui/theme/spacing';
import type { LineDetails } from './lineDetails';
import { lineStyles } from './lineStyles';

/** The name of a product or service. Opens the product's page, or explains the service. */
export function CartProductName({ line }: { line: LineDetails }) {
  const { name, sku, bean, isGone, isGiftCard, isService } = line;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const { showSheet, openSheet, closeSheet } = useSheet();

  // The page opens without waiting for the result of getProduct. Both calls must use the same ID,
  // which is GIFT_CARD_ID and not the SKU of the line.
  const openGiftCard = whileOpen(() => {
    dispatch(getProduct({ payload: { id: GIFT_CARD_ID } }));
    openPage(navigation, CartStackScreens.PRODUCT, { id: GIFT_CARD_ID });
  });

  // A service is tested first, so a line with both flags opens the sheet.
  function open() {
    if (isService) openSheet();
    else if (isGiftCard) openGiftCard();
    else dispatch(fetchAndNavigateToProduct({ query: sku, sku, navigation, navFrom: 'checkout' }));
  }

  // The toast comes after the await, so it isn't shown if copying throws.
  async function copySku() {
    await Clipboard.setText(sku);
    dispatch(addToast({ message: 'SKU copied to clipboard' }));
  }

  return (
    <>
      <Tappable
        accessibilityLabel={`Go to ${name} product page`}
        accessibilityRole="button"
        disabled={isGone}
        onLongPress={sku ? copySku : undefined}
        onPress={open}
        style={styles.area}
      >
        <Text style={lineStyles.name}>{name}</Text>
        {!!sku && <Text style={lineStyles.text}>{`SKU: ${sku}`}</Text>}
      </Tappable>
      {showSheet && !!bean && <ServiceAddOnBottomSheet onClose={closeSheet} serviceKey={bean} />}
    </>
  );
}

const styles = StyleSheet.create({
  area: { marginBottom: Spacing.X1 },
});
