import { useWindowDimensions } from 'react-native';
import { ImageAssets } from '@/core/images/bundled';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { MapView } from '@/platform/MapView';
import { selectLocationIsEnabled, selectStoreMapLocation } from '../location/selectors';
import { SPAN } from './span';

/** A map of the area around a store, or around the phone if no store is given. */
export function StoreFinderMap({ selectedStoreId }: { selectedStoreId: string }) {
  const { height } = useWindowDimensions();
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
