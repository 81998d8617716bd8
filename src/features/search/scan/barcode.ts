import { own } from '@/core/records/own';

type ScanType = 'upc_a' | 'qr' | 'code128' | 'ean13';

/** Cameras name a symbology by its own name, by a number, or by its standard's name. */
const SCAN_TYPES: Partial<Record<string, ScanType>> = {
  upc_a: 'upc_a',
  512: 'upc_a',
  qr: 'qr',
  256: 'qr',
  'org.iso.QRCode': 'qr',
  code128: 'code128',
  1: 'code128',
  'org.iso.Code128': 'code128',
  ean13: 'ean13',
  32: 'ean13',
  'org.gs1.EAN-13': 'ean13',
};

export const barcodeTypeInterpreter = (type: string | number): ScanType | undefined =>
  own(SCAN_TYPES, String(type));

export const checkIsGiftCardScanned = (code = ''): boolean =>
  code.length === 19 && code.startsWith('60308');

const UPC_A_LENGTH = 12;
/** The catalogue knows a product by its UPC-A without the check digit. */
const PRODUCT_NUMBER_LENGTH = UPC_A_LENGTH - 1;

/** The text to search a scanned product by. */
export function formatUpc(code: string | null = '', type?: ScanType): string {
  const digits = code ?? '';
  // An EAN-13 is the UPC-A of the same product behind one more digit.
  if (type === 'ean13' && digits.length > UPC_A_LENGTH) {
    return digits.slice(1, 1 + PRODUCT_NUMBER_LENGTH);
  }
  if (type === 'code128' && digits.length === PRODUCT_NUMBER_LENGTH) return digits;
  if (digits.length >= UPC_A_LENGTH) return digits.slice(0, PRODUCT_NUMBER_LENGTH);
  return digits.padStart(UPC_A_LENGTH, '0');
}
