import { View } from 'react-native';
import { PageHeader } from '@/ui/headers/PageHeader';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { useBackPrevention } from '@/ui/screens/useBackPrevention';
import { LayoutStyles } from '@/ui/theme/spacing';

/** Stands in for the scanner while a product loads. */
export function ProductBarcodeLoadingScreen() {
  useBackPrevention();
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader backEnabled={false} title="Scan a barcode" />
      <LoadingIndicatorOverlay showLoading />
    </View>
  );
}
