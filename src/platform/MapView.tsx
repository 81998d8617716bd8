import Constants from 'expo-constants';
import {
  Image,
  type ImageSourcePropType,
  Platform,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';
import { DrawnMap } from './DrawnMap';
import type { Coordinates } from './location';

export type MapViewProps = {
  region: Coordinates & { latitudeDelta: number; longitudeDelta: number };
  marker?: Coordinates & { title: string; image: ImageSourcePropType };
  showsUserLocation?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** On Android, the map crashes the app if the build has no key for it, see `app.config.ts`. */
const hasMaps = Platform.OS === 'ios' || Constants.expoConfig?.extra?.hasMaps === true;

const PIN = { width: 44, height: 44 };

export function MapView({ region, marker, showsUserLocation, style }: MapViewProps) {
  if (!hasMaps) return <DrawnMap marker={marker} region={region} style={style} />;
  return (
    <NativeMap region={region} showsUserLocation={showsUserLocation} style={style}>
      {marker && (
        <Marker
          // The tip of the pin marks the place, but iOS centres the image on it.
          centerOffset={{ x: 0, y: -PIN.height / 2 }}
          coordinate={marker}
          title={marker.title}
        >
          <Image source={marker.image} style={PIN} />
        </Marker>
      )}
    </NativeMap>
  );
}
