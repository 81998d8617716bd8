import { own } from '@/core/records/own';

type ScanType = 'upc_a' | 'qr' | 'code128' | 'ean13';

/**
 * Depending on the platform, cameras identify a barcode type by its name, a number or the name of
 * its standard.
 */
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
/** Product numbers are UPC-A codes without the check digit. */
const PRODUCT_NUMBER_LENGTH = UPC_A_LENGTH - 1;

/** Converts a scanned code to a search text. */
export function formatUpc(code: string | null = '', type?: ScanType): string {
  const digits = code ?? '';
  // An EAN-13 code consists of an additional digit and the UPC-A code.
  if (type === 'ean13' && digits.length > UPC_A_LENGTH) {
    return digits.slice(1, 1 + PRODUCT_NUMBER_LENGTH);
  }
  if (type === 'code128' && digits.length === PRODUCT_NUMBER_LENGTH) return digits;
  if (digits.length >= UPC_A_LENGTH) return digits.slice(0, PRODUCT_NUMBER_LENGTH);
  return digits.padStart(UPC_A_LENGTH, '0');
}
