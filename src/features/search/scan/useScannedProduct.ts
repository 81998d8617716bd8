import {
  findFocusedRoute,
  NavigationContainerRefContext,
  useNavigation,
} from '@react-navigation/native';
import { use } from 'react';
import { BottomTabs } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { fetchAndNavigateToProduct } from '../opening/fetchAndNavigateToProduct';
import { barcodeScanSuccessEvent } from './events';
import { useLeaveScanner } from './useLeaveScanner';

/**
 * Returns a function that closes the scanner, finds the product and opens it, unless the shopper
 * has left by then.
 */
export function useScannedProduct() {
  const dispatch = useAppDispatch();
  const leaveTo = useLeaveScanner();
  const container = use(NavigationContainerRefContext);
  // Use the parent, because the scanner is closed by then.
  const app = useNavigation().getParent();

  return (query: string) => {
    const beneath = container?.getRootState()?.routes.slice(0, -1) ?? [];
    const place = findFocusedRoute({ routes: beneath })?.key;
    const isFocused = () => container?.getCurrentRoute()?.key === place;

    barcodeScanSuccessEvent(query);
    leaveTo({ screen: BottomTabs.EXPLORE });
    const navigation = app && { ...app, isFocused };
    if (navigation) dispatch(fetchAndNavigateToProduct({ query, sku: query, navigation }));
  };
}
