import { Barcode } from '@/platform/Barcode';
import { useScreenBrightness } from '@/ui/screens/useScreenBrightness';

interface BarcodeComponentProps {
  value: string;
  height: number;
  /** The width of the narrowest bar. */
  width: number;
  background?: string;
}

/**
 * A barcode to scan at the checkout. Raises the screen's brightness while it is shown. The screen
 * around it must prevent screenshots.
 */
export function BarcodeComponent({ width, ...barcode }: BarcodeComponentProps) {
  useScreenBrightness();
  return <Barcode {...barcode} moduleWidth={width} />;
}
