import { BarcodeScanStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: BarcodeScanStackScreens.BARCODE_SCANNER,
    component: lazyScreen('BarcodeScannerScreen'),
    belongsTo: 'customer',
  },
  {
    name: BarcodeScanStackScreens.BARCODE_SCAN_SUCCESS,
    component: lazyScreen('BarcodeScanSuccessScreen'),
    belongsTo: 'customer',
  },
  {
    name: BarcodeScanStackScreens.BARCODE_SCAN_SUMMARY,
    component: lazyScreen('BarcodeScanSummaryScreen'),
    belongsTo: 'customer',
    options: { cardStyle: { backgroundColor: Colors.GRAY_100 } },
  },
];

/** Scans gift cards and adds them to the wallet. */
export const BarcodeScanStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'modal' }} />
);
