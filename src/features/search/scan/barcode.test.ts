/*
 * Checks how scanned codes are turned into search texts, how camera types and gift cards are
 * recognized, and what the scan events disclose. The tables run one case per row through the real
 * functions, with analytics spied on in the last one.
 */
import { expect, test, vi } from 'vitest';
import { Analytics } from '@/platform/services/analytics';
import { barcodeTypeInterpreter, checkIsGiftCardScanned, formatUpc } from './barcode';
import { barcodeInvalidScanEvent, barcodeScanErrorEvent, barcodeScanSuccessEvent } from './events';

// Product numbers have 11 digits: longer codes are cut, and shorter ones are filled with zeros up
// to 12, as '4006381' gets five. Eleven characters are kept as they are for Code 128 alone.
test.each([
  ['a UPC-A without its check digit', '899972550015', 512, '89997255001'],
  ['the EAN-13 of the same product', '0899972550015', 32, '89997255001'],
  ['eleven characters of Code 128 unchanged', '89997255001', 'code128', '89997255001'],
  ['eleven characters of another type, padded', '89997255001', 'upc_a', '089997255001'],
  ['a short EAN code, padded', '4006381', 'ean13', '000004006381'],
  ['a long code, shortened', '8999725500159', 'unheard of', '89997255001'],
])('searches for a product with %s', (_, code, type, text) => {
  expect(formatUpc(code, barcodeTypeInterpreter(type))).toBe(text);
});

// 'toString' exists on any plain object, so this row fails if the lookup also finds inherited
// properties.
test.each([
  ['org.iso.QRCode', 'qr'],
  [256, 'qr'],
  ['qr', 'qr'],
  ['org.gs1.EAN-13', 'ean13'],
  ['aztec', undefined],
  ['toString', undefined],
])('recognizes the camera’s type %s as %s', (type, scanType) => {
  expect(barcodeTypeInterpreter(type)).toBe(scanType);
});

// Both conditions are needed: the second code has 18 digits, and the third has the right length
// but another beginning.
test.each([
  ['6030812345678901234', true],
  ['603081234567890123', false],
  ['7030812345678901234', false],
])('%s is a gift card: %s', (code, isGiftCard) => {
  expect(checkIsGiftCardScanned(code)).toBe(isGiftCard);
});

test.each([
  ['barcode_scan_success', barcodeScanSuccessEvent, '89997255001', '89997255001'],
  ['barcode_scan_error', barcodeScanErrorEvent, '89997255001', '89997255001'],
  ['invalid_barcode_scan', barcodeInvalidScanEvent, '0899972550015', '0899972550015'],
  ['invalid_barcode_scan', barcodeInvalidScanEvent, '6030812345678901234', '(hidden)'],
])('%s reports product numbers, and hides other codes', (event, report, code, product_id) => {
  // Nothing here resets the spy between rows, so the last call is the one to check.
  const reported = vi.spyOn(Analytics, 'logEvent');
  report(code);
  expect(reported).toHaveBeenLastCalledWith(event, expect.objectContaining({ product_id }));
});
