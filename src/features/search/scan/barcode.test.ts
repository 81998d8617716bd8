import { expect, test } from 'vitest';
import { barcodeTypeInterpreter, checkIsGiftCardScanned, formatUpc } from './barcode';

test.each([
  ['a UPC-A without its check digit', '899972550015', 512, '89997255001'],
  ['the EAN-13 of the same product', '0899972550015', 32, '89997255001'],
  ['eleven characters of Code 128 as they are', '89997255001', 'code128', '89997255001'],
  ['eleven characters of another kind filled up', '89997255001', 'upc_a', '089997255001'],
  ['a short EAN code filled up', '4006381', 'ean13', '000004006381'],
  ['a long code cut', '8999725500159', 'unheard of', '89997255001'],
])('a product is searched by %s', (_, code, type, text) => {
  expect(formatUpc(code, barcodeTypeInterpreter(type))).toBe(text);
});

test.each([
  ['org.iso.QRCode', 'qr'],
  [256, 'qr'],
  ['qr', 'qr'],
  ['org.gs1.EAN-13', 'ean13'],
  ['aztec', undefined],
  ['toString', undefined],
])('a camera that says %s means %s', (type, scanType) => {
  expect(barcodeTypeInterpreter(type)).toBe(scanType);
});

test.each([
  ['6030812345678901234', true],
  ['603081234567890123', false],
  ['7030812345678901234', false],
])('%s is a gift card: %s', (code, isGiftCard) => {
  expect(checkIsGiftCardScanned(code)).toBe(isGiftCard);
});
