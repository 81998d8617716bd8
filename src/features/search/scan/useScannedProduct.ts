import {
  findFocusedRoute,
  NavigationContainerRefContext,
  useNavigation,
} from '@react-navigation/native';
import { use } from 'react';
import { BottomTabs } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { fetchAndNavigateToProduct } from '../state/fetchAndNavigateToProduct';
import { barcodeScanSuccessEvent } from './events';
import { useLeaveScanner } from './useLeaveScanner';

/** Closes the scanner, and opens the product unless the shopper has gone on by the time it is found. */
export function useScannedProduct() {
  const dispatch = useAppDispatch();
  const leaveTo = useLeaveScanner();
  const container = use(NavigationContainerRefContext);
  // The scanner itself is gone by then.
  const app = useNavigation().getParent();

  return (query: string) => {
    const beneath = container?.getRootState()?.routes.slice(0, -1) ?? [];
    const place = findFocusedRoute({ routes: beneath })?.key;
    const isFocused = () => container?.getCurrentRoute()?.key === place;

    barcodeScanSuccessEvent(query);
    leaveTo(BottomTabs.EXPLORE);
    if (app) dispatch(fetchAndNavigateToProduct({ query, navigation: { ...app, isFocused } }));
  };
}
