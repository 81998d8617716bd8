import { Barcode } from '@/platform/Barcode';
import { useScreenBrightness } from '@/ui/screens/useScreenBrightness';

interface BarcodeComponentProps {
  value: string;
  height: number;
  /** Of the narrowest bar. */
  width: number;
  background?: string;
}

/** For the scanner at the till. The window around it keeps it from being captured. */
export function BarcodeComponent({ width, ...barcode }: BarcodeComponentProps) {
  useScreenBrightness();
  return <Barcode {...barcode} moduleWidth={width} />;
}
