/*
 * Lays a sheet over the bottom of the scanner with two ways to go on and a close button. The
 * handlers report the choice before they act on it. Closing hands control back to the scan screen,
 * while adding or buying a card leaves the scanner through useLeaveScanner; a guest who wants to
 * add a card is sent to sign in instead.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useIsSignedOut } from '@/api/auth/selectors';
import {
  AccountStackScreens,
  BottomTabs,
  ExploreStackScreens,
  RootStackScreens,
} from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { GIFT_CARD_ID } from '@/features/products/giftCards';
import { getProduct } from '@/features/products/record/operations';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { barcodeGiftCardScanActionEvent } from './events';
import { useLeaveScanner } from './useLeaveScanner';

interface ProductBarcodeScannedGiftCardOptionsProps {
  /**
   * Has to clear the number held by the parent, since the sheet has no state of its own to hide
   * itself. Called for the close button, not for the other options.
   */
  onClose: () => void;
  /** The number of the gift card. */
  scannedInput: string;
}

/** The options after a gift card was scanned instead of a product. */
export function ProductBarcodeScannedGiftCardOptions({
  onClose,
  scannedInput,
}: ProductBarcodeScannedGiftCardOptionsProps) {
  const dispatch = useAppDispatch();
  const isSignedOut = useIsSignedOut();
  const { signIn } = useNavigateAuth();
  const leaveTo = useLeaveScanner();

  function close() {
    barcodeGiftCardScanActionEvent('close');
    onClose();
  }

  function addToWallet() {
    // Guests return early, so the wallet event and the page for adding a card are left to
    // signed-in shoppers.
    if (isSignedOut) {
      barcodeGiftCardScanActionEvent('guest add gift card');
      signIn(RootStackScreens.MAIN);
      return;
    }
    barcodeGiftCardScanActionEvent('add gift card to wallet');
    // These reach the page for adding a card, two levels down: leaveTo selects the tab, its params
    // select the page, and the params in those are the page's own. The scanned number goes along,
    // so the shopper needn't scan it again.
    const params = {
      scannedInput,
      returnScreen: AccountStackScreens.ACCOUNT,
      returnScreenParams: {},
    };
    // With initial set to false, the page is put on top of the tab's first screen instead of
    // replacing it, so going back leads there.
    leaveTo({
      screen: BottomTabs.ACCOUNT,
      params: { screen: AccountStackScreens.ADD_GIFTCARD, initial: false, params },
    });
  }

  function purchase() {
    barcodeGiftCardScanActionEvent('purchase gift card');
    // Requests the product before navigating and doesn't wait for it. The id is the fixed one of
    // the gift card product; the scanned number plays no part in a purchase.
    dispatch(getProduct({ payload: { id: GIFT_CARD_ID } }));
    const params = { id: GIFT_CARD_ID };
    leaveTo({
      screen: BottomTabs.EXPLORE,
      params: { screen: ExploreStackScreens.PRODUCT, initial: false, params },
    });
  }

  return (
    <View style={styles.sheet}>
      <SheetBody style={styles.body}>
        <View style={styles.close}>
          <CloseIconButton accessibilityLabel="Close" onPress={close} />
        </View>
        <Heading style={styles.title}>Oops! Looks like you scanned a gift card barcode</Heading>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          Would you like to:
        </Text>
        <GlobalButton onPress={addToWallet} title="Add Gift Card to Wallet" />
        <GlobalButton onPress={purchase} title="Purchase A Gift Card" variant="tertiary" />
      </SheetBody>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    maxHeight: '100%',
    backgroundColor: Colors.WHITE,
  },
  body: { gap: Spacing.X3, paddingHorizontal: Spacing.GUTTER_TEXT, paddingTop: Spacing.X5 },
  close: { alignItems: 'flex-end' },
  title: { ...HeadingTextStyles.title4, color: Colors.TEXT, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
});
