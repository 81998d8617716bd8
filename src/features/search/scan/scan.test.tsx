/*
 * Plays through the scanner from the search button to the result, with the app's real stack, store
 * and navigation. The tests set the camera permission, press the button and, where a code is
 * needed, type it into the field that stands for the camera. They then check what is on screen,
 * what was reported and which route is current.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStackScreens } from '@/core/routes';
import { Camera, type CameraPermission } from '@/platform/camera';
import { Analytics } from '@/platform/services/analytics';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { selectIsPendingSearchResults } from '../state/selectors';
import { ProductBarcodeScanStack } from './ProductBarcodeScanStack';
import { ScanBarcodeButton } from './ScanBarcodeButton';

const sandbox = testSandbox();
/**
 * An empty screen to go to when a test needs the shopper to have left.
 */
const Elsewhere = () => null;
const permission = vi.spyOn(Camera, 'permission');
const reported = vi.spyOn(Analytics, 'logEvent');

let store: ReturnType<typeof testApp>['store'];

beforeEach(() => {
  // Removes what the previous test has drawn, or the queries could find its elements too.
  document.body.replaceChildren();
  // The spy is shared, and the QR test searches all its recorded calls, so earlier ones have to
  // go.
  reported.mockClear();
  ({ store } = testApp());
  drawScreens(store, {
    [RootStackScreens.MAIN]: ScanBarcodeButton,
    [RootStackScreens.PRODUCT_BARCODE_SCANNER]: ProductBarcodeScanStack,
    Elsewhere,
  });
});

/**
 * The permission has to be set before the click, because pressing the button reads it.
 */
function openScanner(status: CameraPermission) {
  permission.mockResolvedValue(status);
  fireEvent.click(screen.getByText('Scan a barcode to get product details'));
}

/**
 * The permission is read asynchronously, so the camera field has to be awaited before a code can
 * be entered.
 */
async function scan(code: string) {
  openScanner('granted');
  const camera = await screen.findByLabelText('Code in front of the camera');
  fireEvent.change(camera, { target: { value: code } });
  fireEvent.click(screen.getByText('Scan'));
}

// Also makes sure that the scanner doesn't open behind the alert.
test('refers a shopper who denied access to the camera to the settings', async () => {
  openScanner('denied');
  expect((await screen.findByRole('alertdialog')).textContent).toContain('Camera Not Enabled');
  expect(screen.queryByLabelText('Code in front of the camera')).toBeNull();
});

test('explains the use of the camera before the phone asks for permission', async () => {
  openScanner('undetermined');
  expect(await screen.findByText(/Point your camera at a barcode/)).toBeTruthy();
  fireEvent.click(await screen.findByText('Continue'));
  expect(await screen.findByLabelText('Code in front of the camera')).toBeTruthy();
});

// The link ends in a gift card number, which must neither open the gift card options nor show up
// in any recorded call.
test('rejects a QR code, and doesn’t report its content', async () => {
  await scan('https://quorvel.example/6030812345678901234');
  expect(screen.getByRole('alert').textContent).toContain('QR Code scan not currently supported.');
  expect(JSON.stringify(reported.mock.calls)).toContain('invalid_barcode_scan');
  expect(JSON.stringify(reported.mock.calls)).not.toContain('60308');
});

test('offers to add a scanned gift card to the wallet, and ignores further codes', async () => {
  await scan('6030812345678901234');
  expect(screen.getByText('Add Gift Card to Wallet')).toBeTruthy();
  fireEvent.click(screen.getByLabelText('Close'));
  fireEvent.click(screen.getByText('Scan'));
  expect(screen.queryByText('Add Gift Card to Wallet')).toBeNull();
});

test.each([
  ['opens if the shopper has waited', false],
  ['doesn’t open if the shopper has left', true],
])('a product that is found late %s', async (_, hasGoneOn) => {
  const [product] = catalogue(sandbox().world).products;
  await scan(String(product?.variants[0]?.upc));
  // Not awaited yet: it polls until the search is over, which gives the shopper time to leave in
  // between.
  const found = vi.waitFor(() =>
    expect(selectIsPendingSearchResults(store.getState())).toBe(false),
  );
  // Happens while the search is pending, so the current route is no longer the one that
  // useScannedProduct remembered.
  if (hasGoneOn) act(() => navigation.navigate('Elsewhere'));
  await act(() => found);
  const { name, params } = navigation.getCurrentRoute() ?? {};
  // The main screen is a lone button here, without navigators inside. It therefore stays the
  // current route, and the product to open appears in its nested params, which is why the next
  // check searches them as text.
  expect(name).toBe(hasGoneOn ? 'Elsewhere' : RootStackScreens.MAIN);
  expect(JSON.stringify(params ?? {}).includes(`"id":"${product?.id}"`)).toBe(!hasGoneOn);
});
