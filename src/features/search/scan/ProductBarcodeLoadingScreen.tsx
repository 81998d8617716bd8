/*
 * Fills the screen with a loading overlay under a header without a back button; it offers no way
 * out itself and disappears when ProductBarcodeScanScreen stops rendering it.
 */
import { View } from 'react-native';
import { PageHeader } from '@/ui/headers/PageHeader';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { useBackPrevention } from '@/ui/screens/useBackPrevention';
import { LayoutStyles } from '@/ui/theme/spacing';

/** Shown instead of the scanner while a product is loading. */
export function ProductBarcodeLoadingScreen() {
  useBackPrevention();
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader backEnabled={false} title="Scan a barcode" />
      <LoadingIndicatorOverlay showLoading />
    </View>
  );
}
