import { View } from 'react-native';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { useBackPrevention } from '@/ui/screens/useBackPrevention';
import { LayoutStyles } from '@/ui/theme/spacing';

/** Stands in for the scanner while a product loads. */
export function ProductBarcodeLoadingScreen() {
  useBackPrevention();
  return (
    <View style={LayoutStyles.fill}>
      <GlobalHeader
        backEnabled={false}
        textAlign="center"
        title="Scan a barcode"
        titleStyle="secondary"
      />
      <LoadingIndicatorOverlay showLoading />
    </View>
  );
}
