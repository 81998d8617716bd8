/*
 * Reports what happens around the scanner to analytics, one function per event.
 */
import { AppAnalytics } from '@/core/reports/analytics';

export const openBarcodeScannerEvent = (origin_screen: string): void =>
  AppAnalytics.logEvent({ event: 'open_barcode_scanner', origin_screen });

/**
 * Receives the converted search text and is sent before the product is looked up, so it doesn't
 * tell whether one was found.
 */
export const barcodeScanSuccessEvent = (product_id: string): void =>
  AppAnalytics.logEvent({ event: 'barcode_scan_success', product_id });

export const barcodeScanErrorEvent = (product_id: string): void =>
  AppAnalytics.logEvent({ event: 'barcode_scan_error', product_id });

/**
 * Anchored at both ends, so a link containing digits doesn't match, nor does a gift card number
 * with its 19 digits.
 */
const PRODUCT_NUMBER = /^\d{8,14}$/;

/** Only reports product numbers, because other codes can contain private data. */
export const barcodeInvalidScanEvent = (code: string): void =>
  AppAnalytics.logEvent({
    event: 'invalid_barcode_scan',
    product_id: PRODUCT_NUMBER.test(code) ? code : '(hidden)',
  });

export const barcodeGiftCardScanActionEvent = (action: string): void =>
  AppAnalytics.logEvent({ event: 'gift_card_barcode_scan', action });
