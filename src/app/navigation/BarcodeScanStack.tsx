import { BarcodeScanStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: BarcodeScanStackScreens.BARCODE_SCANNER,
    component: later('BarcodeScannerScreen'),
    belongsTo: 'customer',
  },
  {
    name: BarcodeScanStackScreens.BARCODE_SCAN_SUCCESS,
    component: later('BarcodeScanSuccessScreen'),
    belongsTo: 'customer',
  },
  {
    name: BarcodeScanStackScreens.BARCODE_SCAN_SUMMARY,
    component: later('BarcodeScanSummaryScreen'),
    belongsTo: 'customer',
    options: { cardStyle: { backgroundColor: Colors.GRAY_100 } },
  },
];

/** Scans gift cards and adds them to the wallet. */
export const BarcodeScanStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'modal' }} />
);
