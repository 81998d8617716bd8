import { Barcode } from '@/platform/Barcode';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { useScreenBrightness } from '@/ui/screens/useScreenBrightness';

interface BarcodeComponentProps {
  value: string;
  height: number;
  /** Of the narrowest bar. */
  width: number;
  background?: string;
}

/** For the scanner at the till: bright, and for nobody else to keep. */
export function BarcodeComponent({ width, ...barcode }: BarcodeComponentProps) {
  useScreenBrightness();
  const isGuarded = usePreventScreenCapture();
  return <Barcode {...barcode} isHidden={!isGuarded} moduleWidth={width} />;
}
