/*
 * Puts the scanned number into the form for adding a card and saves it as one that came from the
 * camera. A failed save leaves the form open with its message.
 */
import { useNavigation } from '@react-navigation/native';
import { AddGiftCardWithScanView } from '../adding/AddGiftCardWithScanView';
import { useSaveGiftCard } from '../adding/useSaveGiftCard';
import { useScannedNumber } from './useScannedNumber';

/** Asks for the PIN of a scanned gift card. */
export function BarcodeScanSuccessScreen() {
  const navigation = useNavigation();
  const scannedNumber = useScannedNumber();
  const { errorMessage, save } = useSaveGiftCard({
    isCamera: true,
    // After a scan in a series this leads back to the scanner, ready for the next card.
    onSaved: () => navigation.goBack(),
  });
  return (
    <AddGiftCardWithScanView
      defaultCardNumber={scannedNumber}
      errorMessage={errorMessage}
      handleOnSubmit={save}
    />
  );
}
