/*
 * Centers a map on the location found for a store id, a fifth of the window high.
 */
import { useWindowDimensions } from 'react-native';
import { ImageAssets } from '@/core/constants/images';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import {
  selectLocationIsEnabled,
  selectStoreMapLocation,
} from '@/features/stores/data/locationSelectors';
import { SPAN } from '@/features/stores/map/MapScreen';
import { MapView } from '@/platform/MapView';

/** Where a store is. */
export function StoreFinderMap({ selectedStoreId }: { selectedStoreId: string }) {
  const { height } = useWindowDimensions();
  // `place` is what remains without `isStore` and `name`. The region uses it in any case, but the
  // marker is left out if the location isn't that of a store.
  const { isStore, name, ...place } = useParametricSelector(
    selectStoreMapLocation,
    selectedStoreId,
  );
  return (
    <MapView
      marker={isStore ? { ...place, title: name, image: ImageAssets.mapPin } : undefined}
      region={{ ...place, ...SPAN }}
      showsUserLocation={useAppSelector(selectLocationIsEnabled)}
      style={{ height: height / 5 }}
    />
  );
}
