/*
 * Returns a callback that requests the size chart of the product in context and then opens the
 * chart screen.
 */
import { useNavigation } from '@react-navigation/native';
import { RootStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { selectSizeChartId } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { getSizeChart } from './operations';

/** Opens the chart of the product around. `selectShouldShowSizeChart` tells where a link belongs. */
export function useOpenSizeChart(): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const key = useProductIdSelector(selectSizeChartId);
  return () => {
    // The result isn't awaited: navigation follows at once, and the screen shows progress or
    // failure from the store.
    dispatch(getSizeChart(key));
    navigation.navigate(RootStackScreens.SIZE_CHART);
  };
}
