/*
 * Fills its space with a map that starts at the phone's last known place, or at a default while
 * there is none.
 */
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { MapView } from '@/platform/MapView';
import { selectMapStartLocation } from '../location/selectors';
import { SPAN } from './span';

/** A map of the area around the phone. */
export function MapScreen() {
  const start = useAppSelector(selectMapStartLocation);
  return <MapView region={{ ...start, ...SPAN }} showsUserLocation style={styles.map} />;
}

const styles = StyleSheet.create({ map: { flex: 1 } });
