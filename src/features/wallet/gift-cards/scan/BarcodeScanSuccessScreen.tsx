import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { AddGiftCardWithScanView } from '../adding/AddGiftCardWithScanView';
import { useSaveGiftCard } from '../adding/useSaveGiftCard';

/** Asks for the PIN of a gift card that the camera has read. */
export function BarcodeScanSuccessScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Record<string, { scannedNumber?: string } | undefined>>>();
  const { errorMessage, save } = useSaveGiftCard({
    isCamera: true,
    onSaved: () => navigation.goBack(),
  });
  return (
    <AddGiftCardWithScanView
      defaultCardNumber={params?.scannedNumber}
      errorMessage={errorMessage}
      handleOnSubmit={save}
    />
  );
}
