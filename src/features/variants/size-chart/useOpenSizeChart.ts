import { useNavigation } from '@react-navigation/native';
import { RootStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { selectSizeChartId } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { getSizeChart } from './operations';

/**
 * Returns a function that opens the size chart of the current product. Use
 * `selectShouldShowSizeChart` to decide where to offer it.
 */
export function useOpenSizeChart(): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const key = useProductIdSelector(selectSizeChartId);
  return () => {
    dispatch(getSizeChart(key));
    navigation.navigate(RootStackScreens.SIZE_CHART);
  };
}
